import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '../../services/analytics/errorReporters';
import { assetsPackageApi } from '../../services/assets/assetsPackageApi';
import { handleActionsCommands } from '../../services/http/handleActionsCommands';
import { httpBaseQuery } from '../../services/http/httpBaseQuery';
import { validateJson } from '../../services/http/validateJson';
import { Endpoints } from '../../shared/endpoints';
import type { ActionCommand } from '../../state/actionCommands';

type WithPictures = { assetsPackageId?: string };
type EventsFeature = WithPictures & { eventsFeatureStatus?: string; newEventsCount?: number; events: WithPictures[] };
type EventsReply = { eventsFeatureState: EventsFeature; actions?: ActionCommand[] };
type Player = { playerId: string | null; requestAssetsData?: boolean };

const idsIn = ({ eventsFeatureState }: EventsReply) =>
  [eventsFeatureState, ...eventsFeatureState.events].flatMap(({ assetsPackageId }) => assetsPackageId || []);

export const eventsApi = createApi({
  reducerPath: ' eventsQuery',
  baseQuery: httpBaseQuery,
  refetchOnReconnect: true,
  endpoints: (build) => ({
    getEvents: build.query<EventsReply, Player>({
      query: ({ playerId }) => ({
        url: `${Endpoints.EVENTS_PLAYER}/${playerId}`,
        accept: (reply) => validateJson(Endpoints.EVENTS_PLAYER, reply),
      }),
      onQueryStarted: async (_player, { dispatch, queryFulfilled }) => {
        try {
          const { data } = await queryFulfilled;
          if (data.actions?.length) void handleActionsCommands(data.actions);
          const assetsPackageIds = idsIn(data).join(',');
          if (assetsPackageIds)
            void dispatch(assetsPackageApi.endpoints.getAssetsPackageList.initiate({ assetsPackageIds }));
        } catch (failure) {
          handleQueryLoggerEvents(failure);
        }
      },
    }),
  }),
});
