/*
 * Tests the reward centre from its entry check to redeeming and the history, on the real screen
 * and a test server. Each test signs in a player with 200 loyalty points and sets the offers
 * through the server's settings. Replies to redeems can be delayed or lost after the server has
 * processed them, which separates what the server did from what the app knows. Outcomes are read
 * from the screen, the open popup, the recorded requests and the reported error codes.
 */
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { getPlayerProfile } from '#/features/accounts/public';
import { rewardCenterEntryMiddleware } from '#/features/rewardCenter/public';
import { httpHandlers } from '#/services/http/httpHandlers';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { onboardingSeen, setOnboardingStep } from '#/state/onboarding';
import { isAccountLinked, setPlayerId } from '#/state/playerInfo';
import { clearToken } from '#/state/session';
import { loadChunk } from './chunks';
import { queryApis } from './store/queryApis';

// A single wait may last 15 seconds and a test 60, so a wait that fails usually reports its own
// reason before the test runs out of time.
configure({ asyncUtilTimeout: 15_000 });
jest.setTimeout(60_000);
// Connected by hand, because these tests draw a single screen without the app's root.
httpHandlers.readBalances = getPlayerProfile;

const { PURCHASE_OFFER, INIT_REWARDS } = Endpoints;
const SORRY = 'Something went wrong, Please try again later!';
/**
 * The price of 60 is below the 200 points that each player gets, so this offer is affordable
 * unless a test overrides `lpts`.
 */
const OFFER = { rid: '7', rname: 'Spa', cat_name: 'Hotel', rewardtype: 'voucher', lpts: 60, amount: 1250 };

let client: TestClient;
let playerId: string;

beforeEach(async () => {
  client = await openTestClient(...queryApis);
  ({ playerId } = await client.signIn());
  client.store.dispatch(setPlayerId(playerId));
  // The proxy is shared by all tests here, so a popup or tab left open by one would show up in the
  // next.
  queryParamProxy.setQueryParams({ m: undefined, rc_tab: undefined });
  await client.operate('PATCH', `players/${playerId}`, { loyalty: 200 });
});
afterEach(() => client.close());

const popup = () => queryParamProxy.findParam('m');
const codes = () => client.errors().map((error) => error?.code);
/**
 * Counts what reached the server, so a press that the app ignored leaves no trace here.
 */
const sent = async (path: string) => (await client.requests()).filter((request) => request.path === path);
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }));

/** Runs `step` after the server has processed a redeem, before the app receives the reply. */
const beforeRedeemReply = (step: () => Promise<void>) => {
  // Wraps the current `fetch`. If `step` rejects, the app sees a failed request although the
  // server has already carried out the redeem.
  const reach = globalThis.fetch;
  globalThis.fetch = async (address, request) => {
    const reply = await reach(address, request);
    if ((address as string).includes(PURCHASE_OFFER)) await step();
    return reply;
  };
};

/** Holds back the replies to redeems until the returned function is called. */
const holdRedeems = () => {
  // The promise's executor runs at once, so `release` is set before it is returned. That is what
  // the `!` asserts.
  let release!: () => void;
  const held = new Promise<void>((resolve) => (release = resolve));
  beforeRedeemReply(() => held);
  return release;
};

const draw = (content: React.ReactNode) => (
  <Provider store={client.store}>
    <NotificationProvider>{content}</NotificationProvider>
  </Provider>
);
/**
 * Fields in `offer` override those of `OFFER`. The settings must be stored before the screen is
 * drawn, since it loads its offers from the server.
 */
const open = async (offer: object = {}, settings: object = {}) => {
  await client.operate('PUT', 'settings', { rewards: { offers: [{ ...OFFER, ...offer }], ...settings } });
  const { RewardCenterScreen } = await loadChunk('rewardCenter');
  return render(draw(<RewardCenterScreen />));
};
/**
 * Opens the category first and then the offer in it, whose button begins with the offer's name.
 */
const openOffer = async (...options: Parameters<typeof open>) => {
  const view = await open(...options);
  await press('Hotel');
  await press(/^Spa/);
  return view;
};

describe('entering', () => {
  const enter = async (openProfile = false) => {
    const [navigate, addNotification] = [jest.fn(), jest.fn()];
    await rewardCenterEntryMiddleware({
      navigation: { navigate },
      notificationContext: { addNotification },
      openProfile,
    });
    // Checked on each entry, so no outcome may leave the loading layer covering the app.
    expect(client.store.getState().layout.loadingLayer).toBe(false);
    // `toEqual` ignores undefined fields. An expectation that names only `popup` therefore also
    // proves that there was no navigation and no notice.
    return { popup: popup(), route: navigate.mock.lastCall?.[0], notice: addNotification.mock.lastCall?.[0].title };
  };

  // Each step changes the state that stopped the previous entry: the greeting is marked as seen,
  // then the card as linked. The last entry also asks for the profile, which arrives as the
  // `rc_tab` parameter.
  test('greets first, asks an unlinked player for a card next, and then opens', async () => {
    expect(await enter()).toEqual({ popup: Routes.RewardCenterOnboarding });
    client.store.dispatch(onboardingSeen({ playerId, onboarding: 'reward_center' }));
    client.store.dispatch(setOnboardingStep('second_visit'));
    client.store.dispatch(isAccountLinked('no'));
    expect(await enter()).toEqual({ popup: Routes.LinkCardOnboarding });
    client.store.dispatch(isAccountLinked('yes'));
    expect(await enter(true)).toEqual({ route: Routes.RewardCenter });
    expect(queryParamProxy.findParam('rc_tab')).toBe('PROFILE');
  });

  // In the second case the request succeeds, but `offers` is an object instead of a list. It must
  // be treated like the failed request, with the same notice and code.
  test.each([{ status: 500 }, { status: 200, body: { 0: { offers: {} } } }])('tells of %j and stays', async (fault) => {
    await client.operate('POST', 'faults', { path: INIT_REWARDS, ...fault });
    expect(await enter()).toEqual({ notice: 'Oops!' });
    expect(codes()).toEqual([49]);
  });

  test('shows nothing after a sign-out', async () => {
    // Not awaited, so that the token is cleared while the entry is still under way.
    const entered = enter();
    client.store.dispatch(clearToken());
    expect(await entered).toEqual({});
  });
});

describe('redeeming', () => {
  test('happens once, however often the offer is pressed and reopened, and its outcome shows without it', async () => {
    await openOffer({ properties: [] });
    // With the reply held back, all the following presses fall into the time when the app does not
    // know the outcome.
    const release = holdRedeems();
    await press(/^Redeem for 60 /);
    await press(/^Redeem for 60 /);
    await press('Close');
    await press(/^Spa/);
    await press(/^Redeem for 60 /);
    // The offer is closed before the reply arrives, so the congratulation cannot depend on the
    // open offer.
    await press('Close');
    release();
    await screen.findByText('Congratulations');
    // Three presses on the price, one of them after reopening, have led to a single request.
    expect(await sent(PURCHASE_OFFER)).toMatchObject([{ body: { rid: '7', propertyId: '7' } }]);
    expect(client.events.filter(({ type }) => type === 'OFFER_REDEEMED')).toMatchObject([
      { payload: { loyalty_points_before: '200', loyalty_points: 60, name: 'Spa', prop_id: '7' } },
    ]);
  });

  test('tells its outcome to a player who has left the screen', async () => {
    // The price is 60 points above the player's 200, which is the difference that the message has
    // to name.
    const view = await openOffer({ lpts: 260 });
    const release = holdRedeems();
    await press(/^Redeem for 260 /);
    // Only the content is replaced. The notification provider stays mounted and can still show the
    // outcome.
    view.rerender(draw(null));
    release();
    expect((await screen.findByRole('alertdialog')).textContent).toContain('60 more loyalty points');
  });

  test('with a lost reply shows the success that the balance proves, and is not repeated', async () => {
    await openOffer();
    // The rejection comes after the real reply, so the points are already gone when the app sees
    // an error.
    beforeRedeemReply(() => Promise.reject(new Error('The line is cut.')));
    await press(/^Redeem for 60 /);
    await screen.findByText(/^Congratulations/, {}, { timeout: 10_000 });
    // 200 points less the price of 60 leave 140. The error list stays empty, because the redeem
    // turned out to have worked.
    expect([Number(client.store.getState().loyalty.value), client.errors()]).toEqual([140, []]);
    expect(await sent(PURCHASE_OFFER)).toHaveLength(1);
  });

  test('says so when the one-time password cannot be mailed', async () => {
    const path = Endpoints.SEND_OTP_EMAIL_REQUEST;
    // Enough failures for the attempt on opening and for all the repeated presses below.
    await client.operate('POST', 'faults', { path, status: 500, times: 100 });
    await openOffer({}, { oneTimePasswordHours: 1 });
    const price = await screen.findByRole('button', { name: /^Redeem for 60 / });
    // The screen's own attempt on opening fails silently. The price button ignores presses until it has ended.
    await waitFor(async () => expect(await sent(path)).toHaveLength(1));
    expect(screen.queryByText(SORRY)).toBeNull();
    // Presses again on every poll until the message shows, as a single press could fall into the
    // time when the button ignores it.
    await waitFor(() => {
      if (!screen.queryByText(SORRY)) fireEvent.click(price);
      screen.getByText(SORRY);
    });
    expect(await sent(PURCHASE_OFFER)).toEqual([]);
  });

  test('waits for an accepted one-time password', async () => {
    // Plays the popup's part: waits until it is asked for, closes it, and then settles the promise
    // that the screen is waiting for.
    const answer = async (result: unknown) => {
      await waitFor(() => expect(popup()).toBe(Routes.OneTimePassword));
      await act(async () => {
        queryParamProxy.setQueryParams({ m: undefined });
        queryParamProxy.modalPromiseAccept(result);
      });
    };
    await openOffer({}, { oneTimePasswordHours: 1 });
    // The popup also comes up when the offer opens. It has to be answered before the price button
    // can be used.
    await answer(false);
    await press(/^Redeem for 60 /);
    // This answer is not an acceptance, so no redeem may follow. Only `success: 3` below lets one
    // through.
    await answer({ success: 1 });
    expect(await sent(PURCHASE_OFFER)).toEqual([]);
    await press(/^Redeem for 60 /);
    // The server has to know of the accepted password as well, before the app sends the redeem.
    await client.operate('PATCH', `players/${playerId}`, { oneTimePasswordAt: Date.now() });
    await answer({ success: 3 });
    await screen.findByText('Congratulations');
    // One mail for the opening of the offer and one for each of the two presses on the price.
    expect(await sent(Endpoints.SEND_OTP_EMAIL_REQUEST)).toHaveLength(3);
  });
});

test('terms are shown whole, and each link opens', async () => {
  // Replaced, so that the links are recorded instead of opened.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  // The second address is followed directly by a full stop, which belongs to the sentence and must
  // not become part of the link.
  await openOffer({ terms: 'https://a.example/one and http://b.example/two. The end' });
  await screen.findByText(/The end/);
  for (const link of screen.getAllByRole('link')) fireEvent.click(link);
  await waitFor(() => expect(openURL.mock.calls.flat()).toEqual(['https://a.example/one', 'http://b.example/two']));
});

describe('the history', () => {
  const openHistory = async () => {
    // With `showProfile` off, the test itself opens the profile by its button.
    await open({}, { showProfile: false });
    await press('Profile');
  };

  // A reply with status 200 can still carry `success: false`. Both cases must show the error text,
  // since an empty list would tell the player that nothing was ever redeemed.
  test.each([{ status: 500 }, { status: 200, body: { 0: { success: false } } }])(
    'is not empty after %j',
    async (fault) => {
      await client.operate('POST', 'faults', { path: Endpoints.GET_OFFER_HISTORY, ...fault });
      await openHistory();
      await screen.findByText(SORRY);
      expect(codes()).toEqual([70]);
    },
  );

  test('does not call a refused mail sent', async () => {
    // The history needs one past redemption, as the button for sending the mail is reached through
    // its details.
    await client.operate('PATCH', `players/${playerId}`, { redemptions: [{ rpid: '1', desc: 'Spa', code: 'AB12' }] });
    await openHistory();
    // The details button: its label comes only with the server's texts.
    await press(/^(details)?$/i);
    await screen.findByText('AB12');
    await press('Send Email');
    await screen.findByText(SORRY);
    // Exactly one error is reported, with a code different from the 70 of a history that could not
    // be loaded.
    expect(codes()).toEqual([72]);
  });
});
