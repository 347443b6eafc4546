import { loginApi } from '#/features/accounts/public';
import { openTestRoad, type TestRoad } from '#/services/http/testRoad';
import { restartSessionApi } from '#/services/session/restartSessionApi';
import { clearToken, setToken } from '#/state/session';
import { restoreOlderAndroidAccount, restoreOlderIosAccount } from './olderAccounts';

let road: TestRoad;
let login: Awaited<ReturnType<TestRoad['signIn']>>;
const keep = (name: string, record: unknown) => localStorage.setItem(`olderApp:${name}`, JSON.stringify(record));
const session = () => road.store.getState().token;

beforeEach(async () => {
  localStorage.clear();
  road = await openTestRoad(restartSessionApi, loginApi);
  login = await road.signIn();
  road.store.dispatch(clearToken());
});
afterEach(() => road.close());

test.each([
  ['Guest', 'guest'],
  ['NWQGuest', 'guest'],
  ['Member', 'member'],
])('an older iOS session of a "%s" goes on', async (kept, loginMethod) => {
  keep('service', { username: login.playerId, password: login.restartToken });
  keep('SignInMethod', kept);
  await restoreOlderIosAccount('service');
  expect(session()).toMatchObject({ token: expect.stringMatching(/./), lastLoginInfo: { loginMethod } });
  expect(road.store.getState().playerInfo.playerId).toBe(login.playerId);
});

test.each([
  ['a member', { PREF_LAST_EMAIL: 'a@b.example', PREF_USER_REFRESH_TOKEN: 'restart' }, 'member'],
  ['a guest', {}, 'guest'],
])('an older Android session of %s goes on', async (_who, more, loginMethod) => {
  const token = 'PREF_USER_REFRESH_TOKEN' in more ? 'old' : login.restartToken;
  const kept = { ...more, PREF_USER_ACCESS_TOKEN: token, PREF_USER_ID: login.playerId };
  keep(
    'preferences',
    'PREF_USER_REFRESH_TOKEN' in more ? { ...kept, PREF_USER_REFRESH_TOKEN: login.restartToken } : kept,
  );
  await restoreOlderAndroidAccount('preferences');
  expect(session()).toMatchObject({ token: expect.stringMatching(/./), lastLoginInfo: { loginMethod } });
});

test('without an older app nobody is asked', async () => {
  road.store.dispatch(setToken(''));
  const before = (await road.requests()).length;
  await restoreOlderIosAccount('service');
  await restoreOlderAndroidAccount('preferences');
  expect(await road.requests()).toHaveLength(before);
});
