/*
 * Exchanges loyalty points for a reward. `redeem` first asks `findObstacle` for a reason to
 * refuse, then takes the points, lets `give` apply the reward and appends the history entry. It
 * changes the player object it is given and does not save it, so the caller has to. Nothing may be
 * changed before the obstacle check, or a refusal would leave a half-done exchange.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { PURCHASE_TYPE } from '#/shared/constants';
import { needsIdentityCheck } from '#/shared/identityRule';
import { formatAmount } from '#/shared/numberFormat';
import { NO_EXPIRY_DATE_STRING } from '#/shared/rewardCenterConstants';
import type { Backend } from '../backend';
import type { Player } from '../player';
import { Refusal } from '../refusal';
import { dayOf, type Offer } from './rewardRecords';
import { isOtpExpired, stockOf } from './stock';

/**
 * Returns the first reason that applies, so the order decides which message the player sees.
 */
const findObstacle = (backend: Backend, player: Player, offer: Offer) => {
  const { isSoldOut, remaining } = stockOf(backend, player, offer);
  if (isOtpExpired(backend, player)) return 'Please confirm with a one-time password first.';
  if (backend.settings.rewards.requiresIdentity && needsIdentityCheck(offer.rewardtype, player.status))
    return 'Please verify your identity to redeem this offer.';
  if (isSoldOut) return 'This offer is sold out.';
  // Stock for everyone was ruled out one line above, so what has run out here is this player's own
  // limit.
  if (remaining <= 0) return 'You have reached the limit for this offer.';
  if (offer.properties?.length && !player.card.number) return 'Please link your loyalty card to redeem this offer.';
  if (player.loyalty < offer.lpts)
    return `You need ${formatAmount(offer.lpts - player.loyalty)} more loyalty points for this offer.`;
  return undefined;
};

/** Grants the reward. Returns the message for the player and the fields of the history entry. */
const give = (player: Player, { rewardtype, amount, validDays }: Offer, now: number) => {
  if (rewardtype === PURCHASE_TYPE.COINS) {
    player.coins += amount;
    return { msg: `${formatAmount(amount)} coins have been added to your balance.`, state: 'delivered' };
  }
  if (rewardtype === PURCHASE_TYPE.VIP_ROOM_ACCESS) {
    // A running pass is extended, an expired one starts from now. With an hour left, 86,400
    // seconds more make 25 hours.
    player.vipUntil = Math.max(now, player.vipUntil) + amount * 1000;
    return { msg: 'The VIP room is open for you.', state: 'delivered' };
  }
  // Every other reward type becomes a voucher. Its code has 12 digits, as the upper bound is
  // exclusive, and its last day is a UTC date.
  return {
    msg: 'Your voucher is ready. You find it in your profile, under My History.',
    state: 'active',
    amountLeft: amount,
    code: String(randomInt(100_000_000_000, 1_000_000_000_000)),
    expiryDate: validDays > 0 ? dayOf(now + validDays * 86_400_000) : NO_EXPIRY_DATE_STRING,
  };
};

/** Refuses, or takes the points, gives the reward and writes the history, all in one step. */
export const redeem = (backend: Backend, player: Player, offer: Offer) => {
  const obstacle = findObstacle(backend, player, offer);
  if (obstacle) throw new Refusal(obstacle);
  const now = backend.now();
  player.loyalty -= offer.lpts;
  const { msg, ...kept } = give(player, offer, now);
  const { rid, rname: desc, terms } = offer;
  // Name and terms are copied, so later edits of the offer leave the history as it was. `stockOf`
  // counts these entries by `rid`.
  player.redemptions.push({ rpid: randomUUID(), rid, desc, date: dayOf(now), terms, ...kept });
  return { success: true, msg };
};
