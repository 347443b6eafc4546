/*
 * Walks through the settings in one long session, first as a guest and then as a member, and ends
 * by deleting the account. The guest's part checks that signing out and in again keeps the same
 * player. For the member's part the test changes the server and the app's state directly instead
 * of logging in. Later steps build on earlier ones, and the server's list of players is the
 * measure at each stage.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { enterAsGuest, press } from './support/openApp';

test('a guest turns the music off, signs out and plays on as the same player, then as a member', async () => {
  const app = await enterAsGuest();
  const players = () => app.operate('GET', 'players');
  await press(screen.findByLabelText('Settings'));
  fireEvent(await screen.findByLabelText('Music'), 'valueChange', false);
  // The change reaches the server some time after the switch is moved, so the server is asked
  // until it shows it.
  await waitFor(async () => expect(await players()).toMatchObject([{ settings: { music: false } }]));
  for (const name of ['Account', 'Contact Support']) {
    await press(screen.findByText(name));
    await press(screen.findByLabelText('Back'));
  }

  const { TestIds } = await import('#/shared/testIds');
  for (const id of [
    TestIds.SETTINGS_SIGN_OUT_BUTTON,
    TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON,
    TestIds.LOGIN_GUEST_BUTTON,
  ])
    await press(screen.findByTestId(id));
  await screen.findByLabelText('Pearl Hollow');
  // The array must match in length too, so a second player created by the new guest login would
  // fail here.
  expect(await players()).toMatchObject([{ id: app.playerId }]);

  // As a member: the forms and the deletion warning.
  const { setCasinoIdStatus } = await import('#/state/playerInfo');
  const { setLastLoginInfo } = await import('#/state/session');
  const { store } = await import('#/state/store');
  const status = 'Digitally Verified';
  await app.operate('PATCH', `players/${app.playerId}`, { status, email: 'ada@example.com' });
  // The server already has this status, but the running app does not learn of it from the change
  // above. Its own state is set to agree.
  store.dispatch(setCasinoIdStatus(status));
  store.dispatch(setLastLoginInfo({ loginMethod: 'member' }));
  const pressText = async (text: string) => press((await screen.findAllByText(text)).at(-1)!);
  // Looks for the button inside the named field, since a search of the whole screen could meet the
  // buttons of other fields.
  const editButtonOf = async (field: string) => within(await screen.findByLabelText(field)).getByRole('button');

  await press(screen.findByLabelText('Settings'));
  await pressText('Contact Support');
  fireEvent.changeText(await screen.findByPlaceholderText('Message Title Here'), 'Coins');
  fireEvent.changeText(screen.getByPlaceholderText('Type your message here'), 'Where are they?');
  await pressText('SEND');
  await pressText('DONE');
  // The address is the one given to the player above, so the message was sent for the right
  // account.
  expect(await app.operate('GET', 'mails')).toMatchObject([{ to: 'ada@example.com', subject: 'Coins' }]);

  await pressText('Account');
  await press(editButtonOf('Email'));
  await screen.findByDisplayValue('ada@example.com');
  await press(screen.findByLabelText('Back'));
  await press(editButtonOf('Change Password'));
  await screen.findByLabelText('Confirm Password');
  await press(screen.findByLabelText('Back'));
  await pressText('DELETE ACCOUNT');
  await screen.findByText(/permanently lost/);
  // The phone's store does not answer. The deletion must not wait for it.
  const silent = () => new Promise<never>(() => {});
  // Replaces the functions on the mocked module itself, so they stay silent for the rest of this
  // file's run.
  Object.assign(jest.requireMock<object>('expo-iap'), {
    getAvailablePurchases: silent,
    getPendingTransactionsIOS: silent,
  });
  // A plain string must match the whole text, so this does not find the 'DELETE ACCOUNT' button.
  await pressText('DELETE');
  // iOS cannot close a window that is still fading in, and the server may answer sooner.
  const windows = screen.UNSAFE_getAllByType(Modal).filter(({ props }) => props.visible as boolean);
  // One entry means that one window is visible, and 'none' that it does not fade. A window without
  // an animation type counts as 'none'.
  expect(windows.map(({ props }) => (props.animationType ?? 'none') as string)).toEqual(['none']);
  await screen.findByTestId(TestIds.LOGIN_GUEST_BUTTON);
  expect(await players()).toEqual([]);
  expect(app.complaints()).toEqual([]);
});
