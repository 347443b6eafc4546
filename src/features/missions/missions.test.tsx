/*
 * Exercises missions from the store to the screen against a test server that is opened anew for
 * each test. `deal` changes what the server holds, while `know` changes the store alone, and the
 * gap between the two is how many cases make a stale screen. Faults laid on the server delay,
 * replace or lose replies. Most cases then press a card or write spin events and check what the
 * player sees, what is stored and which reminders remain.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { loseReply } from '#/app/underFaults/lineFaults';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { forgetPlayer } from '#/features/accounts/public';
import { notifications } from '#/platform/notifications';
import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { apiPost } from '#/services/http/requestHelper';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { NOTIFICATION_TYPE_IDS, notificationId } from '#/services/notifications/notificationIds';
import { textsApi } from '#/services/texts/textsApi';
import { Endpoints } from '#/shared/endpoints';
import type { Mission } from '#/shared/missionTypes';
import { serverClock } from '#/shared/serverClock';
import { setFeatureFlags } from '#/state/featureFlags';
import { missionsRequestDataSuccess } from '#/state/missions';
import { setPlayerId } from '#/state/playerInfo';
import { setSpinEvent, type SpinEvent } from '#/state/spinEvents';
import { store } from '#/state/store';
import { testMission } from '../../../backend/missions/testMission';
import { describeReward } from './card/describeReward';
import { getMissions, missionsApi, postMissions } from './missionsApi';
import { MissionsProgress } from './progress/MissionsProgress';
import { refreshMissions } from './refreshMissions';
import { MissionsScreen } from './screen/MissionsScreen';

/**
 * For waits that span requests, rendering or animations, which can outlast the library's default
 * timeout.
 */
const SOON = { timeout: 15_000 };

let client: TestClient;
let playerId: string;
// The player's id must be in the store before a card is pressed, because `sendMissionAction` reads
// it from there.
beforeEach(async () => {
  client = await openTestClient(missionsApi, assetsPackageApi, textsApi);
  ({ playerId } = await client.signIn());
  store.dispatch(setPlayerId(playerId));
});
afterEach(() => client.close());

/**
 * A function, because `playerId` gets its value in `beforeEach`, after this line has run.
 */
const path = () => `/missions/player/${playerId}`;
/** In `act`, because the list of cards may still be rendering its next ones. */
const deal = (...missions: Mission[]) => act(() => client.operate('PATCH', `players/${playerId}`, { missions }));
/**
 * Puts missions straight into the store, as if a list had just arrived, without the server knowing
 * them.
 */
const know = (...missions: Mission[]) => act(() => void store.dispatch(missionsRequestDataSuccess({ missions })));
const draw = (view: ReactNode) =>
  render(
    <Provider store={client.store}>
      <NotificationProvider>{view}</NotificationProvider>
    </Provider>,
  );
const drawBar = () => draw(<MissionsProgress showLinkLoyaltyCardSetting isMissionsScreen={false} />);
const current = () => store.getState().missions.currentMission;
const DAY_MS = 86_400_000;
/**
 * The counter of a mission whose twelve spins are done.
 */
const REACHED = { value: 12, percentage: 100 };

/**
 * Grows with each event and is not reset between tests, so no two events share a timestamp.
 */
let time = 0;
/**
 * Events come from game 7 in every case; the tables vary the mission instead.
 */
const write = (spinPhase: SpinEvent['spinPhase'], amount = 1) =>
  store.dispatch(setSpinEvent({ createdTimestamp: (time += 1), spinPhase, gameId: '7', amount }));

// The goal is 10, so one spin or win makes 10 percent, a win of 5 makes 50 and a wager of 2 makes
// 20. Rows with game 8 put it ahead of 7 in the mission's list. The types that are bound to games
// then expect 0, although 7 is still in second place.
test.each([
  ['SPIN_X_TIMES', 8, 10],
  ['SPIN_X_TIMES_Y_GAMES', 7, 10],
  ['SPIN_X_TIMES_Y_GAMES', 8, 0],
  ['WIN_X_TIMES', 8, 10],
  ['WIN_X_TIMES_Y_GAMES', 7, 10],
  ['WIN_X_TIMES_Y_GAMES', 8, 0],
  ['WIN_X_AMOUNT', 8, 50],
  ['WIN_X_AMOUNT_Y_GAMES', 7, 50],
  ['WAGE_X_AMOUNT', 8, 20],
  ['COMPLETE_MISSION_X_TIMES', 7, 0],
])(
  '%s of game %i gets %i percent for a wager and a win in one turn, and none for earlier ones',
  (counterType, game, percent) => {
    know(testMission(1, 'RUNNING', { counterType, goal: 10, params: { gameIds: [game, 7] } }));
    // Written before the bar is mounted, so it must not count. If it did, the wagered amount would
    // be 3 and the bar would show 30 percent instead of 20.
    write('WAGE');
    drawBar();
    // Both events fall in one `act`, so a bar that looked just at the latest event after rendering
    // would miss the wager.
    act(() => {
      write('WAGE', 2);
      write('WIN', 5);
    });
    expect(screen.getByRole('button').getAttribute('aria-label')).toBe(`Mission: ${percent}%`);
  },
);

test('the twelfth of twelve spins asks the server, whose word is announced and then switched off', async () => {
  know(testMission(1, 'RUNNING'));
  // The server already holds the reached goal, while the store still has the mission running.
  await deal(testMission(1, 'REWARD', REACHED));
  drawBar();
  act(() => void Array.from({ length: 12 }, () => write('WAGE')));
  // Eleven twelfths, rounded down. The bar stops short of the goal although twelve wagers were
  // written, and shows it as reached when the server has said so.
  screen.getByText('91%');
  await screen.findByText('COLLECT', {}, SOON);
  await waitFor(() => expect(store.getState().tooltip.shouldShowTooltip).toBe(true));
  // The announcement has to end by itself; nothing here dismisses it.
  await waitFor(() => expect(store.getState().tooltip.shouldShowTooltip).toBe(false), SOON);
});

test("another mission does not inherit its predecessor's progress", () => {
  // Leaves a client progress of 80 behind. If it were kept as the higher number, the next mission
  // would begin at 80 instead of 5.
  know(testMission(1, 'RUNNING', { percentage: 80 }));
  know(testMission(2, 'RUNNING', { percentage: 5 }));
  expect(current()).toMatchObject({ missionId: 2, clientProgress: 5 });
});

test('a list that was asked for before a claim does not make the mission claimable again', async () => {
  const missions = [testMission(1, 'REWARD', REACHED)];
  await deal(...missions);
  // The list is fixed here as it was before the claim and held back for 600 ms, so it lands after
  // the claim's answer.
  await client.operate('POST', 'faults', {
    method: 'GET',
    path: path(),
    status: 200,
    body: { missionsFeatureState: { missions } },
    delayMs: 600,
  });
  // Not awaited, because the claim has to overtake it.
  const late = store.dispatch(getMissions.initiate({ playerId }, { subscribe: false }));
  await store.dispatch(postMissions.initiate({ playerId, action: 'CLAIM_MISSION_REWARD', missionId: 1 }));
  // Shows that the late reply did carry the old status, so the next check is about what the store
  // accepts.
  expect((await late).data?.missions[0]?.missionStatus).toBe('REWARD');
  await waitFor(() => expect(store.getState().missions.data[0]?.missionStatus).toBe('COMPLETED'));
});

// The first two rows are refusals with the server's own words, with and without animations. The
// third is a failure with an empty body, for which the player gets general words.
test.each([
  [200, true, 'Not today.'],
  [200, false, 'Not today.'],
  [500, true, 'Something went wrong'],
])('a claim refused with %i shows no coins but says so, and the next pays once', async (status, enabled, words) => {
  store.dispatch(setFeatureFlags({ fe_missions: { enabled: true }, fe_animation: { enabled } }));
  await deal(testMission(1, 'REWARD', REACHED), testMission(2, 'LOCKED'));
  const body = status === 200 ? { success: false, error: 'Not today.' } : {};
  // Meets the first claim; the later one reaches the server's normal handling and is paid.
  await client.operate('POST', 'faults', { method: 'POST', path: path(), status, body });
  draw(<MissionsScreen />);
  const card = await screen.findByTestId('mission-card-1', {}, SOON);
  const coins = jest.fn();
  // Watches the card's direct children from before the press. Coins that appeared for a moment and
  // vanished would escape a query made after the notice.
  new MutationObserver(() => screen.queryByTestId('collect-coins') && coins()).observe(card, { childList: true });
  fireEvent.click(card);
  expect((await screen.findByRole('alertdialog', {}, SOON)).textContent).toMatch(`Goal 1\r\n${words}`);
  expect(client.errors()).toContainEqual(expect.objectContaining({ code: 79 }));
  // The refused claim leaves no trace: no coins seen, the card not disabled, and the balance at 0.
  expect([coins.mock.calls, card.getAttribute('aria-disabled'), store.getState().coin.value]).toEqual([[], null, 0]);

  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  // Two presses in a row, of which the second must be ignored while the first claim is under way.
  fireEvent.click(card);
  fireEvent.click(card);
  // Paying the first mission unlocks the second, so this label marks the end of the claim.
  await screen.findByLabelText('Goal 2, ready', {}, SOON);
  expect(screen.queryAllByTestId('collect-coins')).toHaveLength(enabled ? 1 : 0);
  expect(store.getState().coin.value).toBe(500);
  const requests = await act(() => client.requests());
  // One refused and one paid request. A third would mean that the double press went through.
  expect(requests.filter((seen) => seen.method === 'POST' && seen.path === path())).toHaveLength(2);
  await waitFor(() => expect(screen.queryByTestId('mission-card-1')).toBeNull(), SOON);
});

// With 200 the client can read the outcome in the reply. With 502 it has to fetch the list again
// and find the mission finished there.
test.each([
  ['in its reply', 200],
  ['and whose reply is lost', 502],
])('a server that calls a collected mission finished %s has paid: the coins fly', async (_when, status) => {
  store.dispatch(setFeatureFlags({ fe_missions: { enabled: true }, fe_animation: { enabled: true } }));
  await deal(testMission(1, 'REWARD', REACHED), testMission(2, 'LOCKED'));
  const missions = [testMission(1, 'FINISHED', REACHED), testMission(2, 'READY')];
  const body = { missionsFeatureState: { missions }, reward: missions[0]!.reward };
  await client.operate('POST', 'faults', { method: 'POST', path: path(), status, body });
  draw(<MissionsScreen />);
  const card = await screen.findByTestId('mission-card-1', {}, SOON);
  // Comes after the card is drawn, so that the screen still offers the reward while the server has
  // already finished the mission.
  await deal(...missions);
  fireEvent.click(card);
  await screen.findByTestId('collect-coins', {}, SOON);
  await screen.findByLabelText('Goal 2, ready', {}, SOON);
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('a reward that ran out before the press is not paid, and the player reads why', async () => {
  store.dispatch(setFeatureFlags({ fe_missions: { enabled: true }, fe_animation: { enabled: true } }));
  await deal(testMission(1, 'REWARD', REACHED), testMission(2, 'LOCKED'));
  draw(<MissionsScreen />);
  const card = await screen.findByTestId('mission-card-1', {}, SOON);
  // Ends the mission one second into 1970, long past, but on the server alone: the card on the
  // screen can still be pressed.
  await deal(testMission(1, 'REWARD', REACHED, { endTimestamp: 1 }), testMission(2, 'LOCKED'));
  fireEvent.click(card);
  await screen.findByText(/no reward to claim/, {}, SOON);
  // The outdated card goes away as well, without the coins that accompany a payment.
  expect([screen.queryByTestId('collect-coins'), screen.queryByTestId('mission-card-1')]).toEqual([null, null]);
});

test('a start sets a reminder for an hour before the end, and reaching the goal takes it back', async () => {
  // The mocks keep reminders from the platform and record what would have been scheduled or
  // cancelled.
  const schedule = jest.spyOn(notifications, 'schedule').mockResolvedValue();
  const cancel = jest.spyOn(notifications, 'cancel').mockResolvedValue();
  store.dispatch(setFeatureFlags({ fe_missions: { enabled: true } }));
  const mission = testMission(1, 'READY');
  await deal(mission);
  draw(<MissionsScreen />);
  fireEvent.click(await screen.findByTestId('mission-card-1', {}, SOON));
  await screen.findByLabelText('Goal 1, running', {}, SOON);
  const reminders = schedule.mock.calls.map(([reminder]) => reminder);
  // `endTimestamp` is in seconds and `Date` takes milliseconds, so the hour is subtracted before
  // multiplying. Matching against an array of one also proves that there was a single reminder.
  expect(reminders).toMatchObject([{ date: new Date((mission.endTimestamp - 3600) * 1000) }]);

  // Forgets the cancellations made so far, so that the checks below see those caused by the bar
  // and the reached goal.
  cancel.mockClear();
  drawBar();
  // Mounting the bar for a mission that is still running must leave its reminder alone.
  expect(cancel).not.toHaveBeenCalled();
  know(testMission(1, 'REWARD', REACHED));
  expect(cancel.mock.calls).toEqual([[reminders[0]!.id]]);
});

// The number moves the server's clock, not the device's: 1 puts the server a day ahead, and -365
// puts it a year back, which makes the device fast.
test.each([-365, 1])('a device whose clock is %i days behind shows and schedules the right times', async (days) => {
  const schedule = jest.spyOn(notifications, 'schedule').mockResolvedValue();
  store.dispatch(setFeatureFlags({ fe_missions: { enabled: true } }));
  await client.operate('PUT', 'settings', { clockOffsetMs: days * DAY_MS });
  const { endTimestamp } = testMission(1, 'READY');
  // The end moves with the server's clock, so the time that remains is the same as without an
  // offset.
  await deal(testMission(1, 'READY', {}, { endTimestamp: endTimestamp + days * (DAY_MS / 1000) }));
  // Gives the client a reply from the shifted server before anything that depends on time is
  // drawn.
  await apiPost({ endpoint: Endpoints.INIT_APP });
  draw(<MissionsScreen />);
  // Two hours are accepted because time passes between making the mission and drawing it.
  await screen.findByText(/TIME LEFT: 0[45]h/, {}, SOON);
  fireEvent.click(screen.getByTestId('mission-card-1'));
  await waitFor(() => expect(schedule).toHaveBeenCalled());
  const { date } = schedule.mock.calls[0]![0];
  // The reminder must be in the device's own time, so adding its hour back gives the unshifted
  // end. Three seconds allow for rounding and delay.
  expect(Math.abs(date.getTime() / 1000 + 3600 - endTimestamp)).toBeLessThan(3);
  // The clock outlives the test, so it is set back to the real time for the ones that follow.
  serverClock.learn(new Date().toUTCString());
});

test.each([
  ['with another', 'RUNNING'],
  ['without any', 'LOCKED'],
])('a refused start says so; %s running, only that one has a reminder', async (_case, other) => {
  // Stands in for the device's list of reminders: scheduling under a known id replaces the entry,
  // and cancelling removes it.
  const reminders = new Map<string | undefined, string>();
  jest.spyOn(notifications, 'schedule').mockImplementation(async ({ id, date }) => {
    reminders.set(id, `in ${Math.round((date.getTime() - Date.now()) / 3_600_000)} hours`);
  });
  jest.spyOn(notifications, 'cancel').mockImplementation(async (id) => void reminders.delete(id));
  store.dispatch(setFeatureFlags({ fe_missions: { enabled: true } }));
  await deal(testMission(1, 'READY'), testMission(2, 'READY'));
  draw(<MissionsScreen />);
  const card = await screen.findByTestId('mission-card-1', {}, SOON);
  // Started on the player's other device.
  const endTimestamp = testMission(2, other).endTimestamp + 3600;
  // The card was drawn as ready, so the press sends a start that the server now refuses.
  await deal(testMission(1, 'LOCKED'), testMission(2, other, {}, { endTimestamp }));
  fireEvent.click(card);
  await screen.findByText(/^Goal 1\s+This mission cannot be started/, {}, SOON);
  // The second mission ends an hour later than the first, so its reminder is due in 5 hours and
  // the first one's in 4. The number thus tells whose reminder is left. With no mission running,
  // the map must be empty.
  await waitFor(() => expect([...reminders.values()]).toEqual(other === 'RUNNING' ? ['in 5 hours'] : []));
});

test('a start whose reply is lost is none the less a start', async () => {
  store.dispatch(setFeatureFlags({ fe_missions: { enabled: true } }));
  await deal(testMission(1, 'READY'));
  draw(<MissionsScreen />);
  const card = await screen.findByTestId('mission-card-1', {}, SOON);
  // The server carries out the start, but the client sees a failed request and has to learn the
  // outcome from the list.
  loseReply({ method: 'POST', path: path() });
  fireEvent.click(card);
  await screen.findByLabelText('Goal 1, running', {}, SOON);
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test("a sign-out takes the reminder back, and a claim that is answered after it reaches nobody's balance", async () => {
  const cancel = jest.spyOn(notifications, 'cancel').mockResolvedValue();
  await deal(testMission(1, 'REWARD', REACHED), testMission(2, 'LOCKED'));
  await client.operate('POST', 'faults', { method: 'POST', path: path(), delayMs: 600 });
  const claim = store.dispatch(postMissions.initiate({ playerId, action: 'CLAIM_MISSION_REWARD', missionId: 1 }));
  // The claim must have reached the server before the sign-out, otherwise the test would not cover
  // an answer that arrives late.
  await waitFor(async () => expect((await client.requests()).map((seen) => seen.path)).toContain(path()), SOON);
  forgetPlayer();
  expect(cancel).toHaveBeenCalledWith(notificationId(NOTIFICATION_TYPE_IDS.missionReminder));
  // Another player is signed in when the delayed answer lands, and neither the coins nor the
  // missions may end up with them.
  store.dispatch(setPlayerId((await client.signIn()).playerId));
  await claim;
  expect(store.getState()).toMatchObject({ coin: { value: 0 }, missions: { data: [] } });
});

test('a refetch is stored although the unused cache entry expires while it runs', async () => {
  // Fake timers that also advance with real time: requests can still complete, while the test can
  // jump ahead.
  jest.useFakeTimers({ advanceTimers: true });
  try {
    await deal(testMission(1, 'RUNNING'));
    refreshMissions();
    await waitFor(() => expect(current().missionId).toBe(1), SOON);
    await deal(testMission(1, 'REWARD', REACHED));
    refreshMissions();
    // Jumps ten seconds while the second request is still under way, so that the cache entry of
    // the first can expire meanwhile.
    jest.advanceTimersByTime(10_000);
    await waitFor(() => expect(current().serverProgress).toBe(100), SOON);
  } finally {
    // In `finally`, so that a failed check does not leave fake timers to later tests.
    jest.useRealTimers();
  }
});

/**
 * A reward nested in the `rewardValue` of a mystery gift, which is unwrapped once the gift is
 * revealed.
 */
const gift = { rewardItems: [{ rewardType: 'LOYALTY_POINTS', rewardValue: 1200 }] };
// Amounts come as strings and as numbers, and both must be formatted. The last two rows differ in
// `isRevealed` alone: without it the value stays hidden, and with it the nested 1200 points are
// shown.
test.each([
  ['COINS', { rewardValue: '1200000' }, 'WIN', '1,200,000'],
  ['COINS_+_XP_POINTS', { rewardValue: 1_500_000 }, 'WIN', '1.5M + XP'],
  ['XP_MULTIPLIER', { rewardValue: 2, rewardDurationSeconds: 7200 }, 'WIN', '2h of x2 XP'],
  ['MYSTERY_GIFT', { rewardValue: gift }, 'MYSTERY REWARD', undefined],
  ['MYSTERY_GIFT', { rewardValue: gift, isRevealed: true }, 'WIN', '1,200'],
])('a card shows a reward of %s', (rewardBundleType, item, label, value) => {
  const { RewardType, RewardValue } = describeReward({ rewardBundleType, rewardItems: [{ rewardType: '', ...item }] });
  expect([RewardType, RewardValue]).toEqual([label, value]);
});
