/** @jest-environment-options {"url": "http://localhost/?device=ios-phone"} */
import { makeStore } from '#/app/store/store';
import { secrets } from '#/platform/secrets';
import { setPlayerId } from '#/state/playerInfo';
import { setRestart, setToken } from '#/state/session';
import { keepGuestAccount } from './keepGuestAccount';

/**
 * Both cases start from this one keychain entry, which holds an older token than the store does.
 */
const KEY = 'credentialObject';

test.each([
  ["a guest's", 'guest', { userToken: 'now', userRestartToken: 'again', playerId: '7', logout: 'true' }],
  ["a member's", 'facebook', { userToken: 'old', logout: 'false' }],
])('on iOS %s stored credential is kept as it must be', async (_whose, loginMethod, expected) => {
  const store = makeStore();
  for (const action of [setToken('now'), setRestart('again'), setPlayerId('7')]) store.dispatch(action);
  await secrets.set(KEY, JSON.stringify({ loginMethod, userToken: 'old', logout: 'false', appleId: 'a@b.c' }));

  await keepGuestAccount();
  // The guest's record takes the store's tokens over its own, so 'old' becomes 'now', while
  // appleId survives the merge. For the member the callback returns undefined, so nothing is
  // written.
  expect(JSON.parse((await secrets.get(KEY))!)).toEqual({ loginMethod, appleId: 'a@b.c', ...expected });
  // On iOS only the keychain record changes; the store's login info stays empty.
  expect(store.getState().token.lastLoginInfo).toEqual({});
});
