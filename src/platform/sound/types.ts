/** A player for one sound file, which is loaded once and can be replayed. */
export type SoundPlayer = {
  /** A loop that is playing continues; an effect restarts from the beginning. */
  play: () => void;
  /** Stops and rewinds. */
  stop: () => void;
  /** Stays silent until `resume`. A `play` or `stop` in between takes effect then. */
  pause: () => void;
  resume: () => void;
  isPlaying: () => boolean;
  /** From 0 to 1. */
  setVolume: (volume: number) => void;
  getVolume: () => number;
  /** Seconds; 0 until the file is loaded. */
  getDuration: () => number;
  /** True if the file could not be loaded; this player will never play. */
  hasFailed: () => boolean;
  release: () => void;
};

export type SoundOptions = { loops: boolean; onFail: (reason: string) => void };

/** Returns the player at once and loads the file in the background. `source` is an `@edition/sounds/...` import. */
export type CreateSoundPlayer = (source: number, options: SoundOptions) => SoundPlayer;
