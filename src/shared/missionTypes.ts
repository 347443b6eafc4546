/** The missions' records in wire format. All times are seconds since 1970. */

export type RewardItem = {
  rewardType: string;
  /** An amount, or the contents of a mystery gift. */
  rewardValue?: number | string | { rewardItems?: RewardItem[] };
  rewardDeliveryType?: string;
  /** How long a multiplier lasts. */
  rewardDurationSeconds?: number;
  /** The contents of a mystery gift may be shown. */
  isRevealed?: boolean;
};

export type MissionReward = { rewardBundleType?: string; rewardItems?: RewardItem[] };

export type MissionCounter = {
  counterType: string;
  goal: number;
  value: number;
  percentage: number;
  goalMessage?: string;
  /** The first of the games is the one that the card launches and in which the goal counts. */
  params?: { gameIds?: number[] } | null;
};

export type Mission = {
  missionId: number;
  missionType: string;
  missionStatus: string;
  startTimestamp?: number;
  endTimestamp: number;
  counter: MissionCounter;
  reward?: MissionReward;
};

export type MissionsFeature = {
  missionsFeatureId?: number;
  missionsGameplayStatus?: string | null;
  isTutorialComplete?: boolean | null;
  startTimestamp?: number | null;
  endTimestamp?: number | null;
  assetsPackageId?: string;
};

export type MissionsFeatureState = { missionsFeature?: MissionsFeature; missions: Mission[] };
