import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import { GameResponseKeys, type ServerResponse, ServerResponseKeys } from '#/services/http/responseKeys';
import { transformObjectArrayResponse, transformObjectResponseKeys } from '#/services/http/transformResponse';
import { setUnlimitedVipAccess, setVipRoomUnlocked, showVipAccessModal } from '#/state/consumables';
import {
  GAME_ROOMS,
  type GameItem,
  type GameRoom,
  setFeaturedGames,
  setNewGames,
  setSlotGames,
  setSportsGames,
  setTableGames,
  setVipGames,
} from '#/state/games';
import { store } from '#/state/store';

/** The lists of a game-rooms reply, by the server's names. A missing list leaves the store's unchanged. */
export type GameRooms = {
  slots: GameRoom[];
  table: GameRoom[];
  configurable_vip: GameRoom[];
  sports?: GameRoom[];
  featured?: GameItem[];
  new_games?: GameItem[];
};

type SentRoom = { games?: unknown; news?: unknown; gameRoomBalanceThreshold?: { amount?: number | string } };

const { SLOTS, TABLE, CONFIGURABLE_VIP } = GAME_ROOMS;
const SERVER_LISTS = [SLOTS, TABLE, CONFIGURABLE_VIP] as const;

/** The id becomes a text, like those in links and in the store, whether the server sends a text or a number. */
const toGame = (sent: object) => {
  const { GAME_ID: id, ...game } = transformObjectResponseKeys(sent, GameResponseKeys);
  return { ...game, GAME_ID: String((id as string | number | null) ?? '') } as GameItem;
};
const toGames = (sent: unknown) => transformObjectArrayResponse(sent).map(toGame);

const toRoom = ({ games, news, gameRoomBalanceThreshold: threshold, ...room }: SentRoom): GameRoom => ({
  ...room,
  gameRoomBalanceThreshold: { ...threshold, amount: parseInt(String(threshold?.amount || 0), 10) },
  news: transformObjectArrayResponse(news),
  games: toGames(games),
});

/** Converts the reply to rooms and games with named fields. Throws if one of the three room lists is missing. */
export const toGameRooms = (reply: ServerResponse): GameRooms => {
  const sent = reply[ServerResponseKeys.CALL_RESPONSE] as Record<string, unknown>;
  const rooms = { slots: [], table: [], configurable_vip: [] } as GameRooms;
  for (const list of SERVER_LISTS) {
    if (!sent[list]) throw new Error(`[Get-Game-Rooms-response] There are no rooms in "${list}".`);
    const all = transformObjectArrayResponse<SentRoom>(sent[list]).map(toRoom);
    const sports = all.find(({ roomName }) => roomName === 'Sports');
    if (sports) rooms.sports = [{ ...sports, source: list }];
    rooms[list] = all.filter((room) => room !== sports);
  }
  if (sent.featured) rooms.featured = toGames(sent.featured);
  if (sent.new_games) rooms.new_games = toGames(sent.new_games);
  return rooms;
};

/** Stores the rooms, and the player's VIP access as the first VIP room reports it. */
export const updateGameRooms = (rooms: GameRooms) => {
  const { dispatch } = store;
  const shown = store.getState();
  // An unchanged game keeps its object identity, so that its tile does not re-render.
  const kept = <List>({ gameList }: { gameList: List }, list: List): List => copyWithStructuralSharing(gameList, list);

  if (rooms.new_games) dispatch(setNewGames(kept(shown.newGames, rooms.new_games)));
  if (rooms.featured) dispatch(setFeaturedGames(kept(shown.featuredGames, rooms.featured)));
  dispatch(setSlotGames(kept(shown.slotGames, rooms.slots)));
  dispatch(setTableGames(kept(shown.tableGames, rooms.table)));
  if (rooms.sports) dispatch(setSportsGames(kept(shown.sportsGames, rooms.sports)));
  dispatch(setVipGames(kept(shown.vipGames, rooms.configurable_vip)));
  const [vipRoom] = rooms.configurable_vip;
  dispatch(showVipAccessModal(true));
  dispatch(setVipRoomUnlocked(Boolean(vipRoom?.can_enter_room)));
  dispatch(setUnlimitedVipAccess(Boolean(vipRoom?.unlimited_access)));
};
