/*
 * Renders the row of link buttons with a fresh store and presses them as a guest would, while a
 * mock listens on the app's event bus. Both tests compare the whole list of calls, so a doubled
 * event fails them just as a missing one does. Neither gets as far as a link request: the first
 * stops at a password that the form turns down, the second at a mocked Google sign-in.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { makeStore } from '#/app/store/store';
import { socialSignIn } from '#/platform/socialSignIn';
import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { DefaultLinkGuestAccount } from './LinkGuestAccount';

test('a command of the server hears which way the guest has chosen, once', () => {
  const listener = jest.fn();
  AppEventBus.on(EVENT_EMITTER_TYPE.ACTION_COMMANDS, listener);
  const command = { modalType: 'SAVE_YOUR_PROGRESS', onDisplayAction: { actionType: 'NONE' } };
  render(
    <Provider store={makeStore()}>
      <DefaultLinkGuestAccount isActionCommand {...command} />
    </Provider>,
  );
  expect(screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'))).toEqual([
    'Facebook',
    'E-mail',
    'Google',
  ]);

  fireEvent.click(screen.getByRole('button', { name: 'E-mail' }));
  fireEvent.change(screen.getByLabelText('Email'), { target: { value: 'ada@example.com' } });
  fireEvent.change(screen.getByLabelText('Password'), { target: { value: 'secre ' } });
  expect(screen.getByRole('alert').textContent).toBe('Your password must be at least 6 characters long.');
  // The password problem blocks this submit, so the one call expected below comes from the press
  // on E-mail.
  fireEvent.click(screen.getByRole('button', { name: 'LOG IN' }));
  expect(listener.mock.calls).toEqual([
    [{ actionType: 'SUBMIT_EVENT_REQUEST', data: { event: 'SIGN_IN_EMAIL_APP_MODAL', ...command } }],
  ]);
});

test('trying again is told like the first press', async () => {
  // A problem in place of a user becomes a THIRD_PARTY_ERROR in the hook, which gives the dialog
  // its Try Again button.
  jest.spyOn(socialSignIn, 'google').mockResolvedValue({ problem: 'failed' });
  const listener = jest.fn();
  AppEventBus.on(EVENT_EMITTER_TYPE.ACTION_COMMANDS, listener);
  render(
    <Provider store={makeStore()}>
      <DefaultLinkGuestAccount isActionCommand />
    </Provider>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Google' }));
  const tryAgain = await screen.findByRole('button', { name: 'Try Again' });
  await act(async () => fireEvent.click(tryAgain));
  // For arrays toMatchObject also compares the length: exactly two calls, one for each press.
  expect(listener.mock.calls).toMatchObject([1, 2].map(() => [{ data: { event: 'SIGN_IN_GOOGLE_APP_MODAL' } }]));
});
