/*
 * Draws a track, a fill that is moved sideways over it, a text and optionally a shine and an icon.
 * The track reports its width after layout; this width, the progress and the icon's right edge go
 * to `useBarAnimations`, which returns the animated offset. Fill and shine share that offset, and
 * the track clips whatever lies outside it, so an empty bar is simply a fill pushed out to the
 * left.
 */
import { useState } from 'react';
import { Animated, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GradientBackground } from '#/components/drawing/GradientBackground';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { StrokedText } from '#/components/text/StrokedText';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import type { ColorStop, TextLook } from '#/theme/themeStyles';
import { HIDDEN } from './getReactiveValue';
import { useBarAnimations } from './useBarAnimations';

type Props = {
  /** In percent. */
  progress?: number | string | null;
  /** The value that counts as 100 % in the displayed percentage. */
  max?: number;
  label?: string;
  /** Shows the percentage instead of the label. */
  showPercentage?: boolean;
  /**
   * Without it the fill and the shine stay out of sight, whatever the progress is.
   */
  showProgress?: boolean;
  backgroundGradientStops?: ColorStop[];
  fillGradientStops?: ColorStop[];
  shineEffect?: boolean;
  shineEffectStyles?: StyleProp<ViewStyle>;
  /**
   * Drawn outside the clipped track, so it may stick out over the edges.
   */
  barIcon?: PictureSource;
  barIconStyle?: StyleProp<ImageStyle>;
  barTextStyle?: StyleProp<TextLook>;
  barContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * One shared array, so that an omitted prop keeps its identity from render to render; a literal as
 * the default would be a new array each time.
 */
const NO_STOPS: ColorStop[] = [];

/** The rounded progress bar for levels, coins and missions. Its fill slides in over the track. */
export const Bar = ({
  progress,
  max = 100,
  label,
  showPercentage = false,
  showProgress = false,
  backgroundGradientStops = NO_STOPS,
  fillGradientStops = NO_STOPS,
  shineEffect = false,
  shineEffectStyles,
  barIcon,
  barIconStyle,
  barTextStyle,
  barContainerStyle,
}: Props) => {
  const theme = useThemeContext().Bar;
  // Stays 0 until the first layout, and a width of 0 keeps the fill hidden.
  const [trackWidth, setTrackWidth] = useState(0);
  const icon = StyleSheet.flatten([styles.icon, barIconStyle]);
  // The icon's right edge, where the visible part of the fill begins: a left of -8 and a width of
  // 45 give 37. Both must be plain numbers in the merged style, as a percentage would turn into
  // NaN.
  const fillStart = barIcon === undefined ? 0 : Number(icon.left) + Number(icon.width);
  const offset = useBarAnimations(progress, trackWidth, fillStart);
  // Later styles win, so the caller's text style overrides the theme's. The stroke is taken out
  // because `StrokedText` needs it as props.
  const {
    stroke = 'transparent',
    strokeWidth = 0,
    ...look
  } = StyleSheet.flatten<TextLook>([styles.label, theme.BarText, barTextStyle]);
  const moved = { transform: [{ translateX: showProgress ? offset : HIDDEN }] };

  // `max` changes only the printed number: a progress of 30 with a max of 60 prints 50%, while the
  // fill still stands at 30 percent.
  return (
    <View>
      <View
        style={[styles.track, barContainerStyle]}
        onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
      >
        <GradientBackground stops={backgroundGradientStops} borderRadius={15} customStyle={styles.rigid} />
        <Animated.View style={[styles.fill, moved]}>
          <GradientBackground stops={fillGradientStops} borderRadius={tabletPhone(20, 15)} />
        </Animated.View>
        <StrokedText strokeColor={stroke} strokeWidth={strokeWidth}>
          <FontText style={look}>
            {showPercentage ? `${Math.round((Number(progress ?? 0) / max) * 100)}%` : label}
          </FontText>
        </StrokedText>
        {shineEffect && <Animated.View style={[styles.shine, shineEffectStyles, moved]} />}
      </View>
      {barIcon !== undefined && <Picture source={barIcon} style={icon} />}
    </View>
  );
};

/**
 * The fill is laid out one track height too low and pulled up by this same value, so both must use
 * it.
 */
const HEIGHT = wp(3.5);

const styles = StyleSheet.create({
  track: { width: '100%', height: HEIGHT, borderRadius: wp(6), overflow: 'hidden' },
  /** The background must not shrink: the fill and label are laid out below it, then offset onto it. */
  rigid: { flexShrink: 0 },
  fill: { top: -HEIGHT, width: '100%', height: HEIGHT },
  label: { height: HEIGHT, fontSize: wp(2), color: palette.common[1] },
  shine: {
    position: 'absolute',
    top: wp(0.4),
    left: wp(-0.8),
    width: '100%',
    height: wp(1.5),
    borderRadius: wp(15),
    backgroundColor: palette.common[33],
  },
  icon: { position: 'absolute', left: wp(-2), width: 45, height: 45, zIndex: 10 },
});
