import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { TermsModal } from '../../../components/frames/TermsModal';

type Props = { isVisible: boolean; onClose: () => void; children: ReactNode };

/** A dialog over the whole app: the link buttons themselves stand in a popup, which is smaller. */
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
