import type { ReactNode } from 'react';
import { hp } from '#/theme/responsiveSize';

export type MarqueeProps = {
  /** The visible width. A shorter text is centred in it. */ width: number;
  children: ReactNode;
};

/** The gap between two repetitions of the text. */
export const GAP = hp(13);
const PASS_MS = 6000;
export const ROUND_MS = 2 * PASS_MS;
/** The part of a round in which the text stands still, so that it can be read. The pass follows. */
export const REST = 0.5;
