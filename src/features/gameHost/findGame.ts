/*
 * Finds a game by its id in the store's current lists; the first match wins if several lists hold
 * it.
 */
import type { GameItem, GameRoom } from '#/state/games';
import { store } from '#/state/store';

/**
 * Rooms after the first are not searched, and a list without rooms counts as empty.
 */
const firstRoom = ({ gameList: [room] }: { gameList: GameRoom[] }) => room?.games ?? [];

/** Looks a game up in all of the lobby's lists. */
export const findGame = (gameId: string): GameItem | undefined => {
  const { slotGames, tableGames, vipGames, sportsGames, featuredGames, newGames } = store.getState();
  return [
    ...firstRoom(slotGames),
    ...firstRoom(tableGames),
    ...firstRoom(vipGames),
    ...featuredGames.gameList,
    ...newGames.gameList,
    ...firstRoom(sportsGames),
  ].find(({ GAME_ID }) => GAME_ID === gameId);
};
