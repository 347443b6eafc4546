/*
 * Serves the reward catalogue, the details of an offer, redeeming, and the player's history with
 * its vouchers. Offers and categories are read from the settings at each request, so a change in
 * the console shows at once, while redemptions come from the signed-in player's own record. Stored
 * entries pass through converters before their fields are picked for a reply. Redeeming itself is
 * delegated, and the history must cope with offers that have since left the settings.
 */
import { Endpoints } from '#/shared/endpoints';
import type { Router } from '../router';
import { byIndex } from '../envelope';
import type { Player } from '../player';
import { Refusal } from '../refusal';
import { redeem } from '../rewards/redeem';
import { rewardProfile } from '../rewards/rewardProfile';
import { isSameId, toOffer, toRedemption, usualCategory } from '../rewards/rewardRecords';
import { findOffer, isOtpExpired, limitsOf } from '../rewards/stock';
import { barcodeAddress } from './barcodes';

/** "2026-12-26" as the app writes the dates of its history: "26/12/2026". */
const asShown = (day: string) => day.split('-').toReversed().join('/');

/** The reward centre: its catalogue, redeeming, and the history with its vouchers. */
export const rewardRoutes = ({ signedIn, backend }: Router) => {
  // An entry's own fields win, and the usual category fills in those it leaves out.
  const categories = () => backend.settings.rewards.categories.map((entry) => ({ ...usualCategory, ...entry }));
  const offerOf = (rid: string) => backend.settings.rewards.offers.find((offer) => isSameId(offer.rid, rid));
  // Searches this player's redemptions only, so the number of another player's voucher is refused.
  // Ids are compared through `isSameId` because a path or form gives text, while a record may hold
  // a number.
  const findRedemption = ({ redemptions }: Player, rpid: string | undefined) => {
    const entry = redemptions.find((redemption) => isSameId(redemption.rpid, rpid));
    if (!entry) throw new Refusal('There is no such redemption.');
    return toRedemption(entry, backend.now());
  };

  signedIn.get(Endpoints.INIT_REWARDS, ({ player }) => ({
    assetsPackageId: 'reward-center',
    otpExpired: isOtpExpired(backend, player),
    offers: byIndex(
      backend.settings.rewards.offers.map(toOffer).map((offer) => {
        const { rid, thumb, cat_name, rname, rewardtype, lpts } = offer;
        // The chosen fields are written onto the object with the limits, so they win where a name
        // occurs in both.
        return Object.assign(limitsOf(backend, player, offer), { rid, thumb, cat_name, rname, rewardtype, lpts });
      }),
    ),
    filterList: byIndex(categories()),
    profile: byIndex([rewardProfile(backend, player)]),
  }));

  signedIn.post(`${Endpoints.GET_REWARD_DETAIL}:rid`, ({ player, params }) => {
    const offer = findOffer(backend, params.rid);
    const { subtitle, rdesc, amount, terms, rewardtype, img1, img2, img3 } = offer;
    // The details use other names than the list for the same values: `r_id`, `rewardname` and
    // `pointsneeded` stand for `rid`, `rname` and `lpts`.
    const offerDetails = {
      r_id: offer.rid,
      rewardname: offer.rname,
      pointsneeded: offer.lpts,
      properties: offer.properties && byIndex(Object.values(offer.properties)),
      ...limitsOf(backend, player, offer),
    };
    return {
      success: true,
      offerDetails: { ...offerDetails, subtitle, rdesc, amount, terms, rewardtype, img1, img2, img3 },
    };
  });

  signedIn.post(Endpoints.PURCHASE_OFFER, ({ player, fields }) =>
    redeem(backend, player, findOffer(backend, fields.rid)),
  );

  signedIn.get(Endpoints.GET_OFFER_HISTORY, ({ player }) => {
    const rows = player.redemptions.map((entry) => {
      const { rpid, rid, desc, state, date, amountLeft, code } = toRedemption(entry, backend.now());
      // The offer may be gone from the settings. Its category name is then undefined, and the icon
      // falls back to that of the usual category.
      const { cat_icon } = categories().find(({ cat_name }) => cat_name === offerOf(rid)?.cat_name) ?? usualCategory;
      return { rpid, cat_icon, desc, state, date, amountLeft, showDetailsButton: code !== '' };
    });
    // The last entry of the record comes first. `toReversed` returns a new array and leaves its
    // input in place.
    return byIndex(rows.toReversed());
  });

  signedIn.post(`${Endpoints.GET_PLAYER_OFFER_DETAILS}:rpid`, ({ player, params, address }) => {
    const { rid, desc, code, date, expiryDate, terms } = findRedemption(player, params.rpid);
    // The title comes from the redemption, but the subtitle is looked up in the current offer, so
    // it is empty once that offer is withdrawn. A reward without a code gets no barcode address.
    return {
      rewardname: desc,
      subtitle: offerOf(rid)?.subtitle ?? '',
      showBarcode: code !== '',
      barcodeImageURL: code ? barcodeAddress(address, code) : undefined,
      redeemDate: asShown(date),
      expiryDate: asShown(expiryDate),
      terms,
    };
  });

  // The mail goes to the address on the account, never to one from the request. Both refusals come
  // before sending, so a reward without a code or a player without an address produces no mail.
  signedIn.post(Endpoints.SEND_OFFER_EMAIL, ({ player, fields, home }) => {
    const { desc, code } = findRedemption(player, fields.rpid);
    if (!code) throw new Refusal('This reward has no voucher.');
    if (!player.email) throw new Refusal('Your account has no e-mail address.');
    const text = `Your voucher for "${desc}" has the code ${code}. Its barcode: ${barcodeAddress(home, code)}`;
    backend.mails.send({ to: player.email, subject: `Your voucher: ${desc}`, text, code });
    return { success: true };
  });
};
