/*
 * Exercises action commands from the server's reply to the answer sent back. Batches enter through
 * `handleActionsCommands`, pass the intake, wait in the store's queue and are started by the
 * runner; the tests then compare the queue, the logged requests and the reported errors. Every
 * test opens its own client and signs in first. Popups are visible only in tests that call
 * `drawPopups`, and `run` has to be called for the queue to move on.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { ModalHost } from '#/app/modals/ModalHost';
import { queryApis } from '#/app/store/queryApis';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { forgetPlayer } from '#/features/accounts/public';
import { notifications } from '#/platform/notifications';
import { handleActionsCommands } from '#/services/http/handleActionsCommands';
import { httpHandlers } from '#/services/http/httpHandlers';
import { httpRequest } from '#/services/http/httpRequest';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import type { ActionCommand } from '#/shared/actionCommandTypes';
import { AppEventBus, sendCommandRequest } from '#/shared/appEventBus';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { TestIds } from '#/shared/testIds';
import { clearActionCommands } from '#/state/actionCommands';
import { shouldShowTooltip, tooltipDetails } from '#/state/featureRecords';
import { ActionsInterface, handleCommandRequest, validateActionCommand } from './public';

/**
 * Half of the test timeout below, so a single wait that fails reports its own message before the
 * whole test is cut off.
 */
const SLOW = { timeout: 30_000 };
jest.setTimeout(60_000);

/**
 * The execution id ends up in the answer's path: `trigger('a')` is logged as `/triggers/notify/a`.
 */
const trigger = (executionId: string) => ({
  actionType: 'NOTIFY_TRIGGER_PROCESSED_REQUEST',
  triggerExecution: { executionId, triggerType: 'LEVEL_UP' },
});
/**
 * The uuid is also the text and the execution id, so one name serves for the queue and for the
 * requests.
 */
const tooltip = (uuid: string, tooltipType = 'CARD_LINK'): ActionCommand => ({
  uuid,
  actionType: 'DISPLAY_TOOLTIP',
  tooltip: { tooltipType, text: uuid, onDisplayAction: trigger(uuid) },
});
/**
 * The accepting button is labelled with the uuid, which lets a test find each popup by name.
 * Fields of `modal` are spread last and replace the defaults.
 */
const popup = (uuid: string, modal?: object): ActionCommand => ({
  uuid,
  actionType: 'DISPLAY_MODAL',
  modal: {
    modalType: 'ALLOW_MARKETING_EMAILS',
    assetsPackageId: 'allow-marketing-emails',
    onDisplayAction: trigger(uuid),
    buttons: [
      {
        buttonType: 'ACCEPT',
        label: uuid,
        onClickAction: { actionType: 'TOGGLE_ALLOW_MARKETING_EMAILS_REQUEST', allowMarketingEmails: true },
      },
      { buttonType: 'CANCEL', label: 'never' },
    ],
    ...modal,
  },
});

let client: TestClient;
const state = () => client.store.getState();
const queued = () => state().actionCommands.actions.map(({ uuid }) => uuid);
/**
 * Leaves out sign-in, asset and other traffic, so a test can compare the whole list of answers.
 */
const answers = async () =>
  (await client.requests())
    .filter(({ path }) => /triggers|toggle/.test(path))
    .map(({ method, path }) => `${method} ${path}`);
const run = () => act(async () => ActionsInterface(Routes.Home));
const drawPopups = () =>
  render(
    <Provider store={client.store}>
      <NotificationProvider>
        <ModalHost />
      </NotificationProvider>
    </Provider>,
  );

// Connects the feature to the HTTP layer, which filters batches with the first hook, and to the
// event bus, which carries `sendCommandRequest` to the second.
beforeAll(() => {
  httpHandlers.validateActionCommand = validateActionCommand;
  AppEventBus.on('ACTION_COMMANDS', handleCommandRequest);
});
beforeEach(async () => {
  client = await openTestClient(...queryApis);
  await client.signIn();
});
afterEach(() => {
  // Comes before closing: if an assertion fails while fake timers are on, the client would
  // otherwise shut down with them.
  jest.useRealTimers();
  return client.close();
});

test('the intake drops what cannot be shown, reports what cannot be read, and gives each its screen', async () => {
  await handleActionsCommands([
    { uuid: 'sequence', actionType: 'ACTION_SEQUENCE' },
    { uuid: 'no modal', actionType: 'DISPLAY_MODAL' },
    popup('no pictures', { assetsPackageId: 'missing' }),
    popup('wheel', { modalType: 'DAILY_WHEEL', assetsPackageId: 'missing' }),
    { uuid: 'no game', actionType: 'DISPLAY_GAME_TUTORIAL', gameTutorial: { gameId: 0 } },
    { uuid: 'wallet', actionType: 'SYNC_PLAYER_WALLET', payload: { screen: Routes.Home } },
  ]);
  // Two of six remain. 'sequence' has no rule in the intake, 'no modal' throws and is reported,
  // 'no pictures' names a package that does not load, and game id 0 is falsy. The wheel passes
  // with the same missing package, because the intake does not load it. The wallet sync's own
  // screen is replaced by Missions.
  expect(state().actionCommands.actions).toMatchObject([
    { uuid: 'wheel', payload: { screen: Routes.Home } },
    { uuid: 'wallet', payload: { screen: Routes.Missions } },
  ]);
  expect(client.errors()).toContainEqual(expect.objectContaining({ code: 45 }));
});

test('overlapping batches queue a command once, and a batch that outlives its session nothing', async () => {
  // Both calls start before either can have queued the command, so comparing with the queue at the
  // start of a batch is not enough.
  await Promise.all([handleActionsCommands([popup('a')]), handleActionsCommands([popup('a')])]);
  expect(queued()).toEqual(['a']);
  const late = handleActionsCommands([popup('b')]);
  // The player goes while the batch is still on its way; the new sign-in must not let it through.
  forgetPlayer();
  await client.signIn();
  await late;
  expect(queued()).toEqual([]);
});

test('a command that cannot be shown goes without an answer', async () => {
  await handleActionsCommands([
    tooltip('a', 'DEFAULT'),
    popup('b', { modalType: 'DEFAULT' }),
    { uuid: 'c', actionType: 'DISPLAY_TOOLTIP' },
  ]);
  // All three pass the intake. Each run has to remove the head of the queue, or the commands
  // behind it would be stuck.
  for (const left of [['b', 'c'], ['c'], []]) {
    await run();
    expect(queued()).toEqual(left);
  }
  expect(await answers()).toEqual([]);
});

test("a tooltip is answered once however often the runner is called, and leaves another feature's alone", async () => {
  await handleActionsCommands([tooltip('a'), tooltip('b')]);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await run();
  await run();
  // Another feature takes over the shared tooltip while 'a' is still showing. When the time of 'a'
  // runs out, its command leaves the queue, but the other details must remain visible.
  client.store.dispatch(tooltipDetails({ title: 'other' }));
  client.store.dispatch(shouldShowTooltip(true));
  await jest.advanceTimersByTimeAsync(4000);
  jest.useRealTimers();
  expect(queued()).toEqual(['b']);
  expect(state().tooltip).toEqual({ shouldShowTooltip: true, tooltipDetails: { tooltipDetails: { title: 'other' } } });
  await waitFor(async () => expect(await answers()).toEqual(['POST /triggers/notify/a']), SLOW);
});

test("a button's own trigger is answered; without an execution or a session nothing is sent", async () => {
  sendCommandRequest('NOTIFY_TRIGGER_PROCESSED_REQUEST', {});
  // The trigger is nested in `onClickAction` here, and a dismissal is sent as a DELETE.
  sendCommandRequest('NOTIFY_TRIGGER_DISMISSED_REQUEST', { onClickAction: trigger('no') });
  await waitFor(async () => expect(await answers()).toHaveLength(1), SLOW);
  forgetPlayer();
  // Sent while nobody is signed in. The sign-in before the check shows that the request was
  // dropped, not kept for the next session.
  sendCommandRequest('NOTIFY_TRIGGER_PROCESSED_REQUEST', trigger('late'));
  await client.signIn();
  expect(await answers()).toEqual(['DELETE /triggers/notify/no']);
});

test('two popups come one after another, each reported once, and a double press agrees once', async () => {
  drawPopups();
  await act(() => handleActionsCommands([popup('first'), popup('second')]));
  await run();
  const yes = await screen.findByText('first', {}, SLOW);
  expect(screen.queryByText('never')).toBeNull();
  fireEvent.click(yes);
  // The second press comes before the popup has gone; the log below must still hold a single
  // consent.
  fireEvent.click(yes);
  await run();
  await waitFor(() => expect(queued()).toEqual(['second']), SLOW);
  await run();
  await screen.findByText('second', {}, SLOW);
  // Closing without agreeing adds the display report of 'second' but no consent.
  fireEvent.click(screen.getByTestId(TestIds.MODAL_CLOSE_BUTTON));
  await waitFor(() => expect(queued()).toEqual([]), SLOW);
  expect(await answers()).toEqual([
    'POST /triggers/notify/first',
    'POST /v2/togglemarketingemails',
    'POST /triggers/notify/second',
  ]);
});

test('a popup that is open during a session restart is drawn again, and not reported twice', async () => {
  const { unmount } = drawPopups();
  await act(() => handleActionsCommands([popup('yes')]));
  await run();
  await screen.findByText('yes', {}, SLOW);
  // The restart closes the screens, and empties the former session's queue.
  unmount();
  client.store.dispatch(clearActionCommands());
  drawPopups();
  // The queue is empty by now, so the popup comes back from state that outlived it.
  fireEvent.click(await screen.findByText('yes', {}, SLOW));
  await waitFor(() => expect(queryParamProxy.findParam('m')).toBeUndefined(), SLOW);
  // Lets open requests finish, so that a second display report would be in the log.
  await client.settled();
  expect(await answers()).toEqual(['POST /triggers/notify/yes', 'POST /v2/togglemarketingemails']);
});

test("the next popup waits until the system's question for notifications has been answered", async () => {
  // Settled by hand, which keeps the system's question open for as long as the test needs.
  let answer: (permission: 'granted') => void = () => {};
  const question = new Promise<'granted'>((resolve) => (answer = resolve));
  jest.spyOn(notifications, 'checkPermission').mockResolvedValue('undetermined' as never);
  jest.spyOn(notifications, 'requestPermission').mockReturnValue(question);
  drawPopups();
  const allow = { label: 'allow', buttonType: 'ACCEPT' };
  const onClickAction = { actionType: 'TOGGLE_ALLOW_NOTIFICATIONS_REQUEST', allowNotifications: true };
  const asks = {
    modalType: 'ALLOW_NOTIFICATIONS',
    assetsPackageId: 'allow-notifications',
    buttons: [{ ...allow, onClickAction }],
  };
  await act(() => handleActionsCommands([popup('first', asks), popup('second')]));
  await run();
  fireEvent.click(await screen.findByText('allow', {}, SLOW));
  // The first command has left the queue although its question is unanswered, so it is not the
  // queue that holds 'second' back.
  await waitFor(() => expect(queued()).toEqual(['second']), SLOW);
  await run();
  // Absence cannot be awaited, so a popup that opens too early gets half a second to appear.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.queryByText('second')).toBeNull();
  answer('granted');
  await screen.findByText('second', {}, SLOW);
  jest.restoreAllMocks();
});

test('a request for notifications that every reply lists is answered once, and again only if the answer was lost', async () => {
  const ask = popup('ask', { modalType: 'ALLOW_NOTIFICATIONS', onDismissAction: trigger('no') });
  const path = '/triggers/notify/no';
  // The first two answers are lost, one to a 502 and one to a foreign page with status 200. From
  // the third on, the reply arrives and lists the command once more.
  await client.operate('POST', 'faults', { path, status: 502 });
  await client.operate('POST', 'faults', { path, status: 200, body: '<html>Sign in to this network</html>' });
  await client.operate('POST', 'faults', { path, times: 1000, body: { 8: { 0: ask } } });
  // A lost answer releases the uuid, so rounds one to three send one DELETE each. The third
  // arrives and the uuid stays noted, so neither its reply nor the fourth round sends another, and
  // the count stays at 3.
  for (const count of [1, 2, 3, 3]) {
    await handleActionsCommands([ask, popup(`later ${count}`)]);
    await client.settled();
    expect(await answers()).toEqual(Array.from({ length: count }, () => `DELETE ${path}`));
  }
  expect(queued()).toEqual(['later 1', 'later 2', 'later 3']);
});

test("while the system's question for notifications is open, its command does not open a second one", async () => {
  let answer: (permission: 'denied') => void = () => {};
  const question = new Promise<'denied'>((resolve) => (answer = resolve));
  const asked = jest.spyOn(notifications, 'requestPermission').mockReturnValue(question);
  const onDismissAction = trigger('no');
  const ask = popup('ask', { modalType: 'ALLOW_NOTIFICATIONS', nativeDialog: true, onDismissAction });
  // The uuid is noted before the question opens, so the second batch is turned away without a
  // question or an answer of its own.
  const batches = [handleActionsCommands([ask]), handleActionsCommands([ask])];
  answer('denied');
  await Promise.all(batches);
  await client.settled();
  expect(asked).toHaveBeenCalledTimes(1);
  expect(await answers()).toEqual(['DELETE /triggers/notify/no']);
  jest.restoreAllMocks();
});

// The second case has status 200 and fails only because the endpoint checks the reply with
// `isAccepted`.
test.each([
  ['fails', { status: 500 }],
  ['is refused', { status: 200, body: { success: false } }],
])('a consent that %s is reported, and its popup still closes', async (_what, fault) => {
  await client.operate('POST', 'faults', { path: Endpoints.ACTION_COMMAND_MARKETING_EMAIL, ...fault });
  drawPopups();
  await act(() => handleActionsCommands([popup('yes')]));
  await run();
  fireEvent.click(await screen.findByText('yes', {}, SLOW));
  await waitFor(() => expect(client.errors()).toContainEqual(expect.objectContaining({ code: 42 })), SLOW);
  await waitFor(() => expect(queued()).toEqual([]), SLOW);
});

test('a popup that waits for its turn does not open for the next player', async () => {
  // Another modal occupies the `m` parameter, so the popup has to wait after the runner has
  // started it.
  queryParamProxy.setQueryParams({ m: Routes.Settings });
  await handleActionsCommands([popup('a')]);
  await run();
  forgetPlayer();
  // Closing that modal frees the place, which must stay empty now that the player is forgotten.
  await queryParamProxy.setQueryParamsWithModalPromise({ m: undefined });
  expect(queryParamProxy.findParam('m')).toBeUndefined();
});

test('the server repeats its own tutorial with the start data until it is answered', async () => {
  type Start = { 0: { enableFTUE: string }; 8: Record<string, ActionCommand> };
  // `command` is undefined when no command carries a game tutorial, and `toEqual` treats that like
  // a missing property.
  const start = async () => {
    const reply = (await httpRequest(Endpoints.INIT_APP, 'post')) as Start;
    return { enabled: reply[0].enableFTUE, command: Object.values(reply[8]).find(({ gameTutorial }) => gameTutorial) };
  };
  expect(await start()).toEqual({ enabled: 'no' });
  await client.operate('PUT', 'settings', { ownCommands: true });
  const { command } = await start();
  // An answer for an unknown execution must not end the tutorial; the next start still lists the
  // same command.
  await httpRequest('triggers/notify/unknown', 'post');
  expect(await start()).toEqual({ enabled: 'yes', command });
  await httpRequest(`triggers/notify/${command?.gameTutorial?.onSkipAction?.triggerExecution?.executionId}`, 'post');
  expect(await start()).toEqual({ enabled: 'no' });
});
