/*
 * Serves the active consumables through a single RTK Query endpoint. A reply has to pass both
 * checks in `accept` before `toActiveConsumables` reshapes it for the cache. Nothing is kept once
 * the last subscriber is gone, so a component that mounts later asks the server again.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { isPassReply, toActiveConsumables } from '#/features/offers/public';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { isAccepted } from '#/services/http/requestFailure';
import { Endpoints } from '#/shared/endpoints';
import type { ActiveConsumables } from '#/state/consumables';

export const shopApi = createApi({
  reducerPath: 'shopQuery',
  baseQuery: httpBaseQuery,
  keepUnusedDataFor: 0,
  tagTypes: ['Shop'],
  endpoints: (build) => ({
    getActiveConsumables: build.query<ActiveConsumables, void>({
      query: () => ({
        url: Endpoints.GET_ACTIVE_CONSUMABLES,
        body: { cache: { ignoreCache: true } },
        accept: (reply) => isAccepted(reply) && isPassReply(reply),
      }),
      transformResponse: toActiveConsumables,
      providesTags: ['Shop'],
    }),
  }),
});

export const { useGetActiveConsumablesQuery } = shopApi;
