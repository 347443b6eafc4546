/*
 * Lists, adds and removes a player's favourite games, which are kept on the player as game ids in
 * the order of adding. Both GET routes give the same answer, built by favouritesOf, which looks up
 * the names and leaves one blank if its id finds no game.
 */
import { Endpoints } from '#/shared/endpoints';
import type { Router } from '../router';
import { byIndex } from '../envelope';
import { findGame } from '../games';
import type { Player } from '../player';
import { Refusal } from '../refusal';

const MOST = 20;
const UNLOCK_LEVEL = 3;

/** The favourites in wire format, also used in the start data. */
export const favouritesOf = ({ favourites }: Player) => ({
  favourites: byIndex(favourites.map((id) => ({ game_id: id, game_name: findGame(id)?.name ?? '' }))),
  featured: {},
  maxFavSlots: MOST,
  unlockLvl: UNLOCK_LEVEL,
  message: '',
});

export const favouriteRoutes = ({ signedIn }: Router) => {
  signedIn.get(Endpoints.GET_FAV_GAMES, ({ player }) => favouritesOf(player));
  signedIn.get(Endpoints.GET_LOBBY_ITEMS, ({ player }) => favouritesOf(player));

  signedIn.post(Endpoints.ADD_FAVOURITE, ({ player, fields }) => {
    const game = findGame(fields.game_id ?? '');
    if (!game) throw new Refusal('There is no such game.');
    if (player.level < UNLOCK_LEVEL) throw new Refusal(`Favourites open at level ${UNLOCK_LEVEL}.`);
    // Comes before the limit check, so repeating an add succeeds even when all 20 slots are taken.
    if (player.favourites.includes(game.id)) return { success: true };
    if (player.favourites.length >= MOST) throw new Refusal(`You can have ${MOST} favourites.`);
    player.favourites.push(game.id);
    return { success: true };
  });

  signedIn.post(Endpoints.REMOVE_FAVOURITE, ({ player, fields }) => {
    // An id that is not in the list changes nothing and still counts as a success.
    player.favourites = player.favourites.filter((id) => id !== fields.game_id);
    return { success: true };
  });
};
