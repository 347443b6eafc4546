/** @jest-environment-options {"url": "http://localhost/sso-callback?code=a%20b"} */
import { waitFor } from '@testing-library/react';
import { openTestScreen } from '#/app/navigation/testScreen';
import { signInOnce } from '#/features/accounts/signInOnce';
import { useStart } from '#/features/accounts/start/useStart';
import { pageAddress } from '#/platform/pageAddress';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';

test("a sign-on code counts for an hour, in a tab that has left for one: in a sent link it is the sender's", () => {
  // The page was opened with a code in its URL, but this tab has not left for the sign-on page
  // yet, so the code is withheld.
  expect(pageAddress.read()).toEqual({});
  // A fragment, which needs no loading.
  pageAddress.leaveFor?.(`${window.location.href}#`);
  // Decoding turns `%20` into a space here. `readSignOnCode` later makes it a plus, which is why
  // `a+b` is sent in the next test.
  expect(pageAddress.read()).toEqual({ code: 'a b' });
  const now = Date.now();
  // One millisecond more than an hour, which is 3,600,000 milliseconds.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 3_600_001);
  expect(pageAddress.read()).toEqual({});
  clock.mockRestore();
});

test('the sign-on page sends a player back to the start screen, which signs in with the code once', async () => {
  queryParamProxy.init();
  const app = await openTestScreen(useStart);
  expect(app.hook.current.isLoading).toBe(true);
  // The server refuses `a+b`, so the first exchange ends in an error on the start screen.
  await waitFor(() => expect(app.hook.current.error).toMatchObject({ message: expect.stringContaining('no longer') }));
  expect(app.hook.current.isLoading).toBe(false);
  expect(window.location.href).toBe('http://localhost/');

  // Leaving the start screen and coming back makes it look for a code again, this time under the
  // other parameter name.
  app.navigate(Routes.Login);
  await app.answer(Endpoints.SSO_LOGIN, { body: { success: true, sessionId: 's', playerId: '7' } });
  queryParamProxy.setQueryParams({ sso_token: 'token' });
  app.navigate(Routes.Start);
  await waitFor(() => expect(app.route()?.name).toBe(Routes.Lobby));
  expect(await app.sent(Endpoints.SSO_LOGIN)).toMatchObject([
    { tokenValue: 'a+b', tokenType: 'authCode' },
    { tokenValue: 'token', tokenType: 'ssoToken' },
  ]);

  // The player is signed in by now, so the code is removed from the parameters but not exchanged,
  // and the count stays at two.
  queryParamProxy.setQueryParams({ code: 'of somebody else' });
  app.navigate(Routes.Start);
  await waitFor(() => expect(queryParamProxy.findParam('code')).toBeUndefined());
  expect(await app.sent(Endpoints.SSO_LOGIN)).toHaveLength(2);
  await app.close();
});

test('a code that arrives while a stored session is being tried waits, and is used when that fails', async () => {
  let giveUp = () => {};
  // Occupies `signInOnce` until `giveUp` is called, in place of a restart of the stored session.
  // It leaves no session token behind, so the waiting code is still needed afterwards.
  void signInOnce(() => new Promise<void>((resolve) => (giveUp = resolve)));
  queryParamProxy.setQueryParams({ code: 'late' });
  const app = await openTestScreen(useStart);
  await app.answer(Endpoints.SSO_LOGIN, { body: { success: true, sessionId: 's', playerId: '7' } });
  // The exchange is still waiting for the running sign-in to end.
  expect(await app.sent(Endpoints.SSO_LOGIN)).toEqual([]);
  giveUp();
  await waitFor(() => expect(app.route()?.name).toBe(Routes.Lobby));
  await app.close();
});
