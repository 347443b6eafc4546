import { validateTimestamp } from './countdown';
import { MISSIONS_REWARD_BUNDLE_TYPE, MISSIONS_STATES, MISSIONS_TYPES } from './MissionsConstants';
import type { Mission, MissionReward } from './missionTypes';

const { READY, RUNNING, REWARD, COMPLETED, FINISHED } = MISSIONS_STATES;

export const hasExplorerType = (type?: string) => type === MISSIONS_TYPES.EXPLORER;
export const hasGrandType = (type?: string) => type === MISSIONS_TYPES.GRAND || type === MISSIONS_TYPES.MASTER;

export const hasReadyState = (state?: string | null) => state === READY;
export const hasRunningState = (state?: string | null) => state === RUNNING;
export const hasRewardState = (state?: string | null) => state === REWARD;
export const hasSomeCompleteState = (state?: string | null) =>
  state === REWARD || state === COMPLETED || state === FINISHED;

/** Whether the reward has been paid. `FINISHED` may also mean that the mission has run out. */
export const isPaid = ({ missionStatus, endTimestamp }: Mission) =>
  missionStatus === COMPLETED || (missionStatus === FINISHED && validateTimestamp(endTimestamp));

export const hasGameIds = (gameIds?: readonly number[] | null) => Boolean(gameIds?.length);

/** The game that a mission's card shows and launches. */
export const gameIdOf = ({ counter }: Mission) => counter.params?.gameIds?.[0];

export const hasMysteryRewardType = (reward?: MissionReward) =>
  reward?.rewardBundleType === MISSIONS_REWARD_BUNDLE_TYPE.MYSTERY_GIFT;

export const hasRunningStatus = ({ missionStatus, missionType }: Mission) =>
  hasRunningState(missionStatus) && hasExplorerType(missionType);

export const hasGameIdsAndRunningStatus = (mission: Mission) =>
  hasRunningStatus(mission) && hasGameIds(mission.counter.params?.gameIds);

export const hasSomeRewardState = (missions: readonly Mission[]) =>
  missions.some(({ missionStatus }) => hasRewardState(missionStatus));

/** Whether the player has a reward to claim or a mission to start. The first in the list is the grand mission. */
export const activateBottomBarAnimation = (missions: readonly Mission[] = []) =>
  hasSomeRewardState(missions) ||
  (missions.length > 1 &&
    !missions.slice(1).some(({ missionStatus }) => hasRunningState(missionStatus)) &&
    !missions.every(({ missionStatus }) => hasSomeCompleteState(missionStatus)));

/** An explorer mission that has been started and not yet claimed. */
export const isUnderWay = (mission: Mission) =>
  hasRunningStatus(mission) || (hasExplorerType(mission.missionType) && hasRewardState(mission.missionStatus));

/** The mission shown in the top bar. */
export const currentRunningMission = (missions: readonly Mission[]) =>
  missions.find((mission) => isUnderWay(mission) && validateTimestamp(mission.endTimestamp));
