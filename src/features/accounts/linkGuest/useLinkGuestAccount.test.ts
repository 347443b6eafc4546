/** @jest-environment-options {"url": "http://localhost/?device=ios-phone"} */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { openTestScreen, type TestScreen } from '#/app/navigation/testScreen';
import { secrets } from '#/platform/secrets';
import { changeStoredCredential, readStoredCredential } from '#/services/session/storedCredential';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { useLinkGuestAccount } from './useLinkGuestAccount';

/**
 * The real function, kept because one test replaces it and afterEach has to put it back even when
 * that test fails.
 */
const write = secrets.set;
let app: TestScreen<ReturnType<typeof useLinkGuestAccount>>;
beforeEach(async () => {
  // Cleared before the app opens, so that nothing stored by one test, such as appleKnows:Ben,
  // reaches the next.
  localStorage.clear();
  app = await openTestScreen(useLinkGuestAccount, Routes.Lobby);
  await app.signIn();
  // userToken and appleId are there to show that linking changes the stored record and does not
  // replace it.
  await changeStoredCredential(() => ({ loginMethod: 'guest', userToken: 'kept', appleId: 'a@test.example' }));
});
afterEach(async () => {
  secrets.set = write;
  await app.close();
});

/**
 * Navigating to the start screen is the last step of a successful link, so the state can be
 * checked after it.
 */
const atStart = () => waitFor(() => expect(app.route()?.name).toBe(Routes.Start));
const toEmail = (password = 'secret1') =>
  act(async () => {
    // Both calls come from the same render and start together, before isLoading could disable a
    // button. The guard in linkOnce has to stop the second.
    const { linkToEmail } = app.hook.current;
    await Promise.all([linkToEmail('ada@test.example', password), linkToEmail('ada@test.example', password)]);
  });

test('an e-mail address is linked once, and the app goes on as a member', async () => {
  await toEmail();
  await atStart();
  const [body, ...more] = await app.sent(Endpoints.LINK_GUEST_ACCOUNT_EMAIL);
  expect(more).toEqual([]);
  expect(body).toMatchObject({ email: 'ada@test.example', password: 'secret1' });
  // The query takes loginMethod out of the body and uses it to choose the endpoint.
  expect(body).not.toHaveProperty('platform');
  expect(body).not.toHaveProperty('loginMethod');
  expect(app.store.getState().token.lastLoginInfo.loginMethod).toBe('member');
  const record = { loginMethod: 'member', userToken: 'kept', appleId: 'a@test.example' };
  expect(await readStoredCredential()).toEqual(record);
});

test('a refusal in a reply that came through well leaves the guest a guest', async () => {
  // Five characters. The hook is called directly, without the form's own check, so this refusal is
  // the server's.
  await toEmail('short');
  const error = 'Your password must be at least 6 characters long.';
  expect(app.hook.current).toMatchObject({ isLoading: false, linkError: { error, type: 'SERVER_ERROR' } });
  expect(app.route()?.name).toBe(Routes.Lobby);
  expect(await readStoredCredential()).toMatchObject({ loginMethod: 'guest' });
  expect(app.errors()).toMatchObject([{ code: 42 }]);
});

test('a secure store that takes nothing does not hold the linked player back', async () => {
  // The failing write is caught and logged in enterAsLinkedPlayer, which then carries on to the
  // start screen.
  secrets.set = () => Promise.reject(new Error('locked'));
  await toEmail();
  await atStart();
  expect(app.errors()).toMatchObject([{ error: 'locked' }]);
});

test('an outside service is asked, and may be asked again', async () => {
  const press = async (answer: string) => {
    // Not awaited, because the promise stays open until one of the service's answers is clicked
    // below.
    act(() => void app.hook.current.linkToService('apple'));
    fireEvent.click(await screen.findByText(answer));
  };
  await press('Cancel');
  await waitFor(() => expect(app.hook.current.linkError).toMatchObject({ type: 'THIRD_PARTY_ERROR' }));
  // With this set, the request is expected to carry empty names: ASK.apple replaces a missing name
  // with an empty string.
  localStorage.setItem('appleKnows:Ben', 'yes');
  await press('Continue as Ben');
  await atStart();
  // A single body, so the cancelled attempt sent nothing to the server.
  expect(await app.sent(Endpoints.LINK_GUEST_ACCOUNT_APPLE)).toMatchObject([
    { identity_token: 'test-user:apple:Ben', first_name: '', last_name: '' },
  ]);
});
