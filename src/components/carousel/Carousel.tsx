import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type CarouselRules, makeCarouselMotion } from './carouselMotion';

export type CarouselHandle = { snapToItem: (index: number) => void };

type Props = Omit<CarouselRules, 'count'> & {
  slides: readonly ReactNode[];
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CarouselHandle>;
};

/** Shows one slide at a time. Give it a new `key` when the slides change. */
export const Carousel = ({ slides, style, ref, ...given }: Props) => {
  const rules = { ...given, count: slides.length };
  const [motion] = useState(() => makeCarouselMotion(rules));
  useEffect(() => motion.follow(rules));
  useEffect(() => motion.start(), [motion]);
  useImperativeHandle(ref, () => ({ snapToItem: motion.snapTo }), [motion]);

  // To loop, it scrolls on to a copy of the slide at the other end, then jumps to the real one.
  const hasCopies = given.loops === true && slides.length > 1;
  const places = [...slides.keys(), ...(hasCopies ? [-1, slides.length] : [])];
  return (
    <View style={[styles.window, { width: given.slideWidth }, style]} {...motion.panHandlers}>
      <Animated.View style={[styles.track, { transform: [{ translateX: motion.offset }] }]}>
        {places.map((place) => (
          <View
            key={place}
            aria-hidden={place < 0 || place >= slides.length}
            style={[styles.slide, { width: given.slideWidth, left: place * given.slideWidth }]}
          >
            {slides.at(place % slides.length)}
          </View>
        ))}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  track: { flex: 1 },
  slide: { position: 'absolute', top: 0, bottom: 0 },
});
