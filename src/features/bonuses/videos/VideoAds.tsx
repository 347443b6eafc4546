/*
 * Plays a reward video and guards the way out of it. `useViewing` supplies the address and records
 * failure or completion, `VideoScreen` plays, and `VideoDialog` lies over it for a warning or an
 * error. The local `isWarned` flag both shows the warning and pauses the video.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '#/components/frames/CloseButton';
import { SoundManager } from '#/services/audio/soundManager';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { Routes } from '#/shared/routes';
import { useAppSelector } from '#/state/store';
import { useThemeContext } from '#/theme/ThemeContext';
import { useViewing } from './useViewing';
import { VideoDialog } from './VideoDialog';
import { VideoScreen } from './VideoScreen';

const Viewing = ({ dismissModal }: ModalProps) => {
  const { JSModal } = useThemeContext();
  const { url, hasFailed, setFailed, setCompleted } = useViewing();
  // False as soon as the store names another route or none, which pauses the video even while this
  // component is still mounted.
  const isOpen = useAppSelector(({ modal }) => modal.modal === Routes.VideoAds);
  const [isWarned, setIsWarned] = useState(false);
  // Returns a handler: `warn(true)` opens the warning, `warn(false)` closes it and lets the video
  // go on.
  const warn = (isShown: boolean) => () => {
    SoundManager.onClick();
    setIsWarned(isShown);
  };

  // Failure outranks the warning. Once the video has failed, the X dismisses at once and the
  // dialog loses its way back to the video, even if the warning was already showing.
  return (
    <>
      <View style={styles.content}>
        <VideoScreen url={url} isPaused={isWarned || hasFailed || !isOpen} onEnd={setCompleted} onError={setFailed} />
        {(hasFailed || isWarned) && (
          <VideoDialog onClose={dismissModal} onKeepWatching={hasFailed ? undefined : warn(false)} />
        )}
      </View>
      <CloseButton
        isBackKey
        testID="video-close-button"
        onPress={hasFailed ? dismissModal : warn(true)}
        style={JSModal.CloseButton}
      />
    </>
  );
};

/** A video that pays when it is watched to its end. Its own X warns before it closes. */
export const VideoAds: ModalComponent = Object.assign(Viewing, {
  hideCloseButton: true,
  AsModalProps: { animationType: 'slide' } as const,
});

const styles = StyleSheet.create({ content: { flex: 1, alignSelf: 'stretch' } });
