import { createAudioPlayer } from 'expo-audio';
import { setSoundMode } from './soundMode';
import type { CreateSoundPlayer } from './types';

export type { SoundPlayer } from './types';

setSoundMode();

export const createSoundPlayer: CreateSoundPlayer = (source, { loops, onFail }) => {
  const player = createAudioPlayer(source, {
    // Otherwise the kit switches the app's audio off after each sound, and iOS stops a running video.
    keepAudioSessionActive: true,
    // Otherwise Android wakes up twice a second for each sound, in the background too. Errors are told at once.
    updateInterval: 60_000,
  });
  let isPaused = false;
  /** Should play on `resume`: `play` was called while paused or was refused, or it was paused while playing. */
  let isDue = false;
  let hasFailed = false;
  player.loop = loops;
  player.addListener('playbackStatusUpdate', ({ error, isLoaded }) => {
    if (!error || isLoaded || hasFailed) return;
    hasFailed = true;
    onFail(error);
  });

  /** iOS refuses to play during a phone call. */
  const start = () => {
    try {
      player.play();
      isDue = false;
    } catch {
      isDue = true;
    }
  };

  return {
    play() {
      isDue = isPaused;
      if (isPaused || (loops && player.playing)) return;
      if (!loops) void player.seekTo(0);
      start();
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
      if (isDue) start();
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
