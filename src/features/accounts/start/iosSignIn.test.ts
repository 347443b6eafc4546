/** @jest-environment-options {"url": "http://localhost/?device=ios-phone"} */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { openTestScreen, type TestScreen } from '#/app/navigation/testScreen';
import { resumeSession } from '#/features/accounts/resumeSession';
import { secrets } from '#/platform/secrets';
import { changeStoredCredential, readStoredCredential } from '#/services/session/storedCredential';
import { Endpoints } from '#/shared/endpoints';
import { clearToken } from '#/state/session';
import { useStart } from './useStart';

let app: TestScreen<ReturnType<typeof useStart>>;
// The storage is cleared before the app opens, because both the stored credential and the
// `appleKnows:` marks that a test sets would otherwise carry over into the next test.
beforeEach(async () => {
  localStorage.clear();
  app = await openTestScreen(useStart);
});
afterEach(() => app.close());

/**
 * Looks the action up in the latest render at the moment of the press, so a press made after a
 * state change uses the current callback.
 */
const press = (name: 'onGuestActivate' | 'onAppleActivate' | 'setTerms' | 'onSubmit') =>
  act(() => app.hook.current[name]());
const isSignedIn = () => waitFor(() => expect(app.store.getState().token.token).not.toBe(''));

/**
 * Signs in as the named Apple user, signs out again and returns the body of the last login
 * request. The terms are submitted only if their dialog has opened, so a test can call this
 * several times in a row.
 */
const signInWithApple = async (name: string) => {
  press('onAppleActivate');
  if (app.hook.current.isVisible) {
    press('setTerms');
    press('onSubmit');
  }
  fireEvent.click(await screen.findByText(`Continue as ${name}`));
  await isSignedIn();
  act(() => void app.store.dispatch(clearToken()));
  return (await app.sent(Endpoints.LOGIN)).at(-1);
};

test("Apple's later sign-ins have the address of that user, and an empty name", async () => {
  await changeStoredCredential(() => ({ userToken: 'guest', loginMethod: 'guest' }));
  expect(await signInWithApple('Ada')).toMatchObject({ email: 'ada@test.example', first_name: 'Ada' });
  expect(await signInWithApple('Ada')).toMatchObject({ email: 'ada@test.example', first_name: '', last_name: '' });
  // `appleEmail` spreads the stored record before it adds the address and the Apple user, so the
  // saved guest must survive an Apple sign-in.
  expect(await readStoredCredential()).toMatchObject({ userToken: 'guest', loginMethod: 'guest' });

  // Apple has already shared Ben's e-mail address once on this device.
  localStorage.setItem('appleKnows:Ben', 'yes');
  // Ben's sign-in brings no address, and the stored `appleUser` is Ada's, so `appleEmail` must
  // give nothing rather than send Ada's address under Ben's name.
  expect(await signInWithApple('Ben')).not.toHaveProperty('email');
});

// The record has an `appleId` but no `appleUser`, so it cannot be matched to a user, and
// `appleEmail` accepts it for whoever signs in.
test('an address that an earlier version has kept is still used', async () => {
  await changeStoredCredential(() => ({ appleId: 'old@test.example' }));
  localStorage.setItem('appleKnows:Ada', 'yes');
  expect(await signInWithApple('Ada')).toMatchObject({ email: 'old@test.example' });
});

describe('a guest', () => {
  // Leaves a signed-out guest on the device: the session is gone from the state, while the secure
  // store holds the tokens to resume it. On iOS `findGuests` takes the last player from that
  // store, not from `lastLoginInfo`.
  const leave = async (logout: string) => {
    const { sessionId: userToken, restartToken: userRestartToken, playerId } = await app.signIn();
    act(() => void app.store.dispatch(clearToken()));
    const record = { loginMethod: 'guest', userToken, userRestartToken, playerId, logout, appleId: 'a@test.example' };
    await changeStoredCredential(() => record);
    return record;
  };

  test('who has signed out is resumed from the secure store, as soon as the server is back', async () => {
    const record = await leave('true');
    app.cutLine(true);
    press('onGuestActivate');
    await waitFor(() => expect(app.notice()).toContain('Something went wrong'));
    // A failed attempt must not change the record, since the next press needs the same tokens.
    expect(await readStoredCredential()).toEqual(record);
    app.cutLine(false);
    press('onGuestActivate');
    await isSignedIn();
    expect(app.store.getState().playerInfo.playerId).toBe(record.playerId);
  });

  test('whom the server has forgotten leaves no tokens behind, but the address for Apple', async () => {
    const { playerId } = await leave('true');
    await app.operate('POST', `sessions/${playerId}/expire`, { restart: 'refuse' });
    press('onGuestActivate');
    await waitFor(() => expect(app.hook.current.isVisible).toBe(true));
    // Only what belongs to the guest's session is reset to null. `appleId` has to stay, because
    // Apple will not send the address again.
    const nobody = { userToken: null, userRestartToken: null, playerId: null, casinoId: null, loginMethod: null };
    expect(await readStoredCredential()).toEqual({ ...nobody, logout: 'true', appleId: 'a@test.example' });
  });

  test('whom the start of the app could not reach is resumed: no new guest takes the place', async () => {
    const record = await leave('false');
    app.cutLine(true);
    // Calls `resumeSession` directly, in place of the attempt at the start of the app, and with
    // the line cut.
    expect(await act(() => resumeSession(record))).toBe('unreachable');
    app.cutLine(false);
    press('onGuestActivate');
    await isSignedIn();
    expect(app.store.getState().playerInfo.playerId).toBe(record.playerId);
  });

  test('is resumed also when the secure store has not taken the sign-out', async () => {
    const { playerId } = await leave('false');
    press('onGuestActivate');
    await isSignedIn();
    expect(app.store.getState().playerInfo.playerId).toBe(playerId);
  });

  test('tries again when the secure store cannot be read, and can then play as a new guest, at no cost to the saved one', async () => {
    const record = await leave('true');
    const read = secrets.get;
    // Reading now rejects, which `resumeGuest` counts as unclear: the first press gives the
    // notice, the second opens the terms, and submitting them asks once more before the new
    // account is made.
    secrets.get = () => Promise.reject(new Error('locked'));
    press('onGuestActivate');
    await waitFor(() => expect(app.notice()).toContain('Something went wrong'));
    expect(app.hook.current.isVisible).toBe(false);
    press('onGuestActivate');
    await waitFor(() => expect(app.hook.current.isVisible).toBe(true));
    press('setTerms');
    press('onSubmit');
    await isSignedIn();
    // One guest login comes from `app.signIn` in `leave`, the other from the new guest.
    expect(await app.sent(Endpoints.GUEST_LOGIN)).toHaveLength(2);
    // The real reader has to be back before the next line can read the record.
    secrets.get = read;
    expect(await readStoredCredential()).toEqual(record);
  });
});
