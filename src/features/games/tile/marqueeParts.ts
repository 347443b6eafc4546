import type { ReactNode } from 'react';

export type MarqueeProps = { children: ReactNode };

/** Between the end of the text and its next beginning. */
export const GAP = 50;
export const PASS_MS = 6000;
