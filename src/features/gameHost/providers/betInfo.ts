import { setBetInfo } from '../../../state/games';
import { store } from '../../../state/store';
import { wholeNumber } from '../../../state/write';

/** What may be bet in a game. Members that the app does not know stay as the server sent them. */
export type BetInfo = {
  defaultBet?: number | string;
  lines?: number | string;
  /** The bets that can be chosen, and the place of the one that is offered. */
  increments?: number[];
  index?: number | string;
  [member: string]: unknown;
};

/** Reads the server's bet settings, and keeps them for whoever asks the store. */
export const parseBetInfo = (sent: Record<string, unknown> | null): BetInfo => {
  const { increments, ...rest } = sent ?? {};
  const betInfo: BetInfo = increments
    ? {
        ...rest,
        increments: (increments as string).split(':').map(Number),
        lines: wholeNumber(rest.lines, undefined),
        index: wholeNumber(rest.index, undefined),
      }
    : rest;
  store.dispatch(setBetInfo(betInfo));
  return betInfo;
};
