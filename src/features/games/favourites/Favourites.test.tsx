/*
 * Tests the favourites room and the popup that removes a favourite, against a test server with a
 * real store. Each test starts with a signed-in player who has four favourites, and with the
 * lobby's rooms already in the store. The tests then compare the tiles on the screen, the ids in
 * the store and the requests that the server received.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { fetchGameRooms } from '#/features/games/fetchGameRooms';
import { gamesApi } from '#/features/games/gamesApi';
import { FavouriteOnboardingDialogue } from '#/features/games/popups/FavouriteOnboardingDialogue';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { textsApi } from '#/services/texts/textsApi';
import { Endpoints } from '#/shared/endpoints';
import { setFavouriteGames } from '#/state/games';
import { Favourites } from './Favourites';

let client: TestClient;
/**
 * Wrapped in `act`, so that React has applied the replies before the next check.
 */
const settled = () => act(() => client.settled());
const shown = () => screen.queryAllByRole('button').map((tile) => tile.getAttribute('aria-label'));
/**
 * The stored ids, which include favourites that get no tile.
 */
const known = () => client.store.getState().favouriteGames.gameList.map(({ game_id }) => game_id);

beforeEach(async () => {
  client = await openTestClient(gamesApi, textsApi);
  const { playerId } = await client.signIn();
  await client.operate('PATCH', `players/${playerId}`, { level: 3, favourites: ['102', '25', '2', '301'] });
  // Must follow the sign-in, as no rooms are requested without a token. Without rooms the page
  // would have no games to pick the favourites from.
  await fetchGameRooms(true);
});
afterEach(() => client.close());

const enter = async () => {
  render(
    <Provider store={client.store}>
      <Favourites />
    </Provider>,
  );
  await settled();
};

test('VIP games come first, then slots, then tables; one that is not open to the public is left out', async () => {
  await enter();
  expect(shown()).toEqual(['Dragon Lanterns Gold', 'Scarab Noon', 'Roulette']);
});

test('an answer from before a change does not bring a game back', async () => {
  await enter();
  // The first request is answered last.
  await client.operate('POST', 'faults', { path: Endpoints.GET_FAV_GAMES, times: 1, delayMs: 500 });
  const asked = async () => (await client.requests()).filter(({ path }) => path === Endpoints.GET_FAV_GAMES).length;
  const before = await asked();
  // The list shrinks from four games to none, and the change in length makes the page send the
  // request that is delayed.
  act(() => void client.store.dispatch(setFavouriteGames([])));
  // The delayed request must have arrived before the next change, or the delay could fall on the
  // second request instead.
  await waitFor(async () => expect(await asked()).toBe(before + 1));
  // The length changes again, from 0 to 1, so a second request goes out and overtakes the first.
  act(() => void client.store.dispatch(setFavouriteGames([{ game_id: '2', game_name: '' }])));
  await waitFor(() => expect(known()).toEqual(['102', '25', '2', '301']));
  const latest = client.store.getState().favouriteGames;
  await settled();
  // `toBe` compares identity, so a new object with the same games would fail too.
  expect(client.store.getState().favouriteGames).toBe(latest);
});

test.each([
  { fgid: 2, removed: ['2'] },
  { fgid: undefined, removed: [] },
])('the popup takes out the game that it was opened for: $fgid', async ({ fgid, removed }) => {
  queryParamProxy.setQueryParams({ fgid });
  const dismissModal = jest.fn();
  const { unmount } = render(
    <Provider store={client.store}>
      <FavouriteOnboardingDialogue dismissModal={dismissModal} navigation={NavigationService} />
    </Provider>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  // Checked before the requests settle: the popup closes without waiting for the server.
  expect(dismissModal).toHaveBeenCalledTimes(1);
  await settled();
  const sent = (await client.requests()).filter(({ path }) => path === Endpoints.REMOVE_FAVOURITE);
  expect(sent.map(({ body }) => (body as { game_id: string }).game_id)).toEqual(removed);
  unmount();
  expect(queryParamProxy.findParam('fgid')).toBeUndefined();
});
