import { setAudioModeAsync } from 'expo-audio';
import { IS_IOS } from '#/platform/device/platformChecks';

/** Other apps' music keeps playing. The iPhone's mute switch silences the app; Android's ringer mode does not. */
export const setSoundMode = () => {
  setAudioModeAsync({ playsInSilentMode: !IS_IOS, interruptionMode: 'mixWithOthers' }).catch(() => {
    // Ignored: the mode stays as it is.
  });
};
