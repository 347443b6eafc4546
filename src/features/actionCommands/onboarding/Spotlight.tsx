import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Path, Svg } from '#/components/drawing/canvas';
import { Picture } from '#/components/image/Picture';
import type { Rectangle } from '#/state/interface';
import { palette } from '#/theme/palette';

export type Highlight = Rectangle & {
  /** Nothing is dimmed, but touches beside the highlight are still blocked. */
  transparent?: boolean;
  isCircle?: boolean;
  /** URL of a picture drawn in the cut-out. A press on it calls `func`. */
  hasImage?: string;
  func?: () => void;
};

/** A square of side 2 without its inscribed circle. */
const CORNERS = 'M0 0H2V2H0Z M0 1A1 1 0 0 0 2 1A1 1 0 0 0 0 1Z';

/** Dims and blocks the whole screen but one rectangle or circle. */
export const Spotlight = ({ highlight, label }: { highlight: Highlight; label?: string }) => {
  const { transparent, isCircle, hasImage, func } = highlight;
  // Rounded, or hairlines show between the boxes.
  const [x, y] = [Math.round(highlight.x), Math.round(highlight.y)];
  const [width, height] = [Math.round(highlight.width), Math.round(highlight.height)];
  const backgroundColor = transparent ? 'transparent' : palette.common[24];
  const square = { left: x, top: y, width, height: width };
  const boxes: Record<string, ViewStyle> = {
    left: { left: 0, width: x, top: 0, bottom: 0 },
    top: { left: x, width, top: 0, height: y },
    bottom: { left: x, width, top: y + height, bottom: 0 },
    right: { left: x + width, right: 0, top: 0, bottom: 0 },
  };
  return (
    <>
      {Object.entries(boxes).map(([side, box]) => (
        <View key={side} collapsable={false} style={[styles.piece, box, { backgroundColor }]} />
      ))}
      {isCircle && (
        <View pointerEvents="none" style={[styles.piece, square]}>
          <Svg width={width} height={width} viewBox="0 0 2 2">
            <Path d={CORNERS} fill={backgroundColor} fillRule="evenodd" />
          </Svg>
        </View>
      )}
      {hasImage ? (
        <Pressable
          role="button"
          aria-label={label}
          onPress={() => func?.()}
          style={dimWhenPressed([styles.piece, square, { backgroundColor }], 0.9)}
        >
          <Picture source={{ uri: hasImage }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        </Pressable>
      ) : null}
    </>
  );
};

const styles = StyleSheet.create({ piece: { position: 'absolute' } });
