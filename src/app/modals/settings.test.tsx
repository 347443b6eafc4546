/*
 * Drives the settings popup through `ModalHost` and compares what the store holds, what the test
 * server received and which events were reported. A test starts with a newly signed-in guest who
 * has both sounds on, and `becomeMember` upgrades that guest where an account is needed. Faults
 * are set before the popup is opened, so that its requests already meet them. `open` then chooses
 * the screen through the query parameters, and `press`, `type` and `flip` act on what is drawn.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { queryApis } from '#/app/store/queryApis';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { PurchaseProvider } from '#/features/shop/public';
import { AppInterface } from '#/features/start/public';
import { device } from '#/platform/device';
import { socialSignIn } from '#/platform/socialSignIn';
import { SoundManager } from '#/services/audio/soundManager';
import { apiPost } from '#/services/http/requestHelper';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Endpoints } from '#/shared/endpoints';
import { addNotif } from '#/state/notifications';
import { onboardingSeen, setTutorialPlayer } from '#/state/onboarding';
import {
  setCasinoId,
  setCasinoIdStatus,
  setIsDevUser,
  setKYCStatus,
  setPlayerId,
  setSoundSettings,
} from '#/state/playerInfo';
import { setUserResponse } from '#/state/rateTheApp';
import { setFBToken, setLastLoginInfo } from '#/state/session';
import { ModalHost } from './ModalHost';

const HELP_DESK = '/help/api/v2/requests.json';
/**
 * `becomeMember` gives the guest these credentials, and `logIn` later shows whether the server
 * still accepts them.
 */
const ADA = { email: 'ada@example.com', password: 'secret-1' };
/**
 * Testing Library gives up after one second by default, which is short for a lazily loaded popup
 * and delayed answers.
 */
const SLOW = { timeout: 20_000 };

let client: TestClient;
let login: Awaited<ReturnType<TestClient['signIn']>>;

const state = () => client.store.getState();
/**
 * `forEach` returns nothing, so `act` stays synchronous and callers need not await it.
 */
const dispatch = (...actions: { type: string }[]) =>
  act(() => actions.forEach((action) => client.store.dispatch(action)));
const see = (text: string | RegExp) => screen.findAllByText(text, {}, SLOW);
/**
 * Of several elements with this text the last in document order is clicked. A string has to match
 * the whole text, so 'DELETE' does not find 'DELETE ACCOUNT'.
 */
const press = async (name: string) => fireEvent.click((await see(name)).at(-1)!);
/**
 * Sets the whole value in one event, so a field that is already filled need not be cleared first.
 */
const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label, {}, SLOW), { target: { value } });
/**
 * Resolves once the click is sent, not when the setting has changed, so tests wait for the outcome
 * themselves.
 */
const flip = async (name: string) => fireEvent.click(await screen.findByRole('switch', { name }, SLOW));
/**
 * The tests count on one fault spoiling one request: after a single call for the help desk it
 * answers 500 and then 201.
 */
const fault = (path: string, how: object) => client.operate('POST', 'faults', { path, ...how });
const sent = async (path: string) => (await client.requests()).filter((request) => request.path === path);
/**
 * Gives the payloads of one type of event, so an empty list means that none was reported.
 */
const told = (name: string) => client.events.filter((event) => event.type === name).map(({ payload }) => payload);
/**
 * `ss` names a screen inside the popup, such as 'account'. Without it the popup starts with the
 * sound switches and SIGN OUT.
 */
const open = (ss?: string) => act(async () => queryParamProxy.setQueryParams({ m: 'SettingsScreen', ss }));
/**
 * Asks the server directly, past the screens, so the answer does not depend on what the app
 * believes.
 */
const logIn = async (body: typeof ADA) =>
  ((await apiPost({ endpoint: Endpoints.LOGIN, body })) as { success: boolean }).success;

/**
 * Needs the guest session from `beforeEach`. The link is made by a plain request, so the store is
 * told of the new status by hand afterwards.
 */
const becomeMember = async () => {
  await act(() => apiPost({ endpoint: Endpoints.LINK_GUEST_ACCOUNT_EMAIL, body: ADA }));
  dispatch(
    setCasinoIdStatus('Digitally Verified'),
    setLastLoginInfo({ loginMethod: 'member', userToken: login.sessionId }),
  );
};

// One test can chain several waits of up to 20 seconds, while Jest's own limit is five.
jest.setTimeout(60_000);

// The sign-in comes before the rendering because the store needs its player id, and `m` is cleared
// so that no popup of the previous test is drawn.
beforeEach(async () => {
  client = await openTestClient(...queryApis);
  login = await client.signIn();
  // No navigation container is rendered here, so a navigator that goes nowhere takes its place.
  NavigationService.setTopLevelNavigator({ navigate() {}, goBack() {}, getState: () => undefined });
  queryParamProxy.setQueryParams({ m: undefined });
  dispatch(
    setPlayerId(login.playerId),
    setCasinoIdStatus('Guest'),
    setSoundSettings({ soundEffects: true, music: true }),
  );
  render(
    <Provider store={client.store}>
      <NotificationProvider>
        <ModalHost />
      </NotificationProvider>
    </Provider>,
  );
});
afterEach(() => client.close());

test('a switch sends one request at a time, and its late answer leaves the other switch alone', async () => {
  await fault(Endpoints.TOGGLE_SOUND, { delayMs: 400 });
  await open();
  // The second press falls into the 400 ms wait and must be ignored. Sound Effects thus ends at
  // false after one request, and its late answer must not put Music back to true.
  for (const name of ['Sound Effects', 'Sound Effects', 'Music']) await flip(name);
  await waitFor(() => expect(state().playerInfo).toMatchObject({ soundEffects: false, music: false }), SLOW);
  expect(await sent(Endpoints.TOGGLE_SOUND)).toHaveLength(1);
  expect(told('SETTING_SOUND_EFFECTS_TOGGLE')).toEqual([{ status: 0 }]);
});

test('each switch changes its setting on the server at every press, and the start data say so', async () => {
  const settings = async () => JSON.stringify(await AppInterface.getSettings());
  await open();
  for (const control of await screen.findAllByRole<HTMLInputElement>('switch', {}, SLOW)) {
    const flipIt = async () => {
      // Read before the click, because `control` is the live element and changes with it.
      const { checked } = control;
      fireEvent.click(control);
      await waitFor(() => expect(control.checked).toBe(!checked), SLOW);
    };
    // Two presses must restore the first state, but they would also do so if neither reached the
    // server. The third press shows that a single one does change something.
    const first = await settings();
    await flipIt();
    await flipIt();
    expect(await settings()).toBe(first);
    await flipIt();
    expect(await settings()).not.toBe(first);
  }
});

test('a refusal moves no switch; a result without `success` does', async () => {
  await fault(Endpoints.TOGGLE_SOUND, { body: { 0: { success: false } } });
  // The delay lets the refusal of the other switch come first. Once the music has moved, the
  // unchanged sound effects are a result and not just an early look.
  await fault(Endpoints.TOGGLE_MUSIC, { body: { 0: {} }, delayMs: 100 });
  await open();
  await flip('Sound Effects');
  await flip('Music');
  await waitFor(() => expect(state().playerInfo.music).toBe(false), SLOW);
  expect([state().playerInfo.soundEffects, told('SETTING_SOUND_EFFECTS_TOGGLE')]).toEqual([true, []]);
});

describe('when a toggle request gets no reply', () => {
  // Replaces `fetch` until the first music toggle, which then fails for the app whether or not it
  // was passed on to the server.
  const loseToggle = (reachesServer: boolean) => {
    const reach = globalThis.fetch;
    globalThis.fetch = async (address, request) => {
      if (!(address as string).includes(Endpoints.TOGGLE_MUSIC)) return reach(address, request);
      // Put back before the failure, so later requests, including the next toggle, go through
      // normally.
      globalThis.fetch = reach;
      if (reachesServer) await reach(address, request);
      throw new TypeError('Network request failed');
    };
  };
  /** Resolves to the music setting in the app and on the server. */
  const flipMusic = async () => {
    // The call to `playMusic` is the sign that the press has been dealt with. Spying again returns
    // the same mock, so calls from an earlier press are cleared first.
    const playMusic = jest.spyOn(SoundManager, 'playMusic').mockClear();
    await flip('Music');
    await waitFor(() => expect(playMusic).toHaveBeenCalled(), SLOW);
    // A patch without changes serves as a way to read the player.
    const player = await client.operate('PATCH', `players/${login.playerId}`, {});
    return [state().playerInfo.music, player.json<{ settings: { music: boolean } }>().settings.music];
  };

  // Music starts as true. A request that arrived leaves false on both sides, and one that was lost
  // leaves true on both.
  test.each([true, false])('the switch follows the server (request arrived: %s)', async (hasArrived) => {
    loseToggle(hasArrived);
    await open();
    expect(await flipMusic()).toEqual([!hasArrived, !hasArrived]);
  });

  // The first press sets the server to false, but the app cannot learn this and stays at true. The
  // second must bring the app to false without turning the server back to true, and the third
  // moves both together.
  test('and the value cannot be read back, the next press does not undo the change', async () => {
    loseToggle(true);
    await fault(Endpoints.INIT_APP, { status: 500 });
    await open();
    expect(await flipMusic()).toEqual([true, false]);
    expect(await flipMusic()).toEqual([false, false]);
    expect(await flipMusic()).toEqual([true, true]);
  });
});

test('the switch for promotional mail moves at once, and back after a failure', async () => {
  await becomeMember();
  // The delay leaves time to see the switch on before the failure turns it off again.
  await fault(Endpoints.UPDATE_PLAYER_PROFILE, { status: 500, delayMs: 200 });
  await open('account');
  const isOn = () => screen.getByRole<HTMLInputElement>('switch').checked;
  await flip('Allow Promotional Emails');
  // Checked without waiting, since the switch must not wait for the server's answer.
  expect(isOn()).toBe(true);
  await waitFor(() => expect(isOn()).toBe(false), SLOW);
  await flip('Allow Promotional Emails');
  // The list must hold exactly one event, so the failed attempt may not have reported any.
  await waitFor(() => expect(told('SETTINGS_PROMO_EMAIL_TOGGLE')).toEqual([{ status: true }]), SLOW);
});

test('a guest without a login method keeps the tokens at sign-out', async () => {
  dispatch(setTutorialPlayer(login.playerId));
  await open();
  await press('SIGN OUT');
  await press('Leave');
  // The session token is emptied but the restart token stays, unlike for a member, whose
  // `lastLoginInfo` ends up empty.
  expect(state().token).toMatchObject({
    token: '',
    lastLoginInfo: { loginMethod: 'guest', logout: true, userRestartToken: login.restartToken },
  });
  expect(state().tutorial.playerId).toBe(login.playerId);
});

test("a member's sign-out leaves no tokens, identity or toast, also when Facebook fails", async () => {
  await becomeMember();
  // Throws at once instead of returning a rejected promise, and the rest of the sign-out has to
  // run all the same.
  const leave = jest.spyOn(socialSignIn, 'leaveFacebook').mockImplementation(() => {
    throw new Error('Not started.');
  });
  // Plants one trace each in the token, player and notification state, so that the empty values
  // expected below mean something.
  dispatch(setFBToken('fb'), setKYCStatus({ KYCInfo: { firstname: 'Ada' } }), addNotif({ message: 'Member 42' }));
  await open();
  await press('SIGN OUT');
  await press('Leave');
  const { token, playerInfo, notifications } = state();
  expect([token, playerInfo.KYCInfo, notifications.toasts]).toEqual([
    { token: '', lastLoginInfo: {}, formerGuests: [] },
    {},
    [],
  ]);
  expect([leave.mock.calls.length, queryParamProxy.findParam('m')]).toEqual([1, undefined]);
});

test.each([
  ['sign-out', undefined, ['SIGN OUT', 'Leave']],
  ['deletion', 'account', ['DELETE ACCOUNT', 'DELETE']],
])("after a member's %s no stored record names the account", async (_way, ss, [button, confirmation]) => {
  await becomeMember();
  const { playerId, restartToken } = login;
  // Puts the player's identifiers into several records. The entry of 'another' has to survive, and
  // so does the rating answer, though without the identifiers beside it.
  dispatch(
    setCasinoId('CARD-42'),
    setTutorialPlayer(playerId),
    onboardingSeen({ playerId, onboarding: 'favourites' }),
    onboardingSeen({ playerId: 'another', onboarding: 'favourites' }),
    setUserResponse({ response: 'no_thanks', restartToken, playerId, appVersion: '1' }),
  );
  await open(ss);
  await press(button!);
  await press(confirmation!);
  await waitFor(() => expect(state().token.token).toBe(''), SLOW);
  const { token, restart, playerInfo, tutorial, ftue, rateTheApp } = state();
  // Searching the joined text finds an identifier in any field of these slices. 'Verified' also
  // catches the status 'Digitally Verified'.
  const stored = JSON.stringify([token, restart, playerInfo, tutorial, ftue, rateTheApp]);
  expect([playerId, restartToken, 'CARD-42', 'Verified'].filter((name) => stored.includes(name))).toEqual([]);
  expect([ftue.onboardingsSeen, rateTheApp.userResponse.response?.response]).toEqual([
    { another: ['favourites'] },
    'no_thanks',
  ]);
});

// An answer of `null` counts as a refusal too, although its status is 200.
test.each([
  ['in words', { 0: { success: false, error: 'Not today.' } }],
  ['without a word', null],
])('a deletion that is refused %s deletes nothing', async (_how, body) => {
  await becomeMember();
  await fault(Endpoints.DELETE_PLAYER_ACCOUNT, { status: 200, body });
  await open('account');
  await press('DELETE ACCOUNT');
  await press('DELETE');
  // Waits for the client to settle first, so that a wrongly started clean-up would show in the
  // checks below.
  await act(client.settled);
  expect([state().token.token, await logIn(ADA)]).toEqual([login.sessionId, true]);
  await see('CONTACT');
});

test('what a player has paid for is delivered before the account is deleted', async () => {
  await becomeMember();
  const { playerId } = state().playerInfo;
  const [sku, packageId] = ['coins_1', 'coins-1'];
  const sale = (await client.operate('POST', `store/${device.uid}/buy`, { sku })).json<{ token: string }>();
  const record = { identifier: sale.token, playerId, sku, cpil_id: packageId, purchaseType: 'currency' };
  // Leaves a paid but unfinished purchase in storage, under the token of its sale, for
  // `PurchaseProvider` to find.
  localStorage.setItem('unfinishedTransactions', JSON.stringify({ [sale.token]: record }));
  await fault(Endpoints.FINISH_MOBILE_PURCHASE, { status: 500 });
  const lobby = render(
    <Provider store={client.store}>
      <PurchaseProvider>{null}</PurchaseProvider>
    </Provider>,
  );
  // The first attempt has to use up the fault before the deletion starts. Otherwise the failure
  // could hit the attempt that the deletion depends on.
  await waitFor(async () => expect(await sent(Endpoints.FINISH_MOBILE_PURCHASE)).toHaveLength(1), SLOW);
  await open('account');
  await press('DELETE ACCOUNT');
  await press('DELETE');
  await waitFor(() => expect(state().token.token).toBe(''), SLOW);
  expect((await client.operate('GET', 'purchases')).json()).toMatchObject([{ state: 'finished' }]);
  lobby.unmount();
});

test('a deleted account opens no more, and its address is free', async () => {
  await becomeMember();
  await fault(Endpoints.DELETE_PLAYER_ACCOUNT, { delayMs: 300 });
  await open('account');
  await press('DELETE ACCOUNT');
  await press('DELETE');
  // Pressed again during the 300 ms delay, which must not send a second deletion.
  await press('DELETE');
  await waitFor(() => expect(state().token).toEqual({ token: '', lastLoginInfo: {}, formerGuests: [] }), SLOW);
  expect(await sent(Endpoints.DELETE_PLAYER_ACCOUNT)).toHaveLength(1);
  expect(await logIn(ADA)).toBe(false);
  expect((await client.operate('PATCH', `players/${login.playerId}`, {})).statusCode).toBe(404);
  // A new guest takes the same address, which can only be linked if the deleted account no longer
  // holds it.
  await act(() => client.signIn());
  await becomeMember();
  expect(await logIn(ADA)).toBe(true);
});

// In the last case the two new passwords differ only in a capital letter, so the comparison has to
// respect case.
test.each([
  ['secret-1', 'better-2', 'Your password has been successfully changed!', true],
  ['wrong', 'better-2', 'Your current password is not right.', false],
  ['secret-1', 'Better-2', "Passwords don't match!", false],
])('the old password %s with the confirmation %s: %s', async (old, confirmation, words, isChanged) => {
  await becomeMember();
  await open('changePassword');
  await type('Current password', old);
  await type('New Password', 'better-2');
  await type('Confirm Password', confirmation);
  await press('UPDATE');
  await see(words);
  // Both passwords are tried, so exactly one of them may work after either outcome.
  expect([await logIn({ ...ADA, password: 'better-2' }), await logIn(ADA)]).toEqual([isChanged, !isChanged]);
});

test('a malformed address can be replaced, and the log-in and the account screen follow', async () => {
  await becomeMember();
  await client.operate('PATCH', `players/${login.playerId}`, { email: 'broken' });
  await open('updateEmail');
  // The loaded address has to be in the field before typing, or it could replace the new one.
  await screen.findByDisplayValue('broken', {}, SLOW);
  await type('New Email', 'new@example.com');
  await press('UPDATE');
  await press('DONE');
  await press('Account');
  await see('new@example.com');
  expect([await logIn({ ...ADA, email: 'new@example.com' }), await logIn(ADA)]).toEqual([true, false]);
});

test('a support message waits for the profile, outlives a failure, and is forgotten once sent', async () => {
  await becomeMember();
  // Holds back the profile so that the message can be sent before the address is known. The
  // request must still carry that address.
  await fault(Endpoints.GET_PLAYER_PROFILE, { delayMs: 500 });
  await fault(HELP_DESK, { status: 500 });
  await open('customerSupport');
  await type('Message Title Here', 'Coins');
  await type('Type your message here', 'Where are they?');
  await press('SEND');
  await press('DONE');
  await press('Contact Support');
  // After the failure the form is opened again and must still hold the text, so SEND can be
  // pressed without retyping.
  await screen.findByDisplayValue('Where are they?');
  await press('SEND');
  await see('We will get back to you within 48 hours.');

  const request = {
    requester: { email: ADA.email },
    subject: 'Coins',
    comment: { body: expect.stringContaining(`Where are they?\n\nPlayer ID: ${login.playerId}\n`) as string },
    custom_fields: [{ value: 'platform_android' }, { value: 'orvanta_account__account_upgrade' }],
  };
  // Both attempts must carry the same request, yet only the successful one may be reported as an
  // event.
  expect(await sent(HELP_DESK)).toMatchObject([
    { status: 500, body: { request } },
    { status: 201, body: { request } },
  ]);
  expect(told('USER_CONTACTED_SUPPORT')).toEqual([{ subject: 'Coins', body: 'Where are they?' }]);
  await press('DONE');
  await press('Contact Support');
  expect(screen.getByLabelText<HTMLInputElement>('Message Title Here').value).toBe('');
});

// `prepare` runs after `becomeMember`, because linking the account sets the address that two of
// these cases overwrite.
test.each([
  ['no address', () => client.operate('PATCH', `players/${login.playerId}`, { email: '' })],
  ['a test address', () => client.operate('PATCH', `players/${login.playerId}`, { email: 'ada@test.example' })],
  ['no profile', () => fault(Endpoints.GET_PLAYER_PROFILE, { status: 500 })],
])('a member with %s is sent to the portal', async (_what, prepare) => {
  await becomeMember();
  await prepare();
  await open('customerSupport');
  expect(await see('Support Portal')).toHaveLength(1);
});

test('the cheat menu is for developers only, and its test bonus counts as claimed', async () => {
  // The player is not a developer yet, so the popup has to close by itself and clear `m`.
  await act(async () => queryParamProxy.setQueryParams({ m: 'CheatMenu' }));
  await waitFor(() => expect(queryParamProxy.findParam('m')).toBeUndefined(), SLOW);
  dispatch(setIsDevUser(true));
  await open();
  await press('CHEAT MENU');
  // The options come from `modalNames`, the registry's keys, which are handed to `makeCheatMenu`.
  fireEvent.click(await screen.findByRole('button', { name: 'Select option...' }, SLOW));
  await press('BonusLinkMessage');
  await press('GO');
  expect(queryParamProxy.getAllParams()).toMatchObject({ m: 'BonusLinkMessage', cma: true });
  expect(state().pendingMessages).toMatchObject([{ hasClaimed: true }]);
  await see("You've got");
});
