/*
 * Runs an animated value from 0 to 1 in an endless loop and maps it to a sideways shift of a row
 * that holds the content twice. The measured width of the first copy sets the length of the shift,
 * so a round ends with the second copy where the first began, and the jump back to 0 does not
 * show.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { onAnimationThread } from '#/platform/animation';
import { GAP, type MarqueeProps, REST, ROUND_MS } from './marqueeParts';

/** Shows its text, then scrolls it once through the window, in a seamless loop. */
export const Marquee = ({ width, children }: MarqueeProps) => {
  const [round] = useState(() => new Animated.Value(0));
  const [copyWidth, setCopyWidth] = useState(0);
  useEffect(() => {
    const running = Animated.loop(
      Animated.timing(round, { toValue: 1, duration: ROUND_MS, easing: (time) => time, ...onAnimationThread }),
    );
    running.start();
    return () => running.stop();
  }, [round]);

  // Stays at 0 up to REST, then runs evenly: with a copy 300 wide and REST at 0.5, a round at 0.75
  // gives -150. Before the first layout `copyWidth` is 0, so nothing moves.
  const translateX = round.interpolate({ inputRange: [0, REST, 1], outputRange: [0, 0, -copyWidth] });
  const copy = [styles.copy, { minWidth: width + GAP }];
  return (
    <View style={[styles.window, { width }]}>
      <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
        <View style={copy} onLayout={({ nativeEvent }) => setCopyWidth(nativeEvent.layout.width)}>
          {children}
        </View>
        <View style={copy}>{children}</View>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  window: { marginBottom: '3%', overflow: 'hidden' },
  /** As wide as its text needs. */
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
  copy: { paddingRight: GAP, alignItems: 'center' },
});
