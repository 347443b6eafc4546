/*
 * Turns a round's start and end into two messages each; `konami` and `everi` reuse parts of it.
 */
import { jsonIn, SILENT, volume, type Protocol } from './protocol';

/** Reports each phase of a round separately. */
export const spingames: Protocol = {
  say: {
    ...SILENT,
    ready: () => [{ event: 'loaded' }],
    // `konami` drops the first message, so `round_init` must stay first. The wager carries the
    // balance before the stake: 900 left after a bet of 100 is sent as 1000.
    stake: ({ bet, balance }) => [
      { event: 'round_init' },
      { event: 'round_wager', wager: bet, balance: balance + bet },
    ],
    roundEnd: ({ coins, balance }) => [
      { event: 'round_result', win: coins },
      { event: 'round_complete', balance },
    ],
    tooFewCoins: () => [{ event: 'out_of_credits' }],
    error: ({ text }) => [{ event: 'error', text }],
  },
  hear(message) {
    const { event, volume: isOn } = jsonIn(message);
    return event === 'volume' ? volume(isOn === true) : undefined;
  },
};
