/*
 * Moves a player's missions through their states and pays their rewards. Explorer missions go from
 * ready to running, then to reward when the counter reaches its goal, and to completed when
 * claimed; a mission that runs out first is finished. While an explorer mission is under way, the
 * other ready ones are locked. All functions change the player they are given, and times are in
 * seconds.
 */
import { hasExplorerType, hasRunningState, isUnderWay } from '#/shared/MissionHelpers';
import { gainsOf } from '#/shared/missionRewards';
import { MISSIONS_COUNTER, MISSIONS_GAMEPLAY_STATUS, MISSIONS_STATES } from '#/shared/MissionsConstants';
import type { Mission } from '#/shared/missionTypes';
import type { Player } from '../player';
import { Refusal } from '../refusal';
import { dealMissions } from './dealMissions';

const { LOCKED, READY, RUNNING, REWARD, COMPLETED, FINISHED } = MISSIONS_STATES;

const isOpen = ({ missionsStatus }: Player) =>
  missionsStatus === MISSIONS_GAMEPLAY_STATUS.RUNNING || missionsStatus === MISSIONS_GAMEPLAY_STATUS.TUTORIAL;

const turnExplorers = (missions: Mission[], from: string, to: string) => {
  for (const mission of missions)
    if (hasExplorerType(mission.missionType) && mission.missionStatus === from) mission.missionStatus = to;
};

/** Closing the running mission unlocks the others. */
const close = (missions: Mission[], mission: Mission, state: string) => {
  // Must be read before the next line overwrites the status it depends on.
  const wasUnderWay = isUnderWay(mission);
  mission.missionStatus = state;
  if (wasUnderWay && !missions.some(isUnderWay)) turnExplorers(missions, LOCKED, READY);
};

/** The player's missions at `now` (in seconds): those that ran out are closed, and when all have, new ones are dealt. */
export const missionsOf = (player: Player, now: number) => {
  // The end itself no longer counts: a mission with end 100 has ended at 100.
  const hasEnded = ({ endTimestamp }: Mission) => endTimestamp <= now;
  const missions = player.missions;
  // `every` is true for an empty list, so the length check keeps an empty list as it is. Only null
  // or a fully expired list leads to a new deal.
  if (!missions || (missions.length > 0 && missions.every(hasEnded)))
    return (player.missions = dealMissions(player, now));
  for (const mission of missions)
    if (hasEnded(mission) && mission.missionStatus !== COMPLETED) close(missions, mission, FINISHED);
  return missions;
};

/** Adds to each running mission what `countFor` says. */
export const advanceMissions = (player: Player, now: number, countFor: (mission: Mission) => number) => {
  // Progress is ignored while the feature is not open. A player without missions is not dealt any
  // here.
  if (!isOpen(player)) return;
  for (const mission of player.missions ?? []) {
    const count = hasRunningState(mission.missionStatus) && mission.endTimestamp > now ? countFor(mission) : 0;
    if (count === 0) continue;
    const { counter } = mission;
    // Capped at the goal: with goal 12 and value 10, a count of 5 gives 12.
    counter.value = Math.min(counter.goal, counter.value + count);
    const isReached = counter.value >= counter.goal;
    // Rounded down: the app announces a finished mission from 99.5 on.
    counter.percentage = isReached ? 100 : Math.floor((counter.value * 100) / counter.goal);
    if (isReached) mission.missionStatus = REWARD;
  }
};

const find = (player: Player, now: number, missionId: number, state: string, refusal: string) => {
  // Expired missions are closed before the state is checked, so one that has just run out is
  // refused. An unknown id gets the same refusal.
  const missions = missionsOf(player, now);
  const mission = missions.find((one) => one.missionId === missionId);
  if (!isOpen(player) || mission?.missionStatus !== state) throw new Refusal(refusal, 409);
  return { missions, mission };
};

export const startMission = (player: Player, now: number, missionId: number) => {
  const { missions, mission } = find(player, now, missionId, READY, 'This mission cannot be started.');
  const isExplorer = hasExplorerType(mission.missionType);
  if (isExplorer && missions.some(isUnderWay)) throw new Refusal('Finish your current mission first.', 409);
  mission.missionStatus = RUNNING;
  // The chosen mission is already running by now, so turning the ready ones to locked passes it
  // by.
  if (isExplorer) turnExplorers(missions, READY, LOCKED);
};

/** Pays a mission's reward, once, and returns it. */
export const claimReward = (player: Player, now: number, missionId: number) => {
  const { missions, mission } = find(player, now, missionId, REWARD, 'This mission has no reward to claim.');
  // Leaving the reward state is what makes a second claim fail with 409.
  close(missions, mission, COMPLETED);
  const { coins, loyalty, xp } = gainsOf(mission.reward ?? {});
  player.coins += coins;
  player.loyalty += loyalty;
  player.xp += xp;
  // The claimed mission counts towards those that ask for completed missions: with a goal of 5,
  // one claim adds 20 percent.
  advanceMissions(player, now, ({ counter }) =>
    Number(counter.counterType === MISSIONS_COUNTER.COMPLETE_MISSION_X_TIMES),
  );
  return mission.reward;
};
