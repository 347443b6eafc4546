import { createApi } from '@reduxjs/toolkit/query/react';
import { Endpoints } from '../../shared/endpoints';
import { type AssetsUrls, setAssetsUrls } from '../../state/app';
import { handleQueryLoggerEvents } from '../analytics/errorReporters';
import { httpBaseQuery } from '../http/httpBaseQuery';
import { isRefusal } from '../http/requestFailure';

const isRecord = (reply: unknown) => typeof reply === 'object' && reply !== null && !Array.isArray(reply);

/** Where the back-end keeps its pictures and legal pages. A new record replaces the old one whole. */
export const urlsApi = createApi({
  reducerPath: 'urlsQuery',
  baseQuery: httpBaseQuery,
  tagTypes: ['Urls'],
  endpoints: (build) => ({
    getUrls: build.query<AssetsUrls, void>({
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
