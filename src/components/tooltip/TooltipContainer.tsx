/*
 * Draws the tooltip's box from stacked layers, with colours from the theme's DefaultTooltip. The
 * border is not a real border but a larger gradient behind the background, and the arrow is two
 * nested triangles. `bottom` moves the arrow under the box and turns both gradients to match.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { GradientBackground } from '#/components/drawing/GradientBackground';
import { useThemeContext } from '#/theme/ThemeContext';

type Colors = { stopColor1: string; stopColor2: string };
type Props = { tipStyle?: ViewStyle; showArrow?: boolean; bottom?: boolean; children: ReactNode };

/**
 * The array index serves as the offset, so the colours sit at 0 and 1. The arrow is always filled
 * with stopColor1, so that colour has to change ends together with the arrow.
 */
const stops = ({ stopColor1, stopColor2 }: Colors, isTurned: boolean) => {
  const colors = isTurned ? [stopColor2, stopColor1] : [stopColor1, stopColor2];
  return colors.map((color, offset) => ({ offset, color }));
};

/** The box of every tooltip: a gradient with a golden border and an arrow that points at its subject. */
export const TooltipContainer = ({ tipStyle, showArrow = true, bottom = false, children }: Props) => {
  const { Background, Border } = useThemeContext().DefaultTooltip;
  // Later children paint over earlier ones: the background must follow the rim, or it would be
  // hidden, and the content comes last.
  return (
    <View style={styles.box}>
      <View style={styles.rim}>
        <GradientBackground stops={stops(Border, bottom)} borderRadius={12} />
      </View>
      {showArrow && (
        <View style={[styles.arrow, bottom ? styles.below : styles.above, tipStyle]}>
          <View style={[styles.tip, { borderBottomColor: Border.stopColor1 }]} />
          <View style={[styles.innerTip, { borderBottomColor: Background.stopColor1 }]} />
        </View>
      )}
      <View style={StyleSheet.absoluteFill}>
        <GradientBackground stops={stops(Background, bottom)} borderRadius={9} />
      </View>
      {children}
    </View>
  );
};

/** A triangle made of borders. */
const triangle = (height: number, base: number): ViewStyle => ({
  position: 'absolute',
  bottom: 0,
  width: 0,
  height: 0,
  borderLeftWidth: base / 2,
  borderRightWidth: base / 2,
  borderBottomWidth: height,
  borderLeftColor: 'transparent',
  borderRightColor: 'transparent',
});

/**
 * Also the difference between the two corner radii, 12 and 9, which keeps the rim equally thick
 * around the corners; change them together.
 */
const RIM = 3;

/**
 * Both triangles stand on the box's edge with the same slope, so the inner one, 15 high against
 * 20, leaves an even border. `below` mirrors the arrow with a transform, which a transform in
 * `tipStyle` would replace.
 */
const styles = StyleSheet.create({
  box: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  rim: { position: 'absolute', top: -RIM, bottom: -RIM, left: -RIM, right: -RIM },
  arrow: { position: 'absolute', alignSelf: 'center', alignItems: 'center', width: 40, height: 20 },
  above: { top: -20 },
  below: { bottom: -20, transform: [{ scaleY: -1 }] },
  tip: triangle(20, 40),
  innerTip: triangle(15, 30),
});
