/** One sound file, loaded once and played again and again. */
export type SoundPlayer = {
  /** A loop that already plays goes on; an effect starts again from its beginning. */
  play: () => void;
  /** Silent, and back at the beginning. */
  stop: () => void;
  /** Silent until `resume`, whatever it is told meanwhile; then it goes on, or does what it was told. */
  pause: () => void;
  resume: () => void;
  isPlaying: () => boolean;
  /** From 0 to 1. */
  setVolume: (volume: number) => void;
  getVolume: () => number;
  /** Seconds; 0 until the file is loaded. */
  getDuration: () => number;
  /** The file could not be loaded: this player stays silent for good. */
  hasFailed: () => boolean;
  release: () => void;
};

export type SoundOptions = { loops: boolean; onFail: (reason: string) => void };

/** Gives the player at once; the file is loaded meanwhile. `source` is what `@edition/sounds/...` exports. */
export type CreateSoundPlayer = (source: number, options: SoundOptions) => SoundPlayer;
