/*
 * Builds the list of missions that a player gets for one day. A table of tasks, scaled by the
 * player's level and the day number, is turned into missions in wire format with their counters at
 * zero. The first entry becomes the grand mission, which runs at once, while the others wait to be
 * started. Nothing is stored here: the caller puts the list into the player's record.
 */
import {
  MISSIONS_COUNTER as COUNTER,
  MISSIONS_REWARD_BUNDLE_TYPE as BUNDLE,
  MISSIONS_REWARD_TYPE as ITEM,
  MISSIONS_STATES,
  MISSIONS_TYPES,
} from '#/shared/MissionsConstants';
import type { Mission, MissionReward } from '#/shared/missionTypes';
import { numberWithCommas } from '#/shared/numberFormat';
import { type Game, SLOTS } from '../games';
import type { Player } from '../player';

const DAY_SECONDS = 24 * 60 * 60;

type Task = [counterType: string, goal: number, goalMessage: string, reward: MissionReward, game?: Game];

const single = (type: string, rewardValue: number): MissionReward => ({
  rewardBundleType: type,
  rewardItems: [{ rewardType: type, rewardValue }],
});
const coins = (amount: number) => single(ITEM.COINS, amount);
const points = (amount: number) => single(ITEM.LOYALTY_POINTS, amount);
const coinsAndXp = (amount: number, xp: number): MissionReward => ({
  rewardBundleType: BUNDLE.COINS_AND_XP_POINTS,
  rewardItems: [
    { rewardType: ITEM.COINS, rewardValue: amount },
    { rewardType: ITEM.XP_POINTS, rewardValue: xp },
  ],
});
/**
 * Wraps a whole reward as the value of one unrevealed item. Only the inner items are kept; the
 * bundle type of the wrapped reward is dropped.
 */
const mystery = ({ rewardItems }: MissionReward): MissionReward => ({
  rewardBundleType: BUNDLE.MYSTERY_GIFT,
  rewardItems: [{ rewardType: ITEM.MYSTERY_GIFT, rewardValue: { rewardItems }, isRevealed: false }],
});

/** The grand mission first. Amounts grow with the level, as the bets do; the games rotate daily. */
const tasksFor = ({ level }: Player, day: number): Task[] => {
  // A task must be playable right away, so games above the player's level, hidden ones and those
  // marked as downloaded are left out.
  const open = SLOTS.filter(
    ({ unlockLevel, isHidden, isDownloaded }) => unlockLevel <= level && !isHidden && !isDownloaded,
  );
  // With 5 open games, day 7 gives indexes 2, 3 and 4, and day 8 gives 3, 4 and 0. With fewer than
  // three, a game appears in several tasks. The cast relies on at least one game being open.
  const [first, second, third] = [0, 1, 2].map((turn) => open[(day + turn) % open.length]) as [Game, Game, Game];
  // At level 3 these are 6,000 and 15,000 coins.
  const [some, more] = [2000 * level, 5000 * level];
  // The position in this list becomes the last digit of the mission's id, so ids stay distinct
  // within a deal only up to ten entries.
  return [
    [COUNTER.COMPLETE_MISSION_X_TIMES, 5, 'Complete 5 missions', coins(100_000 * level)],
    [COUNTER.SPIN_X_TIMES_Y_GAMES, 10, `Spin 10 times in ${first.name}`, coins(5000 * level), first],
    [COUNTER.WIN_X_TIMES, 8, 'Win 8 times in any game', points(25)],
    [COUNTER.WAGE_X_AMOUNT, more, `Bet ${numberWithCommas(more)} coins in any game`, coinsAndXp(7500 * level, 500)],
    [COUNTER.WIN_X_TIMES_Y_GAMES, 5, `Win 5 times in ${second.name}`, mystery(coins(12_000 * level)), second],
    [COUNTER.COLLECT_BONUS_X_TIMES, 1, 'Collect your timed bonus', coins(4000 * level)],
    [COUNTER.SPIN_X_TIMES, 30, 'Spin 30 times in any game', coins(10_000 * level)],
    [COUNTER.WIN_X_AMOUNT_Y_GAMES, some, `Win ${numberWithCommas(some)} coins in ${third.name}`, points(40), third],
    [COUNTER.WIN_X_AMOUNT, more, `Win ${numberWithCommas(more)} coins in any game`, coins(15_000 * level)],
  ];
};

/** A day's missions, from `now` (in seconds) on. */
export const dealMissions = (player: Player, now: number): Mission[] =>
  tasksFor(player, Math.floor(now / DAY_SECONDS)).map(([counterType, goal, goalMessage, reward, game], at) => ({
    // The app distinguishes a new mission from an earlier one by its id.
    missionId: now * 10 + at,
    missionType: at === 0 ? MISSIONS_TYPES.GRAND : MISSIONS_TYPES.EXPLORER,
    missionStatus: at === 0 ? MISSIONS_STATES.RUNNING : MISSIONS_STATES.READY,
    startTimestamp: now,
    endTimestamp: now + DAY_SECONDS,
    counter: {
      counterType,
      goal,
      value: 0,
      percentage: 0,
      goalMessage,
      params: game ? { gameIds: [Number(game.id)] } : null,
    },
    reward,
  }));
