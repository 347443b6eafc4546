import type { StyleProp, ViewStyle } from 'react-native';

/** A player without controls. It starts by itself, and plays whenever it is not paused. */
export type PlayerProps = {
  isPaused: boolean;
  onProgress: (seconds: number) => void;
  onEnd: () => void;
  /** Called when loading or playback fails. */
  onError: () => void;
  style?: StyleProp<ViewStyle>;
};

export type VideoProps = PlayerProps & { url: string; onLoad: (durationSeconds: number) => void };
