import { isVipGame, type Game } from '../games';
import type { Player } from '../player';
import { progression } from '../progression';

const STEPS = [10, 20, 50, 100, 200, 500, 1000, 2000, 5000, 10_000, 20_000, 50_000, 100_000];
/** The VIP room's lowest bet, and its multiplier on the level's maximum bet. */
const VIP = { least: 100, factor: 5 };

/** The bets that a player may choose in a game, ascending. All are multiples of ten, as the paytable requires. */
export const betsFor = (player: Player, game: Game) => {
  const isVip = isVipGame(game);
  const most = progression(player).maxbet * (isVip ? VIP.factor : 1);
  return [...STEPS.filter((bet) => bet < most && (!isVip || bet >= VIP.least)), most];
};

/** The player's last bet, or the nearest one below that is allowed and can be paid. */
export const betToOffer = (bets: readonly number[], { lastBet, coins }: Player) =>
  bets.findLast((bet) => bet <= Math.min(lastBet, coins)) ?? bets[0]!;
