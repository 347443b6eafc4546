/*
 * Sends the request that links a loyalty card, either at once or after the player has confirmed a
 * mailed one-time password. `confirmAndLink` mails the code, opens the password popup and leaves
 * its answer to `linkWhenConfirmed`, which goes on to `linkAccount` if the code was accepted.
 * Outcomes reach the caller through the `tell` callback, not through a return value. After a
 * successful link the membership data is refreshed and the form is closed.
 */
import { mailCode, type OtpResult, transactionParams } from '#/features/loyaltyCards/oneTimePassword/confirmation';
import { refreshMembership } from '#/features/loyaltyCards/refreshMembership';
import { selectStartData } from '#/features/start/public';
import { awaitPayment } from '#/services/http/awaitPayment';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { readRefusal } from '#/services/http/readRefusal';
import { apiPost } from '#/services/http/requestHelper';
import { watchPayment } from '#/services/http/watchPayment';
import { closePopup } from '#/services/navigation/closePopup';
import { openPopupAndWait } from '#/services/navigation/openPopup';
import { getText } from '#/services/texts/getText';
import { BOOLEANS, CARD_NEEDS_OTP, REQUEST_STATE } from '#/shared/constants';
import { Endpoints } from '#/shared/endpoints';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { oneAtATime } from '#/state/oneAtATime';
import { store } from '#/state/store';
import type { LinkCardRequest } from './linkRequest';

/** `refused` disables the button until a value changes; `failed` allows a retry with the same values. */
export type LinkOutcome = { kind: 'linked' | 'refused' | 'failed'; message: string; needsPassword?: boolean };
type Tell = (outcome: LinkOutcome) => void;
type LinkReply = { success?: unknown; msg?: string; error?: string; error_code?: string };

/** How long the success message stays at least, so that it can be read. */
const READING_MS = 2000;

/**
 * Coins that the bonus setting promises for a link. It is 0 without start data, without a bonus,
 * or when the bonus is in another currency.
 */
const firstLinkCoins = () => {
  const bonus = selectStartData(store.getState())?.SETTINGS?.linkedLoyaltyCardBonus;
  return bonus?.currency === 'coins' ? bonus.amount : 0;
};

/**
 * The bonus is looked up on each call, so the expected payment follows the start data of that
 * moment.
 */
const linkLoyaltyCard = (body: LinkCardRequest) =>
  callServer(UNREPORTED, () => apiPost<LinkReply>({ endpoint: Endpoints.LINK_LOYALTY_CARD, body }, true), {
    keepsRefusal: true,
    ifPaid: watchPayment({ coin: firstLinkCoins() }, { success: true }),
  });

/**
 * A text in `error` means that these values were refused; the code `CARD_NEEDS_OTP` beside it
 * tells the form to ask for a password. A missing or empty `error` counts as a failure that may be
 * retried, worded by `readRefusal`.
 */
const toFailure = (refusal: LinkReply = {}): LinkOutcome =>
  refusal.error
    ? { kind: 'refused', message: refusal.error, needsPassword: refusal.error_code === CARD_NEEDS_OTP }
    : { kind: 'failed', message: readRefusal(refusal).message };

export const linkAccount = oneAtATime(async (request: LinkCardRequest, tell: Tell) => {
  const paid = await awaitPayment(linkLoyaltyCard(request), (refusal) => tell(toFailure(refusal)));
  // The callback above has the task of telling a refusal, so nothing is told here.
  if (!paid) return;
  tell({ kind: 'linked', message: paid.reply.msg || getText('YOUR_ACCOUNT_IS_NOW_LINKED') });
  // Started before the refresh, so that both run side by side: a refresh of 500 ms still leaves
  // the message up for 2000 ms, while one of 3000 ms adds no further wait.
  const isRead = new Promise((resolve) => setTimeout(resolve, READING_MS));
  try {
    await refreshMembership(BOOLEANS.YES);
    await isRead;
    closePopup(Routes.LinkAccountForm);
  } catch {
    // Already reported. The card is linked regardless, so the success message stays.
  }
});

/**
 * A popup that is dismissed can also answer, with whatever state it had reached, so only
 * `AUTHENTICATE` leads to the link.
 */
const linkWhenConfirmed = async (answer: Promise<unknown>, request: LinkCardRequest, tell: Tell) => {
  const result = (await answer) as Partial<OtpResult> | undefined;
  if (result?.success === REQUEST_STATE.AUTHENTICATE) await linkAccount(request, tell);
};

/**
 * Mails a one-time password and opens the popup that asks for it, unless `isWanted` is false by then. The link follows
 * if the code is right.
 */
export const confirmAndLink = oneAtATime(async (request: LinkCardRequest, tell: Tell, isWanted: () => boolean) => {
  // The form confirms only requests made with a birth date, which is why `pin` can be read as
  // `dob`.
  const { propertyId, cardnum, pin: dob } = request;
  try {
    const transaction = await mailCode({ propertyId, cardnum, dob });
    if (!isWanted()) return;
    const answer = openPopupAndWait(Routes.OneTimePassword, {
      [QueryParams.PARAM_OTP_PROPERTY_ID]: propertyId,
      [QueryParams.PARAM_OTP_CARD_NUMBER]: cardnum,
      [QueryParams.PARAM_OTP_DOB]: dob,
      ...transactionParams(transaction),
    });
    // Not awaited, so `confirmAndLink` counts as finished once the popup is open and not as busy
    // while the player types the code.
    void linkWhenConfirmed(answer, request, tell);
  } catch (failure) {
    tell({ kind: 'failed', message: readRefusal(failure).message });
  }
});
