/*
 * Plays the deletion of accounts, the linking of guests and the sign-out in a rendered lobby while
 * replies are held back, lost or replaced by faults. `openTestLobby` gives each test a fresh lobby
 * with a guest in it. The helpers press their way from screen to screen, so order counts:
 * `openAccount` starts in the lobby, `link` on the account page, `enterAddress` and `signOut` in
 * the open form. A fault or hold must be set before the press that sends the request. Outcomes are
 * read from the screen, the store and the requests counted.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { clearUserData } from '#/features/accounts/public';
import { apiPost } from '#/services/http/requestHelper';
import { openPopup } from '#/services/navigation/openPopup';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { TestIds } from '#/shared/testIds';
import { holdReply, loseReply } from './lineFaults';
import { openTestLobby, type TestLobby } from './openTestLobby';

jest.mock('#/platform/sound/speaker', () => ({
  speaker: { context: () => undefined, whenAwake() {}, hasTimeForLongSounds: async () => {} },
}));
jest.mock('#/app/useFetchAhead', () => ({ useFetchAhead() {} }));
// jsdom does not implement the window that CONTACT opens.
jest.spyOn(window, 'open').mockReturnValue(null);
jest.setTimeout(120_000);

const STORE = { path: '/console/api/store' };
const LINK = { path: Endpoints.LINK_GUEST_ACCOUNT_EMAIL };

let app: TestLobby;
beforeEach(async () => {
  app = await openTestLobby({});
});
afterEach(() => app.close());

/**
 * Gives a finder instead of an element, so that `press` and `until` can look when they need it,
 * after the screen has changed.
 */
const byId = (id: string) => () => app.find(`[data-testid="${id}"]`);
const type = async (id: string, value: string) =>
  void fireEvent.change((await app.until(byId(id))) as HTMLElement, { target: { value } });

const openAccount = async () => {
  await app.press(() => app.button('Settings'));
  await app.press(() => app.button('Account'));
};
const enterAddress = async (password: string) => {
  await type(TestIds.EMAIL_INPUT, 'ada@example.com');
  await type(TestIds.PASSWORD_INPUT, password);
  await app.press(byId(TestIds.LOGIN_FORM_BUTTON));
};
const link = async (password = 'secret-1') => {
  await app.press(() => app.button('E-mail'));
  await enterAddress(password);
};
/**
 * A link by e-mail ends in 'member'; a guest has 'guest' here, and a link to Google gives
 * 'google'.
 */
const isMember = () => app.store.getState().token.lastLoginInfo.loginMethod === 'member';
/**
 * `coins >= 0` accepts an empty purse but not NaN, so the top bar must show a readable balance,
 * too.
 */
const inLobby = () => app.until(() => !app.find('[role=dialog]') && app.topBar().coins >= 0);

/** From the open form. */
const signOut = async () => {
  await app.press(() => app.button('Close'));
  await app.press(() => app.button('Back'));
  await app.press(byId(TestIds.SETTINGS_SIGN_OUT_BUTTON));
  await app.press(byId(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON));
  await app.until(byId(TestIds.LOGIN_GUEST_BUTTON));
};

describe('the deletion of an account', () => {
  // The deletion is tried as a member: the guest is linked first, and the account page is then
  // opened anew from the lobby.
  beforeEach(async () => {
    await openAccount();
    await link();
    await app.until(isMember);
    await inLobby();
    await openAccount();
  });
  const pressDelete = async () => {
    await app.press(() => app.button('DELETE ACCOUNT'));
    await app.press(() => app.button('DELETE'));
  };
  const deletions = () => app.count({ path: Endpoints.DELETE_PLAYER_ACCOUNT });

  test.each([
    [
      'who has signed out, when another plays',
      async () => {
        act(clearUserData);
        await app.pass(1000);
        await app.signIn();
      },
    ],
    ['whom a link has led elsewhere', async () => act(() => openPopup(Routes.Shop))],
    ['whose connection was lost', () => app.reconnect()],
    ['who has closed the warning before the spinner could cover it', () => app.press(() => app.button('Close'))],
  ])('does not go out for a player %s while the store was asked', async (_who, leave) => {
    const store = holdReply(STORE);
    await pressDelete();
    // The player must leave between the question to the store and its answer, so the test first
    // waits until the reply is really held.
    await app.until(store.isHeld);
    await leave();
    // A minute is far beyond the 5 seconds within which the deletion goes out without an answer,
    // as the next test shows. Neither that limit nor the late answer may send it for a player who
    // has left.
    await app.pass(60_000);
    store.release();
    await app.pass(2000);
    expect(await deletions()).toBe(0);
  });

  test('does not wait for a store that never answers, and cannot be left meanwhile', async () => {
    const store = holdReply(STORE);
    await pressDelete();
    await app.until(store.isHeld);
    // Escape must not close the warning: leaving it would drop the deletion, and the count below
    // would stay at 0.
    fireEvent.keyDown(window, { key: 'Escape' });
    await app.pass(5000);
    expect(await deletions()).toBe(1);
    await app.until(byId(TestIds.LOGIN_GUEST_BUTTON));
  });

  test('fails in time without an answer, and a late one still signs out', async () => {
    const reply = holdReply({ path: Endpoints.DELETE_PLAYER_ACCOUNT });
    await pressDelete();
    await app.pass(15_000);
    expect(app.button('CONTACT')).toBeTruthy();
    // The player has been shown a failure by now, but this answer confirms the deletion, so the
    // app must still sign out.
    reply.release();
    await app.until(byId(TestIds.LOGIN_GUEST_BUTTON));
  });
});

describe('the link of a guest', () => {
  beforeEach(openAccount);
  const playAsGuest = () => app.press(byId(TestIds.LOGIN_GUEST_BUTTON));
  const savedAccounts = () => app.store.getState().token;

  test('whose reply was lost is made good by the next press, with the same password', async () => {
    // The server makes the link and only the app does not hear of it. The guest now has an address
    // and a password, while the app has to treat the attempt as failed.
    loseReply(LINK);
    await link();
    await app.until(() => app.shows('Something went wrong'));
    await app.pass(2000);
    await enterAddress('another-1');
    await app.until(() => app.shows('This account is linked already.'));
    expect(isMember()).toBe(false);
    // Kept to show that the repeated link brings a new session instead of going on with this one.
    const former = savedAccounts().token;
    await enterAddress('secret-1');
    await app.until(isMember);
    await inLobby();
    // A server may allow one session only, the latest.
    expect(savedAccounts().token).not.toBe(former);
  });

  test('to a service is made good in the same way', async () => {
    // Hides the shared helper of the same name below, as this test has to choose who continues.
    const linkToGoogle = async (name: string) => {
      await app.press(() => app.button('Google'));
      await app.press(() => screen.queryByText(`Continue as ${name}`));
    };
    loseReply({ path: Endpoints.LINK_GUEST_ACCOUNT_GOOGLE });
    await linkToGoogle('Ada');
    // Ben was not linked and must fail, which leaves the CONTACT button for the next round to
    // press; Ada is the one whose reply was lost.
    for (const name of ['Ben', 'Ada']) {
      await app.press(() => app.button('CONTACT'));
      await app.pass(2000);
      await linkToGoogle(name);
    }
    await inLobby();
    expect(savedAccounts().lastLoginInfo.loginMethod).toBe('google');
  });

  test.each([
    ['comes after the sign-out', true],
    ['never comes', false],
  ])('whose reply %s has to log in', async (_when, comes) => {
    const reply = holdReply(LINK);
    await link();
    await app.until(reply.isHeld);
    await signOut();
    if (comes) reply.release();
    await app.pass(1000);
    await playAsGuest();
    await app.until(() => /Your account is now linked!\s*ada@example.com/.test(app.notice() ?? ''));
    // The slice is compared as a whole: neither a session nor a remembered guest may be left once
    // the account has to be entered by its address.
    expect(savedAccounts()).toEqual({ token: '', lastLoginInfo: {}, formerGuests: [] });
  });

  test('that has never reached the server does not cost the account', async () => {
    // The 502 takes the place of the link, so the server has made none. Playing as a guest must
    // then lead back to the same id; a new guest would have another.
    await app.operate('POST', 'faults', { ...LINK, status: 502 });
    await link();
    await app.until(() => app.find('[role=alert]'));
    await signOut();
    await playAsGuest();
    await inLobby();
    expect(app.store.getState().playerInfo.playerId).toBe(app.playerId);
  });

  test('to the address of another account leaves the guest in their own, also after a lost request', async () => {
    // Created through the API, past the app, so the address already belongs to another account
    // when the guest tries it.
    await apiPost({ endpoint: Endpoints.CREATE_USER, body: { email: 'ada@example.com', password: 'secret-1' } });
    await app.operate('POST', 'faults', { ...LINK, status: 502 });
    await link();
    await app.until(() => app.find('[role=alert]'));
    // The password fits the other account, so a log-in would succeed. The unchanged id shows that
    // a lost request alone does not make the app take that account for the guest's.
    await enterAddress('secret-1');
    await app.pass(3000);
    expect(app.store.getState().playerInfo.playerId).toBe(app.playerId);
    expect(app.shows('Email already exists.')).toBe(true);
  });

  const linkToGoogle = async () => {
    await app.press(() => app.button('Google'));
    await app.press(() => screen.queryByText('Continue as Ada'));
    await app.press(() => app.button('CONTACT'));
    await app.pass(2000);
  };

  test('to a service that somebody else uses leaves a guest a guest, whatever the server calls one', async () => {
    // With an empty status the server no longer says that this is a guest; the app must go by its
    // own `loginMethod`.
    await app.operate('PATCH', `players/${app.playerId}`, { status: '' });
    await app.operate('POST', 'faults', { path: Endpoints.LINK_GUEST_ACCOUNT_GOOGLE, status: 502 });
    await linkToGoogle();
    // 409 tells that the Google account is in use. After the lost try before it, the app must not
    // take this for its own link.
    await app.operate('POST', 'faults', { path: Endpoints.LINK_GUEST_ACCOUNT_GOOGLE, status: 409 });
    await linkToGoogle();
    expect(savedAccounts().lastLoginInfo.loginMethod).toBe('guest');
  });

  test('counts for who has gone on to a game, and leaves them there', async () => {
    const reply = holdReply(LINK);
    await link();
    await app.until(reply.isHeld);
    // The form, then the settings.
    await app.press(() => app.button('Close'));
    await app.press(() => app.button('Close'));
    await app.press(() => app.button('Pearl Hollow'));
    await app.until(() => app.find('iframe'));
    reply.release();
    await app.until(isMember);
    await app.pass(3000);
    expect(app.find('iframe')).toBeTruthy();
  });

  test('shows in the settings, if only the form has been closed', async () => {
    const reply = holdReply(LINK);
    await link();
    await app.until(reply.isHeld);
    await app.press(() => app.button('Close'));
    reply.release();
    // The page beneath the form has to renew itself: the address and DELETE ACCOUNT must appear
    // without opening it again.
    await app.until(() => app.button('DELETE ACCOUNT') && app.shows('ada@example.com'));
    expect(app.shows('ACCOUNT')).toBe(true);
  });

  test('changes nothing for the next player', async () => {
    const reply = holdReply(LINK);
    await link();
    await app.until(reply.isHeld);
    await signOut();
    await app.signIn();
    await inLobby();
    // Taken once the next player is in, so that a difference afterwards points to the former
    // guest's late reply.
    const before = savedAccounts();
    reply.release();
    await app.pass(3000);
    expect(savedAccounts()).toEqual(before);
  });
});

test('a sign-out that is confirmed after the session has ended does not cost a guest the account', async () => {
  await app.press(() => app.button('Settings'));
  await app.press(byId(TestIds.SETTINGS_SIGN_OUT_BUTTON));
  // Refuses to renew the session, which would otherwise hide that it has expired. The request from
  // `askAnything` then brings the expiry to light while the sign-out question is still open.
  await app.operate('POST', 'faults', { path: Endpoints.RESTART_SESSION, status: 401 });
  await app.operate('POST', `sessions/${app.playerId}/expire`);
  await app.askAnything();
  const notice = await app.until(() => app.button('SESSION EXPIRED'));
  await app.press(byId(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON));
  // Clicked directly on the element found earlier, whether or not the confirmed sign-out has
  // removed it from the screen.
  fireEvent.click(notice);
  await app.press(byId(TestIds.LOGIN_GUEST_BUTTON));
  await inLobby();
  expect(app.store.getState().playerInfo.playerId).toBe(app.playerId);
});

// These guests have an address although nothing was linked, so an address in the player's data
// must not count as proof of a link after a failed request.
test.each([
  ['of a casino card', { email: 'ada@example.com', status: 'Physically Verified' }, 'E-mail'],
  ['that the server makes up', { email: 'guest-7@example.com' }, 'Google'],
])('a link that never arrives does not cost a guest with the address %s the account', async (_whose, fields, kind) => {
  await app.operate('PATCH', `players/${app.playerId}`, fields);
  // Else the start data count as fresh.
  await app.pass(5000);
  await app.reconnect();
  await openAccount();
  await app.operate('POST', 'faults', { ...LINK, status: 502 });
  await app.operate('POST', 'faults', { path: Endpoints.LINK_GUEST_ACCOUNT_GOOGLE, status: 502 });
  if (kind === 'E-mail') await link();
  else {
    await app.press(() => app.button(kind));
    await app.press(() => screen.queryByText('Continue as Ada'));
  }
  await app.until(() => app.find('[role=alert]'));
  await signOut();
  await app.press(byId(TestIds.LOGIN_GUEST_BUTTON));
  await inLobby();
  expect(app.store.getState().playerInfo.playerId).toBe(app.playerId);
});
