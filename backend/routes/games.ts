/*
 * Builds the lobby's rooms for a player and the list of current jackpots. Games pass through
 * gameFor, which adds what depends on the player's level, and then through room, which adds the
 * entry rules. Nothing is stored: sneak peeks, room time and jackpots are worked out from the
 * clock on each request.
 */
import { GameResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import type { Backend } from '../backend';
import type { Router } from '../router';
import { byIndex } from '../envelope';
import { GAMES, hasOpenVip, SLOTS, SPORTS, sneakPeekOf, TABLES, VIP, type Game } from '../games';
import type { Player } from '../player';

/**
 * Takes the player first and the game second, so that the result can be handed straight to map.
 */
const gameFor =
  (player: Player, { settings, now }: Backend) =>
  (game: Game) => {
    const { level } = player;
    // False once the level is reached, so an unlocked game has no end date. Otherwise the value is
    // in milliseconds and is sent in seconds.
    const sneakPeek = level < game.unlockLevel && sneakPeekOf(game, settings, player, now());
    return {
      [GameResponseKeys.GAME_ID]: game.id,
      [GameResponseKeys.GAME_NAME]: game.name,
      [GameResponseKeys.PROVIDER]: game.provider,
      [GameResponseKeys.UNLOCK_LEVEL]: String(game.unlockLevel),
      [GameResponseKeys.UNLOCKED]: String(level >= game.unlockLevel),
      [GameResponseKeys.CORNER_TEXT]: '',
      [GameResponseKeys.IS_EMBEDDED]: game.isDownloaded ? 'yes' : 'no',
      [GameResponseKeys.EMBED_URL]: '',
      [GameResponseKeys.IS_HIDDEN]: game.isHidden,
      [GameResponseKeys.SNEAK_PEEK_END_DATE]: sneakPeek ? String(Math.round(sneakPeek / 1000)) : '',
      [GameResponseKeys.HAS_PROGRESSIVE_JACKPOTS]: game.hasJackpot,
    };
  };

/**
 * Without options a room is open with no time limit, as the slots, sports and tables rooms are.
 */
const room = (
  id: string,
  roomName: string,
  games: object[],
  { canEnter = true, isUnlimited = true, seconds = 0 } = {},
) => ({
  room_id: id,
  roomName,
  backgroundImage: '',
  can_enter_room: canEnter,
  isGameRoomUnlocked: canEnter,
  unlimited_access: isUnlimited,
  timeRemainingForUnlockedStateInSeconds: seconds,
  gameRoomBalanceThreshold: { amount: 0, currency: 'coins' },
  news: {},
  games: byIndex(games),
});

/** A jackpot grows with every second of the day. */
const jackpotOf = ({ id }: Game, now: number) =>
  250_000 * (1 + (Number(id) % 7)) + (Math.floor(now / 1000) % 86_400) * (3 + (Number(id) % 5));

/** The rooms with their games and jackpots. */
export const gameRoutes = ({ signedIn, service, backend }: Router) => {
  signedIn.get(Endpoints.GET_GAME_ROOMS, ({ player }) => {
    const of = (games: Game[]) => games.map(gameFor(player, backend));
    // Rounded up, so the room stays open through the last part of a second: 1,500 ms left gives 2,
    // and a time in the past gives 0.
    const seconds = Math.max(0, Math.ceil((player.vipUntil - backend.now()) / 1000));
    const isUnlimited = hasOpenVip(player);
    const vip = { canEnter: isUnlimited || seconds > 0, isUnlimited, seconds };
    return {
      slots: byIndex([room('1', 'Slots', of(SLOTS)), room('4', 'Sports', of(SPORTS))]),
      table: byIndex([room('2', 'Tables', of(TABLES))]),
      configurable_vip: byIndex([room('3', 'High Limit', of(VIP), vip)]),
      featured: byIndex(of(SLOTS.slice(0, 4))),
      new_games: byIndex(of(SLOTS.slice(20, 24))),
    };
  });

  // The amount falls back to its base at midnight UTC. For id 8 at noon UTC it is 250,000 * 2 +
  // 43,200 * 6 = 759,200, sent as text with separators.
  service.get(Endpoints.PROGRESSIVE_JACKPOTS, () => ({
    result: {
      progressiveJackpots: GAMES.filter(({ hasJackpot }) => hasJackpot).map((game) => ({
        gameId: Number(game.id),
        displayValue: jackpotOf(game, backend.now()).toLocaleString('en'),
      })),
    },
  }));
};
