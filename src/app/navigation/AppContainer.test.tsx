/*
 * Runs the app's real navigators, screens and store against a test client, and judges them by the
 * active route's name, by what is on screen and by the requests and errors that the client
 * recorded. Every test gets a new client, which is closed after it. A test that signs in before
 * drawing starts in the lobby, otherwise the start screen comes first. From there it moves by
 * route name through `NavigationService`, or back by Escape presses on the window.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { chunks } from '#/app/chunks';
import { queryApis } from '#/app/store/queryApis';
import * as loading from '#/components/notices/Loading';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { systemBars } from '#/platform/systemBars';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { TestIds } from '#/shared/testIds';
import { setIsConnected } from '#/state/device';
import * as navState from '#/state/interface';
import { setLastInitApp } from '#/state/load';
import { clearToken } from '#/state/session';
import { AppContainer } from './AppContainer';
import './testAnimations';

// Jest lifts this call above the imports, so the modules under test get the silent speaker from
// their first import on.
jest.mock('#/platform/sound/speaker', () => ({
  speaker: { context: () => undefined, whenAwake() {}, hasTimeForLongSounds: async () => {} },
}));

// Prefetching could load a real room before a test has replaced its chunk with a broken one.
jest.mock('#/app/useFetchAhead', () => ({ useFetchAhead() {} }));

/**
 * Replaced before each test. The helpers read it when they are called, so they must not run before
 * `beforeEach` has finished.
 */
let client: TestClient;
/**
 * For a lobby room this is the room's own name, such as `Routes.Missions`, not that of the lobby
 * route around it.
 */
const place = () => getActiveRouteName(NavigationService.getCurrentRoute());
/**
 * The async `act` lets effects and settled promises run before the test goes on, so `place()` can
 * be read right after it.
 */
const go = (route: string) => act(async () => NavigationService.navigate(route));
const press = (key: string) => act(async () => void window.dispatchEvent(new KeyboardEvent('keydown', { key })));
/**
 * The `main` role sits inside the lobby's gate, so finding it means that the gate has let the
 * lobby through.
 */
const lobby = () => screen.findByRole('main');

/**
 * Does not wait for anything, so a test can also look at the app before its texts have arrived.
 */
const drawApp = () =>
  render(
    <Provider store={client.store}>
      <NotificationProvider>
        <AppContainer onRouteChange={() => {}} />
      </NotificationProvider>
    </Provider>,
  );

const openApp = async () => {
  drawApp();
  await waitFor(() => expect(client.store.getState().load.initTextsLoaded).toBe(true));
};

beforeEach(async () => {
  client = await openTestClient(...queryApis);
  // The back key would close the news first, whenever they open.
  await client.operate('PUT', 'settings', { news: [] });
});
afterEach(() => client.close());

// The gate is part of the lobby navigator's frame. Losing the connection removes the frame's
// content but not the navigator, which still holds Missions as the current room.
test('a player with a session is in the lobby, and in the same room after a lost connection', async () => {
  await client.signIn();
  await openApp();
  await lobby();
  expect(place()).toBe(Routes.Home);
  await go(Routes.Missions);
  act(() => void client.store.dispatch(setIsConnected(false)));
  expect(screen.queryByRole('main')).toBeNull();
  act(() => void client.store.dispatch(setIsConnected(true)));
  await lobby();
  expect(place()).toBe(Routes.Missions);
});

// The history is Home, Tables, Missions. Three presses therefore give Tables, Home and Home again:
// the last one finds nothing left to go back to.
test('the back key leads through the visited rooms to Home, and no further', async () => {
  await client.signIn();
  await openApp();
  for (const room of [Routes.Tables, Routes.Missions]) await go(room);
  const visited = [];
  for (let presses = 0; presses < 3; presses += 1) {
    await press('Escape');
    visited.push(place());
  }
  expect(visited).toEqual([Routes.Tables, Routes.Home, Routes.Home]);
});

test('who comes to Home on another day gets fresh start data', async () => {
  await client.signIn();
  await openApp();
  await lobby();
  const loads = async () => (await client.requests()).filter(({ path }) => path === Endpoints.INIT_APP).length;
  // The first round trip happens before counting, so a request that it may cause is already part
  // of `before`.
  const rooms = [Routes.Missions, Routes.Home];
  for (const room of rooms) await go(room);
  const before = await loads();
  // Moves the last load back by 86,400,000 ms, exactly one day, so the next arrival at Home must
  // load once more.
  act(() => void client.store.dispatch(setLastInitApp(Date.now() - 86_400_000)));
  for (const room of rooms) await go(room);
  await waitFor(async () => expect(await loads()).toBe(before + 1));
});

test('a sign-out leads to the start screen, where the back key asks before it leaves the app', async () => {
  await client.signIn();
  await openApp();
  // Only the token is cleared. Nothing navigates here, so the move to the start screen has to
  // follow from the state.
  await act(async () => void client.store.dispatch(clearToken()));
  expect(place()).toBe(Routes.Start);
  await press('Escape');
  expect(screen.getByRole('alertdialog', { name: 'Are you sure?' })).toBeTruthy();
});

test('the notice of an ended session stays', async () => {
  await client.signIn();
  await openApp();
  // Both happen in one `act`, so the redirect after a sign-out competes with the explicit
  // navigation and must not replace it.
  await act(async () => {
    client.store.dispatch(clearToken());
    NavigationService.navigate(Routes.SessionExpired);
  });
  expect(place()).toBe(Routes.SessionExpired);
  await press('Escape');
  expect(place()).toBe(Routes.SessionExpired);
});

test('a player who was led straight into a room finds Home behind it', async () => {
  await openApp();
  // The player signs in only after the app is drawn and goes to Missions in the same step, without
  // asking for Home first. Back must still lead there.
  await act(async () => {
    await client.signIn();
    NavigationService.navigate(Routes.Missions);
  });
  expect(place()).toBe(Routes.Missions);
  await press('Escape');
  expect(place()).toBe(Routes.Home);
});

// The first visit fails in loading and the second in drawing, which it can reach only if the
// rejected load is not remembered. The third finds the same component working.
test('a room that cannot be fetched, or throws, is reported and gives way to Home; the next try works', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  const EventsScreen = () => {
    if (isBroken) throw new Error('Cannot be drawn.');
    return <p>It works</p>;
  };
  jest
    .spyOn(chunks, 'events')
    .mockRejectedValueOnce(new Error('No line.'))
    .mockResolvedValue({ EventsScreen } as never);
  await client.signIn();
  await openApp();
  await lobby();
  for (const words of ['No line.', 'Cannot be drawn.']) {
    await go(Routes.Events);
    fireEvent.click(await screen.findByRole('button', { name: 'OK' }));
    await waitFor(() => expect(screen.queryAllByRole('alertdialog').length).toBe(0));
    expect(place()).toBe(Routes.Home);
    expect(client.errors()).toContainEqual({ error: expect.stringContaining(words) });
  }
  isBroken = false;
  await go(Routes.Events);
  await screen.findByText('It works');
});

// Each row passes a function that creates its spy, because the table is built when the tests are
// collected. Spies made at that point would be active in all three tests at once.
test.each([
  ['the start screen', false, () => jest.spyOn(loading, 'Loading'), TestIds.LOGIN_GUEST_BUTTON],
  ['Home', true, () => jest.spyOn(navState, 'setNavState'), TestIds.LOBBY_OVERLAY_CONTAINER],
  ["the lobby's frame", true, () => jest.spyOn(systemBars, 'hide'), TestIds.LOBBY_OVERLAY_CONTAINER],
])('when %s throws it is reported, and a retry draws it again', async (_what, isSignedIn, spyOnPart, testId) => {
  jest.spyOn(console, 'error').mockImplementation();
  const part = (spyOnPart() as jest.SpyInstance).mockImplementation(() => {
    throw new Error('Cannot be drawn.');
  });
  if (isSignedIn) await client.signIn();
  await openApp();
  const retry = await screen.findByRole('button', { name: 'RETRY' });
  expect(client.errors()).toContainEqual({ error: expect.stringContaining('Cannot be drawn.') });
  // Has to come before the click, or the retry would run into the same error.
  part.mockRestore();
  fireEvent.click(retry);
  await screen.findByTestId(testId);
  expect(screen.queryByRole('button', { name: 'RETRY' })).toBeNull();
});

test('texts that come late change the words of a form, and leave its entries', async () => {
  await client.operate('PUT', 'settings', { texts: { FORGOT_PASSWORD: 'Lost it?' } });
  await client.operate('POST', 'faults', { path: Endpoints.TEXTS, status: 500 });
  // Drawn without the wait in `openApp` for the texts flag, since the texts request has just been
  // set to fail with status 500.
  drawApp();
  await screen.findByTestId('login-guest-button');
  await go(Routes.Login);
  fireEvent.change(await screen.findByLabelText('Email'), { target: { value: 'ada@example.com' } });
  // Makes the app ask for the texts again. The form must take the new words without being
  // remounted, which would empty the email field.
  fireEvent(document, new Event('visibilitychange'));
  await screen.findByText('Lost it?');
  expect(screen.getByDisplayValue('ada@example.com')).toBeTruthy();
});
