/*
 * Sends requests through `httpRequest` to the test client's server and checks what arrived there,
 * what the store holds afterwards and how failures are described. A test usually prepares a reply
 * with `answer`, sends the request, and then reads the outcome through `balances`,
 * `client.requests()` or `failure`. The client is opened anew before each test and closed after
 * it. Where one reply has to overtake another, `delayMs` holds back the request that was sent
 * first, so the order of the calls matters.
 */
import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { Endpoints } from '#/shared/endpoints';
import { setRestartSession } from '#/state/app';
import { setToken } from '#/state/session';
import { httpHandlers } from './httpHandlers';
import { httpRequest } from './httpRequest';
import { openTestClient, type TestClient } from './testClient';

let client: TestClient;
const restartSession = jest.fn();
beforeEach(async () => {
  client = await openTestClient();
  // `mockReset` returns the mock itself, so the same function is installed each time with its
  // earlier calls forgotten. The tests that expect no restart depend on that.
  httpHandlers.restartSession = restartSession.mockReset();
});
afterEach(() => client.close());

/**
 * Prepares the server's reply to a path. Without `times` it serves a single request: the cache
 * test below gets a 404 from its second request to `/a`.
 */
const answer = (path: string, fault: object) => client.operate('POST', 'faults', { path, ...fault });
/**
 * In the order of the members 0, 1 and 2 of a reply's member 3.
 */
const balances = () => {
  const { coin, premium, loyalty } = client.store.getState();
  return [coin.value, premium.value, loyalty.value];
};
/**
 * Turns a rejection into a value. A request that succeeds gives undefined, which `toMatchObject`
 * refuses, so an expected failure that does not happen is noticed.
 */
const failure = (request: Promise<unknown>) => request.then(() => undefined).catch((error: unknown) => error);

test('every request tells the session and has a number of its own', async () => {
  const { sessionId } = await client.signIn();
  await httpRequest(Endpoints.GET_PLAYER_PROFILE, 'get');
  await httpRequest('v2/getplayerprofile/', 'get');
  // The first recorded request is the sign-in, hence the gap. The second path was given without
  // its leading slash, which `joinAddress` makes up for.
  const [, first, second] = await client.requests();
  expect(first).toMatchObject({
    path: '/v2/getplayerprofile/',
    status: 200,
    headers: { authentication: sessionId, 'x-nwq-sessionid': sessionId, 'accept-language': 'en' },
  });
  // A version 4 UUID: the third group starts with 4 and the fourth with 8, 9, a or b.
  expect(first!.headers['x-nwq-requestid']).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(second!.headers['x-nwq-requestid']).not.toBe(first!.headers['x-nwq-requestid']);
});

// Coins and loyalty are cut to whole numbers, '120.9' to 120 and 7.8 to 7, while premium stays the
// text '5'. In the second reply 'many', null and the empty `xp` leave the earlier values, and only
// loyalty and the level move on.
test('a reply sets balances and progression; a value without digits changes nothing', async () => {
  await answer('/a', { body: { 3: { 0: '120.9', 1: '5', 2: 7.8 }, 7: { level: 4, xp: 30, nextLevelCoins: 500 } } });
  await httpRequest('/a', 'get');
  expect(balances()).toEqual([120, '5', 7]);
  await answer('/b', { body: { 3: { 0: 'many', 1: null, 2: '9' }, 7: { xp: '', level: 5 } } });
  await httpRequest('/b', 'get');
  expect(balances()).toEqual([120, '5', 9]);
  expect(client.store.getState()).toMatchObject({
    levelInfo: { level: 5, nextLevelBonusCoins: 500 },
    xpInfo: { xp: 30 },
  });
});

// Member 3 of a reply is read as balances only when it holds an object. Here it is the number 12,
// or there is no such member at all.
test.each([
  ['a session restart', { 0: 'token', 3: 12, 7: 'player@example.com' }],
  ['plain text', '"3"'],
  ['an empty reply', ''],
])('%s changes no balance', async (_name, body) => {
  await answer('/a', { body });
  await httpRequest('/a', 'get');
  expect(balances()).toEqual([0, 0, 0]);
});

// Requests are numbered when they are sent, so the late one has the lower number although its
// reply comes last. A reading request then loses to the 150 coins already applied, but a claim's
// 100 are still set.
test.each([
  ['a list that comes late does not bring back the coins of before', Endpoints.GET_GAME_ROOMS, 150],
  ['nor does a profile', Endpoints.GET_PLAYER_PROFILE, 150],
  ['nor do the favourites', Endpoints.GET_FAV_GAMES, 150],
  ['a claim that comes late still pays', Endpoints.CLAIM_TIMED_BONUS, 100],
])('%s', async (_what, late, coins) => {
  await answer(late, { delayMs: 50, body: { 3: { 0: '100' } } });
  await answer('/a', { body: { 3: { 0: '150' } } });
  await Promise.all([httpRequest(late, 'get'), httpRequest('/a', 'get')]);
  expect(balances()[0]).toBe(coins);
});

// Both requests may change something, so the late reply cannot simply be dropped as old. Coins of
// 100 against the 150 in the store raise the event once; equal coins leave nothing to find out.
test.each([
  ['older coins of a change that comes late are checked', '100', 1],
  ['the same coins are not', '150', 0],
])('%s', async (_what, coins, checks) => {
  const check = jest.fn();
  AppEventBus.on(EVENT_EMITTER_TYPE.BALANCES_UNKNOWN, check);
  await answer(Endpoints.TOGGLE_SOUND, { delayMs: 50, body: { 3: { 0: coins } } });
  await answer(Endpoints.TOGGLE_MUSIC, { body: { 3: { 0: '150' } } });
  await Promise.all([httpRequest(Endpoints.TOGGLE_SOUND, 'get'), httpRequest(Endpoints.TOGGLE_MUSIC, 'get')]);
  expect(check).toHaveBeenCalledTimes(checks);
  // The bus outlives the test, so the listener has to be taken off.
  AppEventBus.off(EVENT_EMITTER_TYPE.BALANCES_UNKNOWN, check);
});

test('server commands are queued as far as they pass their rules, without holding up the caller', async () => {
  const [good, bad] = [
    { uuid: 'good', actionType: 'MODAL' },
    { uuid: 'bad', actionType: 'MODAL' },
  ];
  // Replaced once the handler is called. Until then the validation stays pending, which shows that
  // `httpRequest` returns without waiting for it.
  let decide = () => {};
  httpHandlers.validateActionCommand = (commands) =>
    new Promise((resolve) => {
      decide = () => resolve(commands.filter(({ uuid }) => uuid === 'good'));
    });
  // Integer keys are listed in ascending order, so `good` comes before `bad` however the object is
  // written.
  await answer('/a', { body: { 8: { 1: bad, 0: good } } });
  await httpRequest('/a', 'get');
  expect(client.store.getState().actionCommands).toEqual({ actions: [], actionsLoading: true });
  decide();
  // Lets the promise callbacks that follow the decision run before the store is read.
  await new Promise(setImmediate);
  expect(client.store.getState().actionCommands).toEqual({ actions: [good], actionsLoading: false });
});

describe('the reply cache', () => {
  const ask = (path: string, cache?: object) => httpRequest(path, 'get', { cache });
  const count = async (path: string) => (await client.requests()).filter((request) => request.path === path).length;

  test('answers a reading GET for five seconds, with a copy, and applies nothing again', async () => {
    // Stands still at 1000, so that the age of a cached reply is exact.
    const now = jest.spyOn(performance, 'now').mockReturnValue(1000);
    const { playerId } = await client.signIn();
    const first = (await ask(Endpoints.GET_GAME_ROOMS)) as Record<number, object>;
    Object.assign(first[0]!, { spoilt: true });
    await client.operate('PATCH', `players/${playerId}`, { coins: 5 });
    // A value that neither the first reply nor the server holds. It survives only if the cached
    // answer is not applied to the store again.
    client.store.dispatch({ type: 'SET_COIN', payload: 77 });

    // The reply is 4999 ms old, just under the limit of 5000, and comes from the cache.
    now.mockReturnValue(5999);
    expect(await ask(Endpoints.GET_GAME_ROOMS)).not.toHaveProperty('0.spoilt');
    expect(balances()[0]).toBe(77);
    expect(await count(Endpoints.GET_GAME_ROOMS)).toBe(1);

    // The same 4999 ms exceed a `maxAge` of 3000, so this is the second request. At 20000 the
    // renewed reply is 14001 ms old, which makes a third, and `ignoreCache` forces the fourth.
    // Their replies are applied, so the coins become the server's 5.
    await ask(Endpoints.GET_GAME_ROOMS, { maxAge: 3000 });
    now.mockReturnValue(20_000);
    await ask(Endpoints.GET_GAME_ROOMS);
    await ask(Endpoints.GET_GAME_ROOMS, { ignoreCache: true });
    expect(await count(Endpoints.GET_GAME_ROOMS)).toBe(4);
    expect(balances()[0]).toBe(5);
    now.mockRestore();
  });

  test.each([Endpoints.TOGGLE_SOUND, Endpoints.LEVEL_UP, Endpoints.GET_PLAYER_PROFILE, `${Endpoints.INIT_GAME}7`])(
    'never answers %s',
    async (path) => {
      await client.signIn();
      // A refusal does not matter here, since the server counts the request either way.
      await ask(path).catch(() => {});
      await ask(path).catch(() => {});
      expect(await count(path)).toBe(2);
    },
  );

  // The cache key starts with the session token, so a reply kept under one session is not found
  // under the next.
  test('never gives a player what another was told', async () => {
    await client.signIn();
    await ask(Endpoints.GET_GAME_ROOMS);
    await client.signIn();
    await ask(Endpoints.GET_GAME_ROOMS);
    expect(await count(Endpoints.GET_GAME_ROOMS)).toBe(2);
  });

  test('forgets after a request that may have changed something, and never keeps a refusal', async () => {
    await client.signIn();
    await ask(Endpoints.GET_GAME_ROOMS);
    // The cache is cleared in a `finally`, so it is emptied even if this request is refused.
    await httpRequest(Endpoints.ADD_FAVOURITE, 'post', { data: { game_id: '1' } }).catch(() => {});
    await ask(Endpoints.GET_GAME_ROOMS);
    expect(await count(Endpoints.GET_GAME_ROOMS)).toBe(2);

    // A refusal with status 200 is not kept. The second request therefore reaches the server,
    // where the prepared reply is used up, and ends in a 404.
    await answer('/a', { body: { success: false } });
    await ask('/a');
    expect(await failure(ask('/a'))).toMatchObject({ status: 404 });
  });
});

describe('a failure', () => {
  test.each([
    [{ status: 500 }, { kind: 'server', status: 500 }],
    [
      { status: 400, body: { error: 'Not so.' } },
      { kind: 'refused', status: 400, message: 'Not so.' },
    ],
    [
      { status: 502, body: '<html>' },
      { kind: 'server', status: 502, data: '<html>' },
    ],
    [{ delayMs: 500 }, { kind: 'timeout', status: undefined }],
  ])('%j has a name and holds nothing of the request', async (fault, expected) => {
    await answer('/a', fault);
    const error = await failure(httpRequest('/a', 'post', { data: { password: 'secret' }, timeout: 50 }));
    expect(error).toMatchObject(expected);
    // `Object.entries` lists the error's own enumerable fields, so request data kept in one of
    // them would show the password here.
    expect(JSON.stringify(Object.entries(error as object))).not.toContain('secret');
  });

  test('without a way to the server is told from a slow one', async () => {
    // Fails one call only; later ones go to the real `fetch` again.
    jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Failed to fetch'));
    expect(await failure(httpRequest('/a', 'get'))).toMatchObject({ kind: 'offline', status: undefined });
  });

  test('of the current session starts a restart, any other does not', async () => {
    await client.signIn();
    const refuse = (path: string, options = {}) => failure(httpRequest(path, 'get', options));
    // Has to outlast all the requests below, so it is given far more uses than they need.
    await answer('', { status: 401, times: 99 });
    const { GEO_CHECK, RESTART_SESSION, LOGIN, GUEST_LOGIN, SSO_LOGIN, CREATE_USER, SSO_SIGNUP } = Endpoints;
    for (const path of [GEO_CHECK, RESTART_SESSION, LOGIN, GUEST_LOGIN, SSO_LOGIN, CREATE_USER, SSO_SIGNUP])
      await refuse(path);
    // These are repeated after each restart, which would never end.
    const { GET_URLS, TEXTS, VERSION_CONTROL } = Endpoints;
    for (const path of [GET_URLS, `${TEXTS}?lang=en`, VERSION_CONTROL]) await refuse(path);
    await refuse('/api/v2/requests.json', { baseURL: 'http://help.example' });
    expect(restartSession).not.toHaveBeenCalled();

    // The request notes its session when it is sent. The token changes before the refusal arrives,
    // so the refusal concerns a session that is already over.
    const late = refuse(Endpoints.GET_GAME_ROOMS);
    client.store.dispatch(setToken('new'));
    await late;
    expect(restartSession).not.toHaveBeenCalled();
    await refuse(`${Endpoints.INIT_GAME}7`);
    expect(restartSession).toHaveBeenCalledTimes(1);
  });
});

test('while a session restart runs, no other request leaves', async () => {
  client.store.dispatch(setRestartSession(true));
  // Refused before anything is sent, hence neither status nor data. The server's list below
  // confirms that only the restart itself came through.
  expect(await failure(httpRequest(Endpoints.GET_URLS, 'get'))).toMatchObject({ status: undefined, data: undefined });
  await failure(httpRequest(Endpoints.RESTART_SESSION, 'post'));
  expect((await client.requests()).map(({ path }) => path)).toEqual([Endpoints.RESTART_SESSION]);
});

test('a request that nobody answers ends after a minute', async () => {
  globalThis.fetch = (_address, { signal } = {}) =>
    new Promise((_resolve, reject) => {
      // Settles only when the client aborts, like a connection that has died without an error.
      signal?.addEventListener('abort', () => reject(new Error('aborted')));
    });
  // Must come before the request, so that its timeout runs on the fake clock and a minute passes
  // at once.
  jest.useFakeTimers();
  const request = failure(httpRequest('/a', 'get'));
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect(await request).toMatchObject({ kind: 'timeout' });
});
