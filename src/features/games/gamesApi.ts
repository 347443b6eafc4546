import { createApi } from '@reduxjs/toolkit/query/react';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';
import type { ServerResponse } from '../../services/http/responseKeys';
import { Endpoints } from '../../shared/endpoints';

export const gamesApi = createApi({
  reducerPath: 'gamesQuery',
  baseQuery: httpBaseQuery,
  endpoints: (build) => ({
    getGameRooms: build.query<ServerResponse, void>({
      query: () => ({ url: Endpoints.GET_GAME_ROOMS, body: { cache: { ignoreCache: true } } }),
    }),
  }),
});
