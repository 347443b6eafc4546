/*
 * Signs a guest out while the answer to an account link is still on its way, then lets the answer
 * in. The late reply must not sign the player in again, neither at once nor when the account is
 * restored. After that the guest button must lead to the notice about the linked account, not to a
 * new guest.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Endpoints } from '#/shared/endpoints';
import { TestIds } from '#/shared/testIds';
import { enterAsGuest, press, whenGone } from './support/openApp';

const MEMBER = { email: 'ada@example.com', password: 'secret-1' };

const pressId = (id: string) => press(screen.findByTestId(id));
const pressLast = async (label: string) => press((await screen.findAllByLabelText(label)).at(-1)!);

test('who signs out before the link is answered stays out, and has to log in', async () => {
  const app = await enterAsGuest();
  const { store } = await import('#/state/store');
  const { restoreAccount } = await import('#/features/start/public');

  // The back-end links the account, but the reply waits.
  const reach = globalThis.fetch;
  let release: (() => void) | undefined;
  // The real request is finished before the wait begins, so the server has made the link while the
  // phone still knows nothing of it. Other addresses pass straight through.
  globalThis.fetch = async (address, request) => {
    const reply = await reach(address, request);
    if ((address as string).includes(Endpoints.LINK_GUEST_ACCOUNT_EMAIL))
      await new Promise<void>((resolve) => (release = resolve));
    return reply;
  };
  await press(screen.findByLabelText('Settings'));
  await press(screen.findByText('Account'));
  await press(screen.findByLabelText('E-mail'));
  fireEvent.changeText(await screen.findByTestId(TestIds.EMAIL_INPUT), MEMBER.email);
  fireEvent.changeText(await screen.findByTestId(TestIds.PASSWORD_INPUT), MEMBER.password);
  await pressId(TestIds.LOGIN_FORM_BUTTON);
  // `release` is set only when the reply has come in, so from here on the link exists on the
  // server.
  await waitFor(() => expect(release).toBeDefined());
  await pressLast('Close');
  await whenGone(TestIds.EMAIL_INPUT);
  await press(screen.findByLabelText('Back'));
  await pressId(TestIds.SETTINGS_SIGN_OUT_BUTTON);
  await pressId(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON);
  await screen.findByTestId(TestIds.LOGIN_GUEST_BUTTON);
  release?.();
  await waitFor(() => expect(app.isIdle()).toBe(true));
  // An idle app may still be working on the last reply. The half second gives a late token time to
  // show up before the check.
  await new Promise((resolve) => setTimeout(resolve, 500));

  // As at the next start.
  await restoreAccount(Promise.resolve());
  expect(store.getState().token.token).toBe('');
  await pressId(TestIds.LOGIN_GUEST_BUTTON);
  await screen.findByText(`Your account is now linked!\n${MEMBER.email}`);
  // The notice about the link must not come with a sign-in, and the single player below shows that
  // no new guest was made either.
  expect(store.getState().token.token).toBe('');
  expect(await app.operate('GET', 'players')).toHaveLength(1);
  expect(app.complaints()).toEqual([]);
});
