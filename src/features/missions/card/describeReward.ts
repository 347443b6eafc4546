/*
 * Turns a mission's reward into the label, icon and value on its card. An unrevealed mystery
 * yields a label alone; other rewards are unwrapped first, and their bundle type then picks a
 * formatter for the first item.
 */
import coinIcon from '@edition/images/Top_Bar_Assets/Coin_Icon.png';
import loyaltyIcon from '@edition/images/Top_Bar_Assets/loyalty-icon.png';
import type { PictureSource } from '#/components/image/Picture';
import { getText } from '#/services/texts/getText';
import { hasMysteryRewardType } from '#/shared/MissionHelpers';
import { amountOf, unwrapGift } from '#/shared/missionRewards';
import { MISSIONS_REWARD_BUNDLE_TYPE as BUNDLE, type RewardBundleType } from '#/shared/MissionsConstants';
import type { MissionReward, RewardItem } from '#/shared/missionTypes';
import { numberWithCommas, timeFormatter, truncateFormat } from '#/shared/numberFormat';

type Value = { RewardCoinImage?: PictureSource; RewardValue?: string };
export type RewardLook = Value & { RewardType: string };

/**
 * An amount of 2 for 7200 seconds reads "2h of x2 XP".
 */
const multiplier = (what: string) => (item: RewardItem) => ({
  RewardValue: `${timeFormatter(item.rewardDurationSeconds ?? 0)} of x${amountOf(item)} ${what}`,
});

/**
 * The `satisfies` clause makes the compiler demand an entry for each known bundle type but the
 * mystery gift, while the wider annotation allows lookups with unknown strings.
 */
const VALUES: Partial<Record<string, (item: RewardItem) => Value>> = {
  [BUNDLE.COINS]: (item) => ({ RewardCoinImage: coinIcon, RewardValue: numberWithCommas(amountOf(item)) }),
  [BUNDLE.LOYALTY_POINTS]: (item) => ({ RewardCoinImage: loyaltyIcon, RewardValue: numberWithCommas(amountOf(item)) }),
  [BUNDLE.XP_MULTIPLIER]: multiplier('XP'),
  [BUNDLE.TIMED_BONUS_MULTIPLIER]: multiplier('Timed Bonus'),
  [BUNDLE.COINS_AND_XP_POINTS]: (item) => ({
    RewardCoinImage: coinIcon,
    RewardValue: `${truncateFormat(amountOf(item))} + XP`,
  }),
} satisfies Record<Exclude<RewardBundleType, 'MYSTERY_GIFT'>, (item: RewardItem) => Value>;

/** Label, icon and value with which a card shows a reward. */
export const describeReward = (reward: MissionReward = {}): RewardLook => {
  // A mystery without any item also counts as unrevealed.
  if (hasMysteryRewardType(reward) && !reward.rewardItems?.[0]?.isRevealed)
    return { RewardType: getText('MYSTERY_REWARD') };
  const { rewardBundleType = '', rewardItems } = unwrapGift(reward);
  const item = rewardItems?.[0];
  // With no item or an unknown bundle type the spread adds nothing, and the label stands alone.
  return { RewardType: getText('WIN_TEXT'), ...(item && VALUES[rewardBundleType]?.(item)) };
};
