import { mailCode, type OtpResult, transactionParams } from '#/features/loyaltyCards/oneTimePassword/confirmation';
import { refreshMembership } from '#/features/loyaltyCards/refreshMembership';
import { selectStartData } from '#/features/start/public';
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

const firstLinkCoins = () => {
  const bonus = selectStartData(store.getState())?.SETTINGS?.linkedLoyaltyCardBonus;
  return bonus?.currency === 'coins' ? bonus.amount : 0;
};

const linkLoyaltyCard = async (body: LinkCardRequest): Promise<LinkOutcome> => {
  try {
    const request = () => apiPost<LinkReply>({ endpoint: Endpoints.LINK_LOYALTY_CARD, body }, true);
    const { success, msg, error, error_code } = await callServer(UNREPORTED, request, {
      keepsRefusal: true,
      ifPaid: watchPayment({ coin: firstLinkCoins() }, { success: true }),
    });
    if (success) return { kind: 'linked', message: msg || getText('YOUR_ACCOUNT_IS_NOW_LINKED') };
    return error
      ? { kind: 'refused', message: error, needsPassword: error_code === CARD_NEEDS_OTP }
      : { kind: 'failed', message: getText('DEFAULT_ERROR_MESSAGE') };
  } catch (failure) {
    return { kind: 'failed', message: readRefusal(failure).message };
  }
};

export const linkAccount = oneAtATime(async (request: LinkCardRequest, tell: Tell) => {
  const outcome = await linkLoyaltyCard(request);
  tell(outcome);
  if (outcome.kind !== 'linked') return;
  const isRead = new Promise((resolve) => setTimeout(resolve, READING_MS));
  try {
    await refreshMembership(BOOLEANS.YES);
    await isRead;
    closePopup(Routes.LinkAccountForm);
  } catch {
    // Already reported. The card is linked regardless, so the success message stays.
  }
});

const linkWhenConfirmed = async (answer: Promise<unknown>, request: LinkCardRequest, tell: Tell) => {
  const result = (await answer) as Partial<OtpResult> | undefined;
  if (result?.success === REQUEST_STATE.AUTHENTICATE) await linkAccount(request, tell);
};

/**
 * Mails a one-time password and opens the popup that asks for it, unless `isWanted` is false by then. The link follows
 * if the code is right.
 */
export const confirmAndLink = oneAtATime(async (request: LinkCardRequest, tell: Tell, isWanted: () => boolean) => {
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
    void linkWhenConfirmed(answer, request, tell);
  } catch (failure) {
    tell({ kind: 'failed', message: readRefusal(failure).message });
  }
});
