/*
 * Checks what a reply may still do when it comes long after the tap that asked for it. `STEPS`
 * describes controls that lead on to a popup or a screen, and one suite runs each of them twice:
 * with a player who waits, and with one who has started a game since. The tests after it take
 * rewards, passes, cards and messages whose outcome is known late or only after a failure was
 * told. Popups are read from the query parameter `m` and screens from the navigation state, so
 * both are compared to see where the player is.
 */
import { act } from '@testing-library/react';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { vipPassEnd } from '#/state/consumables';
import { setFormInfo } from '#/state/interface';
import { newHouses } from '../../../backend/cardSettings';
import type { Player } from '../../../backend/player';
import { holdReply, holdRequest, loseReply } from './lineFaults';
import { openTestLobby, type TestLobby } from './openTestLobby';
import { type Payer, PAYERS } from './payers';

jest.mock('#/platform/sound/speaker', () => ({
  speaker: { context: () => undefined, whenAwake() {}, hasTimeForLongSounds: async () => {} },
}));
jest.mock('#/app/useFetchAhead', () => ({ useFetchAhead() {} }));
jest.setTimeout(60_000);

/** A control whose request leads on to a popup or a screen. */
type Step = Pick<Payer, 'settings' | 'player' | 'request' | 'open' | 'control'> & {
  leadsTo: string;
  /** What the reply brings in any case. */
  isDone?: (player: Player, app: TestLobby) => boolean;
};

const { 'free pass': freePass, 'pass by mail': mailedPass, 'card bonus': card } = PAYERS as Record<string, Payer>;
/**
 * Looks at the back-end's record, which tells whether the pass was given whatever the app shows.
 */
const hasPass = ({ vipUntil }: Player) => vipUntil > 0;

/** The app learns only from the refused link that the card needs a one-time password. */
const strictCard = {
  ...card!,
  settings: { property: { properties: [{ ...newHouses()[0], requiresOtp: true }] } },
  leadsTo: Routes.OneTimePassword,
};
const PERSON = {
  firstName: 'Ada',
  lastName: 'King',
  dateOfBirth: '1990-05-03',
  address: { components: [{ street1: 'Mill' }] },
};

/**
 * Entries that build on a payer spread it first, so the fields written after it win.
 */
const STEPS: Record<string, Step> = {
  'a sneak peek by mail': {
    ...mailedPass!,
    player: { inbox: [{ message_id: 903, title: 'A peek', action: 'sneakPeek:20' }] },
    control: (app) => app.button('SNEAK PEEK'),
    leadsTo: Routes.Game,
    // The action 'sneakPeek:20' must have left an entry under the key '20', and the message must
    // no longer count as unread.
    isDone: ({ sneakPeeks }, { store }) =>
      '20' in sneakPeeks && store.getState().notifications.unreadMessagesCount === 0,
  },
  'a pass by mail': { ...mailedPass!, leadsTo: Routes.PurchaseSucceeded, isDone: hasPass },
  'a free pass': { ...freePass!, leadsTo: Routes.PurchaseSucceeded, isDone: hasPass },
  'the VIP room': {
    request: { path: Endpoints.GET_GAME_ROOMS },
    // The PLAY button comes up after a free pass has been taken, so that whole step is done first,
    // with its replies not held.
    async open(app) {
      await freePass!.open?.(app);
      await app.press(() => freePass!.control(app) as HTMLElement);
    },
    control: (app) => app.button('PLAY'),
    leadsTo: Routes.VIP,
  },
  "a card's refusal": { ...strictCard, isDone: (_player, app) => app.shows('must be confirmed') },
  "a card's one-time password": { ...strictCard, request: { path: Endpoints.SEND_OTP_EMAIL_REQUEST } },
  "a club member's log-in": {
    request: { path: Endpoints.DE_DUPE_CHECK },
    player: { identityAnswer: 'member' },
    // Opens the popup directly and fills the form through the store. Each value is marked as
    // validated, since no field is typed into.
    open({ store }) {
      act(() => queryParamProxy.setQueryParams({ m: Routes.UpgradeAccountFlow }));
      act(() => {
        for (const [key, value] of Object.entries(PERSON)) store.dispatch(setFormInfo({ key, value, validated: true }));
      });
    },
    control: (app) => app.button('VERIFY'),
    leadsTo: Routes.Login,
  },
};

const popup = () => queryParamProxy.findParam<string | undefined>('m');
const screen = () => getActiveRouteName(NavigationService.getCurrentRoute());

describe.each(Object.entries(STEPS))('%s that comes late', (_name, step) => {
  let app: TestLobby;
  let reply: ReturnType<typeof holdReply>;
  beforeEach(async () => {
    app = await openTestLobby(step);
    await step.open?.(app);
    await app.until(() => step.control(app));
    // A hold takes the first request that matches. Set any earlier, it could catch one from the
    // start or from `open`, such as the rooms for the VIP step.
    reply = holdReply(step.request);
    act(() => step.control(app)?.click());
    await app.until(reply.isHeld);
  });
  afterEach(() => app.close());

  test('leads on a player who waits', async () => {
    reply.release();
    // `leadsTo` may name a popup or a screen, so either of them may match.
    expect(await app.until(() => [popup(), screen()].includes(step.leadsTo))).toBe(true);
  });

  test('does not take a player out of the game that they have started since', async () => {
    act(() => queryParamProxy.setQueryParams({ m: undefined }));
    await app.press(() => app.button('Pearl Hollow'));
    reply.release();
    await app.pass(5000);
    // The game's id is needed too, because the sneak peek also leads to the game screen. An id of
    // '1' shows that the player is still in Pearl Hollow and not in game 20.
    expect([popup(), screen(), queryParamProxy.findParam('gid')]).toEqual([undefined, Routes.Game, '1']);
    // The player stays where they are, but what the reply brings must have been given. Steps
    // without `isDone` pass here.
    expect(step.isDone?.(await app.record(), app) ?? true).toBe(true);
  });
});

test('the VIP room does not open for a player who has long gone on in the same game', async () => {
  const { request, open, control } = STEPS['the VIP room']!;
  const app = await openTestLobby({});
  // The game is started before the pass is taken, so the screen is the same at the tap and at the
  // reply. Nothing but the 11 seconds in between makes the reply late.
  await app.press(() => app.button('Pearl Hollow'));
  await open?.(app);
  await app.until(() => control(app));
  const rooms = holdReply(request);
  act(() => control(app)?.click());
  await app.until(rooms.isHeld);
  await app.pass(11_000);
  rooms.release();
  await app.pass(1000);
  expect(screen()).toBe(Routes.Game);
  await app.close();
});

test('the X under a pass that was bought, but told as failed, does not take a player out of a game', async () => {
  const app = await openTestLobby({ settings: { store: { answer: 'pay' } } });
  // The store has taken the payment, and the first request to finish the purchase is refused. That
  // is why the failure is told before the access.
  await app.operate('POST', 'faults', { path: Endpoints.FINISH_MOBILE_PURCHASE, status: 500 });
  act(() => queryParamProxy.setQueryParams({ m: Routes.Shop, st: 'v' }));
  await app.press(() => app.find('[data-testid=vip-vip-day] [role=button]'));
  await app.until(() => app.shows('could not be processed'));
  await app.closeMessages();
  act(() => queryParamProxy.setQueryParams({ m: undefined }));
  await app.press(() => app.button('Pearl Hollow'));
  await app.until(() => app.shows('Access Granted!'));
  await app.closeMessages();
  // Closing the message must remove it and leave the game on the screen.
  expect([screen(), app.shows('Access Granted!')]).toEqual([Routes.Game, false]);
  await app.close();
});

test.each([
  ['with its amount', 0, "You've got1,500"],
  ['with its amount after a short wait', 8000, "You've got1,500"],
  ['by a toast if it comes after its failure was told', 20_000, 'Your Coins have been added'],
])('a bonus link that was tapped in a game shows its reward %s', async (_how, ms, words) => {
  const { request, settings, control } = PAYERS.link!;
  const app = await openTestLobby({ settings });
  await app.press(() => app.button('Pearl Hollow'));
  // The request itself is held, so the back-end does not know of the link until the release.
  const late = holdRequest(request);
  act(() => control(app)?.click());
  await app.until(late.isHeld);
  await app.pass(ms);
  late.release();
  await app.until(() => app.shows(words));
  // The waits of 0 and 8 seconds end in the popup with the amount. After 20 seconds the failure
  // has been told, so a toast must do and no popup may open.
  expect([screen(), popup()]).toEqual([Routes.Game, ms < 15_000 ? Routes.BonusLinkMessage : undefined]);
  await app.close();
});

test('a card whose link was answered too late is told once, not twice in one toast', async () => {
  const app = await openTestLobby({});
  await card!.open?.(app);
  const reply = loseReply(card!.request);
  await app.press(() => app.button('LINK'));
  await app.until(reply.isLost);
  // With the popup closed, the outcome has to be told by a toast.
  act(() => queryParamProxy.setQueryParams({ m: undefined }));
  const toasts = () => app.store.getState().notifications.toasts;
  await app.until(() => toasts().length > 0);
  // Comparing the whole list catches a second toast as well as a message that repeats itself.
  expect(toasts()).toEqual([{ id: expect.any(Number), message: 'Your account is now linked!' }]);
  await app.close();
});

test.each([
  ['a free pass', freePass!],
  ['a pass by mail', mailedPass!],
])('%s that is given only after its failure was told is known all the same', async (_name, pass) => {
  const app = await openTestLobby(pass);
  await pass.open?.(app);
  await app.until(() => pass.control(app));
  // The back-end gives the pass on release, 5 seconds after the failure was told, so no earlier
  // look at the passes could have found it.
  const late = holdRequest(pass.request);
  act(() => pass.control(app)?.click());
  await app.until(() => app.notice());
  await app.pass(5000);
  late.release();
  // Read from the app's own store, because the app has to learn of the pass without another tap.
  expect(await app.until(() => vipPassEnd(app.store.getState().consumables))).toBeGreaterThan(Date.now());
  await app.close();
});

test('a message whose claim never arrives is not taken for collected because another has brought as many coins', async () => {
  // Equal amounts make the two messages impossible to tell apart by the rise of the balance.
  const inbox = ['First', 'Second'].map((title, at) => ({ message_id: at + 1, title, coin_amount: 5000 }));
  const app = await openTestLobby({ player: { inbox } });
  await mailedPass!.open?.(app);
  const collect = (title: string) => app.press(() => app.button('COLLECT', `[role=listitem][aria-label=${title}]`));
  // Catches one request, that of 'First', and is never released. The claim of 'Second' goes
  // through.
  holdRequest(mailedPass!.request);
  await collect('First');
  await collect('Second');
  await app.until(() => app.shows('5,000 coins have been added'));
  // Clears the success of 'Second', so that the next notice is the one about 'First'.
  await app.closeMessages();
  expect(await app.until(() => app.notice())).toContain('Something went wrong');
  expect(app.find('[role=listitem][aria-label=First]')).toBeTruthy();
  await app.close();
});

test.each([
  ['and is told as paid', true],
  ['and never arrives, which is told as a failure', false],
])('a message is collected in the same outage as the chest, %s', async (_what, isMailPaid) => {
  const app = await openTestLobby({ player: { inbox: [{ message_id: 1, title: 'A gift', coin_amount: 5000 }] } });
  await mailedPass!.open?.(app);
  await app.until(() => app.button('COLLECT'));
  const reach = globalThis.fetch;
  globalThis.fetch = async (address, request) => {
    // The chest's claim reaches the back-end in both cases. The mail's claim does so only in the
    // first, though the app hears 502 for everything.
    if (isMailPaid || !(address as string).includes(mailedPass!.request.path)) await reach(address, request);
    return { status: 502, headers: new Headers(), text: async () => 'Bad gateway' } as Response;
  };
  await app.press(() => app.button('COLLECT'));
  act(() => queryParamProxy.setQueryParams({ m: undefined }));
  await app.press(() => app.button('Collect your bonus'));
  await app.pass(5000);
  // Ends the outage after 5 seconds, so that the app can read what was really paid.
  globalThis.fetch = reach;
  await app.pass(5000);
  expect(app.events.filter(({ type }) => type === 'TIMED_BONUS_CLAIMED')).toHaveLength(1);
  expect(app.shows(isMailPaid ? '5,000 coins have been added' : 'Something went wrong')).toBe(true);
  // The chest alone brings the balance to 110,000. The message adds its 5,000 only if its claim
  // has arrived.
  expect(app.topBar().coins).toBe(isMailPaid ? 115_000 : 110_000);
  await app.close();
});
