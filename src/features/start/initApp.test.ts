/*
 * Runs `initApp` against a test server and checks the requests it sends, in their order, and what
 * the store holds afterwards. Before each test a client is opened, a player signs in and the
 * player's id is put in the store, because the requests for missions and events need both token
 * and id. Tests then bend the server through `operate`, with other settings or with faults that
 * delay or fail a path. `lastInitApp` is the mark of a finished start: it stays 0 whenever a start
 * fails or is cut off.
 */
import { waitFor } from '@testing-library/react';
import { eventsApi } from '#/features/events/public';
import { gamesApi } from '#/features/games/public';
import { missionsApi } from '#/features/missions/public';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { LocalNotifications } from '#/services/notifications/localNotifications';
import { Endpoints } from '#/shared/endpoints';
import { setRestartSession } from '#/state/app';
import { setIsConnected } from '#/state/device';
import { setFeatureFlags } from '#/state/featureFlags';
import { setPlayerId } from '#/state/playerInfo';
import { clearToken } from '#/state/session';
import { initApp } from './initApp';

let client: TestClient;
let login: Awaited<ReturnType<TestClient['signIn']>>;
/**
 * A function, since each dispatch may replace the state and a kept snapshot would be stale.
 */
const state = () => client.store.getState();
/**
 * The first request is the sign-in of `beforeEach`, which is no part of the start. Calls of
 * `operate` do not appear in this list.
 */
const asked = async () => (await client.requests()).map(({ path }) => path).slice(1);

beforeEach(async () => {
  client = await openTestClient(assetsPackageApi, eventsApi, gamesApi, missionsApi);
  login = await client.signIn();
  client.store.dispatch(setPlayerId(login.playerId));
});
afterEach(() => client.close());

test('a start asks for the lobby, in this order, and keeps what comes', async () => {
  await client.operate('PATCH', `players/${login.playerId}`, { coins: 1234, xp: 100, favourites: ['7', '3'] });
  await client.operate('PUT', 'settings', { isSale: true });
  // Still on their way when the new level is told, so that its rooms are the same request.
  await client.operate('POST', 'faults', { path: Endpoints.GET_GAME_ROOMS, delayMs: 500 });
  const [first, second] = await Promise.all([initApp(), initApp()]);
  // Each run builds a new result object, so the same object twice means that both calls shared one
  // run.
  expect(first).toBe(second);
  // The consumables come last because they are asked for only after the profile, level and rooms
  // requests have settled or the longest wait is over.
  expect(await asked()).toEqual([
    Endpoints.INIT_APP,
    Endpoints.GET_PLAYER_PROFILE,
    Endpoints.LEVEL_UP,
    Endpoints.GET_GAME_ROOMS,
    Endpoints.GET_PLAYER_PROFILE,
    Endpoints.GET_ACTIVE_CONSUMABLES,
  ]);
  expect(state()).toMatchObject({
    playerInfo: { playerId: login.playerId, casinoIdStatus: 'Guest', music: true, isKYCDone: false },
    coin: { value: 1234 },
    xpInfo: { xp: 100, xpPerSpin: 100, xpBetMultiplier: 0.1 },
    levelInfo: { level: 1 },
    load: { isInitAppExecuting: false, initAppResponse: first.initAppRes },
    favouriteGames: { gameList: [{ game_id: '7' }, { game_id: '3' }] },
    ftue: { onboardingsUnlockLevels: { favourites: 3 } },
    shopList: { saleAvailable: true },
  });
  // The server's `MAX_LEVEL` is the first unreachable level.
  expect(state().levelInfo.max).toBe(Number(first.initAppRes.XP.MAX_LEVEL) - 1);
  // The store is given the time of the start, not just a flag.
  expect(Date.now() - state().load.lastInitApp).toBeLessThan(1000);
});

test('the login event tells how the player came in, and no secret', async () => {
  // Sign-in codes and personal data that may come in with the address. Only `gid` may reach the
  // event.
  const secrets = {
    code: 'one-time code',
    sso_token: 's50',
    t: 'recover',
    'token-id': 'web',
    i: 'who',
    odob: '1.1.70',
    ocn: 'casino 99',
  };
  queryParamProxy.setQueryParams({ gid: '5', ...secrets });
  await initApp();
  const { payload } = client.events.find(({ type }) => type === EVENT_TYPES.LOGIN_COMPLETE)!;
  expect(payload).toMatchObject({
    login_type: 'guest',
    userID: login.playerId,
    balance_before: '100000',
    diveItems: { loginMethod: 'guest', userLevel: 1 },
    queryParams: { gid: '5' },
  });
  // Searches the text of all events, not just the login, so that a secret is found under whatever
  // key it is told. It is a plain substring search: a short value such as "who" must not occur in
  // harmless text either.
  const told = JSON.stringify(client.events);
  for (const secret of [login.sessionId, login.restartToken, ...Object.values(secrets)])
    expect(told).not.toContain(secret);
});

test.each([
  ['a fault of the server', { status: 500 }],
  ['a refusal', { body: { success: false, error: 'Not now.' } }],
  ['a reply without XP', { body: { 0: { enableFTUE: 'no' }, 3: {} } }],
  ['a lost connection', { status: 500 }, false],
])('%s changes nothing, and the next start works', async (_what, fault, isConnected = true) => {
  // Three cases leave out the third column and so run connected.
  client.store.dispatch(setIsConnected(isConnected));
  const before = state().playerInfo;
  await client.operate('POST', 'faults', { path: Endpoints.INIT_APP, ...fault });
  // Turns the rejection into a value. A start that succeeds would give its result instead, and
  // fail the next line.
  const failure = await initApp().catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(Error);
  // The very same object, so nothing was written to the player's record, not even equal values.
  expect(state().playerInfo).toBe(before);
  expect(state().load).toMatchObject({ isInitAppExecuting: false, lastInitApp: 0, initAppResponse: {} });
  expect(client.errors().map((error) => error?.code)).toEqual([1]);
  client.store.dispatch(setIsConnected(true));
  // The fault is used up by the first request, so this start gets a proper reply. It also shows
  // that a failed run does not block the next one.
  await initApp();
  expect(state().load.lastInitApp).toBeGreaterThan(0);
});

test('a start that a session restart cuts off is not taken for done', async () => {
  const start = initApp();
  // The flag is set while the start is under way. `load` looks at it once the reply has come,
  // before any of it is applied.
  client.store.dispatch(setRestartSession(true));
  await expect(start).rejects.toThrow('restarted');
  expect(state().load.lastInitApp).toBe(0);
});

test("what comes after a sign-out is nobody's", async () => {
  void initApp();
  client.store.dispatch(clearToken());
  await client.settled();
  // Nothing that normally follows the start data may be requested for a player who has left.
  expect(await asked()).toEqual([Endpoints.INIT_APP]);
  expect(state().load).toMatchObject({ lastInitApp: 0, isInitAppExecuting: false });
});

test('a late profile does not name the next player', async () => {
  client.store.dispatch(setPlayerId('the first'));
  await client.operate('POST', 'faults', { path: Endpoints.GET_PLAYER_PROFILE, delayMs: 300 });
  void initApp();
  // The next player may sign in only after the profile request has gone out; otherwise there would
  // be no late reply to test.
  await waitFor(async () => expect(await asked()).toContain(Endpoints.GET_PLAYER_PROFILE));
  const { playerId } = await client.signIn();
  client.store.dispatch(setPlayerId(playerId));
  await client.settled();
  expect(state().playerInfo.playerId).toBe(playerId);
});

test('failures beside the start data hold nobody up', async () => {
  // Nine times, so that a repeated request fails as well.
  for (const path of [Endpoints.LEVEL_UP, Endpoints.GET_GAME_ROOMS, Endpoints.GET_PLAYER_PROFILE])
    await client.operate('POST', 'faults', { path, status: 500, times: 9 });
  await initApp();
  expect(state().load.lastInitApp).toBeGreaterThan(0);
});

test('missions and events are asked for when their flags turn on, also late, and once', async () => {
  const features = async () => (await asked()).filter((path) => /^\/(missions|events)\//.test(path));
  // The events are requested under this flag, the missions under `fe_missions`, which is still off
  // during the start.
  client.store.dispatch(setFeatureFlags({ fe_sweepstakes: { enabled: true } }));
  await initApp();
  expect(await features()).toEqual([`${Endpoints.EVENTS_PLAYER}/${login.playerId}`]);
  client.store.dispatch(setFeatureFlags({ fe_missions: { enabled: true } }));
  // An unrelated change runs the store subscription once more. The missions must not be asked for
  // again, as their flag is no longer among the waiting ones.
  client.store.dispatch(setFeatureFlags({ fe_social: { enabled: true } }));
  await client.settled();
  expect(await features()).toEqual([
    `${Endpoints.EVENTS_PLAYER}/${login.playerId}`,
    `${Endpoints.MISSIONS_PLAYER}/${login.playerId}`,
  ]);
});

test('every start loads the picture packages that the start data name, each once', async () => {
  const packages = async () => (await asked()).filter((path) => path.startsWith(Endpoints.ASSETS));
  // The repeated id must lead to one request only.
  await client.operate('PUT', 'settings', { preloadAssetPackageIds: ['missions', 'friends', 'missions'] });
  const wanted = [`${Endpoints.ASSETS}/missions`, `${Endpoints.ASSETS}/friends`];
  await initApp();
  // `initApp` does not wait for the packages, so their requests may come after it resolves.
  await waitFor(async () => expect(await packages()).toEqual(wanted));
  await initApp();
  await waitFor(async () => expect(await packages()).toEqual([...wanted, ...wanted]));
});

test('the miss-you reminder follows a flag that comes after the start data, until the player leaves', async () => {
  await initApp();
  // Spied on only after the start, so that the reminder scheduled by the start itself is not
  // counted.
  const schedule = jest.spyOn(LocalNotifications, 'scheduleMissYouNotification').mockResolvedValue();
  const setFlag = (inactivityHours: number) =>
    client.store.dispatch(setFeatureFlags({ fe_missyou_notification: { enabled: true, inactivityHours } }));
  // The first 24 and the 48 are changes and schedule anew; the second 24 equals the last flag and
  // does not. With 72 coming after the sign-out, that makes two calls.
  for (const hours of [24, 24, 48]) setFlag(hours);
  client.store.dispatch(clearToken());
  setFlag(72);
  expect(schedule).toHaveBeenCalledTimes(2);
  schedule.mockRestore();
});
