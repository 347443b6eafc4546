/*
 * Assembles the reward profile from the player's record and the settings. Vouchers in the
 * redemption history are summed into one balance, while the other two balances show XP and loyalty
 * points. Without a linked card the balances are left out altogether, and `playerProfileInfo` is
 * null.
 */
import { formatAmount } from '#/shared/numberFormat';
import { PROFILE_BALANCES_NAME } from '#/shared/rewardCenterConstants';
import type { Backend } from '../backend';
import { byIndex } from '../envelope';
import type { Player } from '../player';
import { yesNo } from '../profile';
import { toRedemption } from './rewardRecords';

const { FREE_PLAY, TIER_POINTS, SOLENNE_POINTS } = PROFILE_BALANCES_NAME;

/** The card's account. This server has no casino floor, so its balances follow from play in the app. */
const balancesOf = (player: Player, now: number) => {
  // Expiry is worked out on reading, not stored, so entries must pass through `toRedemption`
  // before the filter. Coins and VIP passes are "delivered" and drop out.
  const vouchers = player.redemptions
    .map((entry) => toRedemption(entry, now))
    .filter(({ state }) => state === 'active');
  // Vouchers of 2500 and 5000 cents give "75.00".
  const cents = vouchers.reduce((sum, { amountLeft }) => sum + amountLeft, 0);
  return [
    { name: FREE_PLAY, displayName: 'Vouchers', currency: 'USD', balance: (cents / 100).toFixed(2) },
    { name: TIER_POINTS, displayName: TIER_POINTS, currency: '', balance: formatAmount(player.xp) },
    { name: SOLENNE_POINTS, displayName: 'Reward Points', currency: '', balance: formatAmount(player.loyalty) },
  ];
};

/**
 * Points are shown as expiring at the end of the next calendar year, in UTC.
 */
export const rewardProfile = ({ settings, now }: Backend, player: Player) => {
  const isLinked = player.card.number !== '';
  return {
    name: player.name,
    playerProfileInfo: isLinked
      ? { memberLevel: player.card.tier, balances: byIndex(balancesOf(player, now())) }
      : null,
    loyaltyExpiryDate: `${new Date(now()).getUTCFullYear() + 1}-12-31`,
    linkedCasinoId: yesNo(isLinked),
    enableOrderCard: yesNo(settings.property.enableOrderCard),
    displayRewardProfileScreen: yesNo(settings.rewards.showProfile),
    displayRewardHistoryScreen: settings.rewards.showHistory,
    displayRewardLoyaltyScreen: settings.rewards.showPoints,
    displayFreePlayBalance: true,
  };
};
