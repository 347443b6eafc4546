import { InitGameResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import type { Backend } from '../backend';
import type { Router } from '../router';
import { findGame, hasOpenVip, isVipGame, sneakPeekOf, typeOf, type Game } from '../games';
import { betsFor, betToOffer } from '../games/bets';
import { openGame } from '../games/gameSessions';
import type { Player } from '../player';
import { Refusal } from '../refusal';
import { gamePageOf, GAMES_PATH } from './gamePages';

/** Refuses a game that the player has not unlocked. Developers may open any game. */
const checkEntry = (game: Game, player: Player, { settings, now }: Backend) => {
  if (player.isDeveloper) return;
  if (player.level < game.unlockLevel && !sneakPeekOf(game, settings, player, now()))
    throw new Refusal(`${game.name} opens at level ${game.unlockLevel}.`);
  if (isVipGame(game) && !hasOpenVip(player) && player.vipUntil <= now())
    throw new Refusal(`${game.name} is open to members of the VIP room.`);
};

/** Opens a game: returns its page's URL and the player's bets. */
export const initGameRoutes = ({ signedIn, backend }: Router) => {
  signedIn.get(`${Endpoints.INIT_GAME}:id`, ({ player, params, address }) => {
    const game = findGame(params.id ?? '');
    if (!game) throw new Refusal('There is no such game.');
    checkEntry(game, player, backend);
    const bets = betsFor(player, game);
    const bet = betToOffer(bets, player);
    const key = `#${openGame(player, game.id, backend.now())}`;
    const page = `${address}${gamePageOf(game)}${key}`;
    return {
      // This provider gets server URLs instead of a page: a script in the app's page loads the game from them.
      [InitGameResponseKeys.URL]:
        game.provider === 'netent' ? { game_server_url: page, static_server_url: `${address}${GAMES_PATH}` } : page,
      [InitGameResponseKeys.PROVIDER]: game.provider,
      [InitGameResponseKeys.BET_INFO]: {
        lines: '6',
        increments: bets.join(':'),
        index: String(bets.indexOf(bet)),
        defaultBet: bet,
      },
      [InitGameResponseKeys.GAME_TYPE]: typeOf(game),
      [InitGameResponseKeys.PROVIDER_GAME_ID]: game.id,
      [InitGameResponseKeys.EMBED_DATA]: game.isDownloaded ? key : '',
    };
  });
};
