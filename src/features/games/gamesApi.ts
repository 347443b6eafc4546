/*
 * Defines the two queries of the games feature: one loads the lobby's rooms, the other opens a
 * game. A rooms reply is checked by isWithRooms, converted by toGameRooms and then written to the
 * store's lists by onQueryStarted, so callers need not store anything themselves. Replies may
 * arrive out of order or after the player has changed; the counters in requests and watchPlayer
 * keep such replies out of the lists.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { reportFailure } from '#/services/analytics/reportFailure';
import { asPathSegment } from '#/services/http/asPathSegment';
import { httpBaseQuery } from '#/services/http/httpBaseQuery';
import { expectSuccess, isRefusal } from '#/services/http/requestFailure';
import { getTimeout } from '#/services/http/requestSettings';
import { type ServerResponse, ServerResponseKeys } from '#/services/http/responseKeys';
import { validateJson } from '#/services/http/validateJson';
import { BOOLEANS } from '#/shared/constants';
import { Endpoints } from '#/shared/endpoints';
import { watchPlayer } from '#/state/perPlayer';
import { type GameRooms, toGameRooms, updateGameRooms } from './gameRooms';

const { LOBBY_OVERLAY_FETCH_GAME_ROOMS_FAIL: ROOMS_FAIL } = FrontendErrorCodes;

/**
 * A missing result is handled like a refusal. The return value is true whenever it is reached,
 * since toGameRooms returns an object; the call matters because it throws when a room list is
 * missing. The conversion runs again in transformResponse, so it must stay free of side effects.
 */
const isWithRooms = (reply: unknown) => {
  const result = (reply as ServerResponse | null)?.[ServerResponseKeys.CALL_RESPONSE] as ServerResponse | undefined;
  if (!result || isRefusal(result)) {
    const description = `Failed to load game room, ${result?.error}`;
    MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, { description, code: ROOMS_FAIL });
    expectSuccess('Get-Game-Rooms', { success: false, error: result?.error });
  }
  validateJson(Endpoints.GET_GAME_ROOMS, reply);
  return Boolean(toGameRooms(reply as ServerResponse));
};

/** Numbers of the latest request for the rooms and of the one whose reply is in the store. */
const requests = { latest: 0, stored: 0 };

type GameToOpen = { gameId: string; isEmbedded?: string; gameDownloadFailed?: string; iosPlatform?: boolean };

export const gamesApi = createApi({
  reducerPath: 'gamesQuery',
  baseQuery: httpBaseQuery,
  endpoints: (build) => ({
    /** Every reply updates the lobby's lists, regardless of the caller. */
    getGameRooms: build.query<GameRooms, boolean | string>({
      query: (ignoreCache) => ({
        url: Endpoints.GET_GAME_ROOMS,
        body: { cache: { ignoreCache: Boolean(ignoreCache) } },
        accept: isWithRooms,
      }),
      transformResponse: toGameRooms,
      onQueryStarted: async (_ignoreCache, { queryFulfilled }) => {
        // Taken before the wait, so that it refers to the player who asked.
        const isStillHere = watchPlayer();
        const number = (requests.latest += 1);
        try {
          const { data } = await queryFulfilled;
          // An older reply that comes later would lock again what has been paid for meanwhile.
          if (!isStillHere() || number < requests.stored) return;
          // Set only on success. If request 2 is stored before reply 1 arrives, 1 < 2 drops the
          // older one; if request 2 fails, reply 1 is still stored.
          requests.stored = number;
          updateGameRooms(data);
        } catch (failure) {
          reportFailure(ROOMS_FAIL, failure);
          handleQueryLoggerEvents(failure);
        }
      },
    }),

    getInitGame: build.query<unknown, GameToOpen>({
      query: ({ gameId, isEmbedded, gameDownloadFailed, iosPlatform }) => {
        // After a failed download the game is opened without the flag, even on iOS.
        const isOnDevice = isEmbedded === BOOLEANS.YES && !gameDownloadFailed && iosPlatform;
        return {
          url: `${Endpoints.INIT_GAME}${asPathSegment(gameId)}${isOnDevice ? '?isEmbedded=yes' : ''}`,
          body: { timeout: getTimeout(Endpoints.INIT_GAME, 'GET') },
          accept: (reply) => !isRefusal(reply),
        };
      },
      transformResponse: (reply: ServerResponse) => reply[ServerResponseKeys.CALL_RESPONSE] ?? null,
      // Not cached: the reply gives access to the player's game session.
      keepUnusedDataFor: 0,
    }),
  }),
});
