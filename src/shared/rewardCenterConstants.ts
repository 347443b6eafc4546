import { named } from './named';

/** The ribbon of an offer. */
export const REWARD_CENTER_OFFERS_STATUS = named(['SOLD_OUT', 'LIMITED', 'HOT', 'NEW', 'EXCLUSIVE', 'FEATURED']);

export const REWARD_CENTER_TABS = named([
  'OFFERS',
  'HISTORY',
  'OFFER',
  'HISTORY_DETAIL',
  'BACK',
  'CATEGORIES',
  'HOME',
  'PROFILE',
  'LOYALTY_POINTS',
]);
export type RewardCenterTab = keyof typeof REWARD_CENTER_TABS;

/** Category names in use. The server may send any other. */
export const REWARD_CENTER_CATEGORY_TYPE = {
  COINS: 'Coins',
  HIGH_LIMIT: 'High Limit',
  ENTERTAINMENT: 'ENTERTAINMENT',
  BRANTLE_SHOP: 'Brantle Shop',
  HOTEL: 'Hotel',
  FREE_PLAY: 'FREE_PLAY',
  SOLENNE_REWARDS: 'SOLENNE_REWARDS',
} as const;

export const PROFILE_BALANCES_NAME = {
  FREE_PLAY: 'Free Play',
  TIER_POINTS: 'Tier Points',
  SOLENNE_POINTS: 'Solenne Points',
} as const;

/** The server's `expiryDate` of a reward that never expires. */
export const NO_EXPIRY_DATE_STRING = 'NO_EXPIRY';

/** The `state` of a redemption that can no longer be used. */
export const EXPIRED_STATE = 'expired';
