import { SILENT, type Protocol } from './protocol';
import { spingames } from './spingames';

/** Reports the bet when it is paid, and the rest at the end of the round. */
export const everi: Protocol = {
  say: {
    ...SILENT,
    ready: () => [{ id: 'GAME_LOADED' }],
    stake: ({ bet }) => [{ id: 'WAGER', data: { bet } }],
    roundEnd: ({ bet, coins, balance }) => [{ id: 'RESULT', data: { bet, win: coins, balance } }],
    tooFewCoins: () => [{ id: 'INSUFFICIENT_FUND' }],
    error: ({ text }) => [{ id: 'UNDEFINED_ERROR', data: { text } }],
  },
  hear: spingames.hear,
};
