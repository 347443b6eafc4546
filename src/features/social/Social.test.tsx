/*
 * Drives the social screen and the pending message popup, rendered with a real store, against a
 * local back-end. Each test starts with a new client and a signed-in player, sets up the inbox,
 * settings or faults, and then renders, because rendering starts the first requests. Results are
 * judged by what the screen shows, which requests were sent and what the store holds. The
 * navigation mock is shared between tests and therefore cleared before each one.
 */
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { Provider } from 'react-redux';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { forgetPlayer } from '#/features/accounts/public';
import { gamesApi } from '#/features/games/public';
import { PurchaseProvider } from '#/features/shop/public';
import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { apiPost } from '#/services/http/requestHelper';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { InboxMessagesProvider } from '#/services/inbox/InboxMessagesProvider';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { textsApi } from '#/services/texts/textsApi';
import { Endpoints } from '#/shared/endpoints';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { setUnlimitedVipAccess } from '#/state/consumables';
import { setFeatureFlags } from '#/state/featureFlags';
import { addPendingMessage } from '#/state/pendingMessages';
import { setLastLoginInfo } from '#/state/session';
import { friendsInviteApi } from './friendsInviteApi';
import { PendingMessagePopup } from './PendingMessagePopup';
import { Social } from './Social';

/**
 * The 5,000 coins show up in several forms below: '5K' in the row, '5,000 COINS' in the delete
 * question, and as part of the balance after a claim.
 */
const GIFT = { message_id: 901, title: 'A gift', coin_amount: 5000 };
const FAILED = /Something went wrong/;
const { COLLECT_MESSAGE_REWARDS: COLLECT } = Endpoints;

const navigation = { navigate: jest.fn(), goBack() {}, getState: () => undefined };
let client: TestClient;
let playerId: string;

/**
 * Takes the component as a parameter so that the popup test at the end gets the same providers as
 * the inbox.
 */
const draw = (Popup = Social) =>
  render(
    <Provider store={client.store}>
      <NotificationProvider>
        <PurchaseProvider>
          <Popup navigation={navigation} dismissModal={() => {}} />
        </PurchaseProvider>
      </NotificationProvider>
    </Provider>,
  );
const edit = (fields: object) => client.operate('PATCH', `players/${playerId}`, fields);
/** The local back-end answers PENDING to every guest. */
const becomeMember = () => {
  const body = { email: 'ada@example.com', password: 'secret-1' };
  return apiPost({ endpoint: Endpoints.LINK_GUEST_ACCOUNT_EMAIL, body });
};
/**
 * The inbox is stored before rendering, so the first list request already finds these messages.
 */
const open = async (...inbox: object[]) => {
  await edit({ inbox });
  return draw();
};
const answer = (path: string, fault: object) => client.operate('POST', 'faults', { path, ...fault });
/**
 * Waits for the button to appear. A string name is matched whole and by case, which keeps a row's
 * 'Delete' apart from the dialog's 'DELETE'.
 */
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
/**
 * Reads the back-end's own log, so it counts requests that arrived, not presses.
 */
const sent = async (path: string) => (await client.requests()).filter((request) => request.path.startsWith(path));
/**
 * Uses the query form, which gives null instead of throwing, so tests can also assert that no
 * dialog is open.
 */
const notice = () => screen.queryByRole('alertdialog');
const isUpToDate = () => screen.findByText("YOU'RE UP TO DATE");
const unread = () => client.store.getState().notifications.unreadMessagesCount;

beforeEach(async () => {
  client = await openTestClient(friendsInviteApi, assetsPackageApi, gamesApi, textsApi);
  ({ playerId } = await client.signIn());
  client.store.dispatch(setFeatureFlags({ fe_sneak_peek: { enabled: true } }));
  queryParamProxy.setQueryParams({ m: Routes.Social });
  navigation.navigate.mockClear();
});
afterEach(() => client.close());

describe('the inbox', () => {
  // Covers repeated presses while a claim is unanswered, including presses after the screen was
  // unmounted and drawn again. That only works if the pending claim is remembered outside the
  // component.
  test('pays once, also for presses in an inbox that was opened again meanwhile', async () => {
    const { rerender } = await open(GIFT);
    await screen.findByText('A gift');
    const reach = globalThis.fetch;
    let release!: () => void;
    const held = new Promise<void>((resolve) => (release = resolve));
    // Holds every request until `release` is called, so all the presses below happen before the
    // first claim can be answered.
    globalThis.fetch = (...request) => held.then(() => reach(...request));
    await press('COLLECT');
    await press('COLLECT');
    // Rendering nothing unmounts the inbox; `draw` then mounts a new one with no component state
    // from the old.
    rerender(<></>);
    draw();
    await press('COLLECT');
    await press('Delete');
    await press('DELETE');
    release();
    await isUpToDate();
    // One claim and no deletion: confirming the delete of a row whose claim is under way must send
    // nothing.
    expect([(await sent(COLLECT)).length, await sent(Endpoints.DELETE_INBOX_MESSAGE)]).toEqual([1, []]);
    // The total is a balance of 100,000 plus one gift of 5,000; a second payment would make it
    // 110,000.
    expect([Number(client.store.getState().coin.value), unread()]).toEqual([105_000, 0]);
  });

  // Each row is a kind of reward that the question has to name. The pass is given in seconds, so
  // 'vippass:3600' has to read as '1 hour'.
  test.each([
    ['5,000 COINS', GIFT],
    ['40 Loyalty Points', { message_id: 1, loyalty_amount: 40 }],
    ['25,000 COINS, 40 Loyalty Points', { message_id: 1, loyalty_amount: 40, coin_amount: 25_000 }],
    ['1 hour', { message_id: 1, action: 'vippass:3600' }],
  ])('asks before it deletes %s', async (reward, message) => {
    await open(message);
    await press('Delete');
    expect((await screen.findByRole('alertdialog')).textContent).toContain(reward);
    await press('Cancel');
    // Cancelling must close the question without a request, so the single deletion counted at the
    // end belongs to the confirmed one.
    expect([notice(), await sent(Endpoints.DELETE_INBOX_MESSAGE)]).toEqual([null, []]);
    await press('Delete');
    await press('DELETE');
    await isUpToDate();
    expect(await sent(Endpoints.DELETE_INBOX_MESSAGE)).toHaveLength(1);
  });

  test('deletes a message without a reward at once', async () => {
    await open({ message_id: 1, subject: 'News' });
    await press('Delete');
    await isUpToDate();
    expect([notice(), (await sent(Endpoints.DELETE_INBOX_MESSAGE)).length]).toEqual([null, 1]);
  });

  // Both times count from the first press. The second press thus comes 230, 380, 250 and 150 ms
  // after the answer, and in this table it deletes at 250 and 380 but not at 230 or 150. That
  // keeps a quick double press from deleting the message that follows.
  test.each([
    [250, 20, false],
    [400, 20, true],
    [400, 150, true],
    [1150, 1000, false],
  ])(
    'a second press after %i ms, with an answer after %i, deletes the next message: %s',
    async (at, answerAt, deletes) => {
      // The clock is mocked so that the gaps are exact and do not depend on how fast the test
      // runs.
      const now = jest.spyOn(performance, 'now').mockReturnValue(5000);
      await open({ message_id: 1, subject: 'News' }, { message_id: 2, subject: 'More news' });
      const [first, second] = await screen.findAllByRole('button', { name: 'Delete' });
      fireEvent.click(first!);
      // Set before the wait, so the first row disappears at the time the table gives for the
      // answer.
      now.mockReturnValue(5000 + answerAt);
      await waitFor(() => expect(screen.queryByText('News')).toBeNull());
      now.mockReturnValue(5000 + at);
      fireEvent.click(second!);
      // Checked right after the click: a press that counts marks the remaining row busy at once,
      // and an ignored one leaves it alone.
      expect(screen.getByRole('listitem').getAttribute('aria-busy')).toBe(String(deletes));
      await waitFor(() => expect(screen.queryAllByRole('listitem')).toHaveLength(deletes ? 0 : 1));
      now.mockRestore();
    },
  );

  // A refusal is a 200 reply with its own error text, which the player gets to read; a 500 gives
  // the general words. Only the refusal is expected to create an event with code 22.
  test.each([
    [
      'a refusal',
      { status: 200, body: { 0: { success: false, error: 'Too late.' } } },
      /Too late\./,
      ['ERROR_CREATED'],
    ],
    ['a failure', { status: 500 }, FAILED, []],
  ])('says why after %s, and the row can be pressed again', async (_what, fault, words, events) => {
    await answer(COLLECT, fault);
    await open(GIFT);
    await press('COLLECT');
    await screen.findByText(words);
    expect(client.events.filter(({ payload }) => payload?.code === 22).map(({ type }) => type)).toEqual(events);
    await press('OK');
    // The fault was used up by the first press, so this one reaches the normal answer and shows
    // that the row did not stay busy.
    await press('COLLECT');
    await screen.findByText(/5,000 coins have been added/);
  });

  // The claim succeeds on the back-end while the client sees a failure, so the game can open only
  // if the client finds out about the grant in another way.
  test('opens the game of a sneak peek whose reply was lost, until the end that the lobby tells', async () => {
    await open({ message_id: 1, action: 'sneakPeek:13' });
    await screen.findByRole('button', { name: 'SNEAK PEEK' });
    const reach = globalThis.fetch;
    globalThis.fetch = async (...request) => {
      // Puts the real fetch back first, so only this one reply is lost and the requests that
      // follow work.
      globalThis.fetch = reach;
      await reach(...request);
      throw new Error('The reply was lost.');
    };
    await press('SNEAK PEEK');
    await waitFor(() => expect(navigation.navigate.mock.calls).toEqual([[Routes.Game, { gid: '13' }]]));
    const end = Number(queryParamProxy.findParam(QueryParams.PARAM_SNEAK_PEEK_END_DATE));
    // The end is in seconds since the epoch and should lie 15 * 60 = 900 seconds ahead, with less
    // than a minute of tolerance for the time the test takes.
    expect(Math.abs(end - Date.now() / 1000 - 15 * 60)).toBeLessThan(60);
    expect(notice()).toBeNull();
  });

  // The reply says success but does not say what was granted. The row must go and one error must
  // be reported, with no dialog and no game opened.
  test.each([GIFT, { message_id: 1, action: 'sneakPeek:13' }])(
    'only reports a grant without its details',
    async (message) => {
      await answer(COLLECT, { status: 200, body: { 0: { success: true } } });
      await open(message);
      // The button is fetched before the inbox is emptied, because the row has to be on screen for
      // the press.
      const button = await screen.findByRole('button', { name: /COLLECT|SNEAK PEEK/ });
      await edit({ inbox: [] });
      fireEvent.click(button);
      await isUpToDate();
      expect([notice(), client.errors().length, navigation.navigate.mock.calls]).toEqual([null, 1, []]);
    },
  );

  test('opens nothing for a claim of a player who has left', async () => {
    await open({ message_id: 1, action: 'vippass:60' });
    await press('REDEEM');
    // The player is forgotten while the claim is still on its way.
    act(forgetPlayer);
    // A status in the log means the back-end has answered. Signing in before that would not test a
    // reply that arrives late.
    await waitFor(async () => expect((await sent(COLLECT))[0]?.status).toBeTruthy());
    await act(() => client.signIn());
    // The late reply must neither open a dialog nor move the new session away from the inbox.
    expect([notice(), queryParamProxy.findParam('m')]).toEqual([null, Routes.Social]);
  });

  test('redeems a pass, unless the player needs none', async () => {
    await open({ message_id: 1, action: 'vippass:3600' });
    // With unlimited access the press should lead to the VIP flow and leave the pass unclaimed, so
    // that it can still be redeemed later.
    act(() => void client.store.dispatch(setUnlimitedVipAccess(true)));
    await press('REDEEM');
    await waitFor(() => expect(screen.getByRole('listitem').getAttribute('aria-busy')).toBe('false'));
    expect([await sent(COLLECT), queryParamProxy.findParam('m')]).toEqual([[], Routes.VipAccessFlow]);
    act(() => void client.store.dispatch(setUnlimitedVipAccess(false)));
    // The first press changed the route, so it is set back before the second; otherwise the later
    // check would not start from the inbox.
    queryParamProxy.setQueryParams({ m: Routes.Social });
    await press('REDEEM');
    await isUpToDate();
    expect([queryParamProxy.findParam('m'), client.store.getState().prePurchase.purchaseType]).toEqual([
      Routes.PurchaseSucceeded,
      'vip_room_access',
    ]);
    await waitFor(() => expect(client.store.getState().consumables.active.vip_room_access).toBeDefined());
  });

  // With an action the button carries the message's own label in capitals and opens game 7. With
  // an empty action it reads 'OK', whatever `btn_text` says, and closes the detail.
  test.each([
    [{ action: 'game:7', btn_text: 'Go' }, 'GO', [[Routes.Game, { gid: '7' }]]],
    [{ action: '', btn_text: 'Go' }, 'OK', []],
  ])('marks %j read in its detail, whose button is %s', async (fields, label, moves) => {
    await open({ message_id: 1, subject: 'News', body: 'Much is new.', ...fields });
    await press('Read');
    // Opening alone must not lower the count; it drops to 0 only after the detail has loaded.
    expect(unread()).toBe(1);
    await screen.findByRole('heading', { name: 'NEWS' });
    await waitFor(() => expect(unread()).toBe(0));
    await press(label);
    expect(navigation.navigate.mock.calls).toEqual(moves);
    // The text must be gone exactly when no navigation took place, which is the case where 'OK'
    // closes the detail.
    expect(screen.queryByText('Much is new.') === null).toBe(moves.length === 0);
  });

  // Covers a failed request and a refusal without a reason. After going back, a second try has to
  // load the detail, so the failure must not be remembered.
  test.each([{ status: 500 }, { status: 200, body: { 0: { success: false } } }])(
    'leaves a message unread and offers the way back when its detail gets %j',
    async (fault) => {
      await answer(Endpoints.GET_INBOX_MESSAGE_DETAILS, fault);
      await open({ message_id: 1, subject: 'News', body: 'Much is new.' });
      await press('Read');
      await screen.findByText(FAILED);
      expect([screen.queryByRole('progressbar'), unread()]).toEqual([null, 1]);
      await press('Back');
      await press('Read');
      await screen.findByText('Much is new.');
    },
  );

  // An inbox that could not be loaded must not look like an empty one: the player sees the
  // spinner, then the error, and not the message for an empty list.
  test.each([{ status: 500 }, { status: 200, body: { 0: { success: false } } }])(
    'is not up to date after %j',
    async (fault) => {
      await answer(Endpoints.GET_INBOX_MESSAGES, fault);
      await open(GIFT);
      screen.getByRole('progressbar');
      await screen.findByText(FAILED);
      expect(screen.queryByText("YOU'RE UP TO DATE")).toBeNull();
    },
  );
});

test('the spinner stays when a bought offer is removed before the first list has loaded', async () => {
  await open(GIFT);
  // Removes an id that is not in the inbox while the list is still loading. Treating the result as
  // a loaded, empty list would wrongly announce that all is up to date.
  act(() => void InboxMessagesProvider.removeMessage(7, false));
  expect(screen.queryByText("YOU'RE UP TO DATE")).toBeNull();
  await screen.findByText('A gift');
});

/**
 * Walks up through the ancestors, because opacity is not inherited: text inside a parent with
 * opacity 0 still computes its own as 1. Only an exact '0' counts as hidden; partly dimmed text is
 * seen.
 */
const isSeen = (element: Element | null): boolean =>
  element === null || (getComputedStyle(element).opacity !== '0' && isSeen(element.parentElement));

// The store says guest while the back-end treats the player as a member, so it returns the
// configured status. Sign-in buttons belong to PENDING alone, and no status lets a guest invite or
// shows a member's sign.
test.each([
  ['PENDING', true],
  ['RUNNING', false],
  ['COMING_SOON', false],
])('a guest cannot invite in %s; sign-in buttons shown: %s', async (status, offersSignIn) => {
  client.store.dispatch(setFeatureFlags({ fe_social: { enabled: true } }));
  client.store.dispatch(setLastLoginInfo({ loginMethod: 'guest' }));
  await client.operate('PUT', 'settings', { friendsInvite: { status } });
  await becomeMember();
  await open();
  fireEvent.click(await screen.findByRole('tab', { name: 'INVITE FRIENDS' }));
  // Dimmed, but not under the sign-in buttons, which stand in the same place.
  expect(isSeen(await screen.findByText(/INVITE your FRIENDS/))).toBe(!offersSignIn);
  expect(screen.queryByRole('button', { name: 'INVITE NOW' })).toBeNull();
  expect(screen.queryByAltText(/Coming soon|Under maintenance/)).toBeNull();
  expect(screen.queryByText('SIGN IN TO UNLOCK') !== null).toBe(offersSignIn);
});

describe("a member's friends tab", () => {
  // Flag, status, membership and friend count are all set before rendering. The tab is looked up
  // once the inbox has loaded, and null is returned if there is none, so callers can assert its
  // absence.
  const openAsMember = async (status: string, invitedFriends = 0) => {
    client.store.dispatch(setFeatureFlags({ fe_social: { enabled: true } }));
    await client.operate('PUT', 'settings', { friendsInvite: { status } });
    await becomeMember();
    await edit({ invitedFriends });
    await open(GIFT);
    await screen.findByText('A gift');
    const tab = screen.queryByRole('tab', { name: 'INVITE FRIENDS' });
    if (tab) fireEvent.click(tab);
    return tab;
  };
  const canInvite = () => screen.queryByRole('button', { name: 'INVITE NOW' }) !== null;

  test.each(['PENDING', ''])('is missing with the status "%s", and nothing is reported', async (status) => {
    expect([await openAsMember(status), client.errors()]).toEqual([null, []]);
  });

  // The limit in the text is 5: 4 friends still leave room for an invite, while 7 replace the
  // invitation with the notice. The other two statuses keep the invitation's words but swap the
  // button for a sign.
  test.each([
    ['RUNNING', 4, /INVITE your FRIENDS/, true, null],
    ['RUNNING', 7, 'You have reached your max number of (5) invites per month', false, null],
    ['COMING_SOON', 0, /INVITE your FRIENDS/, false, 'Coming soon'],
    ['PAUSED', 0, /INVITE your FRIENDS/, false, 'Under maintenance'],
  ])('in %s with %i friends', async (status, friends, words, isUsable, sign) => {
    await openAsMember(status, friends);
    await screen.findByText(words);
    const shown = screen.queryByAltText(/Coming soon|Under maintenance/)?.getAttribute('alt') ?? null;
    expect([canInvite(), shown]).toEqual([isUsable, sign]);
  });

  // The tab stays in place after a failed request and uses the maintenance sign; the failure is
  // reported once with its endpoint.
  test('reports a failed request and shows its sign', async () => {
    await answer(Endpoints.FRIENDS_INVITE, { status: 500 });
    await openAsMember('RUNNING');
    screen.getByAltText('Under maintenance');
    expect([canInvite(), client.errors()]).toMatchObject([false, [{ code: 42, url: Endpoints.FRIENDS_INVITE }]]);
  });

  // Waits for the gift's row first, so the missing tab and request are checked on a loaded screen
  // and not too early.
  test('is not asked for while the feature is off', async () => {
    await open(GIFT);
    within(await screen.findByRole('listitem')).getByText('5K');
    expect([screen.queryByRole('tab'), await sent(Endpoints.FRIENDS_INVITE)]).toEqual([null, []]);
  });
});

// The last two columns are the number of messages left and whether the popup's route remains. The
// pattern of bare OKs means that there is no title or message, as for a promo link, which stays in
// the list, and for an empty list, which closes the popup.
test.each([
  [{ type: 'BONUS_LINK', id: '1', hasClaimed: true, success: true, msg: 'Yours!' }, /CONGRATULATIONS.*Yours!/, 0, true],
  [{ type: 'BONUS_LINK', id: '1', hasClaimed: true, success: false, error: 'Used.' }, /ERROR.*Used\./, 0, true],
  [{ type: 'PROMO_LINK', code: 'X' }, /^(OK)+$/, 1, true],
  [undefined, /^(OK)+$/, 0, false],
])('the message popup over %j', (pending, words, left, staysOpen) => {
  if (pending) client.store.dispatch(addPendingMessage(pending));
  queryParamProxy.setQueryParams({ m: Routes.GenericMessage });
  expect(draw(PendingMessagePopup).container.textContent).toMatch(words);
  expect([client.store.getState().pendingMessages.length, queryParamProxy.findParam('m') !== undefined]).toEqual([
    left,
    staysOpen,
  ]);
});
