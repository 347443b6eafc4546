/*
 * Fetches a player's events and posts notices about them to the server. A reply is validated
 * first, then its commands are started, and then the asset packages named by the feature and its
 * events are requested. A failed request and a reply without events both end in the same error
 * logger, while a notice fails silently.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { handleActionsCommands } from '#/services/http/handleActionsCommands';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { validateJson } from '#/services/http/validateJson';
import type { ActionCommand } from '#/shared/actionCommandTypes';
import { Endpoints } from '#/shared/endpoints';
import type { EventsFeatureState } from '#/shared/eventRecords';
import { watchPlayer } from '#/state/perPlayer';
import { type EventsNotice, handleUrlpostEventMutation } from './handleUrlpostEventMutation';

type EventsPlayerResponse = { eventsFeatureState?: EventsFeatureState; actions?: ActionCommand[] };
/** Every caller passes `requestAssetsData` true, so that all share one cache entry. */
type Question = { playerId: string | null; requestAssetsData: true };

const { EVENTS_PLAYER } = Endpoints;
const { getAssetsPackageList } = assetsPackageApi.endpoints;

/**
 * An invalid reply becomes null instead of an error, so the query still counts as fulfilled and
 * its readers must expect null data.
 */
const validated = (reply: EventsPlayerResponse) => {
  try {
    return validateJson(EVENTS_PLAYER, reply) ? reply : null;
  } catch {
    // Reported below, as a reply without events.
    return null;
  }
};

/**
 * A missing list of events throws, but an empty one is valid. A feature with package "a" and
 * events with "b" and null give "a,b": the empty array makes `flatMap` drop the null. Without any
 * id the result is an empty string, and no packages are requested.
 */
const packageIdsOf = (feature?: EventsFeatureState) => {
  if (!feature?.events) throw new Error('The reply has no events.');
  return [feature, ...feature.events].flatMap(({ assetsPackageId }) => assetsPackageId || []).join(',');
};

export const eventsApi = createApi({
  // The blank belongs to the key: it is the fixed name of this cache in the store.
  reducerPath: ' eventsQuery',
  baseQuery: httpBaseQuery,
  keepUnusedDataFor: 0,
  refetchOnReconnect: true,
  refetchOnMountOrArgChange: true,
  tagTypes: ['Events'],
  endpoints: (build) => ({
    getEvents: build.query<EventsPlayerResponse | null, Question>({
      // Spins earn entries on the server, so a cached reply would be stale.
      query: ({ playerId }) => ({ url: `${EVENTS_PLAYER}/${playerId}`, body: { cache: { ignoreCache: true } } }),
      transformResponse: validated,
      providesTags: ['Events'],
      onQueryStarted: async (_question, { dispatch, getState, queryFulfilled }) => {
        // Must be taken before the await, so that a reply arriving after the player has changed
        // starts neither commands nor downloads.
        const isStillHere = watchPlayer();
        try {
          const { data } = await queryFulfilled;
          if (!isStillHere()) return;
          // Comes before `packageIdsOf`, which may throw: commands are carried out even when the
          // reply has no events.
          if (data?.actions?.length) void handleActionsCommands(data.actions);
          const assetsPackageIds = packageIdsOf(data?.eventsFeatureState);
          if (assetsPackageIds) await dispatch(getAssetsPackageList.initiate({ assetsPackageIds }, UNSUBSCRIBED));
        } catch (failure) {
          handleQueryLoggerEvents(failure, getState, EVENTS_PLAYER);
        }
      },
    }),

    /** Nobody reads its result, and a failure is not reported. */
    postEvents: build.mutation<unknown, EventsNotice>({
      // A `queryFn` can finish without a request: a notice that has no address succeeds with null
      // data.
      queryFn: (notice, _api, _options, send) => {
        const target = handleUrlpostEventMutation(notice);
        return target ? send({ ...target, method: 'post' }) : { data: null };
      },
    }),
  }),
});

export const { useGetEventsQuery } = eventsApi;
export const { getEvents, postEvents } = eventsApi.endpoints;
