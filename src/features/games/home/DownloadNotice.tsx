import { JSModal } from '../../../components/frames/JSModal';
import { GenericMessage, messageCloseButton } from '../../../components/messages/GenericMessage';
import { clearDownloadErrorMessage } from '../../../state/gameDownload';
import { useAppDispatch, useAppSelector } from '../../../state/store';

/** Says over the lobby why a game could not be loaded, until the player closes it. */
export const DownloadNotice = () => {
  const dispatch = useAppDispatch();
  const message = useAppSelector(({ gameDownload }) => gameDownload.downloadErrorMessage);
  return (
    <JSModal
      isVisible={message !== ''}
      zIndex={101}
      closeButtonStyle={messageCloseButton}
      onBackButtonPress={() => dispatch(clearDownloadErrorMessage())}
    >
      <GenericMessage message={message} hideOkButton />
    </JSModal>
  );
};
