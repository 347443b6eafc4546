/*
 * Checks how game files are downloaded, looked up and offloaded, by what ends up in the
 * `gameDownload` state and which error codes are reported. Tests put fakes on `gameStorage` before
 * they call the code, which looks the methods up on that same shared object at the time of the
 * call. The fakes therefore have to be undone after each test, or they would leak into the next
 * one.
 */
import { dive } from '#/platform/dive';
import { gameStorage } from '#/platform/gameStorage';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { textsApi } from '#/services/texts/textsApi';
import {
  setDownloadedGames,
  setDownloadFailedGames,
  setDownloadProgress,
  setIsDownloading,
  setMaxDownloadedGames,
} from '#/state/gameDownload';
import { checkOffloadingGames } from './checkOffloadingGames';
import { gameFiles } from './gameFiles';
import { updateDownloadedGames } from './updateDownloadedGames';

let client: TestClient;
const state = () => client.store.getState().gameDownload;
const codes = () => client.errors().map((payload) => payload?.code);

/**
 * A copy, because the tests overwrite the methods on `gameStorage` itself: a second reference to
 * it would change along with them.
 */
const usual = { ...gameStorage };
const recordEvent = dive.RecordEvent;
const noConnection = () => Promise.reject(new Error('No connection.'));
const IDLE = { isDownloading: '', downloadProgress: 0 };

beforeEach(async () => {
  client = await openTestClient(textsApi);
});
afterEach(() => {
  Object.assign(gameStorage, usual);
  dive.RecordEvent = recordEvent;
  return client.close();
});

describe('a download', () => {
  test('tells each tenth once, and ends with a game on record', async () => {
    const shown: number[] = [];
    gameStorage.downloadResource = async (_gameId, onProgress) => {
      // 0.05 is below the first tenth and tells nothing; 0.12 gives 10, and its repetition is
      // skipped; 0.35 is rounded down to 30. 1 would be the tenth step, which is not told, so 30
      // stays until the download ends.
      for (const fraction of [0.05, 0.12, 0.12, 0.35, 1]) {
        onProgress(fraction);
        shown.push(state().downloadProgress);
      }
    };
    const download = gameFiles.downloadOdrResource('6', 'quorvane');
    // The state is set before the first `await`, so it can be read while the download is still
    // open.
    expect(state().isDownloading).toBe('6');
    await download;
    expect(shown).toEqual([0, 10, 10, 30, 30]);
    expect(state()).toMatchObject({ ...IDLE, downloadedGames: { 6: { provider: 'quorvane' } } });
    expect(gameFiles.verifyDownloadedGame('6')).toBe(true);
  });

  test('that fails is not tried again: the game comes from the server ever after', async () => {
    gameStorage.downloadResource = noConnection;
    // A lookup that reached the storage would fail and give undefined. The `true` expected below
    // shows that a game whose download has failed is answered for before that.
    gameStorage.getPathIsAvailable = noConnection;
    await gameFiles.downloadOdrResource('6', 'quorvane');
    expect(state()).toMatchObject({ ...IDLE, downloadedGames: {}, downloadFailedGames: { 6: '6' } });
    expect(codes()).toEqual([14]);
    expect(gameFiles.verifyDownloadedGame('6')).toBe(true);
    expect(await gameFiles.getPathIsAvailable('6', 'slot')).toBe(true);
  });

  test('does not suffer from analytics that fail', async () => {
    gameStorage.downloadResource = () => Promise.resolve();
    // The start event is recorded before the `try` of the download and the finish event inside it.
    // An error that got through would reject the call in the first case, and put the game among
    // the failed ones in the second.
    dive.RecordEvent = () => {
      throw new Error('The kit has not started.');
    };
    await gameFiles.downloadOdrResource('6', 'quorvane');
    expect(state()).toMatchObject({ downloadedGames: { 6: {} }, downloadFailedGames: {} });
  });

  test('has no second one beside it', async () => {
    const download = jest.fn(() => Promise.resolve());
    gameStorage.downloadResource = download;
    // The three calls start in the same turn. The first sets `isDownloading` before the second
    // looks at it, so the others return at once; game 7 is dropped, not queued.
    await Promise.all(['6', '6', '7'].map((gameId) => gameFiles.downloadOdrResource(gameId, 'quorvane')));
    expect(download).toHaveBeenCalledTimes(1);
    expect(Object.keys(state().downloadedGames)).toEqual(['6']);
  });
});

// The lookup of game 6 fails in both cases. The download status is cleared only if it belongs to
// game 6; with game 7 under way, its 40 % must stay.
test.each([
  ['another game is being downloaded', '7', { isDownloading: '7', downloadProgress: 40 }],
  ['that very game is', '6', IDLE],
])('files that cannot be looked up are told and forgotten, while %s', async (_case, downloading, status) => {
  gameStorage.getPathIsAvailable = noConnection;
  client.store.dispatch(setDownloadedGames({ gameId: '6', provider: 'quorvane', lastPlayedDate: '2030-01-01' }));
  client.store.dispatch(setIsDownloading(downloading));
  client.store.dispatch(setDownloadProgress(40));
  expect(await gameFiles.getPathIsAvailable('6', 'slot')).toBeUndefined();
  expect(state()).toMatchObject({ ...status, downloadedGames: {} });
  expect(state().downloadErrorMessage).toContain('downloading the game');
  expect(codes()).toEqual([16]);
});

test('a game that came with the app needs no record', async () => {
  gameStorage.getPathIsAvailable = noConnection;
  expect(gameFiles.verifyDownloadedGame('333')).toBe(true);
  expect(await gameFiles.getPathIsAvailable('333')).toMatch(/\/preBundledGameFiles\/333\/slot\.html$/);
});

describe('among the games on the device', () => {
  const calls: string[] = [];
  beforeEach(() => {
    // The array is shared by the tests of this group, so it is emptied in place.
    calls.length = 0;
    gameStorage.setHighPreservationPriority = async (gameId) => void calls.push(`${gameId} high`);
    gameStorage.setLowPreservationPriority = async (gameId) => void calls.push(`${gameId} low`);
    // The second date is a string, as it is after being restored from storage.
    for (const [gameId, provider, lastPlayedDate] of [
      ['1', 'quorvane', new Date('2030-01-02')],
      ['2', 'konami_rgs', '2030-01-01T00:00:00.000Z'],
      ['3', 'quorvane', new Date('2030-01-03')],
    ] as const)
      client.store.dispatch(setDownloadedGames({ gameId, provider, lastPlayedDate }));
  });

  // An empty limit counts as 0 and leaves no game high. With 2, games 3 and 1 were played last and
  // are kept. With 3, the games just fit and no priority is touched.
  test.each([
    ['', ['3 low', '1 low', '2 low']],
    [2, ['3 high', '1 high', '2 low']],
    [3, []],
  ] as const)('those played last are kept, as many as the server says: %p', async (most, expected) => {
    client.store.dispatch(setMaxDownloadedGames(most));
    await checkOffloadingGames();
    expect(calls).toEqual(expected);
  });

  test('one whose priority cannot be set does not hold up the others', async () => {
    client.store.dispatch(setMaxDownloadedGames(1));
    // With a limit of 1, only game 3 is to be set high, and that fails. The loop reports it and
    // still goes on to games 1 and 2.
    gameStorage.setHighPreservationPriority = noConnection;
    await checkOffloadingGames();
    expect(calls).toEqual(['1 low', '2 low']);
    expect(codes()).toEqual([17]);
  });

  test('those that the system has given up are forgotten', async () => {
    client.store.dispatch(setDownloadFailedGames('3'));
    // Only the entry name "index" is found, which is that of game 2's provider. Game 1 asks for
    // "slot", gets no path and is removed. Game 3 would be missing too, but its failed download
    // makes the lookup return `true`, which counts as a path.
    gameStorage.getPathIsAvailable = async (gameId, entryName) => (entryName === 'index' ? `/${gameId}` : undefined);
    await updateDownloadedGames();
    expect(Object.keys(state().downloadedGames)).toEqual(['2', '3']);
  });
});
