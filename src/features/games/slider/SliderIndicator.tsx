import selectedDot from '@edition/images/Slider/dot-selected.png';
import dot from '@edition/images/Slider/dot-unselected.png';
import { Pressable, StyleSheet, View } from 'react-native';
import { Picture } from '../../../components/image/Picture';
import { tabletPhone } from '../../../theme/deviceChoice';
import { wp } from '../../../theme/responsiveSize';
import { useThemeContext } from '../../../theme/ThemeContext';

type Props = { slideCount: number; selectedSlide: number; onDotPress: (index: number) => () => void };

/** A dot for each slide. */
export const SliderIndicator = ({ slideCount, selectedSlide, onDotPress }: Props) => {
  const theme = useThemeContext().PinnedPanel;
  return (
    <View style={[styles.row, theme.SliderDots]}>
      {Array.from({ length: slideCount }, (_slide, index) => (
        <Pressable
          key={index}
          role="button"
          aria-label={`Slide ${index + 1}`}
          aria-current={index === selectedSlide}
          onPress={onDotPress(index)}
        >
          <Picture source={index === selectedSlide ? selectedDot : dot} style={styles.dot} />
        </Pressable>
      ))}
    </View>
  );
};

const size = wp(tabletPhone(4.5, 3.5));

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    alignSelf: 'center',
    minWidth: 150,
    height: wp(4),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 100,
  },
  dot: { width: size, height: size },
});
