// The back-end's ways to pay outside the device's store. No screen of the app uses them.
import { fetchGameRooms } from '#/features/games/public';
import { pageAddress } from '#/platform/pageAddress';
import { FrontendErrorCodes as Codes } from '#/services/analytics/frontendErrorCodes';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import type { Fields } from '#/services/http/requestData';
import { apiGet, apiPost } from '#/services/http/requestHelper';
import { Endpoints } from '#/shared/endpoints';
import { TimerRegistry } from '#/shared/timerRegistry';
import { perPlayer } from '#/state/perPlayer';
import { resultOrNothing } from './purchaseService';

type Card = { cc: string; cvv: string; expiryMonth: string | number; expiryYear: string | number };
type WebRequest = Fields & { billing: Card };
type Started = { success?: boolean; formurl?: string };
type DynamicSale = { timeRemaining?: number };

/**
 * Used when the sale gives no positive remaining time.
 */
const USUAL_SALE_SECONDS = 600;

/**
 * Returns a function instead of sending at once, so that the wrapper it is handed to starts the
 * request and can handle its failure.
 */
const post = (endpoint: string, body: Fields) => () => apiPost<object>({ endpoint, body }, true);

/** Rejects on failure and returns refusals: the caller handles both. */
const postUncaught = <Result extends object>(endpoint: string, body: Fields) =>
  callServer(UNREPORTED, post(endpoint, body), { keepsRefusal: true }) as Promise<Result>;

export const getAddressForPurchase = () =>
  resultOrNothing(Codes.GET_ADDRESS_FOR_PURCHASE_ERROR, () =>
    apiGet<object>({ endpoint: Endpoints.GET_PURCHASE_ADDRESS }, true),
  );

/**
 * Resolves without a value whatever the outcome; a failure shows only in the report, which carries
 * the profile as `pid`.
 */
export const removeBillingProfile = async (profile: unknown) => {
  const request = post(Endpoints.REMOVE_BILLING_PROFILE, { profile });
  await resultOrNothing(Codes.REMOVE_BILLING_PROFILE_ERROR, request, { pid: profile });
};

/**
 * Turns the missing result of a failed call into null, so callers have one empty value to test
 * for.
 */
export const finishWebPurchase = async (fields: Fields) =>
  (await resultOrNothing(Codes.FINISH_WEB_PURCHASE_ERROR, post(Endpoints.FINISH_WEB_PURCHASE, fields))) ?? null;

/**
 * `ci_id` is sent for the type 'purchase' only: for other types the spread of `false` adds no key.
 * The error report names it as `currencysku` in either case.
 */
export const checkPromoCode = (promocode: string, promotype: string, ci_id?: string) =>
  resultOrNothing(
    Codes.CHECK_PROMO_CODE_ERROR,
    post(Endpoints.CHECK_PROMO_CODE, { promocode, promotype, ...(promotype === 'purchase' && { ci_id }) }),
    { body: { promoCode: promocode, promotype, currencysku: ci_id } },
  );

export const purchaseWithCasinoDollars = async (
  ptype: string,
  currpkgid: string,
  saleId = 0,
  messageId: string | number | null = null,
  active_game_id: string | null = null,
  trigger_id: string | null = null,
) => {
  const body = { ptype, currpkgid, saleId, messageId, active_game_id, trigger_id };
  const request = () => apiPost({ endpoint: Endpoints.PURCHASE_WITH_CASINO_DOLLARS, body });
  const reply = await resultOrNothing(Codes.PURCHASE_WITH_CASINO_DOLLARS_ERROR, request, { body });
  // Rooms are fetched again only after a reply, and without waiting, so the caller gets the reply
  // at once.
  if (reply) void fetchGameRooms(true);
  return reply;
};

export const buyItemWithBillingProfile = async (fields: Fields) => {
  // A rejection leaves the function here, so a failed purchase does not fetch the rooms again.
  const result = await postUncaught(Endpoints.BILLING_PROFILE_PURCHASE, fields);
  void fetchGameRooms(true);
  return result;
};

/**
 * Holds the id of the pending refresh and pairs it with its cleanup, so that a discarded holder
 * does not leave its timer running.
 */
const saleTimer = perPlayer(
  (): { DTSCallbackId?: number } => ({}),
  ({ DTSCallbackId }) => TimerRegistry.unregister(DTSCallbackId),
);

/** Fetches the dynamic sale again whenever its time has run out. */
export const refreshDTS = async (existingDTS?: DynamicSale) => {
  const fetchSales = () => apiGet<DynamicSale[]>({ endpoint: Endpoints.GET_DYNAMIC_SALE }, true);
  // A sale handed in by the caller saves the request and only sets the timer.
  const sales = existingDTS
    ? [existingDTS]
    : await resultOrNothing(Codes.REFRESH_DTS_ERROR, fetchSales, { existingDTS });
  // After a failed request any timer already registered is left as it is.
  if (!sales) return;
  // Only the first sale counts. An empty list gives NaN, which fails the `> 0` test below and so
  // leads to 600 * 1000 = 600,000 ms.
  const seconds = Number(sales[0]?.timeRemaining);
  const timer = saleTimer();
  // The old timer has to go before its id is overwritten; otherwise two refreshes would run side
  // by side.
  TimerRegistry.unregister(timer.DTSCallbackId);
  // The callback passes no sale, so each later round fetches a new one instead of reusing the time
  // that has just run out.
  timer.DTSCallbackId = TimerRegistry.register(
    (seconds > 0 ? seconds : USUAL_SALE_SECONDS) * 1000,
    () => void refreshDTS(),
  );
};

/** Only where the app runs as a web page. The card goes to the payment form, never to the back-end. */
export const WebPurchase = {
  // Destructuring takes `billing` out, and the remaining fields alone form the request body.
  // Spreading the whole request here would send the card to the back-end.
  sendAddressInfo: ({ billing: _card, ...fields }: WebRequest) =>
    postUncaught<Started>(Endpoints.START_WEB_PURCHASE, fields),

  // Needs a platform with `postForm` and throws elsewhere. The month is padded to two digits and
  // the year is appended as given, so 3 and 27 become '0327'.
  sendDataToCAMS({ billing: { cc, cvv, expiryMonth, expiryYear } }: WebRequest, formAddress: string) {
    if (!pageAddress.postForm) throw new Error('Only a web page can open the payment form.');
    pageAddress.postForm(formAddress, {
      'billing-cc-number': cc,
      'billing-cvv': cvv,
      'billing-cc-exp': `${String(expiryMonth).padStart(2, '0')}${expiryYear}`,
    });
    return true;
  },

  // The back-end must first accept the purchase and name the form's address; only then is the card
  // posted there. A refusal is returned with no form opened, and a rejection goes on to the
  // caller.
  async buyItem(request: WebRequest) {
    const started = await WebPurchase.sendAddressInfo(request);
    if (started.success) WebPurchase.sendDataToCAMS(request, started.formurl ?? '');
    return started;
  },
};
