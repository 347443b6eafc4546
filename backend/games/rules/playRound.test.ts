/** @jest-environment node */
import { FREE_GAME_FACTOR, FREE_GAMES, lineWin, PAYLINES } from './paytable';
import { playRound, type Draw } from './playRound';
import { REEL_STRIPS } from './reelStrips';
import type { SymbolName } from './symbols';

const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one, 0);

/** The expected return of a bet of 1 on all lines, over every combination of five symbols. */
const linesReturn = () => {
  let tenths = 0;
  const meet = (symbols: SymbolName[], chance: number) => {
    const strip = REEL_STRIPS[symbols.length];
    if (!strip) tenths += chance * lineWin(symbols).tenths;
    else
      for (const symbol of new Set(strip))
        meet([...symbols, symbol], (chance * strip.filter((one) => one === symbol).length) / strip.length);
  };
  meet([], 1);
  return (tenths / 10) * PAYLINES.length;
};

/** Free games that a spin wins on average: each reel shows its one bonus symbol on 3 of its stops. */
const freeGamesPerSpin = () => {
  const chances = REEL_STRIPS.map((strip) => 3 / strip.length);
  const ways = Array.from({ length: 2 ** chances.length }, (_, way) => {
    const isShown = chances.map((_chance, reel) => Boolean(way & (1 << reel)));
    const chance = chances.reduce((all, one, reel) => all * (isShown[reel] ? one : 1 - one), 1);
    return chance * (FREE_GAMES[isShown.filter(Boolean).length] ?? 0);
  });
  return sum(ways);
};

/** A seeded generator: the same numbers on each run. */
const seeded = (seed: number): Draw => {
  let state = seed;
  return (below) => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return Math.floor((state / 2 ** 32) * below);
  };
};

test('about 95 of 100 coins come back, and rounds are played as reckoned', () => {
  const lines = linesReturn();
  const free = freeGamesPerSpin();
  const expected = lines + (free / (1 - free)) * FREE_GAME_FACTOR * lines;
  expect(expected).toBeGreaterThan(0.945);
  expect(expected).toBeLessThan(0.955);

  const draw = seeded(5);
  const rounds = Array.from({ length: 60_000 }, () => playRound(10, draw));
  expect(sum(rounds.map(({ coins }) => coins)) / (10 * rounds.length)).toBeCloseTo(expected, 1);
});
