/*
 * Turns what the older apps left on the device into a session of this app. Both functions read the
 * kept record, return without a request if there is none, work out the login method and hand the
 * tokens to `resumeSession`. An iOS record with an e-mail address is the exception: it goes
 * through a normal login.
 */
import { AUTH_TYPES, postLogin, postLoginActions, resumeSession } from '#/features/accounts/public';
import { olderApp } from '#/platform/olderApp';
import { LOGIN_METHOD } from '#/shared/constants';
import { Validators } from '#/shared/validators';
import { store } from '#/state/store';

/**
 * Keys are of unknown type because the setting is read from storage. A value that is not listed
 * gives undefined, and the session is then resumed without a login method.
 */
const METHODS = new Map<unknown, 'guest' | 'member'>([
  [LOGIN_METHOD.GUEST, AUTH_TYPES.GUEST],
  [LOGIN_METHOD.NWQGuest, AUTH_TYPES.GUEST],
  [LOGIN_METHOD.MEMBER, AUTH_TYPES.MEMBER],
]);

/** Restores an account of the older iOS app: a member by e-mail address and password, others by their session. */
export const restoreOlderIosAccount = async (service: string) => {
  const credential = await olderApp.readCredential(service);
  if (!credential) return;
  const { username, password } = credential;
  if (Validators.EMAIL(username)) {
    const request = { email: username, password, login_type: AUTH_TYPES.STANDARD };
    await store.dispatch(postLogin.initiate(request, { track: false }));
    return;
  }
  const loginMethod = METHODS.get(olderApp.readSetting(LOGIN_METHOD.SIGNIN));
  if (loginMethod) postLoginActions(loginMethod, false);
  // Outside the e-mail case the password field holds a token, which serves as both user and
  // restart token.
  await resumeSession({ userToken: password, userRestartToken: password, playerId: username, loginMethod });
};

/** The same for the older Android app, which kept sessions only. */
export const restoreOlderAndroidAccount = async (preferences: string) => {
  const kept = await olderApp.readPreferences(preferences);
  const userToken = kept.PREF_USER_ACCESS_TOKEN;
  if (!userToken) return;
  // Either address marks a member; the last one used counts when the current one is empty.
  const isMember = Validators.EMAIL(kept.PREF_USER_EMAIL || kept.PREF_LAST_EMAIL);
  const loginMethod = isMember ? AUTH_TYPES.MEMBER : AUTH_TYPES.GUEST;
  postLoginActions(loginMethod, false);
  // A member restarts with the separate refresh token, a guest with the access token itself.
  await resumeSession({
    userToken,
    userRestartToken: isMember ? kept.PREF_USER_REFRESH_TOKEN : userToken,
    playerId: kept.PREF_USER_ID,
    loginMethod,
  });
};
