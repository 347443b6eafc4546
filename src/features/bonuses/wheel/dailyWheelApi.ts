/*
 * Defines the two wheel requests, loading today's data and claiming the bonus, on one query API.
 * Replies to the first pass through `toDailyWheelData`, which checks them and turns the record
 * into the shape used by the screen. The claim's record is passed on unchecked, and its reader has
 * to allow for missing fields.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { isAccepted } from '#/services/http/requestFailure';
import { getTimeout } from '#/services/http/requestSettings';
import { type ServerResponse, ServerResponseKeys } from '#/services/http/responseKeys';
import { validateJson } from '#/services/http/validateJson';
import { Endpoints } from '#/shared/endpoints';
import { type ClaimRecord, type DailyWheelData, getDailyWheelDataAdapter } from './dailyWheelData';

const toDailyWheelData = (reply: ServerResponse | undefined) => {
  const record = reply?.[ServerResponseKeys.CALL_RESPONSE] as object | undefined;
  // A missing record and `{}` both end here with false, which is no error and is not reported.
  if (!record || Object.keys(record).length === 0) return false;
  try {
    // The check takes the whole reply, while the adapter takes the record inside it. Both are in
    // the `try`, so a streak with too few loyalty days also ends as a reported undefined.
    validateJson(Endpoints.GET_DAILY_WHEEL_INFO, reply);
    return getDailyWheelDataAdapter(record);
  } catch (error) {
    reportFailure(FrontendErrorCodes.GET_DAILY_BONUS_FAIL, error);
    handleQueryLoggerEvents(error);
    return undefined;
  }
};

/**
 * With `keepUnusedDataFor` at 0, data is dropped once its last subscriber leaves. Whoever loads
 * the wheel ahead of time must hold the subscription until the screen has its own.
 */
export const dailyWheelApi = createApi({
  reducerPath: 'dailyWheelQuery',
  baseQuery: httpBaseQuery,
  tagTypes: ['DailyWheels'],
  keepUnusedDataFor: 0,
  endpoints: (build) => ({
    /** Today's prize and streak. False for an empty or inconsistent reply, undefined for a malformed one. */
    getDailyWheelData: build.query<DailyWheelData | false | undefined, void>({
      query: () => ({ url: Endpoints.GET_DAILY_WHEEL_INFO, body: { cache: { ignoreCache: true } } }),
      transformResponse: toDailyWheelData,
    }),
    /** Claims today's bonus. */
    getDailyWheelBonus: build.query<{ claim?: ClaimRecord }, void>({
      query: () => ({
        url: Endpoints.CLAIM_DAILY_BONUS,
        body: { timeout: getTimeout(Endpoints.CLAIM_DAILY_BONUS, 'GET') },
        accept: isAccepted,
      }),
      // `claim` is undefined when the reply has no record, and `claimWheel` then sends no event.
      transformResponse: (reply: ServerResponse) => ({
        claim: reply[ServerResponseKeys.CALL_RESPONSE] as ClaimRecord | undefined,
      }),
    }),
  }),
});

/**
 * Adds the slice to the type of the store's state. The key has to equal `reducerPath` above.
 */
declare module '#/state/slices' {
  interface RootState {
    dailyWheelQuery: ReturnType<typeof dailyWheelApi.reducer>;
  }
}
