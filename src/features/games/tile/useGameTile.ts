/*
 * Collects what a game's tile shows and does, from the game itself, the feature flags and the
 * store. Presses that play the game go on to `pressGame`. Favourite changes pass a gate with the
 * game's id as its key, then ask the server, and touch the stored list and send the analytics
 * event only once it has agreed. A failure ends as a notice.
 */
import { type NotificationRecord, useNotification } from '#/components/notices/useNotification';
import { FavouritesService } from '#/features/games/favouritesService';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { SoundManager } from '#/services/audio/soundManager';
import { useHasFeature } from '#/services/featureFlags/hasFeature';
import { getText } from '#/services/texts/getText';
import { BOOLEANS } from '#/shared/constants';
import { normalizeTimestamp } from '#/shared/countdown';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { type GameItem, setFavouriteGames } from '#/state/games';
import { selectCanFavourite } from '#/state/onboarding';
import { oneAtATime } from '#/state/oneAtATime';
import type { RootState } from '#/state/slices';
import { store, useAppSelector } from '#/state/store';
import { pressGame } from './pressGame';

/**
 * Compared as strings, so that a numeric 2 in the list still matches the id '2'.
 */
const isAmongFavourites = ({ favouriteGames }: RootState, gameId: string) =>
  favouriteGames.gameList.some(({ game_id }) => String(game_id) === gameId);

const jackpotOf = ({ progressiveJackpots }: RootState, gameId: string) =>
  progressiveJackpots.data.find((jackpot) => String(jackpot.gameId) === gameId)?.displayValue;

/** Updates the server first. The stored list may change meanwhile, so it is re-read and only this game is changed. */
const addFavourite = async (gameId: string) => {
  // If this rejects, neither the list nor the analytics event is reached.
  await FavouritesService.addFavouriteGame(gameId);
  const state = store.getState();
  // The game may have entered the list while the request ran, and appending it again would leave a
  // duplicate.
  if (!isAmongFavourites(state, gameId))
    store.dispatch(setFavouriteGames([...state.favouriteGames.gameList, { game_id: gameId, game_name: '' }]));
  MetricsFacade.sendEvent(EVENT_TYPES.FAVOURITE_GAME_ADDED, { game_id: gameId });
};
/**
 * Does not pass the gate of `changeFavourite` and shows no notice: when the server call rejects,
 * so does this, and a direct caller has to handle it.
 */
export const removeFavourite = async (gameId: string) => {
  await FavouritesService.removeFavouriteGame(gameId);
  const { gameList } = store.getState().favouriteGames;
  store.dispatch(setFavouriteGames(gameList.filter(({ game_id }) => String(game_id) !== gameId)));
  MetricsFacade.sendEvent(EVENT_TYPES.FAVOURITE_GAME_REMOVED, { game_id: gameId });
};

/** One request at a time: a second press while it runs would only repeat the change. */
const changeFavourite = oneAtATime(
  async (gameId: string, addNotification: (notice: NotificationRecord) => void) => {
    // Decided once, before the request, so that the error text matches what was attempted even if
    // the list changes meanwhile.
    const isRemoval = isAmongFavourites(store.getState(), gameId);
    try {
      // Awaited inside the `try`, because a promise that was merely returned would reject past the
      // `catch`.
      await (isRemoval ? removeFavourite(gameId) : addFavourite(gameId));
    } catch {
      addNotification({
        title: getText('GENERIC_MESSAGE_ERROR'),
        message: getText(isRemoval ? 'REMOVE_FAVOURITE_ERROR' : 'ADD_FAVOURITE_ERROR'),
        button: getText('OK'),
      });
    }
  },
  { key: (gameId) => gameId },
);

/** The state and actions of a game's tile. */
export const useGameTile = (game: GameItem) => {
  const { GAME_ID: id, SNEAK_PEEK_END_DATE: end, HAS_PROGRESSIVE_JACKPOTS: hasJackpot } = game;
  const hasSneakPeeks = useHasFeature(FeatureFlagKeys.FE_SNEAK_PEEK);
  const hasJackpots = useHasFeature(FeatureFlagKeys.FE_PROGRESSIVE_JACKPOTS);
  // Undefined unless both the game and the feature flag provide for a jackpot, and also when the
  // store has none for this id.
  const jackpot = useAppSelector((state) => (hasJackpot && hasJackpots ? jackpotOf(state, id) : undefined));
  const isFavourite = useAppSelector((state) => selectCanFavourite(state) && isAmongFavourites(state, id));
  const { addNotification } = useNotification();

  const toggleFavourite = async () => {
    SoundManager.onClick();
    // Read from the store at the time of the press. `isFavourite` could not replace it, as it is
    // false both below the required level and for a game that is simply not in the list.
    if (id && selectCanFavourite(store.getState())) await changeFavourite(id, addNotification);
  };

  // Number(null) is 0 and Number(undefined) is NaN, neither of them above 0, so a game without an
  // end date gets no `sneakPeekEnd`.
  return {
    isLocked: game.UNLOCKED !== BOOLEANS.TRUE,
    /** In milliseconds of the device's clock. */
    sneakPeekEnd: hasSneakPeeks && Number(end) > 0 ? normalizeTimestamp(Number(end)) : undefined,
    jackpot,
    isFavourite,
    /** `onTurn` is called unless the press has to wait for a download. */
    open: (onTurn: () => void) => void pressGame(game, onTurn),
    toggleFavourite,
  };
};
