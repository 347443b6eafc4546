/*
 * Checks the player by a one-time password: request the mail, wait for the popup, then tell the
 * caller. Either wait may outlast the screen, so isWanted is asked after both.
 */
import { oneTimePasswordApi } from '#/features/accounts/public';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { openPopupAndWait } from '#/services/navigation/openPopup';
import { REQUEST_STATE } from '#/shared/constants';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { oneAtATime } from '#/state/oneAtATime';
import { store } from '#/state/store';

/** Mails a one-time password and opens its popup, unless `isWanted` is false by then. Returns the outcome. */
export const confirmPlayer = oneAtATime(async (isWanted: () => boolean, onConfirmed: () => void) => {
  const request = oneTimePasswordApi.endpoints.postOTPSendEmail.initiate(undefined, { track: false });
  // The API reports its own failures.
  const sent = await callServer(UNREPORTED, () => store.dispatch(request).unwrap()).catch(() => undefined);
  if (!sent) return 'notSent';
  if (!isWanted()) return 'notConfirmed';

  const result = await openPopupAndWait(Routes.OneTimePassword, {
    [QueryParams.PARAM_OTP_TRANSACTION_ID]: sent.transactionId,
    [QueryParams.PARAM_OTP_USER_ID]: sent.userId,
  });
  // The popup's result is untyped and may be undefined, which counts as not confirmed.
  const isConfirmed = (result as { success?: unknown } | undefined)?.success === REQUEST_STATE.AUTHENTICATE;
  // A caller that is gone gets no callback, though the outcome returned is still 'confirmed'.
  if (isConfirmed && isWanted()) onConfirmed();
  return isConfirmed ? 'confirmed' : 'notConfirmed';
});
