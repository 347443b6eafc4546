/*
 * Checks that cancelling during a password reset request wins over the reply that arrives later.
 */
import { act, waitFor } from '@testing-library/react';
import { openTestScreen } from '#/app/navigation/testScreen';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { useForgotPassword } from './useForgotPassword';

test('a reply that comes after "Cancel" leaves the player at the login', async () => {
  const app = await openTestScreen(useForgotPassword, Routes.ForgotPassword);
  const email = 'ada@test.example';
  await app.post(Endpoints.CREATE_USER, { email, password: 'my-secret' });
  await app.answer(Endpoints.FORGOT_PASSWORD, { delayMs: 300 });
  const { handleSubmit, handleCancel } = app.hook.current;
  let submit = Promise.resolve();
  // The promise is kept instead of awaited, because Cancel has to come while the request is still
  // running.
  act(() => void (submit = handleSubmit({ email })));
  // Makes sure that the request has gone out; the delayed reply then leaves time to cancel. A
  // successful reply would otherwise lead to the start screen.
  await waitFor(async () => expect(await app.sent(Endpoints.FORGOT_PASSWORD)).toMatchObject([{ email }]));
  act(handleCancel);
  await act(() => submit);
  expect(app.route()?.name).toBe(Routes.Login);
  await app.close();
});
