import type { ReactNode } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { DeclarativeBackHandler } from '#/components/frames/DeclarativeBackHandler';
import { TermsModal } from '#/components/frames/TermsModal';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp } from '#/theme/responsiveSize';

type Props = { isVisible: boolean; onClose: () => void; children: ReactNode };

/** A full-screen modal, because the popup that contains the link buttons is too small for a dialog. */
export const LinkDialog = ({ isVisible, onClose, children }: Props) => (
  <Modal
    visible={isVisible}
    transparent
    statusBarTranslucent
    supportedOrientations={['portrait', 'landscape']}
    onRequestClose={onClose}
  >
    {/* In the browser the press would also close the popup behind. */}
    {isVisible && <DeclarativeBackHandler handler={() => true} />}
    <TermsModal isVisible hideHeader closeModal={onClose} zIndex={101} customModalContainerStyle={styles.panel}>
      {children}
    </TermsModal>
  </Modal>
);

const styles = StyleSheet.create({
  // The few lines inside would be lost on a tablet's whole screen.
  panel: { marginVertical: tabletPhone(hp(16), 0) },
});
