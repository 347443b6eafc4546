import { DrivenKeyframes } from './DrivenKeyframes';
import type { KeyframesProps, Progress } from './keyframeTypes';
import { LoopingKeyframes } from './LoopingKeyframes';

/** A view that moves through its frames, by a loop or as an animated value says. */
export const Keyframes = ({ progress, ...view }: KeyframesProps<Progress>) =>
  'durationMs' in progress ? (
    <LoopingKeyframes progress={progress} {...view} />
  ) : (
    <DrivenKeyframes progress={progress} {...view} />
  );
