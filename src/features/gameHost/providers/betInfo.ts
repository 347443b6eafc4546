import { wholeNumber } from '#/shared/wholeNumber';
import { setBetInfo } from '#/state/games';
import { store } from '#/state/store';

/** A game's bet settings. Unknown fields are kept as the server sent them. */
export type BetInfo = {
  defaultBet?: number | string;
  lines?: number | string;
  /** The selectable bets, and the index of the default one. */
  increments?: number[];
  index?: number | string;
  [member: string]: unknown;
};

/** Parses the server's bet settings and saves them in the store. */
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
