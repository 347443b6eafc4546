/*
 * Runs the adapter on a record built by the test backend for a new player, with single fields
 * changed, and checks the derived values. The last cases feed the adapted data to the streak list.
 */
import { todaysWheel } from '../../../../backend/bonuses/wheel';
import { newPlayer } from '../../../../backend/player';
import { type DailyWheelData, getDailyWheelDataAdapter } from './dailyWheelData';
import { getLoginStreakList } from './streak/loginStreak';

/**
 * The cast hides that the adapter may return false, which the test of a missing day relies on.
 */
const adapt = (changes: object) =>
  getDailyWheelDataAdapter({ ...todaysWheel(newPlayer('1', 0), Date.now()).record, ...changes }) as DailyWheelData;

// A boost of 0 becomes null, while a prize index of 0 has to survive as a valid slot. The tier
// 'SILVER' is found although its case differs.
test.each([
  [{ enable_loyalty_reward: undefined }, { enableLoyalty: true }],
  [{ enable_loyalty_reward: 'no' }, { enableLoyalty: false }],
  [{ display_total_loyalty: '0' }, { showTotalLoyalty: false, showTotalCoins: true }],
  [{ display_total_coins_after_tier_bonus: '0' }, { showTotalCoins: false }],
  [{ player_tier: 'SILVER' }, { currentTierBonus: 10 }],
  [
    { player_tier: 'a', member_tiers: { 0: { tier_name: 'a', daily_bonus_boost_percentage: 0 } } },
    { currentTierBonus: null },
  ],
  [{ prize_index: 0, wheel_hero: false }, { bonusInfo: { PRIZE_INDEX: 0, WHEEL_HERO: null } }],
])('the reply %j gives %j', (changes, expected) => expect(adapt(changes)).toMatchObject(expected));

test('a streak without today is rejected, and one with too few loyalty days is an error', () => {
  expect(adapt({ current_reward_day: 11 })).toBe(false);
  // One loyalty day is left against several coin days, so the second coin day finds no partner.
  expect(() => adapt({ login_streak_loyalty_list: { 1: { display_amount: '0' } } })).toThrow('fewer days');
});

// Nine of the ten days become rows. With the hero they shift by one, so day 10 is both the last
// row and the final day.
test.each([
  [false, [1, 2, 3, 4, 5, 6, 7, 8, 9]],
  [true, [2, 3, 4, 5, 6, 7, 8, 9, 10]],
])('with wheel_hero %s the rows are the days %j', (isHero, days) => {
  const { loginStreakList, loginStreakFinal } = getLoginStreakList(adapt({ wheel_hero: isHero }).bonusInfo);
  expect([loginStreakList.map(({ day }) => day), loginStreakFinal?.day]).toEqual([days, 10]);
});
