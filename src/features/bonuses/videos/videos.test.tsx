/*
 * Drives the video popups through a test app with a real store and a test server, from the start
 * of a viewing to the payment of its reward. Helpers open the popup and fire the media events by
 * hand, and the tests then compare server call counts, analytics events, the coin balance and the
 * open popup. Server faults are planted just before the request they should hit, and the tests
 * rely on such a fault being used up by one request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { openTestPopups, type TestPopups } from '#/app/modals/openTestPopups';
import { showKeptVideoReward } from '#/features/bonuses/public';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { setVideosAdsInfo } from '#/state/featureRecords';
import { setPlayerId } from '#/state/playerInfo';

const { WATCH_AND_EARN_START: START, WATCH_AND_EARN_COMPLETE: COMPLETE } = Endpoints;

let app: TestPopups;
let isPlaying: boolean;
/**
 * Waits for the button to appear, so a press can directly follow the step that brings it up.
 */
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
const coins = () => Number(app.store.getState().coin.value);

const startVideo = async () => {
  await app.open(Routes.VideoAds);
  await waitFor(() => expect(document.querySelector('video')).not.toBeNull());
  return document.querySelector('video')!;
};
const watchVideo = async () => {
  // The end of the video is simulated by its event; no playback time passes. The amount on screen
  // then proves that the reward popup is up.
  fireEvent.ended(await startVideo());
  await screen.findByText('2,500');
};

beforeEach(async () => {
  isPlaying = false;
  // The test DOM does not implement media playback, so both methods are replaced and record in
  // `isPlaying` what the player last asked for.
  jest.spyOn(HTMLMediaElement.prototype, 'play').mockImplementation(async () => void (isPlaying = true));
  jest.spyOn(HTMLMediaElement.prototype, 'pause').mockImplementation(() => void (isPlaying = false));
  app = await openTestPopups();
});
afterEach(() => app.close());

test('one viewing is started and completed once, however often COLLECT is pressed', async () => {
  await watchVideo();
  const collect = screen.getByRole('button', { name: 'COLLECT' });
  fireEvent.click(collect);
  fireEvent.click(collect);
  await app.whenGone();

  // The reward of 2,500 is contained once in 102,500; a second payment would have made it 105,000.
  expect([await app.count(START), await app.count(COMPLETE), coins()]).toEqual([1, 1, 102_500]);
  const id = app.sentEvents('AD_STARTED')[0]?.id;
  expect(app.events).toEqual([
    { type: 'AD_STARTED', payload: { id: expect.any(String) } },
    { type: 'AD_FINISHED', payload: { id } },
    { type: 'AD_BONUS_CLAIMED', payload: { id, balance_before: '97500', coins: '2500', remaining: 4 } },
  ]);
});

test('the video waits under the warning, and who leaves earns nothing', async () => {
  await startVideo();
  await waitFor(() => expect(isPlaying).toBe(true));
  await press('Close');
  expect(isPlaying).toBe(false);
  await press('KEEP WATCHING');
  expect(isPlaying).toBe(true);
  // Escape during playback brings the warning back and pauses the video, but leaves the popup
  // open. It takes the CLOSE button of the warning to leave.
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect([isPlaying, app.openName()]).toEqual([false, Routes.VideoAds]);
  await press('CLOSE');
  await app.whenGone();
  expect(await app.count(COMPLETE)).toBe(0);
});

test('a refused start and a file that does not load show the error, which the X closes at once', async () => {
  // The refusal arrives with status 200 and is told by `success` in the body, so it takes another
  // path than a failed request.
  await app.operate('POST', 'faults', { path: START, status: 200, body: { 0: { success: false } } });
  await app.open(Routes.VideoAds);
  await screen.findByText('ERROR');
  await press('Close');
  await app.whenGone();
  // AD_STARTED is sent from a successful start reply, so a refused start leaves no event behind.
  expect(app.events).toEqual([]);

  // The fault is spent, so this start succeeds and the error comes from the video element itself.
  fireEvent.error(await startVideo());
  await screen.findByText('ERROR');
});

test('a reward popup that is replaced collects once, and leaves the next popup open', async () => {
  await watchVideo();
  // Opening another popup closes the reward popup without a press on COLLECT, so the reward is
  // collected by the closing handler. That path must not close the popup that is open now.
  await app.open(Routes.RateUs);
  await waitFor(() => expect(app.sentEvents('AD_BONUS_CLAIMED')).toHaveLength(1));
  expect([coins(), await app.count(COMPLETE), app.openName()]).toEqual([102_500, 1, Routes.RateUs]);
});

test('the back key closes the reward popup and collects', async () => {
  await watchVideo();
  fireEvent.keyDown(document.body, { key: 'Escape' });
  await app.whenGone();
  // The closing handler starts the collection without waiting for it, so the coins may arrive
  // after the popup has gone.
  await waitFor(() => expect(coins()).toBe(102_500));
});

test('after a failed completion the popup stays for another press', async () => {
  await watchVideo();
  // A status of 500 leaves the outcome unsettled, unlike a refusal. The popup therefore keeps the
  // reward, and the second COLLECT pays it.
  await app.operate('POST', 'faults', { path: COMPLETE, status: 500 });
  await press('COLLECT');
  await press('OK');
  expect(app.openName()).toBe(Routes.Congrats);
  await press('COLLECT');
  await waitFor(() => expect([app.openName(), coins()]).toEqual([undefined, 102_500]));
});

test('a refused completion is told, closes the popup and is not sent again', async () => {
  // Opened directly, with no viewing before it, so the completion is refused. The count of 1 shows
  // that closing the popup did not send it a second time.
  await app.open(Routes.Congrats);
  await press('COLLECT');
  await waitFor(() => expect(screen.queryByText("You've Earned")).toBeNull());
  expect([app.notice(), await app.count(COMPLETE)]).toEqual([expect.stringContaining('Something went wrong'), 1]);
});

test('after the last video the reset offers a new one and ends the countdown', async () => {
  await watchVideo();
  // Two seconds are short enough for the test to see the real countdown run out. The info popup
  // then closes by itself and the store offers one video.
  const last = { success: true, videos_left_count: '0', seconds_until_reset: 2 };
  await app.operate('POST', 'faults', { path: COMPLETE, status: 200, body: { 0: last } });
  await press('COLLECT');
  await app.whenGone();
  await app.open(Routes.WatchAndEarnInfo);
  await app.whenGone();
  await waitFor(() => expect(app.store.getState().videoAds).toMatchObject({ remaining: 1, secondsUntilReset: 0 }));
});

test('a reward that was not collected is offered to its player again after a restart, until it is', async () => {
  const { playerId, store } = app;
  // The reward is filed under the player id in the store, so the id has to be set before the video
  // ends.
  act(() => void store.dispatch(setPlayerId(playerId)));
  await watchVideo();
  const { rewards } = store.getState().videoAds;
  expect(rewards).toEqual({ [playerId]: { amount: '2,500', currency: 'coins' } });

  // The collection started by closing fails here, which keeps the record in the store for the
  // later offer.
  await app.operate('POST', 'faults', { path: COMPLETE, status: 500 });
  fireEvent.keyDown(document.body, { key: 'Escape' });
  await press('OK');
  act(() => void store.dispatch(setPlayerId('another')));
  // The record belongs to the first player, so nothing may open while another one is signed in.
  await act(showKeptVideoReward);
  expect(app.openName()).toBeUndefined();

  act(() => void store.dispatch(setPlayerId(playerId)));
  act(() => void showKeptVideoReward());
  await screen.findByText('2,500');
  await press('COLLECT');
  await app.whenGone();
  expect([coins(), store.getState().videoAds.rewards]).toEqual([102_500, {}]);
});

test('the countdown closes at the stored end, however late it is opened', async () => {
  // The clock is set back 3,597 seconds while a countdown of 3,600 is stored. Once the clock is
  // restored, 3 seconds remain, so the popup must count from the stored end and not start again at
  // an hour.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 3_597_000);
  act(() => void app.store.dispatch(setVideosAdsInfo({ remaining: 0, secondsUntilReset: 3600 })));
  now.mockRestore();
  await app.open(Routes.WatchAndEarnInfo);
  await screen.findByText('COME BACK IN');
  await waitFor(() => expect(app.openName()).toBeUndefined());
});
