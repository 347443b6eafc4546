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

const favourites = async () =>
  Object.values((await GameRoomService.getFavGames()).FAVOURITE_GAMES as object).map(({ game_id }) => game_id);

test('the server keeps the favourites', async () => {
  await FavouritesService.addFavouriteGame('2');
  await FavouritesService.addFavouriteGame('5');
  expect(await favourites()).toEqual(['2', '5']);
  await FavouritesService.removeFavouriteGame('2');
  expect(await favourites()).toEqual(['5']);
});

test('a sneak peek that ends on several tiles at once is followed by one request', async () => {
  await Promise.all([refreshAfterSneakPeek(), refreshAfterSneakPeek()]);
  expect((await client.requests()).filter(({ path }) => path === Endpoints.GET_FAV_GAMES)).toHaveLength(1);
});

test('a refusal is reported and fails with its words', async () => {
  await expect(FavouritesService.addFavouriteGame('42')).rejects.toThrow('There is no such game.');
  expect(client.events.filter(({ type }) => type === 'ERROR_CREATED')).toEqual([
    {
      type: 'ERROR_CREATED',
      payload: { description: 'Failed to add favorite for 42, There is no such game.', code: 30 },
    },
  ]);
});
