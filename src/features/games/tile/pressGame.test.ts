/*
 * Checks when a press on a game downloads it, opens it or does nothing. Each test gets a fresh
 * client and store, a navigator that only notes the route and game id in `opened`, and where
 * needed a replaced method of `gameStorage`. Presses go through the real `pressGame`, so the tests
 * also cover the download state it reads.
 */
import { gameStorage } from '#/platform/gameStorage';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { NavigationService } from '#/services/navigation/navigationService';
import { Routes } from '#/shared/routes';
import { setDownloadedGames, setIsDownloading } from '#/state/gameDownload';
import type { GameItem } from '#/state/games';
import { pressGame } from './pressGame';

const gameOf = (id: string, embedded: string) =>
  ({ GAME_ID: id, PROVIDER: 'quorvane', IS_EMBEDDED: embedded, UNLOCKED: 'true' }) as GameItem;
const embedded = gameOf('6', 'yes');

/**
 * A copy of the storage's methods, taken before a test replaces one. `afterEach` assigns them back
 * onto the same object, which the other modules share.
 */
const usual = { ...gameStorage };
let client: TestClient;
let opened: unknown[];
const onTurn = jest.fn();
const press = (game = embedded) => pressGame(game, onTurn);

beforeEach(async () => {
  client = await openTestClient();
  opened = [];
  onTurn.mockClear();
  NavigationService.setTopLevelNavigator({
    navigate: (name, params) => void opened.push([name, (params as { gid?: string }).gid]),
    goBack() {},
    getState: () => undefined,
  });
});
afterEach(() => {
  Object.assign(gameStorage, usual);
  return client.close();
});

test('a game of the device is fetched by the first press, however quickly others come, and opened later', async () => {
  let finish = () => {};
  const download = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  Object.assign(gameStorage, { downloadResource: download, getPathIsAvailable: async () => '/slot.html' });
  const presses = [press(), press(), press(gameOf('7', 'yes'))];
  // Works only because the first press reaches `download` synchronously. Otherwise this would call
  // the empty initial `finish`, and the presses would never settle.
  finish();
  await Promise.all(presses);
  // The second press of game 6 and the press of game 7 both find a download running and return
  // before `onTurn`, hence one download, one turn and no game opened.
  expect([download.mock.calls.length, onTurn.mock.calls.length, opened]).toEqual([1, 1, []]);
  await press();
  expect([download.mock.calls.length, opened]).toEqual([1, [[Routes.Game, '6']]]);
});

test.each([
  ['of the server', gameOf('1', 'no')],
  ['that came with the app', gameOf('333', 'yes')],
])('a game %s opens while another is being fetched', async (_kind, game) => {
  // The running download belongs to game 7, which is neither of the games pressed here.
  client.store.dispatch(setIsDownloading('7'));
  await press(game);
  expect(opened).toEqual([[Routes.Game, game.GAME_ID]]);
});

test('a game whose files the system has given up opens all the same, and is fetched again there', async () => {
  gameStorage.getPathIsAvailable = async () => undefined;
  // The record says that game 6 is downloaded, while the storage finds no path for it. `pressGame`
  // then drops the record but still opens the game.
  client.store.dispatch(setDownloadedGames({ gameId: '6', provider: 'quorvane', lastPlayedDate: new Date() }));
  await press();
  expect(opened).toEqual([[Routes.Game, '6']]);
  expect(client.store.getState().gameDownload.downloadedGames).toEqual({});
});
