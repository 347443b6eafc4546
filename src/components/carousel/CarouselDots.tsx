/*
 * Draws a row of pressable dots and keeps no state: the parent passes `activeIndex` and must
 * change it itself after `onPress`, or the highlight stays where it was.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';

type Props = {
  total: number;
  /**
   * Zero-based, like the index given to `onPress`, while the spoken label counts from one: index 0
   * is "Slide 1".
   */
  activeIndex: number;
  onPress: (index: number) => void;
  drawDot: (isActive: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** One dot per slide, rendered by `drawDot`. */
export const CarouselDots = ({ total, activeIndex, onPress, drawDot, style }: Props) => (
  <View style={[styles.row, style]}>
    {Array.from({ length: total }, (_slide, index) => (
      <Pressable
        key={index}
        role="button"
        aria-label={`Slide ${index + 1}`}
        aria-current={index === activeIndex}
        onPress={() => onPress(index)}
        style={dimWhenPressed()}
      >
        {drawDot(index === activeIndex)}
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } });
