import { MISSIONS_COUNTER, type MissionCounterType } from './MissionsConstants';

/** A wager or a win in a game. */
export type Play = { spinPhase: 'WAGE' | 'WIN' | null; gameId: string | number | null; amount: number | null };

type Rule = { phase: Play['spinPhase']; addsAmount?: true; isPerGame?: true };

/** What the player does outside the games. The app learns of its progress from the server. */
type CountedElsewhere = 'COLLECT_BONUS_X_TIMES' | 'COMPLETE_MISSION_X_TIMES';

const RULES: Partial<Record<string, Rule>> = {
  [MISSIONS_COUNTER.SPIN_X_TIMES]: { phase: 'WAGE' },
  [MISSIONS_COUNTER.SPIN_X_TIMES_Y_GAMES]: { phase: 'WAGE', isPerGame: true },
  [MISSIONS_COUNTER.WIN_X_TIMES]: { phase: 'WIN' },
  [MISSIONS_COUNTER.WIN_X_TIMES_Y_GAMES]: { phase: 'WIN', isPerGame: true },
  [MISSIONS_COUNTER.WIN_X_AMOUNT]: { phase: 'WIN', addsAmount: true },
  [MISSIONS_COUNTER.WIN_X_AMOUNT_Y_GAMES]: { phase: 'WIN', addsAmount: true, isPerGame: true },
  [MISSIONS_COUNTER.WAGE_X_AMOUNT]: { phase: 'WAGE', addsAmount: true },
} satisfies Record<Exclude<MissionCounterType, CountedElsewhere>, Rule>;

/** What a wager or win adds to a counter's value. Shared by the app and the local back-end. */
export const countOfPlay = (counterType: string, play: Play, gameIds: readonly (number | null | undefined)[]) => {
  const rule = RULES[counterType];
  if (!rule || rule.phase !== play.spinPhase) return 0;
  if (rule.isPerGame && !gameIds.includes(Number(play.gameId))) return 0;
  return rule.addsAmount ? Number(play.amount) || 0 : 1;
};

type Handler = (play: Play, goal: number | null, progress: number, missionGameId: number | null) => number;

const handlerOf =
  (counterType: string): Handler =>
  (play, goal, progress, missionGameId) => {
    const count = countOfPlay(counterType, play, [missionGameId]);
    return count ? progress + (count * 100) / (goal ?? 0) : progress;
  };

/** For each counter that play advances: the progress, in percent, after a wager or win. It may exceed 100. */
export const missionCounterHandlers: Partial<Record<string, Handler>> = Object.fromEntries(
  Object.keys(RULES).map((counterType) => [counterType, handlerOf(counterType)]),
);

/** Floors a progress, after rounding to six decimals: twelve shares of 100 / 12 add up to 99.99999999999999. */
export const wholePercent = (progress: number) => Math.floor(Math.round(progress * 1e6) / 1e6);
