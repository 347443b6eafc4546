/*
 * Defines two mutations that belong together: the first has a one-time password sent and yields a
 * transaction, and the second expects that transaction's ids, as `otpTransactionId` and
 * `otpUserId`, with the password the player typed. Both build their request with `post` and report
 * a failure through `reportFailure`, while the caller still receives the error as the mutation's
 * result.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { isAccepted } from '#/services/http/requestFailure';
import { type ServerResponse, ServerResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';

/** Identifies the one-time password that was sent, for the request that verifies it. */
type Transaction = { transactionId: string; userId: string };
type CardOwner = { propertyId?: string | number; cardnum?: string; dob?: string };
type TypedPassword = {
  otpTransactionId: string;
  otpUserId: string;
  otpValue: string;
  cardnum?: string;
  propertyId?: string | number;
};

const { CALL_RESPONSE } = ServerResponseKeys;

/**
 * `{ cardnum: '42', dob: undefined }` becomes the body `{ data: { cardnum: '42' } }`; null and
 * empty strings are kept.
 */
const post = (url: string, data: object) => ({
  url,
  method: 'post' as const,
  // An undefined field would be sent as the string "undefined".
  body: { data: Object.fromEntries(Object.entries(data).filter(([, value]) => value !== undefined)) },
  accept: isAccepted,
});

/**
 * `queryFulfilled` rejects when the request fails; without the catch, this function's own promise
 * would reject with nobody to handle it.
 */
const reportFailure = async (_fields: unknown, { queryFulfilled }: { queryFulfilled: Promise<unknown> }) => {
  await queryFulfilled.catch((failure: unknown) => handleQueryLoggerEvents(failure));
};

/** Requests that e-mail a one-time password to the player, and verify it. */
export const oneTimePasswordApi = createApi({
  reducerPath: 'oneTimePasswordQuery',
  baseQuery: httpBaseQuery,
  keepUnusedDataFor: 5,
  endpoints: (build) => ({
    postOTPSendEmail: build.mutation<Transaction, CardOwner | void>({
      // Without an owner an empty object is posted, because `Object.entries` throws on undefined.
      query: (owner) => post(Endpoints.SEND_OTP_EMAIL_REQUEST, owner ?? {}),
      transformResponse: (reply: ServerResponse) =>
        (reply[CALL_RESPONSE] as { otpAuthTransaction: Transaction }).otpAuthTransaction,
      onQueryStarted: reportFailure,
    }),
    postOTPAuthenticate: build.mutation<void, TypedPassword>({
      query: (password) => post(Endpoints.AUTHENTICATE_OTP, password),
      // The reply's content is dropped: the caller learns only whether the request succeeded.
      transformResponse: () => undefined,
      onQueryStarted: reportFailure,
    }),
  }),
});
