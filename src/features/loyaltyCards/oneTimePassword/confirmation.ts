/*
 * Mails one-time passwords and checks them. The card's owner and the transaction ids live in the
 * query parameters: the caller writes them there with `transactionParams`, and `checkCode` reads
 * them back through `readConfirmation`. They must therefore be set before a code is checked.
 */
import { oneTimePasswordApi } from '#/features/accounts/public';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { QueryParams } from '#/shared/queryParams';
import { store } from '#/state/store';

/** The popup's result: `success` is one of `REQUEST_STATE`. */
export type OtpResult = { success: number; message: string; OTPValue: string };
type Transaction = { transactionId: string; userId: string };
type CardOwner = { propertyId?: string; cardnum?: string; dob?: string };

const { postOTPSendEmail, postOTPAuthenticate } = oneTimePasswordApi.endpoints;
const { PARAM_OTP_PROPERTY_ID, PARAM_OTP_CARD_NUMBER, PARAM_OTP_DOB, PARAM_OTP_TRANSACTION_ID, PARAM_OTP_USER_ID } =
  QueryParams;

const param = (key: string) => queryParamProxy.findParam<string | undefined>(key);

/** The confirmation is kept in the query parameters, so that it survives a remount of the popup. */
export const readConfirmation = () => ({
  owner: { propertyId: param(PARAM_OTP_PROPERTY_ID), cardnum: param(PARAM_OTP_CARD_NUMBER), dob: param(PARAM_OTP_DOB) },
  otpTransactionId: param(PARAM_OTP_TRANSACTION_ID) ?? '',
  otpUserId: param(PARAM_OTP_USER_ID) ?? '',
});

/**
 * Without a transaction both keys are still present, with the value undefined.
 * `forgetConfirmation` uses this to clear them.
 */
export const transactionParams = (transaction?: Transaction) => ({
  [PARAM_OTP_TRANSACTION_ID]: transaction?.transactionId,
  [PARAM_OTP_USER_ID]: transaction?.userId,
});

export const forgetConfirmation = () =>
  queryParamProxy.setQueryParams({
    [PARAM_OTP_PROPERTY_ID]: undefined,
    [PARAM_OTP_CARD_NUMBER]: undefined,
    [PARAM_OTP_DOB]: undefined,
    ...transactionParams(),
  });

/** The API reports its own failures. A reply may lack the transaction and still be a success. */
export const mailCode = async (owner: CardOwner): Promise<Transaction | undefined> => {
  // `unwrap` turns a failed mutation into a rejection; without it the promise would resolve with
  // an error object. No component reads the mutation's state, so it isn't tracked.
  const send = () => store.dispatch(postOTPSendEmail.initiate(owner, { track: false })).unwrap();
  // The transaction travels inside an object, so `callServer` gets a result even when the reply
  // has no transaction.
  return (await callServer(UNREPORTED, async () => ({ transaction: await send() }))).transaction;
};

export const checkCode = (otpValue: string) =>
  callServer(UNREPORTED, async () => {
    // Read at the moment of the check, so after a resend the code goes out with the newer
    // transaction ids.
    const { owner, ...ids } = readConfirmation();
    const typed = { ...ids, propertyId: owner.propertyId, cardnum: owner.cardnum ?? '', otpValue };
    await store.dispatch(postOTPAuthenticate.initiate(typed, { track: false })).unwrap();
    // Reached only if `unwrap` did not throw; the value merely marks success.
    return true;
  });
