import closeButton from '@edition/images/CloseButton.png';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { closeButtonNineSlice } from '#/components/image/nineSliceRecords';
import { DeclarativeBackHandler } from './DeclarativeBackHandler';

type Props = {
  onPress: () => unknown;
  /** The back key presses it, too. For popups that draw their own X instead of their frame's. */
  isBackKey?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The X button of popups and notices. */
export const CloseButton = ({ onPress, isBackKey = false, style, testID }: Props) => (
  <Pressable testID={testID} role="button" aria-label="Close" onPress={onPress} style={dimWhenPressed(style)}>
    {isBackKey && (
      <DeclarativeBackHandler
        handler={() => {
          onPress();
          return true;
        }}
      />
    )}
    <NineSliceImage
      source={closeButton}
      ibw={closeButtonNineSlice}
      manualAssetScale={3}
      resizeMode="contain"
      style={StyleSheet.absoluteFill}
    />
  </Pressable>
);
