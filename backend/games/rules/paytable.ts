import type { SymbolName } from './symbols';

/** The row on each reel, from 0 at the top. */
export const PAYLINES = [
  [0, 0, 0, 0, 0],
  [0, 1, 2, 1, 0],
  [1, 1, 1, 1, 1],
  [1, 0, 1, 2, 1],
  [2, 2, 2, 2, 2],
  [2, 1, 0, 1, 2],
] as const;

/**
 * The pay for 2, 3, 4 and 5 of a kind from the left, in tenths of the bet. A wild substitutes for all but the bonus.
 */
export const PAYS: Record<Exclude<SymbolName, 'bonus'>, readonly [number, number, number, number]> = {
  wild: [5, 200, 1000, 10_000],
  first: [5, 40, 150, 700],
  second: [3, 30, 100, 400],
  third: [0, 20, 80, 250],
  fourth: [0, 15, 60, 200],
  ace: [0, 10, 40, 120],
  king: [0, 10, 40, 120],
  queen: [0, 8, 30, 100],
  jack: [0, 8, 30, 100],
};

/** Free games by the number of bonus symbols anywhere on the reels. Their wins count double. */
export const FREE_GAMES: Readonly<Record<number, number>> = { 3: 8, 4: 12, 5: 20 };
export const FREE_GAME_FACTOR = 2;
/** Free games can win further ones, up to this many in a round. */
export const MOST_FREE_GAMES = 100;

/** The best win of the symbols on a line: how many from the left, and what they pay in tenths of the bet. */
export const lineWin = (symbols: readonly SymbolName[]) => {
  const count = (symbol: SymbolName) => {
    const end = symbols.findIndex((one) => one !== symbol && one !== 'wild');
    return end < 0 ? symbols.length : end;
  };
  const pay = (symbol: SymbolName, alike: number) => (symbol === 'bonus' ? 0 : (PAYS[symbol][alike - 2] ?? 0));

  const wilds = { count: count('wild'), tenths: pay('wild', count('wild')) };
  const other = symbols[wilds.count];
  if (!other) return wilds;
  const alike = { count: count(other), tenths: pay(other, count(other)) };
  return alike.tenths > wilds.tenths ? alike : wilds;
};
