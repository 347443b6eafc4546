import modalBacking from '@edition/images/Modal_Backing_9Slice.png';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { modalBackingNineSlice } from '#/components/image/nineSliceRecords';

/** The background panel of popups and notices. */
export const ModalBacking = ({ style = StyleSheet.absoluteFill }: { style?: StyleProp<ViewStyle> }) => (
  <NineSliceImage source={modalBacking} ibw={modalBackingNineSlice} manualAssetScale={0.5} style={style} />
);
