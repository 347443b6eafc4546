import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '../../services/analytics/errorReporters';
import { assetsPackageApi } from '../../services/assets/assetsPackageApi';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';
import { validateJson } from '../../services/http/validateJson';
import { Endpoints } from '../../shared/endpoints';

type MissionsFeatureState = { missionsFeature?: { assetsPackageId?: string }; missions: unknown[] };
type Player = { playerId: string | null; requestAssetsData?: boolean };

export const missionsApi = createApi({
  reducerPath: 'missionsQuery',
  baseQuery: httpBaseQuery,
  endpoints: (build) => ({
    getMissions: build.query<MissionsFeatureState, Player>({
      query: ({ playerId }) => ({
        url: `${Endpoints.MISSIONS_PLAYER}/${playerId}`,
        accept: (reply) => validateJson(Endpoints.MISSIONS_PLAYER, reply),
      }),
      transformResponse: (reply: { missionsFeatureState: MissionsFeatureState }) => reply.missionsFeatureState,
      onQueryStarted: async ({ requestAssetsData }, { dispatch, queryFulfilled }) => {
        try {
          const assetsPackageId = (await queryFulfilled).data.missionsFeature?.assetsPackageId;
          if (requestAssetsData && assetsPackageId)
            void dispatch(assetsPackageApi.endpoints.getAssetsPackage.initiate({ assetsPackageId }));
        } catch (failure) {
          handleQueryLoggerEvents(failure);
        }
      },
    }),
  }),
});
