/*
 * Checks which reply may fill the list of game rooms when several are on their way. The tests hold
 * back one rooms reply, change the player or the level meanwhile, and then look at the store and
 * the lobby. The back-end has already worked out a held reply, so it describes the state before
 * the change.
 */
import { act } from '@testing-library/react';
import { forgetPlayer } from '#/features/accounts/public';
import { fetchGameRooms, gamesApi } from '#/features/games/public';
import { Endpoints } from '#/shared/endpoints';
import { setPlayerId } from '#/state/playerInfo';
import { setRestart, setToken } from '#/state/session';
import { holdReply } from './lineFaults';
import { openTestLobby, type TestLobby } from './openTestLobby';

jest.mock('#/platform/sound/speaker', () => ({
  speaker: { context: () => undefined, whenAwake() {}, hasTimeForLongSounds: async () => {} },
}));
jest.mock('#/app/useFetchAhead', () => ({ useFetchAhead() {} }));
jest.setTimeout(60_000);

let app: TestLobby;
const rooms = () => app.store.getState().slotGames.gameList;
const hasGames = () => app.button('Pearl Hollow');
/**
 * Gives undefined while there are no rooms, so `toBe(true)` also proves that a list has come.
 * `UNLOCKED` is a string, and 'false' would be truthy without the comparison.
 */
const areOpen = () => rooms()[0]?.games.every(({ UNLOCKED }) => UNLOCKED === 'true');

beforeEach(async () => {
  app = await openTestLobby({});
  // The first rooms must be in before a test sets its hold, which would otherwise catch the
  // request of the start.
  await app.until(hasGames);
});
afterEach(() => app.close());

test('who signs out and in again has games at once, though the last visit still waits for some', async () => {
  // Read before the sign-out, so that the same session can be put back below.
  const { token, restart } = app.store.getState();
  const late = holdReply({ path: Endpoints.GET_GAME_ROOMS });
  // Not awaited, because its reply is held and the test would stop here.
  void fetchGameRooms(true);
  await app.until(late.isHeld);
  act(forgetPlayer);
  await app.pass(1000);
  act(() => {
    app.store.dispatch(setPlayerId(app.playerId));
    app.store.dispatch(setRestart(restart.token));
    app.store.dispatch(setToken(token.token));
  });
  await app.pass(4000);
  // `late` is never released, so these games come from another request.
  expect(hasGames()).toBeTruthy();
});

test('rooms that come after a sign-out are not kept for the next player', async () => {
  const late = holdReply({ path: Endpoints.GET_GAME_ROOMS });
  void fetchGameRooms(true);
  await app.until(late.isHeld);
  act(forgetPlayer);
  late.release();
  await app.pass(1000);
  expect(rooms()).toEqual([]);
});

test('a start with replies that hang opens the lobby, asks for the rooms once more, and then takes no older ones', async () => {
  act(forgetPlayer);
  await app.pass(1000);
  const late = holdReply({ path: Endpoints.GET_GAME_ROOMS });
  holdReply({ path: Endpoints.GET_PLAYER_PROFILE });
  const playerId = await app.signIn();
  await app.until(late.isHeld);
  // The held reply was made before the player reached level 60. Open games therefore mark a newer
  // reply, and closed ones would mark the old.
  await app.operate('PATCH', `players/${playerId}`, { level: 60 });
  await app.pass(12_000);
  expect(app.button('Settings')).toBeTruthy();
  expect(areOpen()).toBe(true);
  late.release();
  await app.pass(1000);
  expect(areOpen()).toBe(true);
});

test('rooms requested before a purchase do not replace those of after it, however late they come', async () => {
  const late = holdReply({ path: Endpoints.GET_GAME_ROOMS });
  void fetchGameRooms(true);
  await app.until(late.isHeld);
  await app.operate('PATCH', `players/${app.playerId}`, { level: 60 });
  const { getGameRooms } = gamesApi.endpoints;
  // `forceRefetch` asks the server although rooms are cached, and `unwrap` makes a failed request
  // fail the test.
  await act(() => app.store.dispatch(getGameRooms.initiate(true, { forceRefetch: true })).unwrap());
  expect(areOpen()).toBe(true);
  late.release();
  await app.pass(1000);
  expect(areOpen()).toBe(true);
});
