/*
 * Checks what persistence keeps over a restart, through the real `startStore` with localStorage
 * beneath both storages; secure records carry the prefix `secret:`. A test seeds records with
 * `keep`, starts a store on them with `restored`, and then compares the state or, after
 * dispatches, the records read with `kept`. Spies on `secrets` and `keyValue` bring in the
 * failures. What the state should show must be seeded before the start, as records are read only
 * then.
 */
import { waitFor } from '@testing-library/react';
import { keyValue } from '#/platform/keyValue';
import { secrets } from '#/platform/secrets';
import { setCasinoId } from '#/state/playerInfo';
import { clearToken, setLastActive, setRestart, setToken } from '#/state/session';
import { startStore } from './store';

/**
 * redux-persist turns each entry into JSON and then the record as a whole, so values are
 * stringified twice: `{ level: 12 }` is stored as `{"level":"12"}`. `kept` undoes the outer layer
 * only.
 */
const keep = (name: string, entries: object) =>
  localStorage.setItem(
    name,
    JSON.stringify(Object.fromEntries(Object.entries(entries).map(([key, value]) => [key, JSON.stringify(value)]))),
  );
const kept = (name: string) => JSON.parse(localStorage.getItem(name) ?? '{}') as Record<string, string>;

const started: ReturnType<typeof startStore>['persistor'][] = [];
/**
 * Each call starts anew on what localStorage holds at that moment, so a second call in a test acts
 * as a restart. Until `bootstrapped`, the state may still hold initial values.
 */
const restored = async () => {
  const { store, persistor } = startStore();
  started.push(persistor);
  await waitFor(() => expect(persistor.getState().bootstrapped).toBe(true), { timeout: 10_000 });
  return store;
};

beforeEach(() => localStorage.clear());
// A late write would reach the next test's storage.
afterEach(async () => {
  for (const persistor of started.splice(0)) {
    await persistor.flush();
    persistor.pause();
  }
});

test('every record survives a restart, with what has been added to it since', async () => {
  keep('persist:root', { ftue: { onboardingsSeen: { 7: ['favourites'] } }, pendingMessages: [{ type: 'PROMO_LINK' }] });
  keep('secret:persist:root', { token: { token: 'session' }, restart: { token: 'again' } });
  // `isDownloading` is not among the persisted names of this slice, so the stored '9' is passed
  // over and the initial '' stays.
  keep('persist:gameDownload', { downloadedGames: { 5: { gameId: '5' } }, isDownloading: '9' });
  keep('persist:missions', { currentMission: { missionId: 3 } });
  keep('persist:assetsPackage', { assetsPackageId: 'missions' });
  keep('persist:tutorial', { tutorialStep: 4 });
  keep('persist:level', { level: 12, max: 99 });
  keep('persist:purchase', { actionTrigger: 'topBar' });
  keep('persist:gameInfo', { gameId: '5', lastGameVisited: '5' });
  keep('persist:playerInfo', { playerId: '7', music: false });

  expect((await restored()).getState()).toMatchObject({
    ftue: { vipRoom: true, onboardingsSeen: { 7: ['favourites'] }, onboardingsUnlockLevels: {} },
    pendingMessages: [{ type: 'PROMO_LINK' }],
    token: { token: 'session', lastLoginInfo: {} },
    restart: { token: 'again' },
    gameDownload: { downloadedGames: { 5: { gameId: '5' } }, isDownloading: '' },
    missions: { currentMission: { missionId: 3, clientProgress: 0 } },
    assetsPackage: { assetsPackageId: 'missions' },
    tutorial: { tutorialStep: 4 },
    levelInfo: { level: 12, max: 99, maxBet: 0 },
    purchase: { actionTrigger: 'topBar' },
    gameInfo: { gameId: '5', lastGameVisited: '5' },
    playerInfo: { playerId: '7', music: false, casinoId: '' },
  });
});

test('a new session is written without timers, which a hidden tab runs rarely', async () => {
  const store = await restored();
  // From here no timer fires, so redux-persist's timed writes stand still. Only the `flush` that
  // follows a change of `restart` can write, and it takes the waiting token along.
  jest.useFakeTimers();
  store.dispatch(setToken('new'));
  store.dispatch(setRestart('next'));
  // Promises go on without timers; these turns let the awaited steps of the flushed write finish.
  for (let step = 0; step < 20; step += 1) await Promise.resolve();
  jest.useRealTimers();
  const { token, restart } = kept('secret:persist:root');
  expect([token, restart]).toEqual([expect.stringContaining('"new"'), expect.stringContaining('"next"')]);
});

test('who signs out leaves no last game, even if it was played in another tab', async () => {
  keep('secret:persist:root', { restart: { token: 'again' } });
  const store = await restored();
  // Stored after the start, as another tab would do it. This store's own `gameInfo` has not
  // changed and causes no write, so the record can only go by the explicit removal.
  keep('persist:gameInfo', { lastGameVisited: '5' });
  store.dispatch(clearToken());
  await waitFor(() => expect(kept('persist:gameInfo')).toEqual({}));
});

test.each(['persist:root', 'secret:persist:root', 'persist:level', 'persist:playerInfo'])(
  'a broken %s starts from its first values and disturbs nothing else',
  async (name) => {
    keep('persist:tutorial', { tutorialStep: 4 });
    // Cut off in the middle, so `JSON.parse` throws. For the two root records `splitStorage`
    // catches this and goes on with an empty one; for the others redux-persist reports an error
    // and the initial state stays.
    localStorage.setItem(name, '{"token": "{bro');
    expect((await restored()).getState()).toMatchObject({
      token: { token: '' },
      levelInfo: { level: 0 },
      playerInfo: { playerId: null },
      tutorial: { tutorialStep: 4 },
    });
  },
);

test('a stored value of another kind than the initial one is left out, and its neighbours stay', async () => {
  // A null or a record in place of a list gives way to the initial list, a list or text in place
  // of a record to the initial record. `coins` is of the right kind and loses only its null.
  keep('persist:root', {
    pendingMessages: null,
    notifications: { toasts: null, unreadMessagesCount: 3 },
    ftue: [],
    prePurchase: { purchaseProfile: {}, route: 'Shop', routeParams: 'none' },
    shopList: { coins: [null, { id: 1 }] },
  });
  // A number stored as text is converted, '12' to 12, while a record yields no number and leaves
  // `max` at 0.
  keep('persist:level', { level: '12', max: {} });
  keep('persist:playerInfo', { playerId: '7', casinoId: null, isAccountLinked: 'yes', gamesOpenedAmount: null });
  keep('persist:gameDownload', { downloadedGames: [], maxDownloadedGames: 4 });
  // 62.5 must come back unrounded: only values that are not numbers go through `wholeNumber`.
  keep('persist:missions', { currentMission: { missionId: 3, clientProgress: 62.5, serverProgress: null } });

  const store = await restored();
  expect(store.getState()).toMatchObject({
    pendingMessages: [],
    notifications: { toasts: [], unreadMessagesCount: 3 },
    ftue: { vipRoom: true, onboardingsSeen: {} },
    prePurchase: { purchaseProfile: [], route: 'Shop', routeParams: {} },
    shopList: { coins: [{ id: 1 }] },
    levelInfo: { level: 12, max: 0 },
    playerInfo: { playerId: '7', casinoId: '', isAccountLinked: 'yes', gamesOpenedAmount: 0 },
    gameDownload: { downloadedGames: {}, maxDownloadedGames: 4 },
    missions: { currentMission: { missionId: 3, clientProgress: 62.5, serverProgress: 0 } },
  });
});

test('tokens that an older app left in the open are used and locked away', async () => {
  keep('persist:root', { token: { token: 'session' }, lastActive: { timestamp: 5 } });
  expect((await restored()).getState().token.token).toBe('session');
  // No waiting is needed: `getItem` finishes moving the tokens before it returns the entries.
  expect(localStorage.getItem('persist:root')).not.toContain('session');
  expect(kept('persist:root').lastActive).toBe('{"timestamp":5}');
  expect(kept('secret:persist:root').token).toContain('session');
});

test('they are used even when the secure store refuses them, and locked away with the next change', async () => {
  keep('persist:root', { token: { token: 'session' } });
  // `write` stores the secrets first, so this refusal stops it before the plain record is touched,
  // and the token stays there. `written` is not updated either, so the next write tries the secure
  // store again.
  jest.spyOn(secrets, 'set').mockRejectedValueOnce(new Error('The phone is locked.'));
  const store = await restored();
  expect(store.getState().token.token).toBe('session');
  store.dispatch(setLastActive(5));
  await waitFor(() => expect(kept('persist:root').lastActive).toContain('5'));
  expect(localStorage.getItem('persist:root')).not.toContain('session');
  expect(kept('secret:persist:root').token).toContain('session');
});

test('they are locked away before they leave the open, also after a failed read', async () => {
  keep('persist:root', { token: { token: 'session' } });
  // After a failed read, `write` would skip the secrets once. Here the plain record has them, so
  // `getItem` lifts that; otherwise the token would be stripped from the open without being stored
  // anywhere.
  jest.spyOn(secrets, 'get').mockRejectedValueOnce(new Error('The phone is locked.'));
  // As if the app were closed right after the start.
  startStore().persistor.pause();
  await waitFor(() => expect(localStorage.getItem('persist:root')).not.toContain('session'));
  // True at once, since `write` awaits `secrets.set` before it touches the plain record.
  expect(kept('secret:persist:root').token).toContain('session');
});

test('what changes is written, and tokens only to the secure store', async () => {
  const store = await restored();
  store.dispatch(setToken('fresh'));
  store.dispatch(setCasinoId('42'));
  await waitFor(() => expect(kept('secret:persist:root').token).toContain('fresh'));
  await waitFor(() => expect(kept('persist:playerInfo').casinoId).toBe('"42"'));
  expect(localStorage.getItem('persist:root')).not.toContain('fresh');
});

test('a secure store that cannot be read once keeps its tokens for the next start', async () => {
  keep('secret:persist:root', { token: { token: 'session' } });
  keep('persist:root', { pendingMessages: [{ type: 'PROMO_LINK' }] });
  jest.spyOn(secrets, 'get').mockRejectedValueOnce(new Error('The phone is locked.'));
  const store = await restored();
  expect(store.getState()).toMatchObject({ token: { token: '' }, pendingMessages: [{ type: 'PROMO_LINK' }] });
  // Causes a write while the state holds an empty token. After the failed read, `write` only notes
  // these secrets in `written` and leaves the secure record alone.
  store.dispatch(setLastActive(5));
  await waitFor(() => expect(kept('persist:root').lastActive).toContain('5'));
  expect((await restored()).getState().token.token).toBe('session');

  // The skip holds for one write: a token that differs from the noted one is stored again.
  store.dispatch(setToken('fresh'));
  await waitFor(() => expect(kept('secret:persist:root').token).toContain('fresh'));
});

test('a secure store that takes long to read keeps its tokens', async () => {
  keep('secret:persist:root', { token: { token: 'session' } });
  const read = secrets.get;
  // `waitFor` moves fake time forward itself. The 8 seconds exceed the 5 after which redux-persist
  // gives up by default, which `timeout: 0` turns off, and stay below the 10 that `restored`
  // allows.
  jest.useFakeTimers();
  jest
    .spyOn(secrets, 'get')
    .mockImplementationOnce((key) => new Promise((resolve) => setTimeout(() => resolve(read(key)), 8000)));
  const store = await restored();
  jest.useRealTimers();
  expect(store.getState().token.token).toBe('session');
});

test.each([
  ['once', 1, [{ type: 'PROMO_LINK' }]],
  ['at all', 9, []],
])('plain storage that cannot be read %s costs no tokens', async (_how, failures, pendingMessages) => {
  keep('secret:persist:root', { token: { token: 'session' } });
  keep('persist:root', { pendingMessages: [{ type: 'PROMO_LINK' }] });
  const read = keyValue.getItem;
  // Counts reads of the root record alone. With 1 failure a retry succeeds and the message is
  // restored; with 9 the retries run out, and the plain part starts empty beside the intact token.
  let reads = 0;
  jest
    .spyOn(keyValue, 'getItem')
    .mockImplementation((key) =>
      key === 'persist:root' && (reads += 1) <= failures ? Promise.reject(new Error('The disk is busy.')) : read(key),
    );
  const store = await restored();
  jest.restoreAllMocks();
  expect(store.getState()).toMatchObject({ token: { token: 'session' }, pendingMessages });
  store.dispatch(setLastActive(5));
  await waitFor(() => expect(kept('persist:root').lastActive).toContain('5'));
  expect(kept('secret:persist:root').token).toContain('session');
});
