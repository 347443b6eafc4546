import { countOfPlay, type Play } from '#/shared/missionCounters';
import { gameIdOf } from '#/shared/MissionHelpers';
import { MISSIONS_COUNTER } from '#/shared/MissionsConstants';
import type { Backend } from './backend';
import { advanceEvents } from './events/eventRules';
import { advanceMissions } from './missions/missionRules';
import type { Player } from './player';

/** How much a player's action adds to a counter of this type, which may be limited to `gameIds`. */
type Deed = (counterType: string, gameIds: readonly (number | undefined)[]) => number;

/** Missions and events keep their times in seconds. */
export const secondsOf = ({ now }: Backend) => Math.floor(now() / 1000);

const count = (backend: Backend, player: Player, deed: Deed) => {
  advanceMissions(player, secondsOf(backend), (mission) => deed(mission.counter.counterType, [gameIdOf(mission)]));
  advanceEvents(backend.settings, player, secondsOf(backend), deed);
};

/** Counts a game's round for missions and events, in the step that plays it. */
export const countRound = (backend: Backend, player: Player, round: { gameId: string; bet: number; win: number }) => {
  const { gameId, bet, win } = round;
  const plays: Play[] = [{ spinPhase: 'WAGE', gameId, amount: bet }];
  if (win > 0) plays.push({ spinPhase: 'WIN', gameId, amount: win });
  for (const play of plays) count(backend, player, (counterType, gameIds) => countOfPlay(counterType, play, gameIds));
};

export const countTimedBonus = (backend: Backend, player: Player) =>
  count(backend, player, (counterType) => Number(counterType === MISSIONS_COUNTER.COLLECT_BONUS_X_TIMES));
