import { act } from '@testing-library/react-native';
import { enterAsGuest, whenGone } from './support/openApp';
import { undrawable } from './support/undrawable';

const FRAME = 'modal-container-view';
const LOOK_EVERY_MS = 50;
const QUIET_LOOKS = 4;

const pause = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, LOOK_EVERY_MS)));

test('a phone can draw every registered popup and every screen of the lobby', async () => {
  const app = await enterAsGuest();
  const { modalNames } = await import('../src/app/modals/modalRegistry');
  const { lobbyScreens } = await import('../src/app/navigation/screenTable');
  const { NavigationService } = await import('../src/services/navigation/navigationService');
  const { getActiveRouteName } = await import('../src/services/navigation/navState');
  const { queryParamProxy } = await import('../src/services/navigation/queryParamProxy');
  const { setIsDevUser } = await import('../src/state/playerInfo');
  const { store } = await import('../src/state/store');
  await app.operate('PATCH', `players/${app.playerId}`, { isDeveloper: true });
  act(() => void store.dispatch(setIsDevUser(true)));

  /**
   * Checks the screen repeatedly until all requests are answered, so that the content after a spinner is checked too.
   */
  const watch = async (name: string) => {
    for (let quiet = 0; quiet < QUIET_LOOKS; quiet = app.isIdle() ? quiet + 1 : 0) {
      expect([name, undrawable(), app.complaints()]).toEqual([name, [], []]);
      await pause();
    }
  };

  for (const name of modalNames) {
    await act(async () => queryParamProxy.setQueryParams({ m: name }));
    await watch(name);
    await act(async () => queryParamProxy.setQueryParams({ m: undefined }));
  }
  await whenGone(FRAME);

  for (const [name] of lobbyScreens) {
    await act(async () => queryParamProxy.navigate(NavigationService, name, name === 'GameScreen' ? { gid: '1' } : {}));
    await watch(name);
    expect(getActiveRouteName(NavigationService.getCurrentRoute())).toBe(name);
  }
});
