import type { ReactNode } from 'react';
import { hp } from '../../../theme/responsiveSize';

export type MarqueeProps = { children: ReactNode };

/** The gap between two repetitions of the text. */
export const GAP = hp(13);
export const PASS_MS = 6000;
