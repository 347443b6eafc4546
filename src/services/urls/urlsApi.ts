/*
 * Requests the addresses and puts an accepted reply into the app state, where other code can read
 * them without this query. A reply that fails the check rejects queryFulfilled, so it is only
 * reported and the former addresses stay.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { isRefusal } from '#/services/http/requestFailure';
import { Endpoints } from '#/shared/endpoints';
import { type AssetsUrls, setAssetsUrls } from '#/state/app';

/**
 * Arrays need their own test, since typeof gives 'object' for them too.
 */
const isRecord = (reply: unknown) => typeof reply === 'object' && reply !== null && !Array.isArray(reply);

/** Fetches the URLs of the picture hosts and legal pages. Each reply replaces the stored record entirely. */
export const urlsApi = createApi({
  reducerPath: 'urlsQuery',
  baseQuery: httpBaseQuery,
  tagTypes: ['Urls'],
  endpoints: (build) => ({
    getUrls: build.query<AssetsUrls, void>({
      // A refusal such as { success: false } is also a plain object, so the shape alone is not
      // enough.
      query: () => ({ url: Endpoints.GET_URLS, accept: (reply) => isRecord(reply) && !isRefusal(reply) }),
      providesTags: ['Urls'],
      onQueryStarted: async (_none, { dispatch, queryFulfilled }) => {
        try {
          dispatch(setAssetsUrls((await queryFulfilled).data));
        } catch (failure) {
          handleQueryLoggerEvents(failure);
        }
      },
    }),
  }),
});
