/*
 * Drives the popups of the daily wheel, its onboarding and the welcome bonus against a test
 * backend, and checks what is paid, told to the player, sent to analytics and answered. Each test
 * starts with four queued commands. `run` marks one as started, and the test then opens the
 * popup's route and presses its buttons. What the popups request on the event bus is collected in
 * `answers`, in order, which shows whether the right command was accepted and cleared.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { openTestPopups, type TestPopups } from '#/app/modals/openTestPopups';
import type { ActionCommand } from '#/shared/actionCommandTypes';
import { type ActionCommandRequest, AppEventBus } from '#/shared/appEventBus';
import { Endpoints } from '#/shared/endpoints';
import { truncateFormat } from '#/shared/numberFormat';
import { Routes } from '#/shared/routes';
import { TestIds } from '#/shared/testIds';
import { setActionCommand, setLastActionExecuted } from '#/state/actionCommands';
import { setWelcomeBonus } from '#/state/consumables';
import { setToken } from '#/state/session';
import { SLOTS } from '../../../backend/bonuses/wheel';
import { preloadDailyWheel } from './public';

let app: TestPopups;
/** What the popups have asked of the commands' handler: "accept TRIGGER" or "clear COMMAND". */
let answers: string[];

/**
 * The two kinds of request are told apart by their data: one that carries a command asks to clear
 * it, any other is read as the answer to a trigger.
 */
const hear = ({ data }: ActionCommandRequest) => {
  const { command, triggerExecution } = data as { command?: ActionCommand; triggerExecution?: { executionId: string } };
  answers.push(command ? `clear ${command.uuid}` : `accept ${triggerExecution?.executionId}`);
};

/**
 * The modal type serves as `uuid` and as part of both execution ids, so each text in `answers`
 * shows which command it belongs to, and whether its display trigger or its button trigger was
 * used.
 */
const commandOf = (modalType: string): ActionCommand => ({
  actionType: 'DISPLAY_MODAL',
  uuid: modalType,
  payload: { screen: 'HomeScreen' },
  modal: {
    modalType,
    onDisplayAction: { triggerExecution: { executionId: `${modalType} shown` } },
    buttons: { 0: { onClickAction: { triggerExecution: { executionId: `${modalType} pressed` } } } },
  },
});
/**
 * Only records the command as the last one executed. `runModal` is not involved, so nothing is
 * preloaded or opened, and the tests do both themselves.
 */
const run = (modalType: string) => act(() => void app.store.dispatch(setLastActionExecuted(commandOf(modalType))));
const press = async (testId: string) => fireEvent.click(await screen.findByTestId(testId));
const coins = () => Number(app.store.getState().coin.value);
/** Degrees by which an element is turned clockwise, with everything that holds it. */
const turnOf = (element: HTMLElement | null): number =>
  element ? Number(/rotate\((.+)deg/.exec(element.style.transform)?.[1] ?? 0) + turnOf(element.parentElement) : 0;
/**
 * Two of the three arrive with status 200, so the failure can only be recognised from the body.
 */
const FAILURES = [
  ['a failed request', { status: 500 }],
  ['a refusal in slot 0', { status: 200, body: { 0: { success: false } } }],
  ["a gateway's page", { status: 200, body: '<html>' }],
] as const;

beforeEach(async () => {
  app = await openTestPopups();
  answers = [];
  AppEventBus.on('ACTION_COMMANDS', hear);
  // `run` later builds equal commands with the same uuids, so the ones it starts are also in the
  // queue.
  const actions = ['ALLOW_NOTIFICATIONS', 'WELCOME_BONUS', 'DAILY_WHEEL_ONBOARDING', 'DAILY_WHEEL'].map(commandOf);
  app.store.dispatch(setActionCommand({ actions }));
});
afterEach(async () => {
  // The bus is shared by all tests here, so the listener has to go before the next `beforeEach`
  // adds it again.
  AppEventBus.off('ACTION_COMMANDS', hear);
  await app.close();
});

describe('the daily wheel', () => {
  // Takes the wheel from preload to its result. The picture's `load` or `error` is fired by hand,
  // because the test DOM doesn't load images. The skip button's disappearance marks the end of the
  // spin.
  const showResult = async (event: 'load' | 'error' = 'load') => {
    await act(preloadDailyWheel);
    run('DAILY_WHEEL');
    await app.open(Routes.DailySpin);
    fireEvent[event]((await screen.findByTestId('daily-wheel-face')).querySelector('img')!);
    // Well before the wheel would come in without its picture.
    await screen.findByRole('button', { name: 'SPIN', busy: false }, { timeout: 4500 });
    await press('daily-wheel-skip-button');
    await waitFor(() => expect(screen.queryByTestId('daily-wheel-skip-button')).toBeNull());
  };

  // Without a bonus the total is 53,000, of which 3,000 is for the streak. Gold adds 20% to the
  // whole: 53,000 × 1.2 = 63,600. In small letters, 'gold' still reads 20% but is claimed without
  // the bonus and without `tier_bonus`.
  test.each([
    ['Gold', '20%', '63,600', { tier_bonus: '20%' }],
    ['gold', '20%', '53,000', {}],
    ['Copper', '0%', '53,000', {}],
    ['', 'Link Card for EXTRA COINS!', '53,000', {}],
  ])('tier "%s" reads %s, claims %s once and answers its own command', async (tier, words, total, tierBonus) => {
    await app.operate('PUT', 'settings', { dailyWheel: { prizeIndex: 5 } });
    await app.operate('PATCH', `players/${app.playerId}`, {
      card: { tier },
      wheel: { claimedAt: Date.now() - 86_400_000, streak: 2 },
    });
    await showResult();
    screen.getByText(words);
    expect(screen.getByTestId('daily-wheel-totals').textContent).toBe(`${total}+5`);
    await press(TestIds.DAILY_WHEEL_COLLECT_BUTTON);
    // The second press comes before the popup has gone, and must not lead to a second claim.
    await press(TestIds.DAILY_WHEEL_COLLECT_BUTTON);
    await app.whenGone();

    expect(await app.count(Endpoints.CLAIM_DAILY_BONUS)).toBe(1);
    expect(app.sentEvents('DAILY_WHEEL_CLAIMED')).toEqual([
      {
        balance_before: '100000',
        loyalty_points_before: '0',
        coins: total,
        loyalty_points: '5',
        streak_coins: '3000',
        streak_loyalty_points: '5',
        login_streak: 3,
        skipped: true,
        user_level: 1,
        ...tierBonus,
      },
    ]);
    expect(answers).toEqual(['accept DAILY_WHEEL pressed', 'clear DAILY_WHEEL']);
    expect(app.notice()).toBeUndefined();
  });

  // The slots come from the backend's own table, so the picture on the wheel is checked against
  // what is really paid.
  test.each([...SLOTS.entries()])(
    'slot %i stops under the pointer and is paid',
    async (prizeIndex, [currency, amount]) => {
      await app.operate('PUT', 'settings', { dailyWheel: { prizeIndex } });
      await showResult();
      const label = screen.getByText(truncateFormat(amount), { selector: '[data-testid^=daily-wheel-slot]' });
      // `turnOf` adds up the rotations of the label and its ancestors. Full turns drop out with `%
      // 360`: 1801 degrees would leave 1, the angle expected for each slot.
      expect(turnOf(label) % 360).toBeCloseTo(1);
      await press(TestIds.DAILY_WHEEL_COLLECT_BUTTON);
      await app.whenGone();
      const points = Number(app.store.getState().loyalty.value);
      // 101,000 is the starting 100,000 plus 1,000 coins paid beside the slot's prize. A loyalty
      // slot therefore leaves 0 coins and its amount in points, a coin slot the reverse.
      expect([coins() - 101_000, points]).toEqual(currency === 'loyalty' ? [0, amount] : [amount, 0]);
    },
  );

  test.each(FAILURES)('%s is told and is no claim, also on a wheel without its picture', async (_name, fault) => {
    await showResult('error');
    // The fault is set only once the result is on show, so it hits the claim and not the loading
    // of the wheel.
    await app.operate('POST', 'faults', { path: Endpoints.CLAIM_DAILY_BONUS, ...fault });
    await press(TestIds.DAILY_WHEEL_COLLECT_BUTTON);
    // A failed claim still accepts and clears the command; what it must not do is send the claim
    // event.
    await waitFor(() => expect(answers).toEqual(['accept DAILY_WHEEL pressed', 'clear DAILY_WHEEL']));
    expect(app.notice()).toContain('Something went wrong');
    expect(app.sentEvents('DAILY_WHEEL_CLAIMED')).toEqual([]);
  });

  test("a wheel that was collected on the player's other device says so", async () => {
    await showResult();
    // Changed after the wheel has been drawn, so the popup still offers a prize that the server
    // will refuse.
    await app.operate('PATCH', `players/${app.playerId}`, { wheel: { claimedAt: Date.now(), streak: 1 } });
    await press(TestIds.DAILY_WHEEL_COLLECT_BUTTON);
    await waitFor(() => expect(app.notice()).toContain("You have already claimed today's bonus."));
  });

  test('a claim that is answered late does not close the popup that has opened since', async () => {
    await showResult();
    await app.operate('POST', 'faults', { path: Endpoints.CLAIM_DAILY_BONUS, delayMs: 400 });
    await press(TestIds.DAILY_WHEEL_COLLECT_BUTTON);
    // Opened during the 400 ms in which the claim is pending. The late reply must still answer the
    // command and send its event, yet leave this popup open.
    await app.open(Routes.RateUs);
    await waitFor(() => expect(answers).toContain('accept DAILY_WHEEL pressed'));
    expect([app.openName(), app.sentEvents('DAILY_WHEEL_CLAIMED').length]).toEqual([Routes.RateUs, 1]);
  });

  // The last column holds the error codes reported on the way; only the malformed reply reports
  // any.
  test.each([
    ['an empty reply', { status: 200, body: { 0: {} } }, []],
    ['a malformed reply', { status: 200, body: { 0: { prize_index: 1 } } }, [26, 42]],
    ['a failed request', { status: 500 }, []],
  ])("after %s it closes by itself, although yesterday's wheel is known", async (_name, fault, codes) => {
    await act(preloadDailyWheel);
    await app.operate('POST', 'faults', { path: Endpoints.GET_DAILY_WHEEL_INFO, ...fault });
    // The first preload has stored a valid wheel, and this one meets the fault. Its rejection is
    // swallowed so that the test can go on to open the popup.
    await act(() => preloadDailyWheel().catch(() => {}));
    run('DAILY_WHEEL');
    await app.open(Routes.DailySpin);
    await waitFor(() => expect(answers).toEqual(['accept DAILY_WHEEL pressed', 'clear DAILY_WHEEL']));
    expect(app.errors().map((error) => error?.code)).toEqual(codes);
  });
});

describe('the welcome bonus', () => {
  const show = async () => {
    app.store.dispatch(setWelcomeBonus(50_000));
    run('WELCOME_BONUS');
    await app.open(Routes.WelcomeBonus);
    await screen.findByText('50,000');
  };
  const isConsumed = () => app.store.getState().consumables.isWelcomeBonusConsumed;

  test('outlasts a lost connection, and is collected once when it closes', async () => {
    await show();
    // Leaving and re-entering the lobby plays the lost connection. The empty `answers` below shows
    // that this neither collected the bonus nor cleared the command.
    app.setLobby(false);
    app.setLobby(true);
    const button = await screen.findByTestId(TestIds.WELCOME_BONUS_BUTTON);
    expect(answers).toEqual([]);
    fireEvent.click(button);
    fireEvent.click(button);
    // Clearing comes first, and the acceptance follows only after a successful collection. The
    // coins go from 100,000 to 150,000 once, despite two clicks.
    await waitFor(() => expect(answers).toEqual(['clear WELCOME_BONUS', 'accept WELCOME_BONUS pressed']));
    expect([coins(), isConsumed(), await app.count(Endpoints.COLLECT_WELCOME_BONUS)]).toEqual([150_000, true, 1]);
  });

  test.each(FAILURES)('%s is told, and the command is cleared but not accepted', async (_name, fault) => {
    await show();
    await app.operate('POST', 'faults', { path: Endpoints.COLLECT_WELCOME_BONUS, ...fault });
    await press(TestIds.WELCOME_BONUS_BUTTON);
    await waitFor(() => expect(app.notice()).toContain('Something went wrong'));
    expect([answers, isConsumed()]).toEqual([['clear WELCOME_BONUS'], false]);
  });

  test('is not collected for a player who has signed out', async () => {
    await show();
    // The token is emptied before the popup closes, since closing is what would collect the bonus.
    act(() => void app.store.dispatch(setToken('')));
    await app.open(undefined);
    await app.whenGone();
    expect([answers, await app.count(Endpoints.COLLECT_WELCOME_BONUS)]).toEqual([[], 0]);
  });
});

// The first command runs before the popup opens and the second while it is open. The popup answers
// if either is its own, and stays silent in the last row, where neither is.
test.each([
  ['its own command, though the next has started', 'DAILY_WHEEL_ONBOARDING', 'DAILY_WHEEL', true],
  ['its own command that starts while it is open', 'ALLOW_NOTIFICATIONS', 'DAILY_WHEEL_ONBOARDING', true],
  ['nothing while other commands run', 'ALLOW_NOTIFICATIONS', 'DAILY_WHEEL', false],
])("the wheel's onboarding answers %s", async (_name, first, second, isAnswered) => {
  run(first);
  await app.open(Routes.DailySpinOnboarding);
  await screen.findByTestId(TestIds.DAILY_WHEEL_ONBOARDING_WRAPPER);
  run(second);
  expect(answers).toEqual([]);
  await press(TestIds.DAILY_WHEEL_ONBOARDING_WRAPPER);
  await app.whenGone();
  // The onboarding answers with the execution of its display action, hence 'shown' and not
  // 'pressed', but only once it has been pressed.
  expect(answers).toEqual(isAnswered ? ['accept DAILY_WHEEL_ONBOARDING shown', 'clear DAILY_WHEEL_ONBOARDING'] : []);
});
