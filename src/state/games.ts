import { createAction, createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';
import { clearToken } from './session';
import { write } from './write';

export type GameInfo = {
  gameId: string;
  gameState: string | null;
  gameType: string;
  gameProvider: string;
  favoriteGames: Record<string, unknown>;
  lastGameVisited: string;
  isEmbedded: string;
  embedUrl: string;
};

const noGame: GameInfo = {
  gameId: '',
  gameState: '',
  gameType: '',
  gameProvider: '',
  favoriteGames: {},
  lastGameVisited: '',
  isEmbedded: '',
  embedUrl: '',
};

export const setGameId = createAction<string>(ActionTypes.SET_GAME_ID);
export const setLastGameVisited = createAction<string>(ActionTypes.SET_LAST_GAME_VISITED);
export const setGameState = createAction<string | null>(ActionTypes.SET_GAME_STATE);
export const setGameType = createAction<string>(ActionTypes.SET_GAME_TYPE);
export const setGameProvider = createAction<string>(ActionTypes.SET_GAME_PROVIDER);
export const setGameInfo = createAction<Partial<GameInfo>>(ActionTypes.SET_GAME_INFO);
export const clearGameInfo = createAction(ActionTypes.CLEAR_GAME_INFO);

export const gameInfoReducer = createReducer(noGame, (on) => {
  on.addCase(setGameId, write('gameId'))
    .addCase(setLastGameVisited, write('lastGameVisited'))
    .addCase(setGameState, write('gameState'))
    .addCase(setGameType, write('gameType'))
    .addCase(setGameProvider, write('gameProvider'))
    .addCase(setGameInfo, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(clearGameInfo, () => noGame)
    // Persisted: the app may be closed while it says that the session has expired, and another player sign in later.
    .addCase(clearToken, (state) => void (state.lastGameVisited = ''));
});

/** The open game; with empty fields when none is. After a restart of the app `gameId` still names the last one. */
export const selectOpenGame = ({ gameInfo }: { gameInfo: GameInfo }) =>
  gameInfo.gameId && gameInfo.gameProvider ? gameInfo : noGame;

/** The rooms' game lists. Sports is special: the app moves it here from whichever list the server puts it in. */
export const GAME_ROOMS = {
  SLOTS: 'slots',
  TABLE: 'table',
  CONFIGURABLE_VIP: 'configurable_vip',
  SPORTS: 'sports',
} as const;

/** A game as the lobby lists it. Empty or false values from the server become null. */
export type GameItem = {
  GAME_ID: string;
  GAME_NAME: string | null;
  /** The game's provider, which determines its message protocol. */
  PROVIDER: string | null;
  UNLOCK_LEVEL: string | null;
  /** "true" while the player may play it. */
  UNLOCKED: string | null;
  CORNER_TEXT: string | null;
  /** "yes" when its files are downloaded before it is played. */
  IS_EMBEDDED: string | null;
  EMBED_URL: string | null;
  IS_HIDDEN: true | null;
  /** Until then it is open to players below its level, in seconds since 1970. */
  SNEAK_PEEK_END_DATE: string | null;
  HAS_PROGRESSIVE_JACKPOTS: true | null;
};

/** A room of the lobby with its games. */
export type GameRoom = {
  games: GameItem[];
  roomName?: string;
  can_enter_room?: boolean;
  unlimited_access?: boolean;
  gameRoomBalanceThreshold?: { amount: number; currency?: string };
  news?: object[];
  /** Sports room only: the list in which the server sent it. */
  source?: string;
};

/** `game_id` is compared as a string. */
export type FavouriteGame = { game_id: string | number; game_name: string };

const gameList = <Entry, Type extends string>(type: Type, initial: Entry[] = []) => {
  const set = createAction<Entry[], Type>(type);
  const reducer = createReducer({ gameList: initial }, (on) => {
    on.addCase(set, (_state, { payload }) => ({ gameList: payload }));
    // Each player has unlocked other games.
    on.addCase(clearToken, () => ({ gameList: initial }));
  });
  return [set, reducer] as const;
};

export const [setNewGames, newGamesReducer] = gameList<GameItem, 'SET_NEW_GAMES'>(ActionTypes.SET_NEW_GAMES);
export const [setFeaturedGames, featuredGamesReducer] = gameList<GameItem, 'SET_FEATURED_GAMES'>(
  ActionTypes.SET_FEATURED_GAMES,
);
export const [setSlotGames, slotGamesReducer] = gameList<GameRoom, 'SET_SLOT_GAMES'>(ActionTypes.SET_SLOT_GAMES);
export const [setTableGames, tableGamesReducer] = gameList<GameRoom, 'SET_TABLE_GAMES'>(ActionTypes.SET_TABLE_GAMES, [
  { games: [] },
]);
export const [setVipGames, vipGamesReducer] = gameList<GameRoom, 'SET_VIP_GAMES'>(ActionTypes.SET_VIP_GAMES);
export const [setSportsGames, sportsGamesReducer] = gameList<GameRoom, 'SET_SPORTS_GAMES'>(
  ActionTypes.SET_SPORTS_GAMES,
);
export const [setFavouriteGames, favouriteGamesReducer] = gameList<FavouriteGame, 'SET_FAVOURITE_GAMES'>(
  ActionTypes.SET_FAVOURITE_GAMES,
);

export const setBetInfo = createAction<Record<string, unknown>>(ActionTypes.SET_BET_INFO);

export const betInfoReducer = createReducer({ betInfo: {} as Record<string, unknown> }, (on) => {
  on.addCase(setBetInfo, write('betInfo'));
});
