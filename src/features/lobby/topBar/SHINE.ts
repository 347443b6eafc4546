import type { Loop } from '#/components/animation/keyframeTypes';

const START_MS = 4000;
const CYCLE_MS = 11_000;

const inCycle = (fromMs: number, durationMs: number): Loop => ({
  delayMs: START_MS + fromMs,
  durationMs,
  pauseMs: CYCLE_MS - durationMs,
});

/** The top bar's three looping animations, which share one cycle: its shine, and the buy button's shine and sparkle. */
export const SHINE = { bar: inCycle(0, 6000), buyButton: inCycle(2000, 1800), sparkle: inCycle(6000, 2000) };
