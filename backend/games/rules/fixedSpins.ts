import type { Stops } from './reelStrips';

/** Reel stops for each value of the setting `spinResult`. The small win pays 2 times the bet, the big one 21 times. */
const FIXED_SPINS = new Map<string, Stops>([
  ['loss', [11, 22, 18, 29, 15]],
  ['smallWin', [16, 10, 7, 8, 1]],
  ['bigWin', [14, 14, 16, 25, 10]],
  ['freeGames', [15, 3, 27, 7, 7]],
]);

/** The forced stops of a paid spin. Undefined for any other value, which means random stops. */
export const fixedStops = (spinResult: string) => FIXED_SPINS.get(spinResult);
