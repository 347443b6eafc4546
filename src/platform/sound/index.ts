import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { IS_IOS } from '#/platform/device/platformChecks';
import type { CreateSoundPlayer } from './types';

export type { SoundPlayer } from './types';

// Other apps' music keeps playing. The iPhone's mute switch silences the app; Android's ringer mode does not.
setAudioModeAsync({ playsInSilentMode: !IS_IOS, interruptionMode: 'mixWithOthers' }).catch(() => {
  // Ignored: the system's default mode applies.
});

export const createSoundPlayer: CreateSoundPlayer = (source, { loops, onFail }) => {
  const player = createAudioPlayer(source);
  let isPaused = false;
  /** Should play on `resume`: `play` was called while paused, or it was paused while playing. */
  let isDue = false;
  let hasFailed = false;
  player.loop = loops;
  player.addListener('playbackStatusUpdate', ({ error, isLoaded }) => {
    if (!error || isLoaded || hasFailed) return;
    hasFailed = true;
    onFail(error);
  });

  return {
    play() {
      isDue = isPaused;
      if (isPaused || (loops && player.playing)) return;
      if (!loops) void player.seekTo(0);
      player.play();
    },
    stop() {
      isDue = false;
      player.pause();
      void player.seekTo(0);
    },
    pause() {
      isPaused = true;
      isDue ||= player.playing;
      player.pause();
    },
    resume() {
      isPaused = false;
      if (isDue) player.play();
      isDue = false;
    },
    isPlaying: () => player.playing,
    setVolume(volume) {
      player.volume = volume;
    },
    getVolume: () => player.volume,
    getDuration: () => player.duration,
    hasFailed: () => hasFailed,
    release: () => player.remove(),
  };
};
