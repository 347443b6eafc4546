import type { Player } from './player';

export const TOP_LEVEL = 100;

/** XP for a spin: a fixed amount, plus an amount per coin bet. The app counts locally with the same numbers. */
export const SPIN_XP = { each: 100, perCoin: 0.1 };
export const spinXp = (bet: number) => SPIN_XP.each + SPIN_XP.perCoin * bet;

/** The total XP needed to reach a level. */
export const xpOf = (level: number) => 500 * level * (level - 1);
const coinsOf = (level: number) => 5000 * level;
const maxBetOf = (level: number) => 500 * level;

export const xpToNext = ({ level, xp }: Player) => Math.max(0, xpOf(level + 1) - xp);

/** The XP within the current level, which is what replies carry and the app's bar shows. */
export const xpInLevel = ({ level, xp }: Player) => Math.max(0, xp - xpOf(level));

/** Applies every level-up that the XP is enough for. Returns the bonus coins. */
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

/** The level and XP data that every reply carries. */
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
