import { StyleSheet, View } from 'react-native';
import { JSModal } from '../../components/frames/JSModal';
import { ModalBacking } from '../../components/frames/ModalBacking';
import { NavigationService } from '../../services/navigation/navigationService';
import { queryParamProxy } from '../../services/navigation/queryParamProxy';
import { closeModal, useModal } from './useModal';

/** Shows the popup that is open, in its frame, over the lobby. */
export const ModalHost = () => {
  const { component: Modal, isShown } = useModal();
  if (!Modal) return null;

  const dismissModal = () => {
    let result: unknown = false;
    if (Modal.DismissHandler) result = Modal.DismissHandler();
    else closeModal();
    queryParamProxy.modalPromiseAccept(result);
    return true;
  };
  return (
    <JSModal
      isVisible={isShown}
      onBackButtonPress={dismissModal}
      zIndex={101}
      hideOverlay={Modal.hideOverlay}
      hideCloseButton={Modal.hideCloseButton}
      hasMargin={Modal.hasMargin}
      disableDefaultPadding={Modal.disableDefaultPadding}
      {...Modal.AsModalProps}
    >
      {!Modal.hideDefaultBackground && (
        <View style={[styles.backing, Modal.AsModalContentStyleProps, { margin: Modal.hasMargin ?? 0 }]}>
          <ModalBacking style={styles.fill} />
        </View>
      )}
      <Modal dismissModal={dismissModal} navigation={NavigationService} />
    </JSModal>
  );
};

const styles = StyleSheet.create({
  backing: { ...StyleSheet.absoluteFill, paddingVertical: 40, paddingHorizontal: 60, overflow: 'hidden' },
  fill: { flex: 1 },
});
