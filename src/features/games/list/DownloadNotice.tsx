/*
 * Shows the download error kept in the store as a modal dialog. Visibility follows the message
 * alone, so closing means clearing it by dispatch; there is no local state to keep in step.
 */
import { JSModal } from '#/components/frames/JSModal';
import { GenericMessage, messageCloseButton } from '#/components/messages/GenericMessage';
import { clearDownloadErrorMessage } from '#/state/gameDownload';
import { useAppDispatch, useAppSelector } from '#/state/store';

/** A dialog over the lobby with the error of a failed game download. */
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
