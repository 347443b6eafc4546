/*
 * Renders the launcher with a test client's store and a bare route object, then checks what
 * reached the server, the store, the popup parameter and the iframe. Before each test a client is
 * opened and signed in and the lobby is loaded, because games are looked up in the store's lists.
 * Faults posted to the test backend delay or replace the answer for one path, so a test can leave
 * or change the game before the answer arrives. The helpers read `client` when they are called, so
 * they work only once it has been opened.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { fetchGameRooms, gamesApi } from '#/features/games/public';
import { missionsApi } from '#/features/missions/public';
import { gameFiles } from '#/services/gameFiles/gameFiles';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { textsApi } from '#/services/texts/textsApi';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { clearIsDownloading, setIsDownloading } from '#/state/gameDownload';
import { setSlotGames } from '#/state/games';
import { missionsRequestDataSuccess } from '#/state/missions';
import { setPlayerId } from '#/state/playerInfo';
import { clearToken } from '#/state/session';
import { testMission } from '../../../backend/missions/testMission';
import { findGame } from './findGame';
import { GameLauncher } from './GameLauncher';

let client: TestClient;
const state = () => client.store.getState();
/**
 * An open popup is named by the query parameter `m`; undefined means that there is none.
 */
const modal = () => queryParamProxy.findParam('m');
const reports = () => client.events.filter(({ type }) => type === 'ERROR_CREATED').map(({ payload }) => payload);
/** The ids of the games requested from the server so far. */
const asked = async () =>
  (await client.requests()).flatMap(({ path }) =>
    path.startsWith(Endpoints.INIT_GAME) ? path.split('/').at(-1)! : [],
  );

/**
 * The route comes from the context alone, so `useRoute` finds its params without a navigator
 * around the screen.
 */
const Screen = ({ gid, chm }: { gid?: string; chm?: string }) => (
  <Provider store={client.store}>
    <NavigationRouteContext value={{ key: 'game', name: Routes.Game, params: { gid, chm } }}>
      <GameLauncher />
    </NavigationRouteContext>
  </Provider>
);
const open = (gid?: string, chm?: string) => render(<Screen gid={gid} chm={chm} />);
/** The iframe with the generated holder page. */
const page = () => screen.findByTitle<HTMLIFrameElement>('Page');
const delay = (path: string, delayMs: number) => client.operate('POST', 'faults', { path, delayMs });
const settled = () => act(() => client.settled());

/** Marks game 1 as embedded (run from downloaded files) in the lobby's list. */
const embed = () => {
  // The spread makes a copy, so the game object in the store is not altered.
  const game = { ...findGame('1')!, IS_EMBEDDED: 'yes' };
  // `findGame` reads just the first room of the slot list, so the copy goes into a single room.
  client.store.dispatch(setSlotGames([{ games: [game] }]));
};

beforeEach(async () => {
  client = await openTestClient(gamesApi, textsApi, missionsApi);
  await client.signIn();
  await fetchGameRooms(true);
  // The proxy is not part of the client, so a popup left by an earlier test has to be cleared by
  // hand.
  queryParamProxy.setQueryParams({ m: undefined });
});
afterEach(() => client.close());

test.each([
  ['1', 'quorvane'],
  ['101', 'abzorba'],
  ['201', 'quorvane'],
])('game %s opens, whatever room it is in', async (gid, gameProvider) => {
  const { unmount } = open(gid);
  // The `#` closes the id: without it, the text for game 1 would also match the address of game
  // 101.
  expect((await page()).srcdoc).toContain(`/games/play/${gid}#`);
  expect(await asked()).toEqual([gid]);
  expect(state()).toMatchObject({
    gameInfo: { gameId: gid, lastGameVisited: gid, gameProvider },
    playerInfo: { gamesOpenedAmount: 1 },
    navState: { navState: 'hide_bottom' },
  });
  unmount();
  // The id and provider are emptied some time after the unmount, hence the wait, while
  // `lastGameVisited` stays.
  await waitFor(() => expect(state().gameInfo).toMatchObject({ gameId: '', gameProvider: '', lastGameVisited: gid }));
  expect(state().navState.navState).toBe('no_hide');
});

test('a game that the lobby does not list is not asked for', async () => {
  open('999');
  expect(modal()).toBe(Routes.GameUnavailable);
  // Gives a wrongly sent request the time to go out; an empty list straight after opening would
  // prove little.
  await settled();
  expect(await asked()).toEqual([]);
});

test.each([
  ['the server refuses', '3', () => {}],
  ['the session has ended', '1', () => void client.store.dispatch(clearToken())],
  ['a developer asks for one that is nowhere', '999', () => {}],
])('says that there is no game: %s', async (_why, gid, prepare) => {
  prepare();
  // With `yes` for `chm` the launcher passes on `isFromCheatMenu` as true, in all three rows.
  open(gid, 'yes');
  await waitFor(() => expect(modal()).toBe(Routes.GameUnavailable));
  expect(reports()).toEqual([{ description: `This game - ${gid} is currently not available`, code: 2 }]);
});

test('an answer that comes after the player has left changes nothing', async () => {
  // Game 3 is the one refused above. The delay of 60 ms holds the refusal back until the screen is
  // gone.
  await delay(`${Endpoints.INIT_GAME}3`, 60);
  const { unmount } = open('3');
  unmount();
  await settled();
  expect(modal()).toBeUndefined();
  expect(reports()).toEqual([]);
});

test('a late answer for one game leaves the next one alone', async () => {
  await delay(`${Endpoints.INIT_GAME}1`, 60);
  const { rerender } = open('1');
  // The screen stays mounted and just its `gid` changes, so it is the key in `GameLauncher` that
  // drops the first launch.
  rerender(<Screen gid="101" />);
  const { srcdoc } = await page();
  await settled();
  // The answer for game 1 has arrived by now, and the page must still be the one seen before it.
  expect((await page()).srcdoc).toBe(srcdoc);
  expect(srcdoc).toContain('/games/play/101#');
  expect(state().gameInfo).toMatchObject({ gameId: '101', gameType: 'table' });
});

test('who leaves a game learns of a mission that its free games have finished', async () => {
  const { playerId } = await client.signIn();
  client.store.dispatch(setPlayerId(playerId));
  client.store.dispatch(missionsRequestDataSuccess({ missions: [testMission(1, 'RUNNING')] }));
  // The store has the mission as RUNNING while the server's player gets it as REWARD with 100
  // percent, so the progress expected below has to come from the server.
  const missions = [testMission(1, 'REWARD', { value: 12, percentage: 100 })];
  await client.operate('PATCH', `players/${playerId}`, { missions });
  const { unmount } = open('1');
  await page();
  unmount();
  await waitFor(() => expect(state().missions.currentMission.clientProgress).toBe(100));
});

test('a game that is opened while the last one is put away keeps its place', async () => {
  const first = open('1');
  await page();
  // The slow profile reply keeps the departure from game 1 going while 101 opens. Its late end
  // must not empty the `gameInfo` of the new game.
  await delay(Endpoints.GET_PLAYER_PROFILE, 60);
  first.unmount();
  open('101');
  await page();
  await settled();
  expect(state().gameInfo).toMatchObject({ gameId: '101', gameProvider: 'abzorba' });
  expect(await asked()).toEqual(['1', '101']);
});

describe('a game whose files belong on the device', () => {
  // The tests swap functions on the one object that its importers share, so this copy is needed to
  // restore them.
  const usual = { ...gameFiles };
  afterEach(() => void Object.assign(gameFiles, usual));

  const onDevice = () =>
    Object.assign(gameFiles, {
      verifyDownloadedGame: () => true,
      getPathIsAvailable: () => Promise.resolve('file:///games/1/slot.html'),
    });
  const answer = (reply: object) =>
    client.operate('POST', 'faults', { path: `${Endpoints.INIT_GAME}1`, status: 200, body: { 0: reply } });
  const LINK = 'http://games.example/1';

  // With files on the device, `src` joins their path and the `key=7` of the reply, and the link is
  // not used. Without them `src` is null and the link appears in `srcdoc`.
  test.each([
    ['comes from there', onDevice, 'file:///games/1/slot.html?&key=7&html5mobileseparatesounds=1&webp=0'],
    ['comes from the server when they are not there', () => {}, null],
  ])('%s', async (_rule, prepare, src) => {
    prepare();
    embed();
    await answer({ 0: LINK, 1: 'quorvane', 6: 'key=7' });
    open('1');
    const frame = await page();
    expect([frame.getAttribute('src'), frame.srcdoc.includes(LINK)]).toEqual([src, src === null]);
  });

  test('comes from the server when its session is told for no other place', async () => {
    // No answer is set up here, so the reply is the backend's own, and the server's page wins
    // although a path on the device is on offer.
    onDevice();
    embed();
    open('1');
    expect((await page()).srcdoc).toContain('/games/play/1#');
  });

  test('is not available without files and a place on the server', async () => {
    embed();
    await answer({ 1: 'quorvane' });
    open('1');
    await waitFor(() => expect(modal()).toBe(Routes.GameUnavailable));
  });

  test('waits for the download of another one, and does not start a second beside it', async () => {
    const download = jest.fn(() => Promise.resolve());
    gameFiles.downloadOdrResource = download;
    embed();
    // Game 7 is marked as downloading, so game 1 has to wait. It needs a download because
    // `verifyDownloadedGame` still returns false here.
    client.store.dispatch(setIsDownloading('7'));
    open('1');
    await settled();
    expect(download).not.toHaveBeenCalled();
    act(() => void client.store.dispatch(clearIsDownloading()));
    await page();
    // Comparing the whole list of calls also proves that there was just one download.
    expect(download.mock.calls).toEqual([['1', 'quorvane']]);
  });
});
