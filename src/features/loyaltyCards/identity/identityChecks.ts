/*
 * Sends the player's entries to the server for two checks and turns the answers into alerts for
 * the form. One asks whether the club already knows the person, the other verifies the identity.
 * Both reduce the reply to a verdict first and then branch on its success flag and error code. The
 * identity check also reports analytics events and writes its final outcomes to the store.
 */
import { type CallResult, PlayerAccountService } from '#/features/accounts/public';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { readRefusal } from '#/services/http/readRefusal';
import type { Fields } from '#/services/http/requestData';
import { findRefusal } from '#/services/http/requestFailure';
import { type ServerResponse, ServerResponseKeys } from '#/services/http/responseKeys';
import { getText } from '#/services/texts/getText';
import { KYC_STATUS } from '#/shared/constants';
import { setKYCStatus } from '#/state/playerInfo';
import { store } from '#/state/store';
import { type Entries, personOf, toKycRequest } from './kycRequest';
import { loginAtClubSoon } from './leaveFlow';

export type Alert = { type: 'error' | 'warning' | 'success'; title?: string; message: string };
/**
 * `inprogress` is tested just for being truthy, so its type is left open.
 */
type Verdict = CallResult & { msg?: string; inprogress?: unknown };

const ALREADY_MEMBER = 'nwq3api_sic_dup_yes';
const FAILED_FOR_GOOD = 'Kyc_fail';
const BASIC = { passed: EVENT_TYPES.KYC_BASIC_CHECK_COMPLETED, failed: EVENT_TYPES.KYC_BASIC_CHECK_FAILED };
const DOCUMENT = { passed: EVENT_TYPES.KYC_DOCUMENT_CHECK_COMPLETED, failed: EVENT_TYPES.KYC_DOCUMENT_CHECK_FAILED };

/**
 * Prefers the reply's regular answer and otherwise looks for a refusal in it. A reply of `false`
 * gives undefined, which the two checks treat differently.
 */
const verdictOf = (reply: ServerResponse | false) =>
  (reply ? (reply[ServerResponseKeys.CALL_RESPONSE] ?? findRefusal(reply)) : undefined) as Verdict | undefined;
const ask = (request: () => Promise<Verdict | undefined>) => callServer(UNREPORTED, request, { keepsRefusal: true });
/**
 * `readRefusal` expects the verdict under `data`, as in a failed response, hence the wrapping.
 */
const wordsOf = (verdict: Verdict) => readRefusal({ data: verdict }).message;

/** Returns an alert if the club already has this person or e-mail address. A missing reply counts as passed. */
export const deDupeCheck = async (fields: Fields): Promise<Alert | undefined> => {
  const verdict = await ask(async () => verdictOf(await PlayerAccountService.deDupeCheck(fields)) ?? { success: true });
  if (verdict.success) return undefined;
  // Other refusals show the server's words and leave the player on the form. Just this one code
  // leads on to the club's log-in.
  if (verdict.error_code !== ALREADY_MEMBER) return { type: 'error', message: wordsOf(verdict) };
  loginAtClubSoon();
  return { type: 'warning', title: getText('ALERT_DUP_ERROR'), message: getText('REDIRECTING_TO_CLUB') };
};

/** Runs the identity check and stores a pass or a lock-out. */
export const checkIdentity = async (entries: Entries, isSearching: boolean, withDocuments: boolean) => {
  const verdict = await ask(async () =>
    verdictOf(await PlayerAccountService.knowYourCustomer(toKycRequest(entries, isSearching))),
  );
  // `withDocuments` isn't sent to the server. It picks the pair of events here and takes part in
  // `needsDocuments` below.
  const events = withDocuments ? DOCUMENT : BASIC;
  if (verdict.success) {
    MetricsFacade.sendEvent(events.passed);
    // The entered person is stored along with the pass, which the lock-out below leaves out.
    store.dispatch(setKYCStatus({ isKYCDone: true, KYCResult: KYC_STATUS.PASS, KYCInfo: personOf(entries) }));
  } else if (verdict.error_code === FAILED_FOR_GOOD) {
    MetricsFacade.sendEvent(EVENT_TYPES.KYC_LOCKED_OUT);
    // `isKYCDone` means that the check is over, not that it was passed; the result has to be read
    // with it.
    store.dispatch(setKYCStatus({ isKYCDone: true, KYCResult: KYC_STATUS.FAILED }));
  } else {
    // Any other refusal leaves the stored status as it was.
    MetricsFacade.sendEvent(events.failed);
  }
  const alert: Alert = verdict.success
    ? { type: 'success', title: getText('ALERT_KYC_SUCCESS'), message: verdict.msg ?? '' }
    : { type: 'error', title: getText('ALERT_KYC_ERROR'), message: wordsOf(verdict) };
  // A first check asks for documents just when the verdict is in progress: a plain refusal gives
  // false. Once documents were sent, any failure gives true, so the player stays with the document
  // step.
  return { alert, needsDocuments: Boolean(verdict.inprogress) || (withDocuments && !verdict.success) };
};
