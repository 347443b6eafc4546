/*
 * Asks the server to open a game and to list the player's favourites, and renames the keys of the
 * replies to those used in the app. Opening a game reads the store for what is known about its
 * files, sends the request, and then passes the reply to `announce`, which updates the current
 * game's type and provider. The caller gets the full record, or false.
 */
import { IS_IOS } from '#/platform/device/platformChecks';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { reportFailure } from '#/services/analytics/reportFailure';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { apiGet } from '#/services/http/requestHelper';
import { FavouriteResponseKeys, InitGameResponseKeys } from '#/services/http/responseKeys';
import { transformObjectResponseKeys } from '#/services/http/transformResponse';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { Endpoints } from '#/shared/endpoints';
import { GAME_ROOMS, setGameProvider, setGameType } from '#/state/games';
import { store } from '#/state/store';
import { getUnlockLevel, isFeaturedGame } from './gameListUtils';
import { gamesApi } from './gamesApi';

/** The server's reply when a game is opened. Missing fields are null. */
export type InitGameRecord = {
  URL: string | null;
  PROVIDER: string | null;
  BET_INFO: Record<string, unknown> | null;
  GAME_TYPE: string;
  SESSION_ID: string | null;
  PROVIDER_GAME_ID: string | null;
  EMBED_DATA: Record<string, unknown> | string | null;
};

/** Stores the type and provider of a game that the lobby lists, and reports it to analytics. */
const announce = (gameId: string, { GAME_TYPE: type, PROVIDER: provider }: Partial<InitGameRecord>) => {
  // The type is looked up as the server wrote it, before it is put in lower case. Without a type,
  // or for a game that its lists do not hold, nothing is stored or reported.
  const game = type && getUnlockLevel(gameId, type);
  const { gameId: openGameId } = store.getState().gameInfo;
  // A late reply must not overwrite the data of a game that was opened since.
  if (!game || (openGameId && openGameId !== gameId)) return;
  store.dispatch(setGameType(type.toLowerCase()));
  // Lower case matches the keys in providerViews.ts. A missing provider becomes an empty string,
  // which has no view of its own there and gets `DefaultGames`.
  store.dispatch(setGameProvider((provider ?? '').toLowerCase()));
  MetricsFacade.sendEvent(EVENT_TYPES.GAME_INIT, {
    trigger: MetricsFacade.getActionTrigger(),
    game_type: type.toLowerCase(),
    is_featured: String(isFeaturedGame(gameId)),
    unlock_level: game.UNLOCK_LEVEL,
  });
};

export const GameRoomService = {
  /** Asks the server to open a game. Resolves to false on failure. */
  async initGame(gameId: string): Promise<InitGameRecord | false> {
    // `useLaunch` must have stored the game before this is read, or `isEmbedded` would describe
    // the previous one.
    const { gameInfo, gameDownload } = store.getState();
    const game = {
      gameId,
      isEmbedded: gameInfo.isEmbedded,
      gameDownloadFailed: gameDownload.downloadFailedGames[gameId],
      iosPlatform: IS_IOS,
    };
    const { getInitGame } = gamesApi.endpoints;
    // Each opening needs a fresh reply with its own session, so a cached one is not used. A
    // failure arrives as `error` and is not thrown.
    const { data, error } = await store.dispatch(getInitGame.initiate(game, { forceRefetch: true, ...UNSUBSCRIBED }));
    if (error) reportFailure(FrontendErrorCodes.INIT_GAME_FAIL, error);
    // A reply of false also counts as a failure, but is not reported.
    if (error || data === false) return false;
    const record = transformObjectResponseKeys(data ?? {}, InitGameResponseKeys) as Partial<InitGameRecord>;
    announce(gameId, record);
    // The default is added after `announce`, so a game without a type is returned as a slot game
    // but not announced as one.
    return { ...record, GAME_TYPE: record.GAME_TYPE || GAME_ROOMS.SLOTS } as InitGameRecord;
  },

  async getFavGames() {
    const request = () => apiGet<object>({ endpoint: Endpoints.GET_FAV_GAMES }, true);
    const result = await callServer(UNREPORTED, request, { name: 'Get-Fav-Games' });
    return transformObjectResponseKeys(result, FavouriteResponseKeys);
  },
};
