import { randomInt } from 'node:crypto';
import { DailyBonusResponseKeys as Keys, SpinnerItemKeys } from '#/services/http/responseKeys';
import { numberWithCommas, truncateFormat } from '#/shared/numberFormat';
import { byIndex } from '../envelope';
import type { Player } from '../player';

const DAY_MS = 86_400_000;
/**
 * Days end at midnight UTC, which is afternoon in America and noon in Australia. A player there who comes every day can
 * miss one of them, so one is forgiven.
 */
const MOST_DAYS_BETWEEN = 2;
const PACKAGE_ID = 'daily-wheel';

/** Clockwise. The first is the top prize, whose wedge is golden in the wheel's picture. */
export const SLOTS: [currency: 'coin' | 'coins' | 'loyalty', amount: number][] = [
  ['coins', 250_000],
  ['coin', 2000],
  ['coins', 20_000],
  ['loyalty', 10],
  ['coin', 5000],
  ['coins', 50_000],
  ['coin', 3000],
  ['loyalty', 25],
  ['coins', 75_000],
  ['coin', 4000],
  ['coins', 15_000],
  ['loyalty', 50],
  ['coin', 8000],
  ['coins', 30_000],
  ['coin', 6000],
  ['coins', 10_000],
];

const STREAK_COINS = [1000, 2000, 3000, 4000, 5000, 7500, 10_000, 12_500, 15_000, 25_000];
const STREAK_LOYALTY = [0, 0, 5, 0, 10, 0, 15, 20, 25, 50];

const TIERS = [
  { tier_name: 'Bronze', daily_bonus_boost_percentage: 5, points_required: 0 },
  { tier_name: 'Silver', daily_bonus_boost_percentage: 10, points_required: 1000 },
  { tier_name: 'Gold', daily_bonus_boost_percentage: 20, points_required: 5000 },
  { tier_name: 'Platinum', daily_bonus_boost_percentage: 35, points_required: 20_000 },
  { tier_name: 'Diamond', daily_bonus_boost_percentage: 50, points_required: 50_000 },
];

/** Days change at midnight UTC. */
const dayOf = (time: number) => Math.floor(time / DAY_MS);

export const isWheelClaimed = ({ wheel }: Player, now: number) => dayOf(wheel.claimedAt) >= dayOf(now);

/** Days in a row, today included. */
const streakOf = (player: Player, now: number) => {
  const { claimedAt, streak } = player.wheel;
  if (isWheelClaimed(player, now)) return Math.max(streak, 1);
  return dayOf(now) - dayOf(claimedAt) <= MOST_DAYS_BETWEEN ? streak + 1 : 1;
};

export const hasPrize = ({ wheelPrize }: Player, now: number) => wheelPrize.day === dayOf(now);

/**
 * The time for which a claim counts. A wheel that was shown and is collected after its day has ended is still that
 * day's: it pays what it showed, and leaves the new day's wheel to be played.
 */
export const claimTimeOf = (player: Player, now: number) => {
  const endOfShown = (player.wheelPrize.day + 1) * DAY_MS - 1;
  return isWheelClaimed(player, endOfShown) ? now : Math.min(now, endOfShown);
};

/** Stores today's winning slot: the operator's choice, else a random one that is drawn once per day. */
export const drawPrize = (player: Player, chosen: number, now: number) => {
  if (SLOTS[chosen]) player.wheelPrize = { day: dayOf(now), index: chosen };
  else if (!hasPrize(player, now)) player.wheelPrize = { day: dayOf(now), index: randomInt(SLOTS.length) };
};

const byDay = <Entry>(amounts: number[], entryOf: (amount: number) => Entry) =>
  Object.fromEntries(amounts.map((amount, at) => [at + 1, entryOf(amount)]));
const streakEntry = (amount: number) => ({ amount: String(amount), display_amount: numberWithCommas(amount) });

const spinnerItems = byIndex(
  SLOTS.map(([currency, amount], position) => ({
    [SpinnerItemKeys.CURRENCY]: currency,
    [SpinnerItemKeys.AMOUNT]: amount,
    [SpinnerItemKeys.ORDER]: position,
    [SpinnerItemKeys.REWARD]: position === 0 ? 'outstanding' : 'regular',
    [SpinnerItemKeys.DISPLAY_AMOUNT]: truncateFormat(amount),
  })),
);

/** What today's claim pays, and the record that tells the app so. The tier boosts coins only. */
export const todaysWheel = (player: Player, now: number) => {
  const streak = streakOf(player, now);
  const day = Math.min(streak, STREAK_COINS.length);
  const [currency, prize] = SLOTS[player.wheelPrize.index]!;
  const [prizeCoins, prizePoints] = currency === 'loyalty' ? [0, prize] : [prize, 0];
  const streakCoins = STREAK_COINS[day - 1]!;
  const boost = TIERS.find(({ tier_name }) => tier_name === player.card.tier)?.daily_bonus_boost_percentage ?? 0;
  const coins = Math.round(((prizeCoins + streakCoins) * (100 + boost)) / 100);
  const loyalty = prizePoints + STREAK_LOYALTY[day - 1]!;
  const record = {
    [Keys.SPINNER_ITEMS]: spinnerItems,
    [Keys.PRIZE_INDEX]: player.wheelPrize.index,
    [Keys.LOGIN_STREAK_BONUS]: streakCoins,
    [Keys.LOGIN_STREAK_COINS_LIST]: byDay(STREAK_COINS, streakEntry),
    [Keys.LOGIN_STREAK_LOYALTY_LIST]: byDay(STREAK_LOYALTY, streakEntry),
    [Keys.DAILY_BONUS_CURRENCY]: 'coins',
    [Keys.CURRENT_REWARD_DAY]: day,
    [Keys.CURRENT_REWARD_DAY_INDEX]: day - 1,
    [Keys.MEMBER_TIERS]: byIndex(TIERS),
    [Keys.CURRENT_MEMBER_TIER]: player.card.tier || 'Unlinked',
    [Keys.WHEEL_HERO]: streak > day,
    [Keys.DISPLAY_WHEEL_BONUS]: numberWithCommas(prize),
    [Keys.DISPLAY_DAY_STREAK_COINS]: numberWithCommas(streakCoins),
    [Keys.DISPLAY_TOTAL_COINS_AFTER_TIER_BONUS]: numberWithCommas(coins),
    [Keys.DISPLAY_TOTAL_LOYALTY]: numberWithCommas(loyalty),
    [Keys.ENABLE_LOYALTY]: 'yes',
    [Keys.ASSET_PACKAGE]: PACKAGE_ID,
    // The reply's schema asks for this spelling, the app reads the other.
    assetPackageId: PACKAGE_ID,
    login_streak_day: streak,
  };
  return { coins, loyalty, streak, record };
};
