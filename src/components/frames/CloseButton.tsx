import closeButton from '@edition/images/CloseButton.png';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { dimWhenPressed } from '../button/dimWhenPressed';
import { NineSliceImage } from '../image/NineSliceImage';
import { closeButtonNineSlice } from '../image/nineSliceRecords';

type Props = { onPress: () => unknown; style?: StyleProp<ViewStyle>; testID?: string };

/** The X button of popups and notices. */
export const CloseButton = ({ onPress, style, testID }: Props) => (
  <Pressable testID={testID} role="button" aria-label="Close" onPress={onPress} style={dimWhenPressed(style)}>
    <NineSliceImage
      source={closeButton}
      ibw={closeButtonNineSlice}
      manualAssetScale={3}
      resizeMode="contain"
      style={StyleSheet.absoluteFill}
    />
  </Pressable>
);
