import type { OfferLimits } from '#/features/rewardCenter/api/types';
import { REWARD_CENTER_OFFERS_STATUS } from '#/shared/rewardCenterConstants';

export const hasSoldOutState = (status?: string) => status === REWARD_CENTER_OFFERS_STATUS.SOLD_OUT;
export const hasLimitedState = (status?: string) => status === REWARD_CENTER_OFFERS_STATUS.LIMITED;

const isValidNumber = (value: unknown) => Number(value) > 0;

/** The smaller of the limits that are set; 0 without one. */
const calculateMinRedeems = (...limits: unknown[]) => {
  const valid = limits.filter(isValidNumber).map(Number);
  return valid.length > 0 ? Math.min(...valid) : 0;
};

/** The reward's name, and for a limited offer how many are left: "Dinner for two 3/5". */
export const getOfferDescription = (offer: OfferLimits & { rewardName: string }) => {
  const { rewardName, remainingredeems } = offer;
  const limit = calculateMinRedeems(offer.maxperplayer, offer.maxredemption);
  const hasCount =
    hasLimitedState(offer.ribbontype) && isValidNumber(remainingredeems) && Number(remainingredeems) <= limit;
  return hasCount ? `${rewardName} ${remainingredeems}/${limit}` : rewardName;
};
