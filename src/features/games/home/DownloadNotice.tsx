import { StyleSheet } from 'react-native';
import { JSModal } from '../../../components/frames/JSModal';
import { RichText } from '../../../components/text/RichText';
import { clearDownloadErrorMessage } from '../../../state/gameDownload';
import { useAppDispatch, useAppSelector } from '../../../state/store';
import { palette } from '../../../theme/palette';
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
      <RichText style={styles.message}>{message}</RichText>
    </JSModal>
  );
};

const styles = StyleSheet.create({
  close: { top: rf(8), right: rf(82), zIndex: 102 },
  message: { color: palette.common[1], fontSize: rf(18), fontWeight: '600', textAlign: 'center' },
});
