import { ROWS, type Stand, type SymbolName } from './symbols';

const SHORT: Record<string, SymbolName> = {
  W: 'wild',
  B: 'bonus',
  1: 'first',
  2: 'second',
  3: 'third',
  4: 'fourth',
  A: 'ace',
  K: 'king',
  Q: 'queen',
  J: 'jack',
};

/** The symbols on each reel. Their frequencies determine the game's return to player: see the test. */
export const REEL_STRIPS: readonly (readonly SymbolName[])[] = [
  '31AK4Q32AW4Q3KJA4B31K24J31KQ42',
  '2J4KB3QA4J231A4WK32A4W13QJ4K13',
  '3JK1QA43KJWA123Q4W1AK234QAKB24',
  'Q2AWJKQ3A1J2Q4AKJBQ34AK12J4W3K',
  'JKW34AJQ2K314QJA2KBQJ41KAQ2341',
].map((strip) => Array.from(strip, (letter) => SHORT[letter]!));

/** Each reel's position: the strip index of the symbol in the top row. */
export type Stops = readonly number[];

export const symbolAt = (reel: number, place: number): SymbolName => {
  const strip = REEL_STRIPS[reel]!;
  return strip[((place % strip.length) + strip.length) % strip.length]!;
};

export const standAt = (stops: Stops): Stand =>
  stops.map((stop, reel) => Array.from({ length: ROWS }, (_, row) => symbolAt(reel, stop + row)));
