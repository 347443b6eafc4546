/*
 * Turns game events into objects with an `event` name, and the app's two mute commands into volume
 * wishes.
 */
import { jsonIn, SILENT, volume, type Protocol } from './protocol';

/** Reports a round only at its end. */
export const abzorba: Protocol = {
  say: {
    ...SILENT,
    ready: () => [{ event: 'load_completed' }],
    roundEnd: ({ bet, coins, balance }) => [{ event: 'round_result', bet, won: coins, playerBalance: balance }],
    tooFewCoins: () => [{ event: 'out_of_coins' }],
    error: ({ text }) => [{ event: 'error', text }],
  },
  hear(message) {
    const { name } = jsonIn(message);
    // Both names switch sound and music together; any other name gives no wish.
    return name === 'muteAll' || name === 'unmuteAll' ? volume(name === 'unmuteAll') : undefined;
  },
};
