import { hasMysteryRewardType } from './MissionHelpers';
import { MISSIONS_REWARD_BUNDLE_TYPE } from './MissionsConstants';
import type { MissionReward, RewardItem } from './missionTypes';

const { COINS, LOYALTY_POINTS, COINS_AND_XP_POINTS } = MISSIONS_REWARD_BUNDLE_TYPE;

export const amountOf = (item?: RewardItem) => Number(item?.rewardValue) || 0;

/** A mystery gift's contents as a reward of their own; any other reward as it is. */
export const unwrapGift = (reward: MissionReward): MissionReward => {
  if (!hasMysteryRewardType(reward)) return reward;
  const contents = reward.rewardItems?.[0]?.rewardValue;
  const rewardItems = typeof contents === 'object' ? contents?.rewardItems : undefined;
  return { rewardBundleType: rewardItems?.[0]?.rewardType, rewardItems };
};

/** What a reward adds to the balances. Shared by the app and the local back-end. */
export const gainsOf = (reward: MissionReward) => {
  const { rewardBundleType: type, rewardItems } = unwrapGift(reward);
  const first = amountOf(rewardItems?.[0]);
  return {
    coins: type === COINS || type === COINS_AND_XP_POINTS ? first : 0,
    loyalty: type === LOYALTY_POINTS ? first : 0,
    xp: type === COINS_AND_XP_POINTS ? amountOf(rewardItems?.[1]) : 0,
  };
};
