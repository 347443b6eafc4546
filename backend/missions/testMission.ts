import type { Mission, MissionCounter } from '#/shared/missionTypes';

/** For tests: an explorer mission of twelve spins that pays 500 coins and ends in five hours. */
export const testMission = (
  missionId: number,
  missionStatus: string,
  counter: Partial<MissionCounter> = {},
  more: Partial<Mission> = {},
): Mission => ({
  missionId,
  missionType: 'EXPLORER',
  missionStatus,
  endTimestamp: Math.floor(Date.now() / 1000) + 5 * 3600,
  counter: {
    counterType: 'SPIN_X_TIMES',
    goal: 12,
    value: 0,
    percentage: 0,
    goalMessage: `Goal ${missionId}`,
    ...counter,
  },
  reward: { rewardBundleType: 'COINS', rewardItems: [{ rewardType: 'COINS', rewardValue: 500 }] },
  ...more,
});
