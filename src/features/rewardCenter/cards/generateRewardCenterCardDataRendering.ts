/*
 * Picks the pictures of a card from the assets: the ribbon's name selects the banner, and being
 * sold out swaps the frame and both icons for disabled ones and adds a shadow.
 */
import type { AssetsMap } from '#/state/assetsPackage';
import { hasSoldOutState } from './offerRules';

/**
 * The keys are typed `unknown` so that a missing ribbon can be looked up too; a ribbon that is not
 * listed yields `undefined` as the banner.
 */
const ribbonsOf = (assets: AssetsMap) =>
  new Map<unknown, AssetsMap[keyof AssetsMap]>([
    ['SOLD_OUT', assets.REWARD_CENTER_RIBBON_SOLD_OUT],
    ['EXCLUSIVE', assets.REWARD_CENTER_RIBBON_EXCLUSIVE],
    ['FEATURED', assets.REWARD_CENTER_RIBBON_FEATURED],
    ['HOT', assets.REWARD_CENTER_RIBBON_HOT],
    ['LIMITED', assets.REWARD_CENTER_RIBBON_LIMITED],
    ['NEW', assets.REWARD_CENTER_RIBBON_NEW],
  ]);

/** The pictures of a card, by its ribbon. */
export const generateRewardCenterCardDataRendering = ({ ribbontype }: { ribbontype?: string }, assets: AssetsMap) => {
  const isSoldOut = hasSoldOutState(ribbontype);
  return {
    Frame: isSoldOut ? assets.REWARD_CENTER_FRAME_CARD_DISABLED : assets.REWARD_CENTER_FRAME_CARD,
    Banner: ribbonsOf(assets).get(ribbontype),
    Shadow: isSoldOut ? assets.REWARD_CENTER_FRAME_CARD_SHADOW : undefined,
    Loyalty: isSoldOut ? assets.REWARD_CENTER_LOYALTY_ICON_DISABLED : assets.REWARD_CENTER_LOYALTY_ICON,
    Coins: isSoldOut ? assets.REWARD_CENTER_COINS_ICON_DISABLED : assets.REWARD_CENTER_COINS_ICON,
  };
};
