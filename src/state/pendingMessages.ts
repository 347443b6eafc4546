/*
 * Queues links until they can be claimed, with different rules for the two kinds. Bonus links are
 * told apart by `id`, claimed by their position and then shifted out. Of promo links only the
 * newest is kept, and it is activated or dismissed without naming it. `clearToken` empties the
 * queue.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { PENDING_MESSAGE } from '#/shared/constants';
import { ActionTypes } from './actionTypes';
import { clearToken } from './session';

/** A bonus or promo link that waits to be claimed. */
export type PendingMessage = {
  type: string;
  code?: string;
  /** The shop has accepted the promo code. */
  active?: boolean;
  /** A granted purchase carried the promo code. */
  wasUsed?: boolean;
  id?: string;
  hash?: string;
  hasClaimed?: boolean;
} & BonusLinkReply;

export type BonusLinkReply = {
  success?: boolean;
  msg?: string;
  error?: string;
  redeem?: { currency: string; amount: number };
};

export const addPendingMessage = createAction<PendingMessage>(ActionTypes.ADD_PENDING_MESSAGE);
/**
 * The reply's fields lie beside the index in the payload, and the reducer separates them again.
 * Without a reply only the claim is recorded.
 */
export const claimPendingMessage = createAction(
  ActionTypes.CLAIM_PENDING_MESSAGE,
  (messageIndex: number, reply?: BonusLinkReply) => ({ payload: { messageIndex, ...reply } }),
);
export const shiftPendingMessage = createAction(ActionTypes.SHIFT_PENDING_MESSAGE);
export const activatePromocode = createAction(ActionTypes.ACTIVATE_PROMOCODE);
export const dismissInvalidPromocode = createAction(ActionTypes.DISMISS_INVALID_PROMOCODE);

const isPromoLink = ({ type }: PendingMessage) => type === PENDING_MESSAGE.PROMO_LINK;

export const selectPromoLink = ({ pendingMessages }: { pendingMessages: PendingMessage[] }) =>
  pendingMessages.find(isPromoLink);

export const pendingMessagesReducer = createReducer([] as PendingMessage[], (on) => {
  on.addCase(addPendingMessage, (queue, { payload }) => {
    // The new link goes to the end: 1, A, 2 with B added becomes 1, 2, B.
    if (isPromoLink(payload)) return [...queue.filter((message) => !isPromoLink(message)), payload];
    if (!queue.some(({ id }) => id === payload.id)) queue.push(payload);
    return queue;
  })
    .addCase(claimPendingMessage, (queue, { payload: { messageIndex, ...reply } }) => {
      const message = queue[messageIndex];
      // An index outside the queue or an entry without an `id` changes nothing. The reply is
      // spread last, so its fields win. A reply with `success` false marks the link as claimed
      // too.
      if (message?.id) queue[messageIndex] = { hasClaimed: true, ...message, ...reply };
    })
    .addCase(shiftPendingMessage, (queue) => queue.filter(({ hasClaimed }) => !hasClaimed))
    .addCase(activatePromocode, (queue) => {
      // The filtered array is new but holds the queue's own entries, so the mark reaches the
      // state.
      for (const message of queue.filter(isPromoLink)) message.active = true;
    })
    .addCase(dismissInvalidPromocode, (queue) => queue.filter((message) => !isPromoLink(message)))
    .addCase(clearToken, () => []);
});
