/*
 * Tests the tile's hook on a signed-in screen, mostly its favourite heart. State is set by
 * dispatching to the real store, and requests go to the test server, whose log and prepared
 * answers show what was sent and how a refusal is handled. The same game, with id 2, is used
 * throughout.
 */
import { act, waitFor } from '@testing-library/react';
import { openTestScreen, type TestScreen } from '#/app/navigation/testScreen';
import { Endpoints } from '#/shared/endpoints';
import { type GameItem, setFavouriteGames } from '#/state/games';
import { setOnboardingUnlockLevel } from '#/state/onboarding';
import { setLevel } from '#/state/progression';
import { useGameTile } from './useGameTile';

/**
 * Shared by all the tests, and frozen so that none can pass a change on to the next.
 */
const game = Object.freeze({
  GAME_ID: '2',
  PROVIDER: 'Quorvane',
  UNLOCKED: 'true',
  HAS_PROGRESSIVE_JACKPOTS: true,
  SNEAK_PEEK_END_DATE: null,
}) as GameItem;

let app: TestScreen<ReturnType<typeof useGameTile>>;
const dispatch = (action: Parameters<typeof app.store.dispatch>[0]) => act(() => void app.store.dispatch(action));
const list = (...ids: string[]) => setFavouriteGames(ids.map((id) => ({ game_id: id, game_name: '' })));
const ids = () => app.store.getState().favouriteGames.gameList.map(({ game_id }) => game_id);
const toggle = () => act(() => app.hook.current.toggleFavourite());

// Level 5 is set on the server as well as in the store. It is above the 3 that favourites need
// here, so a test starts with them unlocked unless it lowers the level.
beforeEach(async () => {
  app = await openTestScreen(() => useGameTile(game));
  const { playerId } = await app.signIn();
  await app.operate('PATCH', `players/${playerId}`, { level: 5 });
  dispatch(setLevel(5));
  dispatch(setOnboardingUnlockLevel('favourites', 3));
});
afterEach(() => app.close());

test('the heart follows what is in the list, not its length', () => {
  dispatch(list('1'));
  expect(app.hook.current.isFavourite).toBe(false);
  dispatch(list('2'));
  expect(app.hook.current.isFavourite).toBe(true);
  // Game 2 is still in the list, but level 2 is below the required 3, and that alone switches the
  // heart off.
  dispatch(setLevel(2));
  expect(app.hook.current.isFavourite).toBe(false);
});

test('a server may send the levels as texts: "12" is no less than "3"', () => {
  dispatch(list('2'));
  dispatch(setOnboardingUnlockLevel('favourites', '3'));
  dispatch(setLevel('12'));
  expect(app.hook.current.isFavourite).toBe(true);
});

test('a change made elsewhere meanwhile is kept', async () => {
  dispatch(list('1'));
  const adding = toggle();
  // Arrives while the request is under way. The game is appended to the list as it is afterwards,
  // giving 1, 7, 2; a list remembered from the press would give 1, 2 and lose the 7.
  dispatch(list('1', '7'));
  await adding;
  expect(ids()).toEqual(['1', '7', '2']);
  const removing = toggle();
  // Only 2 is taken out of this newer list, which leaves 7 and 9. Game 1, dropped in the meantime,
  // does not come back.
  dispatch(list('7', '2', '9'));
  await removing;
  expect(ids()).toEqual(['7', '9']);
  expect(app.events.map(({ type }) => type)).toEqual(
    expect.arrayContaining(['FAVOURITE_GAME_ADDED', 'FAVOURITE_GAME_REMOVED']),
  );
});

test('two long presses in a row ask once', async () => {
  // Both calls are made before either is awaited, so both see the game as no favourite yet.
  // Without the gate on its id, each would send its own request.
  await act(() => Promise.all([app.hook.current.toggleFavourite(), app.hook.current.toggleFavourite()]));
  expect(await app.sent(Endpoints.ADD_FAVOURITE)).toHaveLength(1);
  expect(ids()).toEqual(['2']);
});

test('a refusal is told and changes nothing', async () => {
  await app.answer(Endpoints.ADD_FAVOURITE, { body: { 0: { success: false, error: 'No.' } } });
  await toggle();
  await waitFor(() => expect(app.notice()).toContain('while adding this favourite'));
  expect(ids()).toEqual([]);
});

test('below the level of favourites nobody is asked', async () => {
  dispatch(setLevel(2));
  await toggle();
  expect(await app.sent(Endpoints.ADD_FAVOURITE)).toEqual([]);
  expect(app.notice()).toBeUndefined();
});
