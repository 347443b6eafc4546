import type { ReactNode } from 'react';
import { Modal, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DeclarativeBackHandler } from './DeclarativeBackHandler';

type Props = {
  isVisible: boolean;
  /** Opacity of the black backdrop; 0 for none. */
  backdropOpacity?: number;
  onBackdropPress?: () => void;
  /** Without it the back key does nothing while the layer shows. */
  onBackKey?: () => void;
  /** Style of the full-screen container that centres the content. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

const stay = () => {};

const keepPress = () => true;

/**
 * Covers the whole screen: over the status bar, the lobby's bars, any popup and any notice. It does not fade: iOS neither
 * closes a window that still fades in, nor opens one while another fades out.
 */
export const FullScreenLayer = ({
  isVisible,
  backdropOpacity = 0.85,
  onBackdropPress,
  onBackKey = stay,
  style,
  testID,
  children,
}: Props) => (
  <Modal
    visible={isVisible}
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    supportedOrientations={['portrait', 'landscape']}
    onRequestClose={onBackKey}
  >
    {/* In the browser the press would also reach the screen behind, and leave it. */}
    {isVisible && <DeclarativeBackHandler handler={keepPress} />}
    <View testID={testID} style={[styles.content, style]}>
      <View style={[styles.backdrop, { opacity: backdropOpacity }]} />
      {onBackdropPress && (
        <Pressable role="button" aria-label="Close" onPress={onBackdropPress} style={StyleSheet.absoluteFill} />
      )}
      {children}
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
});
