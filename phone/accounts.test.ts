/*
 * Takes one guest through sign-outs, member logins, refused sessions and a blocked country, and
 * checks each time that the same account comes back. The first test enters the app and keeps it in
 * a shared variable; the later ones carry on from the lobby where the previous one ended, so they
 * depend on the order and cannot run alone. Faults and settings are placed in the back-end through
 * the app's operate function, and player ids from the store tell the accounts apart.
 */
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

let app: Awaited<ReturnType<typeof enterAsGuest>>;

test("a guest's account outlives an update and a member's visits, from the start screen and from the identity check", async () => {
  app = await enterAsGuest();
  await app.operate('PATCH', `players/${app.playerId}`, { coins: COINS });
  const body = JSON.stringify({ ...MEMBER, userStatus: 'new', firstname: 'Ada', lastname: 'Byron' });
  // The member is created directly at the back-end, so the app on the phone knows nothing of this
  // account until somebody logs in.
  await fetch(app.home + Endpoints.CREATE_USER, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body,
  });
  // Imported here because a static import would load the store before the guest has entered.
  const { store } = await import('#/state/store');
  const { openPopup } = await import('#/services/navigation/openPopup');
  // A member is recognised only by having another id than the guest. The id and the lobby are
  // awaited together, since either may change first.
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

  // The second way to a member's login starts while the guest is still playing, not from the start
  // screen.
  openPopup('UpgradeAccountFlow');
  await press(screen.findByText(/CLICK HERE/i));
  await logIn();
  await inLobbyAs(false);
  await signOut();
  await pressId(TestIds.LOGIN_GUEST_BUTTON);
  await inLobbyAs(true);

  await waitFor(() => expect(store.getState().coin.value).toBe(COINS));
  // The guest and Ada: no return has created a third account.
  expect(await app.operate('GET', 'players')).toHaveLength(2);
  expect(app.complaints()).toEqual([]);
});

test('and a gateway that refuses everybody for a while, even if a new guest has played since', async () => {
  const { store } = await import('#/state/store');
  const playerId = () => store.getState().playerInfo.playerId;
  // Refuses the given number of session restarts, dismisses the notice that follows, and enters
  // again by way of the terms.
  const playThroughRefusals = async (times: number) => {
    await signOut();
    await app.operate('POST', 'faults', { path: Endpoints.RESTART_SESSION, status: 401, body: 'Unauthorized', times });
    await pressId(TestIds.LOGIN_GUEST_BUTTON);
    await pressId(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON);
    await whenGone(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON);
    for (const id of [TestIds.LOGIN_GUEST_BUTTON, 'terms-modal-checkbox', TestIds.TERMS_MODAL_BUTTON])
      await pressId(id);
    await screen.findByLabelText('Pearl Hollow');
  };
  // It is gone once the terms are read.
  await playThroughRefusals(2);
  expect(playerId()).toBe(app.playerId);
  // One refusal more also meets the attempt made after the terms, and the app then creates a new
  // guest.
  await playThroughRefusals(3);
  const newGuest = playerId();
  expect(newGuest).not.toBe(app.playerId);

  await signOut();
  // With the newer guest's session expired and its restart refused, the same button has to lead
  // back to the first guest, so that account must have been kept beside the newer one.
  await app.operate('POST', `sessions/${newGuest}/expire`, { restart: 'refuse' });
  await pressId(TestIds.LOGIN_GUEST_BUTTON);
  await screen.findByLabelText('Pearl Hollow');
  expect(playerId()).toBe(app.playerId);
  expect(app.complaints()).toEqual([]);
});

test('and a journey to a country where nobody may play', async () => {
  const { store } = await import('#/state/store');
  // Read before signing out, as the account that has to return once the block is lifted.
  const { playerId } = store.getState().playerInfo;
  await signOut();
  const refusal = { error_code: 'GEO_BLOCK', message: 'Players from Austria cannot play here.' };
  const body = { success: false, ...refusal };
  // Three refusals outlast the terms, as in the test before. The blocked country is set as well
  // because the app may then try to create a new guest.
  await app.operate('POST', 'faults', { path: Endpoints.RESTART_SESSION, body, times: 3 });
  await app.operate('PUT', 'settings', { blockedCountry: 'Austria' });
  await pressId(TestIds.LOGIN_GUEST_BUTTON);
  await pressId(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON);
  await whenGone(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON);
  for (const id of [TestIds.LOGIN_GUEST_BUTTON, 'terms-modal-checkbox', TestIds.TERMS_MODAL_BUTTON]) await pressId(id);
  await screen.findByText(refusal.message);
  await pressId(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON);
  await whenGone(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON);

  await app.operate('PUT', 'settings', { blockedCountry: '' });
  await pressId(TestIds.LOGIN_GUEST_BUTTON);
  await screen.findByLabelText('Pearl Hollow');
  // The blocked attempts have neither dropped the stored guest nor put a new one in its place.
  expect(store.getState().playerInfo.playerId).toBe(playerId);
  expect(app.complaints()).toEqual([]);
});
