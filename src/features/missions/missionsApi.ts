import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '../../services/analytics/errorReporters';
import { assetsPackageApi } from '../../services/assets/assetsPackageApi';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';
import { validateJson } from '../../services/http/validateJson';
import { Endpoints } from '../../shared/endpoints';
import { missionsRequestDataSuccess } from '../../state/missions';

type MissionsFeatureState = {
  missionsFeature?: { assetsPackageId?: string; missionsGameplayStatus?: string };
  missions: { missionStatus: string }[];
};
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
          const { data } = await queryFulfilled;
          dispatch(missionsRequestDataSuccess(data));
          const assetsPackageId = data.missionsFeature?.assetsPackageId;
          if (requestAssetsData && assetsPackageId)
            void dispatch(assetsPackageApi.endpoints.getAssetsPackage.initiate({ assetsPackageId }));
        } catch (failure) {
          handleQueryLoggerEvents(failure);
        }
      },
    }),
  }),
});
