/*
 * Draws a message bubble and its arrow next to a target rectangle given in screen coordinates.
 * `placeOn` turns the side and the rectangle into two absolute positions and a rotation, and
 * `Bubble` applies them as styles. Both views are returned without a common parent, so the
 * component must be rendered inside a view that covers the screen, or the positions will be off.
 */
import sparkle from '@edition/images/FlyOut-star.png';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { TooltipContainer } from '#/components/tooltip/TooltipContainer';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import type { Rectangle } from '#/state/interface';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

type Props = {
  target: Rectangle;
  message: string;
  side?: string | null;
  customStyles?: ViewStyle | null;
  onPress?: () => void;
};

/**
 * Used for the room check in `placeOn` as well as for the style, so both must change together. A
 * width in `customStyles` is not seen by that check.
 */
const WIDTH = 230;

/** Positions of bubble and arrow for a side. The arrow is drawn pointing left and rotated by `turn` degrees. */
const placeOn = (side: Props['side'], { x, y, width, height }: Rectangle) => {
  const screen = getDeviceWidthHeight();
  const [middleX, middleY] = [x + width / 2, y + height / 2];
  // Consulted only when no side is given. On a screen 800 wide, a target 50 wide at x = 500 needs
  // 500 + 50 + 15 + 230 = 795 and gets its bubble on the right; at x = 510 the sum is 805 and it
  // goes left.
  const hasRoomOnRight = x + width + 15 + WIDTH <= screen.width;
  switch (side ?? (hasRoomOnRight ? 'right' : 'left')) {
    case 'bottom':
      return {
        bubble: { top: y + height + 15, left: middleX - 30 },
        arrow: { top: y + height - 5, left: middleX - 10 },
        turn: 90,
      };
    // `right` counts from the screen's right edge. With a screen width of 800 and x = 510 the
    // bubble gets 305 and ends at 495, 15 before the target; the arrow gets 285 and ends at 515,
    // overlapping the target by 5.
    case 'left':
      return {
        bubble: { top: middleY - 30, right: screen.width - x + 15 },
        arrow: { top: middleY - 10, right: screen.width - x - 5 },
        turn: 180,
      };
    case 'top':
      return {
        bubble: { bottom: screen.height - y + 15, left: middleX - 30 },
        arrow: { bottom: screen.height - y - 5, left: middleX - 10 },
        turn: 270,
      };
    // Takes `right` and also any side that is not listed above.
    default:
      return {
        bubble: { top: middleY - 30, left: x + width + 15 },
        arrow: { top: middleY - 10, left: x + width - 5 },
        turn: 0,
      };
  }
};

/** The message beside a highlight, with an arrow pointing at it. */
export const Bubble = ({ target, message, side, customStyles, onPress }: Props) => {
  const { OnboardingLayer, DefaultTooltip } = useThemeContext();
  // `customStyles` are applied last and can move or resize the bubble, but the arrow keeps the
  // place computed here.
  const { bubble, arrow, turn } = placeOn(side, target);
  return (
    <>
      <View
        pointerEvents="none"
        style={[
          styles.arrow,
          arrow,
          { borderRightColor: DefaultTooltip.Border.stopColor1, transform: [{ rotate: `${turn}deg` }] },
        ]}
      />
      <View role="tooltip" style={[styles.bubble, bubble, customStyles]}>
        <TooltipContainer showArrow={false}>
          <Picture source={sparkle} style={[styles.sparkle, styles.upper]} />
          <Picture source={sparkle} style={[styles.sparkle, styles.lower]} />
          <FontText weight={600} style={[styles.message, OnboardingLayer.TextStyle]}>
            {message}
          </FontText>
        </TooltipContainer>
        {/* Screen readers have the highlighted picture, which does the same. */}
        {onPress && <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={StyleSheet.absoluteFill} />}
      </View>
    </>
  );
};

/**
 * The arrow is a box without content whose borders form a triangle. They add up to 20 by 20, so
 * turning it about its centre keeps it within the same square, and the offsets of 10 in `placeOn`
 * are half its size.
 */
const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    borderTopWidth: 10,
    borderBottomWidth: 10,
    borderRightWidth: 20,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  bubble: { position: 'absolute', width: WIDTH, height: 70, borderRadius: 8 },
  sparkle: { position: 'absolute', width: rf(30), height: rf(30) },
  upper: { left: 15, top: -rf(15) },
  lower: { right: 15, bottom: -rf(15) },
  message: { width: '100%', paddingHorizontal: 8, textAlign: 'center', ...tabletPhone({ fontSize: rf(11) }, {}) },
});
