import { act, screen } from '@testing-library/react-native';
import { enterAsGuest, press, whenGone } from './support/openApp';
import { pressBack } from './support/system';
import { undrawable } from './support/undrawable';

const FRAME = 'modal-container-view';
const LOOK_EVERY_MS = 50;
const QUIET_LOOKS = 4;

const pause = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, LOOK_EVERY_MS)));

let app: Awaited<ReturnType<typeof enterAsGuest>>;

test('a phone can draw every registered popup and every screen of the lobby', async () => {
  app = await enterAsGuest();
  const { preloadDailyWheel } = await import('#/features/bonuses/public');
  const { modalNames } = await import('#/app/modals/modalRegistry');
  const { KEEPING_BACK_KEY } = await import('#/app/modals/testBackKey');
  const { lobbyScreens } = await import('#/app/navigation/screenTable');
  const { IS_IOS } = await import('#/platform/device/platformChecks');
  const { NavigationService } = await import('#/services/navigation/navigationService');
  const { getActiveRouteName } = await import('#/services/navigation/navState');
  const { queryParamProxy } = await import('#/services/navigation/queryParamProxy');
  const { Routes } = await import('#/shared/routes');
  const { setIsDevUser } = await import('#/state/playerInfo');
  const { store } = await import('#/state/store');
  await app.operate('PATCH', `players/${app.playerId}`, { isDeveloper: true });
  act(() => void store.dispatch(setIsDevUser(true)));
  // Without its data the wheel closes by itself.
  await act(preloadDailyWheel);

  /**
   * Checks the screen repeatedly until all requests are answered, so that the content after a spinner is checked too.
   */
  const watch = async (name: string) => {
    for (let quiet = 0; quiet < QUIET_LOOKS; quiet = app.isIdle() ? quiet + 1 : 0) {
      expect([name, undrawable(), app.complaints()]).toEqual([name, [], []]);
      await pause();
    }
  };

  /** This popup's X leads on into the reward center, as soon as that has answered. */
  const pageAfter = (popup: string) => (popup === Routes.LinkCardOnboarding ? Routes.RewardCenter : Routes.Missions);

  /** What Android's back key led to: the page behind each popup, and whether the popup is still open. */
  const backKey: [popup: string, page: string | undefined, isOpen: boolean][] = [];
  for (const name of modalNames) {
    await act(async () => queryParamProxy.setQueryParams({ m: name }));
    await watch(name);
    const isOpen = () => queryParamProxy.findParam('m') === name;
    // Some close by themselves when there is nothing to show.
    if (!IS_IOS && isOpen()) {
      // From Home the key leads nowhere, so a press that reached the page behind the popup would not show.
      await act(async () => NavigationService.navigate(Routes.Missions));
      await pressBack();
      await watch(name);
      backKey.push([name, getActiveRouteName(NavigationService.getCurrentRoute()), isOpen()]);
    }
    await act(async () => queryParamProxy.setQueryParams({ m: undefined }));
  }
  await whenGone(FRAME);
  expect(backKey.length > 0).toBe(!IS_IOS);
  expect(backKey).toEqual(backKey.map(([name]) => [name, pageAfter(name), KEEPING_BACK_KEY.includes(name)]));

  for (const [name] of lobbyScreens) {
    await act(async () => queryParamProxy.navigate(NavigationService, name, name === 'GameScreen' ? { gid: '1' } : {}));
    await watch(name);
    expect(getActiveRouteName(NavigationService.getCurrentRoute())).toBe(name);
  }
});

test("Android's back key leads through the visited rooms to Home, and leaves neither the lobby nor an ended session's notice", async () => {
  if (process.env.EXPO_OS !== 'android') return;
  const { lobbyScreens } = await import('#/app/navigation/screenTable');
  const { getPlayerProfile } = await import('#/features/accounts/public');
  const { NavigationService } = await import('#/services/navigation/navigationService');
  const { getActiveRouteName } = await import('#/services/navigation/navState');
  const place = () => getActiveRouteName(NavigationService.getCurrentRoute());
  const lobby = screen.getByTestId('lobby-overlay-container');
  const [home, ...rooms] = lobbyScreens.map(([name]) => name);
  for (const room of [...rooms.toReversed(), home, home]) {
    expect(place()).toBe(room);
    await pressBack();
  }
  expect(place()).toBe(home);
  expect(screen.getByTestId('lobby-overlay-container') === lobby).toBe(true);

  await app.operate('POST', `sessions/${app.playerId}/expire`, { restart: 'refuse' });
  await act(async () => void getPlayerProfile());
  await screen.findByLabelText('SESSION EXPIRED');
  await pressBack();
  await press(screen.findByLabelText('SESSION EXPIRED'));
  await screen.findByTestId('login-guest-button');
  await pressBack();
  await screen.findByText('Are you sure?');
});
