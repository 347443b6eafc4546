/** @jest-environment-options {"url": "http://localhost/?device=ios-phone"} */
import { makeStore } from '#/app/store/store';
import { setPlayerId } from '#/state/playerInfo';
import { setLastLoginInfo, setRestart, setToken } from '#/state/session';
import { keepUserTokenInDevice } from './keepUserTokenInDevice';

/**
 * The `localStorage` entry in which the tests seed and read the credential.
 */
const KEY = 'secret:credentialObject';

/**
 * Seeds the storage with `stored`, fills a new store with a session, runs the function and returns
 * the parsed record, or null if there is none.
 */
const keep = async (token: string, stored: string | null = null) => {
  localStorage.clear();
  if (stored) localStorage.setItem(KEY, stored);
  const store = makeStore();
  for (const action of [
    setToken(token),
    setRestart('again'),
    setPlayerId('7'),
    setLastLoginInfo({ loginMethod: 'guest' }),
  ])
    store.dispatch(action);
  await keepUserTokenInDevice();
  return JSON.parse(localStorage.getItem(KEY) ?? 'null') as unknown;
};

// Each row holds the stored text and the fields that must survive. The older record keeps its
// `appleId`, but its token and its `logout` of "true" give way to the session's.
test.each([
  ['none', null, {}],
  ['an unreadable one', '{"userTo', {}],
  ['an older one', '{"userToken":"old","appleId":"a@b.c","logout":"true"}', { appleId: 'a@b.c' }],
])('an iPhone gets a new record over %s', async (_what, stored, kept) => {
  const session = { userToken: 'now', userRestartToken: 'again', playerId: '7', casinoId: '', logout: 'false' };
  expect(await keep('now', stored)).toEqual({ loginMethod: 'guest', ...session, ...kept });
});

test('without a session nothing is kept', async () => expect(await keep('')).toBeNull());
