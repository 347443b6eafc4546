import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { TermsModal } from '../../../components/frames/TermsModal';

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
    <TermsModal isVisible hideHeader closeModal={onClose} zIndex={101}>
      {children}
    </TermsModal>
  </Modal>
);
