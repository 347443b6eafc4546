/** Six symbols that belong to a game's theme, and four letters. */
export const SYMBOL_NAMES = [
  'wild',
  'bonus',
  'first',
  'second',
  'third',
  'fourth',
  'ace',
  'king',
  'queen',
  'jack',
] as const;
export type SymbolName = (typeof SYMBOL_NAMES)[number];

/** What the reels show: a list for each reel, from the left, with its symbols from the top down. */
export type Stand = readonly (readonly SymbolName[])[];
export const ROWS = 3;
