/*
 * Runs restarts through the app's HTTP requests and store against a test server whose sessions can
 * be expired and whose replies can be made to fail or held back. A refused request reaches the
 * restart handler, which here also collects the promise of its work. A test therefore waits for
 * the request first, then for `running`, and only then looks at tokens, navigation and the number
 * of restarts. Several tests hold a reply or poll in between, so that a sign-out falls in the
 * middle of a restart.
 */
import { holdReply } from '#/app/underFaults/lineFaults';
import { signOut } from '#/features/settings/signOut';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { httpHandlers } from '#/services/http/httpHandlers';
import { httpRequest } from '#/services/http/httpRequest';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { NavigationService } from '#/services/navigation/navigationService';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { setActionCommand } from '#/state/actionCommands';
import { setPlayerId } from '#/state/playerInfo';
import { clearToken, setLastLoginInfo, setToken } from '#/state/session';
import { dispatchRestartSession, restartAgain } from './dispatchRestartSession';
import { restartSessionApi } from './restartSessionApi';

let client: TestClient;
let login: Awaited<ReturnType<TestClient['signIn']>>;
const navigate = jest.fn();
let running: Promise<void>[];

beforeEach(async () => {
  client = await openTestClient(restartSessionApi);
  login = await client.signIn();
  client.store.dispatch(setPlayerId(login.playerId));
  running = [];
  // A refused request does not wait for the restart that it causes, so the promise is kept here
  // for the tests to await.
  httpHandlers.restartSession = (sentAt) => running.push(dispatchRestartSession(sentAt));
  NavigationService.setTopLevelNavigator({ navigate: navigate.mockReset(), goBack() {}, getState: () => undefined });
});
afterEach(() => client.close());

const state = () => client.store.getState();
/**
 * The argument settles what happens next: after `allow` the server grants the restart, after
 * `refuse` it turns that down too.
 */
const expire = (restart: 'allow' | 'refuse') =>
  client.operate('POST', `sessions/${login.playerId}/expire`, { restart });
/**
 * Skips the cache, so that repeated calls do reach the server. The failure is swallowed because
 * the tests look at what it sets off.
 */
const ask = () => httpRequest(Endpoints.GET_GAME_ROOMS, 'get', { cache: { ignoreCache: true } }).catch(() => {});
/**
 * Counts what arrived at the server, so a restart that failed counts as well.
 */
const restarts = async () => (await client.requests()).filter(({ path }) => path === Endpoints.RESTART_SESSION).length;

test('a refused session is restarted once, and the app goes on in the lobby with new tokens', async () => {
  client.store.dispatch(setActionCommand({ actions: [{ uuid: '1', actionType: 'MODAL' }] }));
  await expire('allow');
  await Promise.all([ask(), ask(), ask()]);
  // Still true here: the three requests are over, but the restart is not. The first refusal set
  // this flag before its first wait, which made the other two return early.
  expect(state().app.restartSession).toBe(true);
  await Promise.all(running);

  expect(await restarts()).toBe(1);
  expect(state().token.token).not.toBe(login.sessionId);
  expect(state()).toMatchObject({
    app: { restartSession: false },
    authorized: { authorized: true },
    playerInfo: { playerId: login.playerId },
    actionCommands: { actions: [] },
  });
  expect(MetricsFacade.loginData).toEqual({ type: 'persistent', email: '' });
  expect(navigate.mock.calls).toEqual([[Routes.Lobby]]);
  expect(await httpRequest(Endpoints.GET_PLAYER_PROFILE, 'get')).toHaveProperty('0.playerId', login.playerId);
});

test('a slow server has a minute for the restart, since it may take the tokens only once', async () => {
  await expire('allow');
  // Timers are faked only now, after the server calls of the setup. `setImmediate` stays real
  // because the loop below polls with it while the reply travels.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const reply = holdReply({ path: Endpoints.RESTART_SESSION });
  await ask();
  while (!reply.isHeld()) await new Promise(setImmediate);
  await jest.advanceTimersByTimeAsync(59_000);
  reply.release();
  await Promise.all(running);
  jest.useRealTimers();
  expect(navigate.mock.calls).toEqual([[Routes.Lobby]]);
});

test('what is refused again after a restart starts no other, until the new session may have ended', async () => {
  // The restart itself succeeds, but the rooms stay refused for nine requests, more than this test
  // sends. That is a refusal which no new session can cure.
  await client.operate('POST', 'faults', { path: Endpoints.GET_GAME_ROOMS, status: 403, times: 9 });
  const askAndWait = async () => {
    await ask();
    await Promise.all(running);
    return restarts();
  };
  expect(await askAndWait()).toBe(1);
  // The request was sent less than 10 seconds after the new session began, so its refusal is not
  // blamed on the session and the count stays at 1.
  expect(await askAndWait()).toBe(1);
  expect(state().app.restartSession).toBe(false);
  // Moves the clock to at least 10,000 ms after the session began. The limit is exclusive, so
  // exactly 10,000 already permits another restart.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000);
  expect(await askAndWait()).toBe(2);
  clock.mockRestore();
});

describe('when the restart fails', () => {
  test.each([
    ['the server refuses', { status: 401 }],
    ['the server refuses with the page of its framework', { status: 401, body: '<html>' }],
    ['the server refuses in the result slot', { status: 403, body: { 0: { success: false } } }],
    ['the server refuses in a form of its own', { status: 403, body: { message: 'Your session has expired' } }],
    ['the server refuses in a few words', { status: 400, body: 'Expired' }],
    ['the server refuses without a word', { status: 403, body: '' }],
    ['the reply has no token', { status: 200, body: { success: false, error: 'no' } }],
  ])('because %s, the session has expired and a guest can resume the account', async (_why, fault) => {
    const { playerId } = login;
    // Old values on purpose: the token and `logout` must be overwritten by those of the ended
    // session. That works only if the account is saved before the tokens are cleared, since
    // afterwards there would be nothing left to save.
    const before = { loginMethod: 'guest', casinoId: '7', playerId, logout: 'false', userToken: 'old' };
    client.store.dispatch(setLastLoginInfo(before));
    await client.operate('POST', 'faults', { path: Endpoints.RESTART_SESSION, ...fault });
    await expire('allow');
    await ask();
    await Promise.all(running);

    expect(navigate.mock.calls).toEqual([[Routes.SessionExpired]]);
    expect(state()).toMatchObject({ app: { restartSession: false }, restart: { token: '' } });
    expect(state().token).toEqual({
      token: '',
      lastLoginInfo: {
        loginMethod: 'guest',
        casinoId: '7',
        playerId,
        userToken: login.sessionId,
        userRestartToken: login.restartToken,
        logout: true,
      },
      formerGuests: [],
    });
    expect(client.errors().map((error) => error?.code)).toEqual([42, 12]);
    // The failed request carried the restart token and its failure is described in an event, so
    // the token could slip into analytics that way.
    expect(JSON.stringify(client.events)).not.toContain(login.restartToken);
  });
});

// The status alone does not decide: a page of HTML with 401 ends the session in the table above,
// but with 403 it counts as no answer, and the tokens must survive.
test.each([
  ['the server fails', { status: 500 }],
  ['somebody else answers', { status: 200, body: '<html>' }],
  ['a firewall refuses', { status: 403, body: '<html>' }],
])('without an answer, as when %s, the session stays and can be restarted later', async (_why, fault) => {
  await client.operate('POST', 'faults', { path: Endpoints.RESTART_SESSION, ...fault });
  await expire('allow');
  await ask();
  await Promise.all(running);
  expect(navigate).not.toHaveBeenCalled();
  expect(state()).toMatchObject({
    app: { restartSession: true, isRestartUnanswered: true },
    token: { token: login.sessionId },
    restart: { token: login.restartToken },
  });

  // The first call clears `isRestartUnanswered` before it waits, so the second finds nothing to
  // repeat. Together with the failed attempt that makes 2 restarts, not 3.
  await Promise.all([restartAgain(), restartAgain()]);
  expect(await restarts()).toBe(2);
  expect(navigate.mock.calls).toEqual([[Routes.Lobby]]);
  expect(state().app).toMatchObject({ restartSession: false, isRestartUnanswered: false });
});

// Each function returns the token that the store must hold in the end: an empty one if nobody
// follows, otherwise that of the next player.
test.each([
  ['stays out', async () => ''],
  ['leaves the next player alone', async () => (await client.signIn()).sessionId],
])('who signs out during the restart %s, whatever the answer', async (_what, comeNext) => {
  for (const status of [0, 500]) {
    await client.operate('POST', 'faults', { path: Endpoints.RESTART_SESSION, status });
    const reply = holdReply({ path: Endpoints.RESTART_SESSION });
    // The previous round signed the player out. Without a token the request would lead to the
    // start screen instead of a restart.
    client.store.dispatch(setToken(login.sessionId));
    await expire('allow');
    await ask();
    // Waits until the server's reply is held, so that the sign-out falls between the restart
    // request and its answer.
    while (!reply.isHeld()) await new Promise(setImmediate);
    client.store.dispatch(clearToken());
    // Signing out has to lift the flag itself, because the abandoned restart no longer touches it
    // once its player has gone.
    expect(state().app.restartSession).toBe(false);
    const token = await comeNext();
    reply.release();
    await Promise.all(running);
    expect(state()).toMatchObject({ app: { restartSession: false, isRestartUnanswered: false }, token: { token } });
    expect(navigate).not.toHaveBeenCalled();
  }
});

test('who signs out right after a refused restart keeps the guest account, and the next player stays', async () => {
  client.store.dispatch(setLastLoginInfo({ loginMethod: 'guest' }));
  await client.operate('POST', 'faults', { path: Endpoints.RESTART_SESSION, status: 401 });
  await expire('allow');
  await ask();
  // Goes on at the first reported error without awaiting `running`, so the refused restart is
  // still finishing while one player leaves and the next signs in.
  while (client.errors().length === 0) await new Promise(setImmediate);
  signOut();
  const next = await client.signIn();
  await Promise.all(running);
  // The saved account must keep the token of the player who left, while the session in use is the
  // newcomer's.
  expect(state().token).toMatchObject({ token: next.sessionId, lastLoginInfo: { userToken: login.sessionId } });
});

test('tokens that another tab has renewed are used in place of refused ones', async () => {
  // Imitates the stored form, in which every entry is a JSON string inside a JSON object: `{
  // token: { token: 'next' } }` becomes `{"token":"{\"token\":\"next\"}"}`.
  const keep = (key: string, entries: object) =>
    localStorage.setItem(
      key,
      JSON.stringify(Object.fromEntries(Object.entries(entries).map(([name, entry]) => [name, JSON.stringify(entry)]))),
    );
  keep('persist:playerInfo', { playerId: login.playerId });
  keep('secret:persist:root', { token: { token: 'renewed' }, restart: { token: 'next' } });
  await expire('refuse');
  await ask();
  await Promise.all(running);
  expect(navigate.mock.calls).toEqual([[Routes.Lobby]]);
  expect(state()).toMatchObject({ token: { token: 'renewed' }, restart: { token: 'next' } });

  // The renewed ones are refused too.
  await ask();
  // The refused token is now `renewed`, the very one in storage, so it no longer passes for a
  // newer session and the player is signed out. Taking over tokens does not mark the session as
  // fresh, which is why this second refusal is handled at all.
  await Promise.all(running);
  expect(navigate.mock.calls.at(-1)).toEqual([Routes.SessionExpired]);
  localStorage.clear();
});

test('without a session the start screen is shown and nothing is asked', async () => {
  client.store.dispatch(clearToken());
  await ask();
  await Promise.all(running);
  expect(navigate.mock.calls).toEqual([[Routes.Start]]);
  expect(await restarts()).toBe(0);
});

test('a late refusal of the old token does not disturb the new session', async () => {
  const late = ask();
  await expire('refuse');
  client.store.dispatch(setToken('new'));
  await late;
  // Empty means that the handler was not even called: a call that returned at once would still
  // have left a promise here.
  expect(running).toEqual([]);
});
