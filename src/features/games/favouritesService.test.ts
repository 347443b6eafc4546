/*
 * Tests the favourites requests and the refresh after a sneak peek against a test server. Each
 * test signs in a new client, and the results are read back through `GameRoomService` or counted
 * from the server's record of requests.
 */
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { Endpoints } from '#/shared/endpoints';
import { FavouritesService } from './favouritesService';
import { gamesApi } from './gamesApi';
import { GameRoomService } from './gameRoomService';
import { refreshAfterSneakPeek } from './refreshAfterSneakPeek';

let client: TestClient;
beforeEach(async () => {
  client = await openTestClient(gamesApi);
  const { playerId } = await client.signIn();
  await client.operate('PATCH', `players/${playerId}`, { level: 3 });
});
afterEach(() => client.close());

/**
 * `Object.values` accepts both an array and an object with a key for each game.
 */
const favourites = async () =>
  Object.values((await GameRoomService.getFavGames()).FAVOURITE_GAMES as object).map(({ game_id }) => game_id);

test('the server keeps the favourites', async () => {
  await FavouritesService.addFavouriteGame('2');
  await FavouritesService.addFavouriteGame('5');
  expect(await favourites()).toEqual(['2', '5']);
  await FavouritesService.removeFavouriteGame('2');
  expect(await favourites()).toEqual(['5']);
});

test.each([Endpoints.GET_GAME_ROOMS, Endpoints.GET_FAV_GAMES])(
  'the ends of sneak peeks are followed by one request for %s, and by another only after a failure',
  async (path) => {
    const asked = async () => (await client.requests()).filter((request) => request.path === path).length;
    // A countdown tells of its end up to a second early.
    const [end, before] = [Date.now() + 900, Date.now() - 60_000];
    // Makes the first refresh fail, so that its end still counts as not handled.
    await client.operate('POST', 'faults', { path, status: 500 });
    await refreshAfterSneakPeek(end);
    expect(await asked()).toBe(1);
    // These calls and the one after them add a single request, the retry for `end`: 1 + 1 = 2. The
    // earlier end, `before`, adds none.
    await Promise.all([refreshAfterSneakPeek(end), refreshAfterSneakPeek(before), refreshAfterSneakPeek(end)]);
    await refreshAfterSneakPeek(end);
    expect(await asked()).toBe(2);
    // Two later ends need one request each, 2 + 2 = 4, even when they are handled at the same
    // time.
    await Promise.all([refreshAfterSneakPeek(end + 1), refreshAfterSneakPeek(end + 2), refreshAfterSneakPeek(before)]);
    expect(await asked()).toBe(4);
  },
);

test('a refusal is reported and fails with its words', async () => {
  await expect(FavouritesService.addFavouriteGame('42')).rejects.toThrow('There is no such game.');
  // Other events may be recorded too, so only the errors are compared. The description ends with
  // the server's own words, which the thrown error also carries.
  expect(client.events.filter(({ type }) => type === 'ERROR_CREATED')).toEqual([
    {
      type: 'ERROR_CREATED',
      payload: { description: 'Failed to add favorite for 42, There is no such game.', code: 30 },
    },
  ]);
});
