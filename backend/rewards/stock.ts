/*
 * Looks up offers and works out whether they can still be redeemed. No stock counter is kept:
 * `left` subtracts matching history entries from a limit, and `stockOf` does so for all players
 * and for this one.
 */
import { REWARD_CENTER_OFFERS_STATUS } from '#/shared/rewardCenterConstants';
import type { Backend } from '../backend';
import type { Player } from '../player';
import { Refusal } from '../refusal';
import { isSameId, type Offer, toOffer } from './rewardRecords';

const { SOLD_OUT } = REWARD_CENTER_OFFERS_STATUS;

export const findOffer = ({ settings }: Backend, rid: string | undefined) => {
  const entry = settings.rewards.offers.find((offer) => isSameId(offer.rid, rid));
  if (!entry) throw new Refusal('This offer is no longer available.');
  return toOffer(entry);
};

/**
 * A limit of 0 gives Infinity. `players` is a function so that the histories are gathered only if
 * there is a limit.
 */
const left = (limit: number, offer: Offer, players: () => Player[]) =>
  limit > 0
    ? limit -
      players()
        .flatMap(({ redemptions }) => redemptions)
        .filter(({ rid }) => isSameId(rid, offer.rid)).length
    : Infinity;

/** What is left of an offer, counted from the players' histories. */
export const stockOf = (backend: Backend, player: Player, offer: Offer) => {
  // With a limit of 200 and 198 redemptions, 2 are left for all; a player with 1 left of their own
  // gets the smaller number.
  const forAll = left(offer.maxredemption, offer, () => backend.players.newestFirst());
  const forPlayer = left(offer.maxperplayer, offer, () => [player]);
  return { isSoldOut: offer.ribbontype === SOLD_OUT || forAll <= 0, remaining: Math.min(forAll, forPlayer) };
};

/** The ribbon and the limits, as this player sees them. */
export const limitsOf = (backend: Backend, player: Player, offer: Offer) => {
  // A player who has used up their own limit sees the sold-out ribbon too. Infinity becomes
  // undefined, meaning no limit.
  const { isSoldOut, remaining } = stockOf(backend, player, offer);
  return {
    ribbontype: isSoldOut || remaining <= 0 ? SOLD_OUT : offer.ribbontype,
    remainingredeems: Number.isFinite(remaining) ? Math.max(0, remaining) : undefined,
    maxperplayer: offer.maxperplayer,
    maxredemption: offer.maxredemption,
  };
};

/**
 * A player who never typed a password has the time 0 and so counts as expired, unless 0 hours
 * switch the check off.
 */
export const isOtpExpired = ({ settings, now }: Backend, player: Player) => {
  const hours = settings.rewards.oneTimePasswordHours;
  return hours > 0 && now() - player.oneTimePasswordAt > hours * 3_600_000;
};
