/*
 * Describes the app's paying flows as data: how the back-end and the player are arranged, how the
 * control is reached, what one payment brings and how its outcome shows. The fault tests drive the
 * entries alike. They open a lobby with the arrangement, call `open` if there is one, wait until
 * `control` finds something, press it and read the `looks…` checks. The entries keep no state of
 * their own but read it from the `TestLobby` they are given, so a check can be repeated while the
 * clock advances.
 */
import { act, fireEvent } from '@testing-library/react';
import { NavigationService } from '#/services/navigation/navigationService';
import { type Params, queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { TestIds } from '#/shared/testIds';
import { addPendingMessage } from '#/state/pendingMessages';
import { testMission } from '../../../backend/missions/testMission';
import type { Call } from './lineFaults';
import type { Arrangement, TestLobby } from './openTestLobby';

/**
 * Changes that one payment makes to the player's record. A missing field counts as zero, and a
 * negative one is a charge, as the 60 points of `redeem`.
 */
export type Gain = { coins?: number; loyalty?: number; vipHours?: number };

/** A flow that grants or charges coins, points or money, with means for two where the back-end allows two. */
export type Payer = Arrangement & {
  /** The paying request. */
  request: Call;
  /**
   * Compared with the back-end's record, not with the screen, so it has to agree with the amounts
   * arranged in `settings` and `player`.
   */
  pays: Gain;
  /** Navigates from Home to the control. */
  open?: (app: TestLobby) => unknown;
  /** Finds the control to press; nothing once it is no longer offered. */
  control: (app: TestLobby) => { click: () => void } | null | undefined;
  /**
   * Whether the app tells of the success. It is read after the animations have settled too, so it
   * must look for something that lasts, and it must be false after a refusal.
   */
  looksPaid: (app: TestLobby) => boolean;
  /** Whether a failure is shown. By default, looks for a notice. */
  looksFailed?: (app: TestLobby) => boolean;
  /** Any busy indicator other than a spinner or `aria-busy`. */
  looksBusy?: (app: TestLobby) => boolean;
  /** The control stays, and a press after a success is a new order. */
  isRepeatable?: boolean;
  /** After a failure it is offered again only with the next start data, not on the same screen. */
  returnsAtStart?: boolean;
  /** The app itself sends the request again until it is answered. */
  resumes?: boolean;
};

/**
 * Gives a selector, not an element, so that it can be extended, as with ` [role=button]` for a
 * button inside the marked part.
 */
const id = (testId: string) => `[data-testid="${testId}"]`;
const POPUP = id(TestIds.MODAL_CONTAINER_VIEW);
/** With the server's own commands on, the tutorial would hold up whatever is queued after it. */
const TUTORED = { answeredCommands: ['gameTutorial'] };
/**
 * Popups are opened by query parameters: `m` names the popup, and `more` adds its own, as `st` for
 * the shop. `act` lets React apply the change before the page is searched.
 */
const openPopup = (m: string, more?: Params) => act(() => queryParamProxy.setQueryParams({ m, ...more }));
const goTo = (route: string) => act(() => NavigationService.navigate(route));
/**
 * For flows whose success is read from the recorded events instead of from the page.
 */
const hasSent = ({ events }: TestLobby, name: string) => events.some(({ type }) => type === name);

/**
 * The keys become test titles. A new entry gets all the shared fault tests, and its path then
 * counts as played in the check over the payment endpoints. Two entries may share a path, as the
 * two mail flows do.
 */
export const PAYERS: Record<string, Payer> = {
  purchase: {
    request: { path: Endpoints.FINISH_MOBILE_PURCHASE },
    settings: { store: { answer: 'pay' } },
    pays: { coins: 500_000, loyalty: 50 },
    open: (app) => app.press(() => app.button('BUY')),
    // Bound to the row of `coins_1`, so that the button of another row cannot be pressed by
    // mistake.
    control: (app) => app.find(`${id('coin-row-coins_1')} [role=button]`),
    looksPaid: (app) => Boolean(app.button('DONE')),
    // Replaces the default search for a notice.
    looksFailed: (app) => app.shows('could not be processed'),
    isRepeatable: true,
    resumes: true,
  },
  'free pass': {
    request: { path: Endpoints.CLAIM_FREE_CONSUMABLE },
    pays: { vipHours: 1 },
    open: () => openPopup(Routes.Shop, { st: 'v' }),
    control: (app) => app.find(`${id('vip-vip-free')} [role=button]`),
    looksPaid: (app) => app.shows('Access Granted!'),
  },
  wheel: {
    request: { path: Endpoints.CLAIM_DAILY_BONUS },
    settings: { ownCommands: true, dailyWheel: { prizeIndex: 5 } },
    player: { ...TUTORED, hasWelcomeBonus: true, wheel: { claimedAt: 1, streak: 0 } },
    pays: { coins: 51_000 },
    // Nothing is navigated here: the wheel comes up by itself, and these steps only bring it to
    // the point where the prize can be collected.
    async open(app) {
      // The attribute has to be there with the value `false`, so neither a missing popup nor one
      // that is still busy passes.
      await app.until(() => app.find(`${POPUP} [aria-busy=false]`));
      await app.press(() => app.find(id('daily-wheel-skip-button')));
      // The press alone does not end the step. Once the skip button has gone, the caller can wait
      // for the collect button.
      await app.until(() => !app.find(id('daily-wheel-skip-button')));
    },
    control: (app) => app.find(id(TestIds.DAILY_WHEEL_COLLECT_BUTTON)),
    looksPaid: (app) => hasSent(app, 'DAILY_WHEEL_CLAIMED'),
    returnsAtStart: true,
  },
  'welcome bonus': {
    request: { path: Endpoints.COLLECT_WELCOME_BONUS },
    settings: { ownCommands: true },
    // Claimed tomorrow, so that no wheel comes between, also at midnight.
    player: { ...TUTORED, wheel: { claimedAt: Date.now() + 86_400_000, streak: 1 } },
    pays: { coins: 50_000 },
    control: (app) => app.find(id(TestIds.WELCOME_BONUS_BUTTON)),
    // Read from the store, so it does not depend on what the page shows after the press.
    looksPaid: ({ store }) => store.getState().consumables.isWelcomeBonusConsumed,
    returnsAtStart: true,
  },
  chest: {
    request: { path: Endpoints.CLAIM_TIMED_BONUS },
    settings: { timedBonus: { everySeconds: 0 } },
    pays: { coins: 10_000 },
    control: (app) => app.button('Collect your bonus'),
    looksPaid: (app) => hasSent(app, 'TIMED_BONUS_CLAIMED'),
    // The coins in flight are not marked as busy in the usual way, so they are named here. The
    // tests demand that none are left once the app has settled.
    looksBusy: (app) => Boolean(app.find(id(TestIds.FLYING_COINS))),
    isRepeatable: true,
  },
  video: {
    request: { path: Endpoints.WATCH_AND_EARN_COMPLETE },
    pays: { coins: 2500 },
    async open(app) {
      await app.press(() => app.button('Watch and earn, 5'));
      // No video really plays in the tests, so its end is fired by hand as soon as the element is
      // there. The control is looked for after that.
      fireEvent.ended(await app.until(() => app.find('video')));
    },
    control: (app) => app.button('COLLECT', POPUP),
    // The number in the label falls from 5 to 4 with the payment.
    looksPaid: (app) => Boolean(app.button('Watch and earn, 4')),
  },
  link: {
    request: { path: Endpoints.SUBMIT_BONUSABLE_LINK },
    settings: { bonusLinks: { 1: { hash: 'hash', currency: 'coins', amount: 1500 } } },
    pays: { coins: 1500 },
    // A link has no button, so a press is the dispatch of a pending message, whose id and hash
    // match the arranged link. The control is therefore found at once and is never gone, which
    // only suits a repeatable flow.
    control: ({ store }) => ({
      click: () => store.dispatch(addPendingMessage({ type: 'BONUS_LINK', id: '1', hash: 'hash' })),
    }),
    looksPaid: (app) => Boolean(app.button('COLLECT', POPUP)),
    // After a failure the link stays pending for the next attempt.
    looksFailed: (app) => app.shows('SORRY') || app.store.getState().pendingMessages.length === 1,
    isRepeatable: true,
    returnsAtStart: true,
  },
  mission: {
    request: { path: Endpoints.MISSIONS_PLAYER, method: 'POST' },
    player: { missions: [testMission(1, 'REWARD', { value: 12, percentage: 100 }), testMission(2, 'LOCKED')] },
    pays: { coins: 500 },
    open: () => goTo(Routes.Missions),
    control: (app) => app.button('Goal 1, reward'),
    // Success is read from the other mission: the second starts as `LOCKED` and is ready once the
    // reward of the first has been collected.
    looksPaid: (app) => Boolean(app.button('Goal 2, ready')),
    // Either one is enough: the coins being collected, or the card of the first mission still
    // disabled.
    looksBusy: (app) => Boolean(app.find(`${id('collect-coins')}, ${id('mission-card-1')}[aria-disabled]`)),
  },
  mail: {
    request: { path: Endpoints.COLLECT_MESSAGE_REWARDS },
    player: { inbox: [{ message_id: 901, title: 'A gift', coin_amount: 5000, loyalty_amount: 40 }] },
    pays: { coins: 5000, loyalty: 40 },
    open: () => openPopup(Routes.Social),
    control: (app) => app.button('COLLECT', POPUP),
    looksPaid: (app) => app.shows('have been added'),
    // A notice alone proves no failure here, since the text that tells of the success has to be
    // ruled out first.
    looksFailed: (app) => Boolean(app.notice()) && !app.shows('have been added'),
  },
  'pass by mail': {
    request: { path: Endpoints.COLLECT_MESSAGE_REWARDS },
    player: { inbox: [{ message_id: 902, title: 'A pass', action: 'vippass:7200' }] },
    pays: { vipHours: 2 },
    open: () => openPopup(Routes.Social),
    // This message carries a pass and offers REDEEM, where the one with coins offers COLLECT. Its
    // 7200 seconds are the 2 hours in `pays`.
    control: (app) => app.button('REDEEM', POPUP),
    looksPaid: (app) => app.shows('Access Granted!'),
  },
  redeem: {
    request: { path: Endpoints.PURCHASE_OFFER },
    settings: {
      rewards: {
        offers: [{ rid: '7', rname: 'Purse', cat_name: 'Hotel', rewardtype: 'coins', lpts: 60, amount: 900 }],
      },
    },
    player: { loyalty: 150 },
    pays: { coins: 900, loyalty: -60 },
    // Goes from the reward center to the category and then to the offer, by the `cat_name` and
    // `rname` arranged above.
    async open(app) {
      goTo(Routes.RewardCenter);
      await app.press(() => app.button('Hotel'));
      await app.press(() => app.find('[aria-label^=Purse]'));
    },
    // The label holds the price, so it must follow `lpts`.
    control: (app) => app.button('Redeem for 60 points'),
    looksPaid: (app) => app.shows('Congratulations'),
    // The second text is the start of the error that the refusal test puts into its reply.
    looksFailed: (app) => app.shows('Something went wrong') || app.shows('Not today'),
    isRepeatable: true,
  },
  'card bonus': {
    request: { path: Endpoints.LINK_LOYALTY_CARD },
    pays: { coins: 50_000 },
    async open(app) {
      // Waits for the field whose label ends with the given word, which also covers the time the
      // popup needs to appear.
      const type = async (label: string, value: string) =>
        fireEvent.change(await app.until(() => app.find(`input[aria-label$=${label}]`)), { target: { value } });
      // Opens the list whose label begins with the given word, then presses the option with
      // exactly the text wanted.
      const pick = async (list: string, value: string) => {
        await app.press(() => app.find(`[role=button][aria-label^=${list}]`));
        await app.press(() => app.button(value));
      };
      openPopup(Routes.LinkAccountForm);
      await type('Number', '1234567890');
      await type('Year', '1990');
      await pick('Month', '05');
      await pick('Day', '03');
    },
    control: (app) => app.button('LINK'),
    looksPaid: ({ store }) => store.getState().playerInfo.isAccountLinked === 'yes',
    // The form shows its errors inside the popup, so the default search for a notice is replaced.
    looksFailed: (app) => Boolean(app.find(`${POPUP} [role=alert]`)),
  },
};
