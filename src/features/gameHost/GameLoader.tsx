/*
 * Fills the game's area while the game cannot be shown yet, following the download state in the
 * store. An error message takes the place of everything else; otherwise the loading overlay
 * appears, with text once there is progress to report. Closing the error leaves the game.
 */
import { StyleSheet, View } from 'react-native';
import { JSModal } from '#/components/frames/JSModal';
import { GenericMessage, messageCloseButton } from '#/components/messages/GenericMessage';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { clearDownloadErrorMessage } from '#/state/gameDownload';
import { useAppDispatch, useAppSelector } from '#/state/store';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { GameArea } from './GameArea';
import { GameLoading } from './GameLoading';
import { leaveGame } from './leaveGame';

/** Shown instead of a game during its download: the progress, or the error. */
export const GameLoader = ({ gameId }: { gameId: string }) => {
  const dispatch = useAppDispatch();
  const { isDownloading, downloadProgress, downloadErrorMessage } = useAppSelector(({ gameDownload }) => gameDownload);
  // The message is kept in the store and outlives this component, so without clearing it the next
  // loader would open with the old error.
  const close = () => {
    leaveGame();
    dispatch(clearDownloadErrorMessage());
  };
  // `isDownloading` holds a game's id. If it is '7' while `gameId` is '1', the player reads that
  // another game is downloading.
  const lines =
    isDownloading === gameId
      ? [getText('DOWNLOADING_GAME'), `${getText('PROGRESS')} ${downloadProgress} %`]
      : [getText('ANOTHER_GAME_DOWNLOADING')];
  if (downloadErrorMessage)
    return (
      <GameArea>
        <JSModal isVisible zIndex={101} closeButtonStyle={messageCloseButton} onBackButtonPress={close}>
          <GenericMessage message={downloadErrorMessage} hideOkButton />
        </JSModal>
      </GameArea>
    );
  // At a progress of 0 the child is false, so `GameLoading` falls back to its spinner.
  return (
    <GameArea>
      <GameLoading gameId={gameId}>
        {downloadProgress > 0 && (
          <View>
            {lines.map((line) => (
              <RichText key={line} style={styles.text}>
                {line}
              </RichText>
            ))}
          </View>
        )}
      </GameLoading>
    </GameArea>
  );
};

const styles = StyleSheet.create({
  text: {
    color: palette.common[1],
    fontSize: rf(18),
    fontWeight: '700',
    textAlign: 'center',
    textShadowColor: palette.common[0],
    textShadowRadius: 4,
  },
});
