import { FREE_GAME_FACTOR, FREE_GAMES, lineWin, MOST_FREE_GAMES, PAYLINES } from './paytable';
import { REEL_STRIPS, standAt, type Stops } from './reelStrips';

type LineWin = { line: number; count: number; coins: number };

export type Spin = {
  stops: Stops;
  wins: LineWin[];
  coins: number;
  /** Free games won with this spin. */
  freeGames: number;
};

/** The result of one bet: the paid spin, then its free games. */
export type Round = { bet: number; coins: number; spins: Spin[] };

/** Returns a uniformly random integer from 0 up to, not including, `below`. */
export type Draw = (below: number) => number;

const drawStops = (draw: Draw): Stops => REEL_STRIPS.map(({ length }) => draw(length));

const spinReels = (bet: number, factor: number, stops: Stops): Spin => {
  const stand = standAt(stops);
  const wins = PAYLINES.flatMap((rows, line) => {
    const { count, tenths } = lineWin(rows.map((row, reel) => stand[reel]![row]!));
    return tenths ? [{ line, count, coins: (bet * tenths * factor) / 10 }] : [];
  });
  const bonuses = stand.flat().filter((symbol) => symbol === 'bonus').length;
  return { stops, wins, coins: wins.reduce((sum, { coins }) => sum + coins, 0), freeGames: FREE_GAMES[bonuses] ?? 0 };
};

/** Draws a whole round at once, so that its bet and its wins are booked together or not at all. */
export const playRound = (bet: number, draw: Draw, paidStops = drawStops(draw)): Round => {
  const spins = [spinReels(bet, 1, paidStops)];
  let left = spins[0]!.freeGames;
  while (left > 0) {
    const spin = spinReels(bet, FREE_GAME_FACTOR, drawStops(draw));
    const room = MOST_FREE_GAMES - (spins.length - 1) - left;
    spin.freeGames = Math.min(spin.freeGames, room);
    spins.push(spin);
    left += spin.freeGames - 1;
  }
  return { bet, coins: spins.reduce((sum, { coins }) => sum + coins, 0), spins };
};
