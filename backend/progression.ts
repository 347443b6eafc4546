import type { Player } from './player';

export const TOP_LEVEL = 100;

/** XP for a spin: so much for each, and for each coin of its bet. The app counts along with the same numbers. */
export const SPIN_XP = { each: 100, perCoin: 0.1 };
export const spinXp = (bet: number) => SPIN_XP.each + SPIN_XP.perCoin * bet;

/** All XP a player needs to reach a level. */
export const xpOf = (level: number) => 500 * level * (level - 1);
const coinsOf = (level: number) => 5000 * level;
const maxBetOf = (level: number) => 500 * level;

export const xpToNext = ({ level, xp }: Player) => Math.max(0, xpOf(level + 1) - xp);

/** The app's bar shows the way through the present level, so replies count XP from its beginning. */
export const xpInLevel = ({ level, xp }: Player) => Math.max(0, xp - xpOf(level));

/** Raises the player by every level that the XP is enough for. Returns the coins that came with it. */
export const levelUp = (player: Player) => {
  let coins = 0;
  while (player.level < TOP_LEVEL && player.xp >= xpOf(player.level + 1)) {
    player.level += 1;
    coins += coinsOf(player.level);
  }
  if (coins) player.levelUpCoins = coins;
  player.coins += coins;
  return coins;
};

/** What every reply says about the player's way through the levels. */
export const progression = (player: Player) => {
  const { level, levelUpCoins } = player;
  return {
    level,
    xp: xpInLevel(player),
    xpneeded: xpOf(level + 1) - xpOf(level),
    maxbet: maxBetOf(level),
    nextLevelMaxbet: maxBetOf(level + 1),
    nextLevelCoins: coinsOf(level + 1),
    coins: coinsOf(level + 1),
    previousLevelCoins: levelUpCoins,
  };
};
