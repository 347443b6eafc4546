import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Endpoints } from '#/shared/endpoints';
import { TestIds } from '#/shared/testIds';
import { APP_ID, keychain } from './support/keychain';
import { enterAsGuest, press, whenGone } from './support/openApp';

const COINS = 555_555;
const MEMBER = { email: 'ada@example.com', password: 'secret-1' };

const pressId = (id: string) => press(screen.findByTestId(id));

const signOut = async () => {
  await press(screen.findByLabelText('Settings'));
  await pressId(TestIds.SETTINGS_SIGN_OUT_BUTTON);
  await pressId(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON);
  await screen.findByTestId(TestIds.LOGIN_GUEST_BUTTON);
};

const logIn = async () => {
  fireEvent.changeText(await screen.findByTestId(TestIds.EMAIL_INPUT), MEMBER.email);
  fireEvent.changeText(await screen.findByTestId(TestIds.PASSWORD_INPUT), MEMBER.password);
  await pressId(TestIds.LOGIN_FORM_BUTTON);
  await whenGone(TestIds.EMAIL_INPUT);
};

test("a guest's account outlives an update and a member's visits, from the start screen and from the identity check", async () => {
  const app = await enterAsGuest();
  await app.operate('PATCH', `players/${app.playerId}`, { coins: COINS });
  const body = JSON.stringify({ ...MEMBER, userStatus: 'new', firstname: 'Ada', lastname: 'Byron' });
  await fetch(app.home + Endpoints.CREATE_USER, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body,
  });
  const { store } = await import('#/state/store');
  const { openPopup } = await import('#/services/navigation/openPopup');
  const inLobbyAs = (isGuest: boolean) =>
    waitFor(() => {
      expect(store.getState().playerInfo.playerId === app.playerId).toBe(isGuest);
      expect(screen.queryByLabelText('Pearl Hollow')).toBeTruthy();
    });

  await signOut();
  const { entries } = keychain;
  const record = entries.get('credentialObject');
  // On iOS, earlier versions had it under the app's id. Android has none.
  if (record && entries.delete('credentialObject')) entries.set(APP_ID, record);
  await pressId(TestIds.LOGIN_GUEST_BUTTON);
  await inLobbyAs(true);

  await signOut();
  await pressId(TestIds.LOGIN_BUTTON);
  await logIn();
  await inLobbyAs(false);
  await signOut();
  await pressId(TestIds.LOGIN_GUEST_BUTTON);
  await inLobbyAs(true);

  openPopup('UpgradeAccountFlow');
  await press(screen.findByText(/CLICK HERE/i));
  await logIn();
  await inLobbyAs(false);
  await signOut();
  await pressId(TestIds.LOGIN_GUEST_BUTTON);
  await inLobbyAs(true);

  await waitFor(() => expect(store.getState().coin.value).toBe(COINS));
  expect(await app.operate('GET', 'players')).toHaveLength(2);
  expect(app.complaints()).toEqual([]);
});
