/*
 * Sends the redemption of an offer and turns the reply into an outcome for the screen. The
 * analytics event is built first, then the request runs through `callServer` with a watch on the
 * payment, and `awaitPayment` either reports a refusal or hands back the paid reply. Only after a
 * payment does the code refresh rooms and consumables, send the event and report success. The
 * `oneAtATime` wrapper is also what the offer's hook asks whether a redeem is running, to grey the
 * price button.
 */
import { fetchGameRooms } from '#/features/games/public';
import { refreshActiveConsumables } from '#/features/offers/public';
import { rewardCenterApi } from '#/features/rewardCenter/api/rewardCenterApi';
import type { OfferDetails } from '#/features/rewardCenter/api/types';
import { describeFailure } from '#/services/analytics/describeFailure';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { awaitPayment } from '#/services/http/awaitPayment';
import { callServer } from '#/services/http/callServer';
import { watchPayment } from '#/services/http/watchPayment';
import { getText } from '#/services/texts/getText';
import { PURCHASE_RESPONSE, PURCHASE_TYPE } from '#/shared/constants';
import { EditionPredicates } from '#/shared/editions';
import { wholeAmount } from '#/shared/numberFormat';
import { setVipRoomUnlocked } from '#/state/consumables';
import { oneAtATime } from '#/state/oneAtATime';
import { store } from '#/state/store';

export type PurchaseResponse = {
  status: (typeof PURCHASE_RESPONSE)[keyof typeof PURCHASE_RESPONSE];
  message: string;
  /** A success that has its own view, with a way into the VIP room. */
  isVipPurchase?: boolean;
};

/**
 * `propertyId` can be the offer's own id: the caller falls back to it when the offer names no
 * property.
 */
type Order = { rid: string; propertyId: string | number; offerDetails: OfferDetails };

/** The failures of an offer's requests carry their text in `body`. */
export const reportInBody = (code: number) => (failure: unknown) =>
  MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, { body: describeFailure(failure), code });

/**
 * The balance change that the payment watch is given. With a price of 500 and an `amount` of 2000,
 * a coin offer gives loyalty -500 and coin 2000, and any other reward gives loyalty -500 and coin
 * 0.
 */
const priceOf = ({ pointsneeded, rewardtype, amount }: OfferDetails) => ({
  loyalty: -wholeAmount(pointsneeded),
  coin: rewardtype === PURCHASE_TYPE.COINS ? amount : 0,
});

/** Built before the request: its reply replaces the balances. */
const offerRedeemedEvent = ({ offerDetails, propertyId }: Order) => {
  const { coin, loyalty } = store.getState();
  return {
    loyalty_points_before: String(loyalty.value),
    loyalty_points: offerDetails.pointsneeded,
    name: offerDetails.rewardname,
    id: offerDetails.r_id,
    reward_type: offerDetails.rewardtype,
    coins: offerDetails.amount,
    balance_before: String(coin.value),
    prop_id: propertyId,
  };
};

/** Redeems one offer at a time and hands over the outcome. It never sends twice: a lost reply may have cost the points. */
export const purchaseReward = oneAtATime(async (order: Order, onOutcome: (response: PurchaseResponse) => void) => {
  const { rid, propertyId, offerDetails } = order;
  const event = offerRedeemedEvent(order);
  // This only builds the action; nothing is sent until the callback below dispatches it. With
  // `track: false` RTK Query keeps no cache entry for the mutation, so the result is read from the
  // promise alone.
  const request = rewardCenterApi.endpoints.postPurchaseOffer.initiate({ rid, propertyId }, { track: false });
  const answer = callServer(
    reportInBody(FrontendErrorCodes.PURCHASE_OFFER_REQUEST_ERROR),
    () => store.dispatch(request).unwrap(),
    {
      name: 'Purchase-Offer',
      keepsRefusal: true,
      ifPaid: watchPayment(priceOf(offerDetails), { success: true, msg: offerDetails.rewardname }),
    },
  );
  // A refusal reports its outcome here, with its own error text if there is one and the default
  // text otherwise.
  const paid = await awaitPayment(answer, (refusal) =>
    onOutcome({ status: PURCHASE_RESPONSE.ERROR, message: refusal?.error || getText('DEFAULT_ERROR_MESSAGE') }),
  );
  // Without a paid reply the run ends here, so no unlock, refresh or redeemed event follows.
  if (!paid) return;

  const isVip = offerDetails.rewardtype === PURCHASE_TYPE.VIP_ROOM_ACCESS;
  // On plix the room opens at once. Elsewhere `isVipPurchase` leads to the VIP view, whose frame
  // unlocks the room when it is closed.
  if (isVip && EditionPredicates.isPlix) store.dispatch(setVipRoomUnlocked(true));
  // Neither refresh is awaited, so a slow one can't hold back the outcome.
  void fetchGameRooms(true);
  void refreshActiveConsumables();
  MetricsFacade.sendEvent(EVENT_TYPES.OFFER_REDEEMED, event);
  onOutcome({
    status: PURCHASE_RESPONSE.SUCCESS,
    message: paid.reply.msg || paid.reply.message || '',
    isVipPurchase: isVip && !EditionPredicates.isPlix,
  });
});
