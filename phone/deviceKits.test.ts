/*
 * Checks how the app works with the kits of the device: analytics, Facebook, alerts, Google
 * sign-in, the connection state, stored files and the web view. One guest and one store serve all
 * tests, so downloaded games, the player's level and the screen left open carry over from test to
 * test. Kits are mocked or spied on, and the results are read from their calls, the store, the
 * screen or the server's request log.
 */
import NetInfo from '@react-native-community/netinfo';
import { recordError } from '@react-native-firebase/crashlytics';
import { GoogleSignin, type User } from '@react-native-google-signin/google-signin';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { File } from 'expo-file-system';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { NativeModules } from 'react-native';
import { enterAsGuest, press } from './support/openApp';
import { alerts, setAppState } from './support/system';

let app: Awaited<ReturnType<typeof enterAsGuest>>;
/**
 * The type is taken without loading the module. The store itself is imported only after the app
 * has been opened.
 */
let store: typeof import('#/state/store').store;

beforeAll(async () => {
  app = await enterAsGuest({ flags: { fe_missyou_notification: { enabled: true, inactivityHours: 7 } } });
  ({ store } = await import('#/state/store'));
});

/**
 * Jest numbers calls across all mocks with one counter, so the numbers of two different mocks tell
 * which was called first.
 */
const callsOf = (kit: unknown) => (kit as jest.Mock).mock.invocationCallOrder;

test('flags of the console reach the phone, and its events the console', async () => {
  await waitFor(() =>
    expect(store.getState().featureFlags.enabledFeatures).toMatchObject({
      fe_missyou_notification: { inactivityHours: 7 },
    }),
  );
  await waitFor(async () =>
    expect(await app.operate('GET', 'events')).toContainEqual(
      expect.objectContaining({ target: 'dive', name: 'launch' }),
    ),
  );
});

test('the Facebook kit is started once, after the tracking question', () => {
  // The question may come from the tracking kit or from an alert. The kit's calls stand first in
  // the list, so the alert counts only if the kit was not asked.
  const [asked] = [...callsOf(requestTrackingPermissionsAsync), ...callsOf(alerts.show)];
  const [started, ...more] = callsOf(NativeModules.FBSettings.initializeSDK);
  expect(started).toBeGreaterThan(asked!);
  // Any further start of the kit would land in `more`, so an empty list means exactly one.
  expect(more).toEqual([]);
});

test('on iOS, Facebook limits its use of data and learns the answer to the tracking question', () => {
  const { setDataProcessingOptions, setAdvertiserTrackingEnabled } = NativeModules.FBSettings;
  const isIos = process.env.EXPO_OS === 'ios';
  // On iOS one entry of type `return` means one call that did not throw. On other systems the
  // empty list demands that there was no call.
  expect(setDataProcessingOptions.mock.results).toMatchObject(isIos ? [{ type: 'return' }] : []);
  expect(setAdvertiserTrackingEnabled.mock.calls).toEqual(isIos ? [[true]] : []);
});

test('a message that a double press has shown twice does not come back after its OK', async () => {
  const { DynamicAction } = await import('#/services/navigation/dynamicAction');
  const { NavigationService } = await import('#/services/navigation/navigationService');
  const tell = DynamicAction.getActionCallback('downloadMobileApp', NavigationService);
  alerts.areAllowed = false;
  // Two presses are answered by a single OK. Each step has its own `act`, so the app takes in one
  // before the next begins.
  for (const step of [tell, tell, alerts.allow]) await act(async () => step());
  // Coming back from the background is the moment at which a message still remembered would be
  // shown again.
  await setAppState('background');
  await setAppState('active');
  expect(alerts.isOpen()).toBe(false);
});

test('a sign-in kit that fails is reported with its code, and a cancel is not', async () => {
  const { socialSignIn } = await import('#/platform/socialSignIn');
  // Reports from the start or from earlier tests would otherwise mix with the ones compared below.
  jest.mocked(recordError).mockClear();
  jest.spyOn(GoogleSignin, 'configure').mockImplementation();
  jest.spyOn(GoogleSignin, 'hasPreviousSignIn').mockReturnValue(false);
  // The first call answers with a cancel, the second fails with code 10, so the order of the two
  // `google` calls below matters.
  jest
    .spyOn(GoogleSignin, 'signIn')
    .mockResolvedValueOnce({ type: 'cancelled', data: null })
    .mockRejectedValueOnce(Object.assign(new Error('Not set up.'), { code: '10' }));
  expect(await socialSignIn.google()).toEqual({ problem: 'cancelled' });
  expect(await socialSignIn.google()).toEqual({ problem: 'failed' });
  // Two attempts must leave one report. As the whole list of calls is matched, a report of the
  // cancel would make the test fail.
  expect(jest.mocked(recordError).mock.calls).toMatchObject([
    [expect.anything(), { message: 'Google sign-in: 10 Not set up.' }],
  ]);
});

test.each([false, true])(
  'without the last Google account on the phone, another can be chosen (anew: %s)',
  async (choosesAnew) => {
    const { socialSignIn } = await import('#/platform/socialSignIn');
    const gone = Object.assign(new Error('The account is gone.'), { code: '5' });
    // Only `signOut` clears this flag, and `signIn` is rejected as long as it is set. The sign-in
    // therefore succeeds only if the app signs out first.
    let isRemembered = true;
    jest.spyOn(GoogleSignin, 'configure').mockImplementation();
    jest.spyOn(GoogleSignin, 'hasPreviousSignIn').mockImplementation(() => isRemembered);
    // Both the silent sign-in and the revoking of access fail, and neither failure may end the
    // attempt before the sign-out.
    jest.spyOn(GoogleSignin, 'signInSilently').mockRejectedValue(gone);
    jest.spyOn(GoogleSignin, 'revokeAccess').mockRejectedValue(gone);
    jest.spyOn(GoogleSignin, 'signOut').mockImplementation(async () => {
      isRemembered = false;
      return null;
    });
    const data = { idToken: 'token', user: { id: '1', email: 'ada@example.com' } } as User;
    jest
      .spyOn(GoogleSignin, 'signIn')
      .mockImplementation(async () => (isRemembered ? Promise.reject(gone) : { type: 'success', data }));
    // The token and the fields of the kit's user come back side by side in one flat object.
    expect(await socialSignIn.google({ choosesAnew })).toEqual({ user: { idToken: 'token', ...data.user } });
  },
);

test('the query APIs hear of a lost connection', () => {
  const [tell] = jest.mocked(NetInfo.addEventListener).mock.calls[0]!;
  // RTK Query keeps `online` in the config of every API slice. The texts API is the one read here.
  const isOnline = () => store.getState().textsQuery.config.online;
  act(() => tell({ isConnected: false, type: 'none' } as never));
  expect(isOnline()).toBe(false);
  act(() => tell({ isConnected: true, type: 'wifi' } as never));
  expect(isOnline()).toBe(true);
});

/** Opens the first slot game that is played from files and has none yet. */
const openMissingGame = async () => {
  const { isOnDemand, isOnRecord } = await import('#/services/gameFiles/gameFiles');
  const { DynamicAction } = await import('#/services/navigation/dynamicAction');
  const { NavigationService } = await import('#/services/navigation/navigationService');
  const state = store.getState();
  // Games already on record are passed over, so a later call picks another game than the one
  // downloaded before. If none is left, the destructuring throws.
  const { GAME_ID: id } = state.slotGames.gameList[0]!.games.find(
    (game) => isOnDemand(game) && !isOnRecord(state, game.GAME_ID),
  )!;
  // The game is chosen now but opened only when `open` is called, which leaves a caller room to
  // set a fault in between.
  return { id, open: () => act(async () => DynamicAction.getActionCallback(`game:${id}`, NavigationService)()) };
};

test("a game is downloaded and opened from the device's files", async () => {
  // The level changes on the server only, so the rooms are fetched again before a game is chosen.
  await app.operate('PATCH', `players/${app.playerId}`, { level: 60 });
  const { fetchGameRooms } = await import('#/features/games/public');
  await act(() => fetchGameRooms(true));
  await (await openMissingGame()).open();

  const { source, allowingReadAccessToURL: folder } = (await screen.findByTestId('web-view')).props;
  expect(source.uri).toMatch(/^file:.*\/index\.html\?/);
  const read = (name: string) => new File(folder, name).textSync();
  // Collects the names the page loads by a relative `src="./…"`. The minimum count below keeps the
  // next check from passing on an empty list.
  const pictures = [...read('index.html').matchAll(/src="\.\/([^"]+)"/g)].map(([, name]) => name!);
  expect(pictures.length).toBeGreaterThan(5);
  // Lists the pictures without content by name, so a failure shows which ones did not arrive.
  expect(pictures.filter((name) => !new File(folder, name).size)).toEqual([]);
  // The single quotes keep `${what}` as plain text: the script on the device must contain this
  // template with the server's address, letter for letter.
  expect(read('games/game.js')).toContain('`http://127.0.0.1:4000/games/${what}`');
  // Goes back to the lobby, where the next test looks for its game.
  await press(screen.findByLabelText('Home'));
  expect(app.complaints()).toEqual([]);
});

/** What the web view kit calls when the system ends a page. */
const LOST = process.env.EXPO_OS === 'ios' ? 'contentProcessDidTerminate' : 'renderProcessGone';

test('a game is opened anew after each absence, and when the system ends its page, but not for ever', async () => {
  const opened = async () => {
    // A request still under way could be missed, so the count is taken only when the app is idle.
    await waitFor(() => expect(app.isIdle()).toBe(true));
    const requests = await app.operate<{ path: string }[]>('GET', 'requests');
    return requests.filter(({ path }) => path === '/v2/initgame/1').length;
  };
  await press(screen.findByLabelText('Pearl Hollow'));
  const page = () => screen.findByTestId('web-view');
  const script = String((await page()).props.injectedJavaScript);
  expect(script.includes('visibilitychange')).toBe(process.env.EXPO_OS === 'android');
  expect(await opened()).toBe(1);

  // A busy phone tells of both at once.
  await act(async () => {
    await setAppState('background');
    await setAppState('active');
  });
  await page();
  expect(await opened()).toBe(2);

  const lose = async () => {
    fireEvent(await page(), LOST);
    // Checked right after the event, without waiting: the dead page has to be gone at once.
    expect(screen.queryAllByTestId('web-view').length).toBe(0);
    return opened();
  };
  // The count stands at 2 before this. The first two losses each open the game again, giving 3 and
  // 4; the third leaves it at 4 and leads to the notice instead.
  expect([await lose(), await lose(), await lose()]).toEqual([3, 4, 4]);
  await screen.findByText(/^GAME UNAVAILABLE/i);
  await press(screen.findByText('OK'));
  await screen.findByLabelText('Pearl Hollow');
  expect(app.complaints()).toEqual([]);
});

test('a game whose files do not come is played from the server', async () => {
  const { id, open } = await openMissingGame();
  // Has to be set before `open`, which starts the download. The script is held for ten minutes, so
  // the game's files cannot be completed in time.
  await app.operate('POST', 'faults', { path: '/games/game.js', delayMs: 600_000 });
  await open();
  // The id is there while the download runs. Once the game has come from the server, the field is
  // empty again and the id stands among the failed downloads.
  expect(store.getState().gameDownload.isDownloading).toBe(id);
  expect((await screen.findByTestId('web-view')).props.source.html).toContain(`/games/play/${id}#`);
  expect(store.getState().gameDownload).toMatchObject({ isDownloading: '', downloadFailedGames: { [id]: id } });
});
