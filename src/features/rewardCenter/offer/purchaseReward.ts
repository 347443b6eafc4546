import { fetchGameRooms } from '#/features/games/public';
import { refreshActiveConsumables } from '#/features/offers/public';
import { rewardCenterApi } from '#/features/rewardCenter/api/rewardCenterApi';
import type { OfferDetails, PurchaseReply } from '#/features/rewardCenter/api/types';
import { describeFailure } from '#/services/analytics/describeFailure';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { callServer } from '#/services/http/callServer';
import { watchPayment } from '#/services/http/watchPayment';
import { getText } from '#/services/texts/getText';
import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { PURCHASE_RESPONSE, PURCHASE_TYPE } from '#/shared/constants';
import { EditionPredicates } from '#/shared/editions';
import { wholeAmount } from '#/shared/numberFormat';
import { withinSeconds } from '#/shared/withinSeconds';
import { setVipRoomUnlocked } from '#/state/consumables';
import { oneAtATime } from '#/state/oneAtATime';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';

export type PurchaseResponse = {
  status: (typeof PURCHASE_RESPONSE)[keyof typeof PURCHASE_RESPONSE];
  message: string;
  /** A success that has its own view, with a way into the VIP room. */
  isVipPurchase?: boolean;
};

/** How long the player waits for the answer, and then for the rooms that the reward may have opened. */
const [ANSWER_S, ROOMS_S] = [9, 3];

type Order = { rid: string; propertyId: string | number; offerDetails: OfferDetails };

/** The failures of an offer's requests carry their text in `body`. */
export const reportInBody = (code: number) => (failure: unknown) =>
  MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, { body: describeFailure(failure), code });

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

/**
 * Redeems one offer at a time and hands over the outcome. It never sends twice: a lost reply may have cost the points. An
 * answer that comes after a failure was told corrects it; until then nothing else is redeemed.
 */
export const purchaseReward = oneAtATime(async (order: Order, onOutcome: (response: PurchaseResponse) => void) => {
  const { rid, propertyId, offerDetails } = order;
  const isStillHere = watchPlayer();
  const event = offerRedeemedEvent(order);
  const isVip = offerDetails.rewardtype === PURCHASE_TYPE.VIP_ROOM_ACCESS;
  const { postPurchaseOffer } = rewardCenterApi.endpoints;
  const answer = store.dispatch(postPurchaseOffer.initiate({ rid, propertyId }, { track: false })).unwrap();

  const celebrate = async ({ msg, message = '' }: Partial<PurchaseReply>) => {
    if (isVip && EditionPredicates.isPlix) store.dispatch(setVipRoomUnlocked(true));
    await withinSeconds(ROOMS_S, fetchGameRooms(true));
    if (!isStillHere()) return;
    void refreshActiveConsumables();
    MetricsFacade.sendEvent(EVENT_TYPES.OFFER_REDEEMED, event);
    onOutcome({
      status: PURCHASE_RESPONSE.SUCCESS,
      message: msg || message,
      isVipPurchase: isVip && !EditionPredicates.isPlix,
    });
  };

  const reply = await callServer(
    reportInBody(FrontendErrorCodes.PURCHASE_OFFER_REQUEST_ERROR),
    async () => {
      const inTime = await withinSeconds(ANSWER_S, answer);
      if (!inTime && isStillHere()) AppEventBus.emit(EVENT_EMITTER_TYPE.BALANCES_UNKNOWN, undefined);
      return inTime;
    },
    {
      name: 'Purchase-Offer',
      keepsRefusal: true,
      ifPaid: watchPayment(priceOf(offerDetails), { success: true }),
    },
  ).catch(() => undefined);
  if (reply?.success) {
    await celebrate(reply);
    return;
  }
  onOutcome({ status: PURCHASE_RESPONSE.ERROR, message: reply?.error || getText('DEFAULT_ERROR_MESSAGE') });
  const late = await answer.catch(() => undefined);
  if (late?.success && isStillHere()) await celebrate(late);
});
