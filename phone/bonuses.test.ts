/*
 * Takes one guest through the daily wheel, a video in the native player, one in a web view, a
 * bonus link and a timed bonus. The coins run on from step to step, so each expected total rests
 * on the ones before it, and a changed amount shifts all later totals. The mocks of the video,
 * audio and web view kits let the test send the events a device would send and count the calls the
 * app makes.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { enterAsGuest, press, whenGone } from './support/openApp';
import { setAppState } from './support/system';

const video = jest.requireMock<{
  player: Record<'play' | 'pause', jest.Mock>;
  emit: (name: string, event?: object) => void;
  finish: () => Promise<void>;
}>('expo-video');
const { session } = jest.requireMock<{ session: { obeysMuteSwitch: boolean } }>('expo-audio');
const { page } = jest.requireMock<{ page: { injectJavaScript: jest.Mock } }>('react-native-webview');

/**
 * Gives the calls so far as [plays, pauses]. The counts are never reset, so each check includes
 * the earlier ones.
 */
const playsAndPauses = () => [video.player.play, video.player.pause].map(({ mock }) => mock.calls.length);

test('a phone spins the wheel, plays both kinds of video and shows what a link gives', async () => {
  const app = await enterAsGuest({
    dailyWheel: { prizeIndex: 2 },
    bonusLinks: { 7: { hash: 'hash', currency: 'coins', amount: 700 } },
  });
  const { preloadDailyWheel } = await import('#/features/bonuses/public');
  const { addBonusLink } = await import('#/services/links/deeplinkHelpers');
  const { queryParamProxy } = await import('#/services/navigation/queryParamProxy');
  const { store } = await import('#/state/store');
  // The balance is read only after the popup has gone, and `Number` turns the stored value into
  // something that can be compared with the total.
  const paid = async (coins: number) => {
    await whenGone('modal-container-view');
    expect(Number(store.getState().coin.value)).toBe(coins);
  };
  const collect = async () => {
    await screen.findByText("You've Earned");
    // The bottom bar's chest has the same label; the popup is rendered last.
    await press(screen.getAllByText('COLLECT').at(-1)!);
  };

  await act(preloadDailyWheel);
  await act(async () => queryParamProxy.setQueryParams({ m: 'DailySpinScreen' }));
  // Pictures never load in this test, so the wheel appears after its timeout.
  await within(await screen.findByTestId('daily-wheel-button')).findByRole('button', { busy: false });
  await press(screen.getByTestId('daily-wheel-skip-button'));
  await whenGone('daily-wheel-skip-button');
  await press(screen.getByLabelText('About the login streak'));
  await press(screen.findByLabelText('Your login streak'));
  await press(screen.getByTestId('daily-wheel-collect-button'));
  await paid(121_000);

  await press(screen.getByLabelText(/^Watch and earn/));
  await screen.findByTestId('video-view');
  act(() => {
    video.emit('statusChange', { status: 'readyToPlay' });
    video.emit('timeUpdate', { currentTime: 2 });
  });
  screen.getByText('0:02 / 0:06');
  // The pair starts at [1, 0] once the video is ready. Going inactive adds a pause, [1, 1]; coming
  // back adds a play, [2, 1]; the close button adds a pause while the app asks whether to keep
  // watching, [2, 2].
  expect(playsAndPauses()).toEqual([1, 0]);
  await setAppState('inactive');
  expect(playsAndPauses()).toEqual([1, 1]);
  await setAppState('active');
  await press(screen.getByTestId('video-close-button'));
  expect(playsAndPauses()).toEqual([2, 2]);
  await press(screen.getAllByText('KEEP WATCHING').at(-1)!);
  await act(video.finish);
  await collect();
  // Each video pays 2,500: 121,000 becomes 123,500 here and 126,000 after the web video. The link
  // then adds its 700.
  await paid(123_500);
  expect(session.obeysMuteSwitch).toBe(process.env.EXPO_OS === 'ios');

  // The video id holds a quote and a closing script tag. Both must arrive percent-encoded in the
  // page, or they would end the string and the script around it. The `&t=1` is a parameter of its
  // own and must not become part of the id.
  await app.operate('PUT', 'settings', { videos: { url: 'https://www.youtube.com/watch?v=a"</script>&t=1' } });
  await press(screen.getByLabelText(/^Watch and earn/));
  const player = await screen.findByTestId('web-view');
  expect(player.props.source.html).toContain('videoId: "a%22%3C%2Fscript%3E"');
  // Each message gets its own `act`, so the app has dealt with `ready` before `ended` arrives.
  for (const data of ['ready', 'ended']) await act(async () => fireEvent(player, 'message', { nativeEvent: { data } }));
  expect(page.injectJavaScript).toHaveBeenCalledWith(expect.stringContaining('playVideo'));
  await collect();
  await paid(126_000);

  await act(async () => addBonusLink('7', 'hash'));
  await screen.findByText('700');
  await press(screen.getAllByText('COLLECT').at(-1)!);
  await paid(126_700);

  // The reply to the claim is dropped, yet the balance must still rise by 10,000, from 126,700 to
  // 136,700, without an error message on the screen.
  await app.operate('POST', 'faults', { path: '/v2/claimTimedBonus/', drop: 'reply' });
  await press(screen.getByLabelText('Collect your bonus'));
  await screen.findByLabelText('Coins: 136,700');
  await waitFor(() => expect(app.isIdle()).toBe(true));
  expect(screen.queryByText(/went wrong/)).toBeNull();
  expect(app.complaints()).toEqual([]);
});
