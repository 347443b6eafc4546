/*
 * Draws the row of dots at the slider and passes on which one was pressed. It keeps no state: the
 * selected slide and the press handler come from the parent.
 */
import selectedDot from '@edition/images/Slider/dot-selected.png';
import dot from '@edition/images/Slider/dot-unselected.png';
import { StyleSheet } from 'react-native';
import { CarouselDots } from '#/components/carousel/CarouselDots';
import { Picture } from '#/components/image/Picture';
import { tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

/**
 * `onDotPress(index)` only returns a handler, which has to be called in turn to select the slide.
 */
type Props = { slideCount: number; selectedSlide: number; onDotPress: (index: number) => () => void };

/**
 * Defined outside the component, so that it is the same function on every render.
 */
const drawDot = (isActive: boolean) => <Picture source={isActive ? selectedDot : dot} style={styles.dot} />;

/** A dot for each slide. */
export const SliderIndicator = ({ slideCount, selectedSlide, onDotPress }: Props) => {
  const theme = useThemeContext().PinnedPanel;
  return (
    <CarouselDots
      total={slideCount}
      activeIndex={selectedSlide}
      onPress={(index) => onDotPress(index)()}
      drawDot={drawDot}
      style={[styles.row, theme.SliderDots]}
    />
  );
};

const size = wp(tabletPhone(4.5, 3.5));

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    alignSelf: 'center',
    minWidth: 150,
    height: wp(4),
    zIndex: 100,
  },
  dot: { width: size, height: size },
});
