/*
 * Replaces the native scroll indicator with a thumb on a track beside the content. Layout events
 * supply the heights of the view, the content and the track, from which the thumb's length and its
 * travel follow. The scroll position goes straight into an animated value, so scrolling moves the
 * thumb without a render. The track ignores touches, so they reach the content below it.
 */
import { type Ref, useState } from 'react';
import {
  Animated,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { onAnimationThread } from '#/platform/animation';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

type Props = Omit<ScrollViewProps, 'horizontal'> & {
  /**
   * Reaches the inner scroll view through `rest`, so a caller can scroll it.
   */
  ref?: Ref<ScrollView>;
  /** Defaults to the edition's colour. */
  barColor?: string;
  barBackground?: string;
  /** Moves the bar from its place at the right edge. */
  barInsetStyles?: StyleProp<ViewStyle>;
};

const SHORTEST_THUMB = 24;

/** Content that overflows by less, such as the margin of a last button, gets no bar. */
const LEAST_HIDDEN = 8;

/** A vertical scroll view that draws its own scroll bar while the content overflows. */
export const ScrollViewWithCustomBar = ({ barColor, barBackground, barInsetStyles, style, ...rest }: Props) => {
  const { ScrollBar } = useThemeContext().ScrollViewWithCustomBar;
  // Created once and kept in state: a new value on a later render would lose the scroll position.
  const [scrolled] = useState(() => new Animated.Value(0));
  const [contentHeight, setContentHeight] = useState(0);
  const [height, setHeight] = useState(0);
  /** `barInsetStyles` may make the track shorter than the view. */
  const [track, setTrack] = useState(0);

  // The part that does not fit, which is also the longest scroll distance; negative if the content
  // is shorter than the view.
  const hidden = contentHeight - height;
  // The thumb takes the share of the track that the view takes of the content: 400 of 1000 on a
  // track of 400 gives 160. The 1 avoids a division by zero before the content is measured.
  const thumb = Math.max(SHORTEST_THUMB, (track * height) / (contentHeight || 1));
  // With the numbers above, scrolling 600 moves the thumb 240, down to the track's end. The input
  // range must not be empty, hence at least 1, and clamping keeps the thumb on its track when the
  // list bounces.
  const translateY = scrolled.interpolate({
    inputRange: [0, Math.max(1, hidden)],
    outputRange: [0, Math.max(0, track - thumb)],
    extrapolate: 'clamp',
  });

  return (
    <View style={[styles.frame, style]}>
      <Animated.ScrollView
        {...rest}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
          ...onAnimationThread,
          listener: rest.onScroll,
        })}
        onLayout={(event) => {
          setHeight(event.nativeEvent.layout.height);
          // This handler overrides the one in `rest`, so the caller's has to be called from here.
          rest.onLayout?.(event);
        }}
        onContentSizeChange={(width, newHeight) => {
          setContentHeight(newHeight);
          rest.onContentSizeChange?.(width, newHeight);
        }}
      />
      {hidden > LEAST_HIDDEN && (
        <View
          style={[styles.track, { backgroundColor: barBackground ?? ScrollBar.barBackground }, barInsetStyles]}
          pointerEvents="none"
          onLayout={({ nativeEvent }) => setTrack(nativeEvent.layout.height)}
        >
          <Animated.View
            style={[
              styles.thumb,
              { height: thumb, backgroundColor: barColor ?? ScrollBar.barColor, transform: [{ translateY }] },
            ]}
          />
        </View>
      )}
    </View>
  );
};

const thickness = rf(4);
const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  track: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 2,
    width: thickness,
    borderRadius: thickness / 2,
  },
  thumb: { borderRadius: thickness / 2 },
});
