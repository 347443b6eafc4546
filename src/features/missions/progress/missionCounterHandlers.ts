import { countOfPlay, COUNTERS_OF_PLAY, type Play } from '#/shared/missionCounters';

type Handler = (play: Play, goal: number | null, progress: number, missionGameId: number | null) => number;

const handlerOf =
  (counterType: string): Handler =>
  (play, goal, progress, missionGameId) => {
    const count = countOfPlay(counterType, play, [missionGameId]);
    return count ? progress + (count * 100) / (goal ?? 0) : progress;
  };

/** For each counter that play advances: the progress, in percent, after a wager or win. It may exceed 100. */
export const missionCounterHandlers: Partial<Record<string, Handler>> = Object.fromEntries(
  COUNTERS_OF_PLAY.map((counterType) => [counterType, handlerOf(counterType)]),
);
