/*
 * Wraps game events as a `name` with `data`, and reads volume and bet commands of the same shape.
 */
import { jsonIn, SILENT, volume, type Protocol } from './protocol';

/** Reports no balance, and lets the app choose the first bet. */
export const ainsworth: Protocol = {
  say: {
    ...SILENT,
    ready: () => [{ name: 'gameReady', data: { isReady: true } }],
    stake: ({ bet }) => [{ name: 'gameStart', data: { totalBet: bet } }],
    roundEnd: ({ coins }) => [{ name: 'gameEnd', data: { totalWon: coins } }],
    tooFewCoins: () => [{ name: 'outOfCoins' }],
    error: ({ text }) => [{ name: 'error', data: { text } }],
  },
  hear(message) {
    const { name, data } = jsonIn(message) as { name?: string; data?: { volume?: boolean; currentBet?: number } };
    // Only a literal `true` turns the sound on; a missing value mutes.
    if (name === 'volumeUpdate') return volume(data?.volume === true);
    // A missing or zero `currentBet` gives no wish, so the bet stays as it is.
    return name === 'betLevels' && data?.currentBet ? { bet: data.currentBet } : undefined;
  },
};
