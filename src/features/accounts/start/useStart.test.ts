/*
 * Drives the start screen's hook inside a test app with a simulated server, and checks what
 * reaches the server, the store, the route and the notices. Each test starts with cleared storage
 * and a freshly opened app, presses the hook's actions by name and answers the dialogs by their
 * text. Server faults are queued with `app.answer` or made by cutting the line. Much of it guards
 * one rule: a saved guest may be replaced only when the server no longer knows the session, or
 * after repeated unclear answers, and then stays saved.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { openTestScreen, type TestScreen } from '#/app/navigation/testScreen';
import { tabs } from '#/platform/tabs';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { setInviteLink } from '#/state/playerInfo';
import { setAuthCallbackIntent } from '#/state/purchases';
import { clearLastLoginInfo, clearToken, setLastLoginInfo } from '#/state/session';
import { useStart } from './useStart';

type Start = ReturnType<typeof useStart>;
let app: TestScreen<Start>;
beforeEach(async () => {
  localStorage.clear();
  app = await openTestScreen(useStart);
});
afterEach(() => app.close());

/**
 * The names of the hook's members that can be called without arguments. `onSubmit` qualifies,
 * while `isVisible` is a boolean, maps to `never` and drops out of the union.
 */
type Handler = { [Name in keyof Start]: Start[Name] extends () => void ? Name : never }[keyof Start];
/**
 * Every press has its own `act` and looks the action up again, so in `press('setTerms',
 * 'onSubmit')` the submit already sees the accepted terms.
 */
const press = (...names: Handler[]) => {
  for (const name of names) act(() => app.hook.current[name]());
};
const settled = () => waitFor(() => expect(app.hook.current.isLoading).toBe(false));
const choose = async (answer: string) => fireEvent.click(await screen.findByText(answer));
const inLobby = () => waitFor(() => expect(app.route()?.name).toBe(Routes.Lobby));
const state = () => app.store.getState();
/** A member plays on the device and leaves no record. */
const playAsMember = async () => {
  press('onFacebookActivate', 'setTerms', 'onSubmit');
  await choose('Continue as Ada');
  await inLobby();
  // Signs the member out and drops the record of the last login, so that the device looks as if
  // only the earlier guest had been there.
  act(() => {
    app.store.dispatch(clearToken());
    app.store.dispatch(clearLastLoginInfo());
  });
  app.navigate(Routes.Start);
};

describe('a new guest', () => {
  const acceptTerms = async () => {
    press('onGuestActivate');
    await waitFor(() => expect(app.hook.current.isVisible).toBe(true));
    // Submitting before the terms are accepted must leave the dialog open. The final submit is
    // left to the caller.
    press('onSubmit');
    expect(app.hook.current.isVisible).toBe(true);
    press('setTerms');
  };

  test('accepts the terms first; two quick presses make one account', async () => {
    await acceptTerms();
    // Both calls use the callback of one render inside a single `act`, so no new render can come
    // between them. Two calls of `press` would not test that case.
    const { onSubmit } = app.hook.current;
    act(() => {
      onSubmit();
      onSubmit();
    });
    // These presses come while the sign-in is running and must be ignored.
    press('onGuestActivate', 'onFacebookActivate');
    await inLobby();
    const [body, ...more] = await app.sent(Endpoints.GUEST_LOGIN);
    expect(more).toEqual([]);
    expect(body).toMatchObject({ platform: 'android', bundlever: '1.0.0-build.1' });
    expect(body).not.toHaveProperty('aff_id');
    expect(body).not.toHaveProperty('inviteLinkId');
    expect(state()).toMatchObject({
      authorized: { authorized: true },
      token: { lastLoginInfo: { loginMethod: 'guest' } },
    });
    expect(app.events.filter(({ type }) => type === 'REGISTRATION_COMPLETE')).toHaveLength(2);
  });

  test.each([
    ['a refusal with status 200', { status: 200, body: { success: false, message: 'Closed today' } }, 'Closed today'],
    ['a reply without a session', { status: 200, body: { playerId: '7' } }, 'Something went wrong'],
    ['the page of a gateway', { status: 200, body: '<html>Welcome to this hotel</html>' }, 'Something went wrong'],
    ['no connection', undefined, 'Something went wrong'],
  ])('stays outside after %s, is told why, and can press again', async (_why, fault, words) => {
    await acceptTerms();
    if (fault) await app.answer(Endpoints.GUEST_LOGIN, fault);
    // A row without a fault stands for a lost connection: `undefined` cuts the line, while a
    // prepared answer leaves it open.
    app.cutLine(!fault);
    press('onSubmit');
    await waitFor(() => expect(app.notice()).toContain(words));
    await settled();
    // A failed login must not leave a half signed-in state, so the token, the authorization and
    // the player are checked together.
    expect(state()).toMatchObject({
      token: { token: '' },
      authorized: { authorized: false },
      playerInfo: { playerId: null },
    });
    expect(app.errors()).toMatchObject([{ code: 11 }]);
    expect(app.events.map(({ type }) => type)).not.toContain('REGISTRATION_COMPLETE');

    app.cutLine(false);
    // One press is enough here: the terms accepted before the failure still count.
    press('onGuestActivate');
    await inLobby();
  });
});

describe('a guest who has signed out', () => {
  let player: { playerId: string };
  // Runs after the outer `beforeEach`, so the app is open. It creates a guest on the server, then
  // leaves only the record of a signed-out player in the state. The `casinoId` lets a later test
  // check that it is restored with the player.
  beforeEach(async () => {
    const login = await app.signIn();
    player = login;
    const { sessionId: userToken, restartToken: userRestartToken, playerId } = login;
    act(() => {
      app.store.dispatch(clearToken());
      const record = { loginMethod: 'guest', userToken, userRestartToken, playerId, casinoId: '9', logout: true };
      app.store.dispatch(setLastLoginInfo(record));
    });
  });

  // None of these answers proves that the server has forgotten the guest, so each must lead to a
  // notice and leave the record unchanged.
  test.each([
    ['the server is stopped', undefined],
    ['the server fails', { status: 500 }],
    ['somebody else answers', { status: 200, body: '<html>Welcome to this hotel</html>' }],
    ['the server is busy', { status: 429 }],
    ['a firewall refuses', { status: 403, body: 'error code: 1020' }],
    ['a gateway refuses', { status: 403, body: { message: 'Forbidden' } }],
  ])('keeps the account when %s, and goes on with it at the next press', async (_why, fault) => {
    const record = state().token.lastLoginInfo;
    if (fault) await app.answer(Endpoints.RESTART_SESSION, fault);
    app.cutLine(!fault);
    press('onGuestActivate');
    await waitFor(() => expect(app.notice()).toContain('Something went wrong'));
    await settled();
    expect(state().token.lastLoginInfo).toEqual(record);
    expect(app.hook.current.isVisible).toBe(false);

    app.cutLine(false);
    press('onGuestActivate', 'onGuestActivate');
    await waitFor(() => expect(state().token.token).not.toBe(''));
    expect(state().playerInfo).toMatchObject({ playerId: player.playerId, casinoId: '9' });
    // With a fault, the failed request and the successful one both arrive, which makes 2. With the
    // line cut, the first never arrives, which leaves 1. The second of the two quick presses adds
    // none.
    expect(await app.sent(Endpoints.RESTART_SESSION)).toHaveLength(fault ? 2 : 1);
    // This single guest login is the one from `beforeEach`; no new account was made.
    expect(await app.sent(Endpoints.GUEST_LOGIN)).toHaveLength(1);
  });

  test.each([
    ['unreadable when the app started', true],
    ['written by another tab since', false],
  ])('is found in a secure store that was %s, also after a member has played', async (_when, isMemberFirst) => {
    const { lastLoginInfo } = state().token;
    // The stored entry is JSON whose `token` value is itself JSON text, hence the two rounds of
    // `stringify`.
    const entries = { token: JSON.stringify({ token: '', lastLoginInfo, formerGuests: [] }) };
    localStorage.setItem('secret:persist:root', JSON.stringify(entries));
    act(() => void app.store.dispatch(clearLastLoginInfo()));
    if (isMemberFirst) {
      await playAsMember();
      // The stored entry is gone now, so the guest can be found only if the app took it over into
      // its state while the member was playing.
      localStorage.clear();
    }
    await settled();
    press('onGuestActivate');
    await waitFor(() => expect(state().playerInfo.playerId).toBe(player.playerId));
  });

  test('goes on with the tokens that another tab has renewed since', async () => {
    const { lastLoginInfo } = state().token;
    localStorage.setItem('secret:persist:root', JSON.stringify({ token: JSON.stringify({ lastLoginInfo }) }));
    // The state now has a spent restart token and the storage the good one. `readSaved` spreads
    // the stored values over the state, so the good one is used.
    act(() => void app.store.dispatch(setLastLoginInfo({ ...lastLoginInfo, userRestartToken: 'used up' })));
    press('onGuestActivate');
    await waitFor(() => expect(state().playerInfo.playerId).toBe(player.playerId));
  });

  test('and plays in another tab is joined there, without a change here that would end that session', async () => {
    // A session token together with a guest's login record is what `joinOtherTab` takes as a guest
    // playing in another tab.
    const token = { token: 'now', lastLoginInfo: state().token.lastLoginInfo };
    act(() => void app.store.dispatch(clearLastLoginInfo()));
    localStorage.setItem('secret:persist:root', JSON.stringify({ token: JSON.stringify(token) }));
    const startAnew = jest.spyOn(tabs, 'startAnew').mockReturnValue();
    press('onGuestActivate');
    await waitFor(() => expect(startAnew).toHaveBeenCalled());
    // The other tab's guest must not be copied into this tab's state.
    expect(state().token.lastLoginInfo).toEqual({});
  });

  describe('whom somebody refuses', () => {
    const REFUSAL = { status: 404, body: { message: 'Unknown session' } };
    const playAsGuest = async () => {
      press('onGuestActivate');
      await settled();
    };
    const closeNotice = async () => {
      await waitFor(() => expect(app.notice()).toContain('Something went wrong'));
      await choose('OK');
    };
    const acceptTerms = async () => {
      await waitFor(() => expect(app.hook.current.isVisible).toBe(true));
      press('setTerms', 'onSubmit');
      await waitFor(() => expect(state().token.token).not.toBe(''));
    };

    test.each([
      ["by a 401 that may be a gateway's", { status: 401, body: 'Unauthorized' }],
      ['in words of its own', REFUSAL],
      ['with a page', { status: 403, body: '<html>Forbidden</html>' }],
      ['with status 200', { status: 200, body: { message: 'Unknown session' } }],
    ])('%s stays saved, and after the second press a new guest can play', async (_how, refusal) => {
      const { userRestartToken } = state().token.lastLoginInfo;
      // Three refusals cover the whole path: the first press, the second press, and the last check
      // after the terms are submitted. Only then is a new guest created.
      await app.answer(Endpoints.RESTART_SESSION, { ...refusal, times: 3 });
      await playAsGuest();
      expect(app.hook.current.isVisible).toBe(false);
      await closeNotice();
      await playAsGuest();
      await acceptTerms();
      expect(state().playerInfo.playerId).not.toBe(player.playerId);
      // The refused guest moves to `formerGuests` with the restart token, so a later attempt can
      // still resume that account.
      expect(state().token.formerGuests).toMatchObject([{ playerId: player.playerId, userRestartToken }]);
    });

    test('is asked for once more before a new guest takes the place', async () => {
      // Only the two presses are refused. The check after the terms gets a real answer, so the
      // saved guest is resumed and no second guest login is sent.
      await app.answer(Endpoints.RESTART_SESSION, { ...REFUSAL, times: 2 });
      await playAsGuest();
      await closeNotice();
      await playAsGuest();
      await acceptTerms();
      expect(state().playerInfo.playerId).toBe(player.playerId);
      expect(await app.sent(Endpoints.GUEST_LOGIN)).toHaveLength(1);
    });

    // The memory of an unclear press is kept per player. After the member has played, the next
    // press counts as a first one again: it shows the notice instead of the terms, and uses up the
    // second refusal. The third request then succeeds.
    test('is asked for anew by the first press after somebody else has played', async () => {
      await app.answer(Endpoints.RESTART_SESSION, { ...REFUSAL, times: 2 });
      await playAsGuest();
      await closeNotice();
      await playAsMember();
      await playAsGuest();
      expect(app.hook.current.isVisible).toBe(false);
      await closeNotice();
      await playAsGuest();
      await waitFor(() => expect(state().playerInfo.playerId).toBe(player.playerId));
    });
  });

  test('becomes a new guest only when the server no longer knows the session', async () => {
    // Here the server itself refuses the restart, which is a clear answer: the terms open at the
    // first press, without a notice, and the record is removed.
    await app.operate('POST', `sessions/${player.playerId}/expire`, { restart: 'refuse' });
    press('onGuestActivate');
    await waitFor(() => expect(app.hook.current.isVisible).toBe(true));
    expect(state().token.lastLoginInfo).toEqual({});
    expect(app.notice()).toBeUndefined();
  });
});

describe('Facebook', () => {
  const start = async (answer: string) => {
    press('onFacebookActivate', 'setTerms', 'onSubmit');
    expect(app.hook.current.isLoading).toBe(true);
    await choose(answer);
  };

  test('signs a player in with who led there', async () => {
    act(() => void app.store.dispatch(setInviteLink('friend')));
    await start('Continue as Ada');
    await inLobby();
    expect(await app.sent(Endpoints.LOGIN)).toMatchObject([
      { token: 'test-user:facebook:Ada', userID: 'Ada', login_type: 'facebook', inviteLinkId: 'friend' },
    ]);
    // The Facebook token is stored after the accepted login, and the progress flag is back to
    // false.
    expect(state()).toMatchObject({
      fbToken: { fb_token: 'test-user:facebook:Ada' },
      loginProgressState: { facebookLoginInProgress: false },
    });
  });

  test('declined, it asks for the address and tries again without the terms', async () => {
    await start('Decline the e-mail');
    await settled();
    expect(app.hook.current.error).toMatchObject({
      type: 'FACEBOOK',
      title: 'Share email',
      button: 'RETRY',
      message: expect.stringContaining('You must share your email address'),
    });
    // Answering the error with RETRY starts Facebook again directly; the dialog with the terms
    // stays closed because they were accepted for this service.
    press('answerError');
    expect(app.hook.current).toMatchObject({ error: undefined, isVisible: false });
    await choose('Cancel');
    await settled();
    // Switching to Google asks for the terms anew, with nothing accepted yet.
    press('closeError', 'onGoogleActivate');
    expect(app.hook.current).toMatchObject({ error: undefined, isVisible: true, terms: false });
    // Neither the declined address nor the cancelled dialog may reach the login endpoint.
    expect(await app.sent(Endpoints.LOGIN)).toEqual([]);
  });

  test('from a blocked country, it shows the words of the server', async () => {
    await app.operate('PUT', 'settings', { blockedCountry: 'Austria' });
    await start('Continue as Ada');
    await settled();
    const message = 'Players from Austria cannot play here.';
    // The type is that of the blocked country instead of `FACEBOOK`, and the button is OK, since
    // this error offers no retry.
    expect(app.hook.current.error).toEqual({ type: 'COUNTRY_BLOCKED', title: ' ', message, button: 'OK' });
    expect(app.errors()).toMatchObject([{ code: 10 }]);
  });
});

test('a device without Google services says so', async () => {
  press('onGoogleActivate', 'setTerms', 'onSubmit');
  await choose('Services missing');
  await settled();
  expect(app.hook.current.error?.message).toBe('Play Services are not available or outdated.');
});

test('the words of a refused sign-on show once, and only when the app itself has set them', async () => {
  // Without a message in the route's parameters there is no error; the navigation below supplies
  // one through `sm`.
  expect(app.hook.current.error).toBeUndefined();
  app.navigate(Routes.Login);
  app.navigate(Routes.Start, { sm: 'Your club membership has ended.' });
  expect(app.hook.current.error).toMatchObject({
    title: 'Unable to log in',
    message: 'Your club membership has ended.',
  });
  press('closeError');
  expect(app.hook.current.error).toBeUndefined();
  app.navigate(Routes.Start, { sm: '' });
  expect(app.hook.current.error?.message).toBe('Login failed. Please contact support');
});

test('logging in leaves a loyalty card alone that was to be linked', () => {
  // The leftover intent is what would otherwise send the player to the card linking screen after
  // the login.
  act(() => void app.store.dispatch(setAuthCallbackIntent('link')));
  press('onAccountActivate');
  expect(state().callbackIntent.auth).toBe('');
  expect(app.route()?.name).toBe(Routes.Login);
});
