import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CloseButton } from '#/components/frames/CloseButton';
import { JSModal } from '#/components/frames/JSModal';
import { ModalBacking } from '#/components/frames/ModalBacking';
import { TestIds } from '#/shared/testIds';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

type Props = {
  name: string;
  isVisible?: boolean;
  zIndex: number;
  /** Without it the panel has no close button. */
  onClose?: () => void;
  /** The panel's size. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A window that slides up over the reward centre, with its close button on its corner. */
export const Panel = ({ name, isVisible = true, zIndex, onClose, style, children }: Props) => (
  <JSModal isVisible={isVisible} zIndex={zIndex} hideCloseButton disableDefaultPadding>
    <View role="group" aria-label={name} style={[styles.panel, style]}>
      <ModalBacking />
      {children}
      {onClose && <CloseButton testID={TestIds.MODAL_CLOSE_BUTTON} onPress={onClose} style={styles.close} />}
    </View>
  </JSModal>
);

const CLOSE = rf(tabletPhone(36, 40));

const styles = StyleSheet.create({
  panel: { maxHeight: '88%', marginTop: rf(8), padding: rf(12) },
  close: { position: 'absolute', width: CLOSE, height: CLOSE, top: -CLOSE * 0.35, right: -CLOSE * 0.4, zIndex: 10 },
});
