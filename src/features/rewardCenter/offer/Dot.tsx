/*
 * Draws one carousel dot in one of two ways, chosen by edition: as a drawn circle with a gold
 * gradient when active, or as a plain view styled by the theme. The edition's inactive colour
 * doubles as the switch, since `null` selects the themed view. Both sit in the same padding.
 */
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Svg } from '#/components/drawing/canvas';
import { drawStops } from '#/components/drawing/drawStops';
import { useDrawingId } from '#/components/drawing/useDrawingId';
import { generateRender } from '#/shared/editions';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { useThemeContext } from '#/theme/ThemeContext';

/** Editions that have one draw gradient dots; the others take theirs from the theme. */
const inactiveColor = generateRender<string | null>({
  default: null,
  dmu: palette.common[3],
  corvast: palette.stroke[1],
  tolve: palette.stroke[1],
  plix: palette.primary[0],
});

const gradientColor1 = 'rgba(176, 140, 75, 1)';
const gradientColor2 = 'rgba(234, 211, 163, 1)';
/**
 * Mirrored stops: the gold is darkest at the top and bottom edges, with an even light band from
 * 40% to 60%.
 */
const GOLD = [
  { offset: '0%', color: gradientColor1 },
  { offset: '40%', color: gradientColor2 },
  { offset: '60%', color: gradientColor2 },
  { offset: '100%', color: gradientColor1 },
];
const SIZE = tabletPhone(20, 10);

const GradientDot = ({ isActive, color }: { isActive: boolean; color: string }) => {
  // The fill refers to the gradient by id, so dots drawn side by side need ids of their own.
  const id = useDrawingId();
  // At a `SIZE` of 20 the square is 18 wide and inset by 1, which leaves room for the outline. Its
  // corner radius of 10 is cut to half the side, 9, and makes it a circle.
  return (
    <Svg width={SIZE} height={SIZE}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          {drawStops(GOLD)}
        </LinearGradient>
      </Defs>
      {/* The outline keeps a dark dot visible on a dark panel. */}
      <Rect
        x={1}
        y={1}
        width={SIZE - 2}
        height={SIZE - 2}
        stroke={gradientColor1}
        rx={SIZE / 2}
        fill={isActive ? `url(#${id})` : color}
      />
    </Svg>
  );
};

/** One dot under an offer's pictures. */
export const Dot = ({ isActive }: { isActive: boolean }) => {
  const { DotStyle, InactiveDotStyle } = useThemeContext().OfferDetail;
  return (
    <View style={styles.room}>
      {inactiveColor ? (
        <GradientDot isActive={isActive} color={inactiveColor} />
      ) : (
        <View style={[DotStyle, !isActive && [InactiveDotStyle, styles.smaller]]} />
      )}
    </View>
  );
};

/**
 * Scaling changes how the dot is drawn but not the room it takes.
 */
const styles = StyleSheet.create({ room: { padding: 8.5 }, smaller: { transform: [{ scale: 0.9 }] } });
