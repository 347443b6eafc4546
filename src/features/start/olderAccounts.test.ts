/*
 * Checks that sessions kept by the older iOS and Android apps can be resumed against a test
 * client. Each test starts signed out but with the tokens of a real sign-in at hand, writes them
 * to local storage as the older app's records, runs the restore and reads the session from the
 * store. The last test leaves storage empty and counts requests instead.
 */
import { loginApi } from '#/features/accounts/public';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { restartSessionApi } from '#/services/session/restartSessionApi';
import { clearToken, setToken } from '#/state/session';
import { restoreOlderAndroidAccount, restoreOlderIosAccount } from './olderAccounts';

let client: TestClient;
let login: Awaited<ReturnType<TestClient['signIn']>>;
const keep = (name: string, record: unknown) => localStorage.setItem(`olderApp:${name}`, JSON.stringify(record));
const session = () => client.store.getState().token;

beforeEach(async () => {
  localStorage.clear();
  client = await openTestClient(restartSessionApi, loginApi);
  login = await client.signIn();
  // Clears the token after the sign-in: `login` still has valid tokens, while the store has no
  // session, so a token found later must come from the restore.
  client.store.dispatch(clearToken());
});
afterEach(() => client.close());

test.each([
  ['Guest', 'guest'],
  ['NWQGuest', 'guest'],
  ['Member', 'member'],
])('an older iOS session of a "%s" goes on', async (kept, loginMethod) => {
  // A player id is not an e-mail address, so this takes the path that resumes a session, with the
  // password as the token.
  keep('service', { username: login.playerId, password: login.restartToken });
  keep('SignInMethod', kept);
  await restoreOlderIosAccount('service');
  expect(session()).toMatchObject({ token: expect.stringMatching(/./), lastLoginInfo: { loginMethod } });
  expect(client.store.getState().playerInfo.playerId).toBe(login.playerId);
});

test.each([
  ['a member', { PREF_LAST_EMAIL: 'a@b.example', PREF_USER_REFRESH_TOKEN: 'restart' }, 'member'],
  ['a guest', {}, 'guest'],
])('an older Android session of %s goes on', async (_who, more, loginMethod) => {
  // A member's access token is useless here, so the restore succeeds by the refresh token. A guest
  // has no refresh token, and the access token serves as both.
  const token = 'PREF_USER_REFRESH_TOKEN' in more ? 'old' : login.restartToken;
  const kept = { ...more, PREF_USER_ACCESS_TOKEN: token, PREF_USER_ID: login.playerId };
  // Replaces the placeholder "restart" from the table, which is evaluated before any sign-in has
  // happened.
  keep(
    'preferences',
    'PREF_USER_REFRESH_TOKEN' in more ? { ...kept, PREF_USER_REFRESH_TOKEN: login.restartToken } : kept,
  );
  await restoreOlderAndroidAccount('preferences');
  expect(session()).toMatchObject({ token: expect.stringMatching(/./), lastLoginInfo: { loginMethod } });
});

test('without an older app nobody is asked', async () => {
  client.store.dispatch(setToken(''));
  // Counted after the setup, whose own requests must not matter.
  const before = (await client.requests()).length;
  await restoreOlderIosAccount('service');
  await restoreOlderAndroidAccount('preferences');
  expect(await client.requests()).toHaveLength(before);
});
