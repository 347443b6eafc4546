import { GAME_ROOMS, type GameItem, type GameRoom } from '#/state/games';
import type { RootState } from '#/state/slices';
import { store } from '#/state/store';

const firstRoom = ({ gameList: [room] }: { gameList: GameRoom[] }) => room?.games ?? [];

/** The list to search for each of the server's game types. */
const GAMES_OF_TYPE = new Map<string, (state: RootState) => GameItem[]>([
  [GAME_ROOMS.SLOTS, ({ slotGames }) => firstRoom(slotGames)],
  [GAME_ROOMS.TABLE, ({ tableGames }) => firstRoom(tableGames)],
  [GAME_ROOMS.CONFIGURABLE_VIP, ({ vipGames }) => firstRoom(vipGames)],
  ['new', ({ newGames }) => newGames.gameList],
  ['featured', ({ featuredGames }) => featuredGames.gameList],
]);

/** Finds the lobby's record of a game, which has its unlock level. Sports games carry another room's type. */
export const getUnlockLevel = (gameId: string, gameType: string) => {
  const state = store.getState();
  const games = GAMES_OF_TYPE.get(gameType)?.(state);
  return games && [...games, ...firstRoom(state.sportsGames)].find(({ GAME_ID }) => GAME_ID === gameId);
};

/** When the player's sneak peek of a game ends, in seconds since 1970; 0 without one. */
export const sneakPeekEndOf = (gameId: string) => {
  const state = store.getState();
  const games = [...GAMES_OF_TYPE.values()].flatMap((gamesIn) => gamesIn(state));
  return Number(games.find(({ GAME_ID }) => GAME_ID === gameId)?.SNEAK_PEEK_END_DATE);
};

export const isFeaturedGame = (gameId: string) =>
  store.getState().featuredGames.gameList.some(({ GAME_ID }) => GAME_ID === gameId);
