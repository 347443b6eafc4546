import header from '@edition/images/Full_Modal_Header.png';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { fullModalHeaderNineSlice } from '#/components/image/nineSliceRecords';

/** The bar across the top of a popup, behind its title. Fills its parent by default. */
export const FullModalHeader = ({ style = StyleSheet.absoluteFill }: { style?: StyleProp<ViewStyle> }) => (
  <NineSliceImage source={header} ibw={fullModalHeaderNineSlice} style={style} />
);
