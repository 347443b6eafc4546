import type { ReactNode } from 'react';
import { hp } from '../../../theme/responsiveSize';

export type MarqueeProps = { children: ReactNode };

/** Between the end of the text and its next beginning. */
export const GAP = hp(13);
export const PASS_MS = 6000;
