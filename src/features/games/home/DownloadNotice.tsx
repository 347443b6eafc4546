import { StyleSheet } from 'react-native';
import { JSModal } from '../../../components/frames/JSModal';
import { GenericMessage } from '../../../components/messages/GenericMessage';
import { clearDownloadErrorMessage } from '../../../state/gameDownload';
import { useAppDispatch, useAppSelector } from '../../../state/store';
import { responsiveFontSize as rf } from '../../../theme/responsiveSize';

/** Says over the lobby why a game could not be loaded, until the player closes it. */
export const DownloadNotice = () => {
  const dispatch = useAppDispatch();
  const message = useAppSelector(({ gameDownload }) => gameDownload.downloadErrorMessage);
  return (
    <JSModal
      isVisible={message !== ''}
      zIndex={101}
      closeButtonStyle={styles.close}
      onBackButtonPress={() => dispatch(clearDownloadErrorMessage())}
    >
      <GenericMessage message={message} hideOkButton />
    </JSModal>
  );
};

const styles = StyleSheet.create({
  close: { top: rf(8), right: rf(82), zIndex: 102 },
});
