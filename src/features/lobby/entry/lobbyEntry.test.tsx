/*
 * Plays the lobby's entry from start data to the last popup, with a test client, a fake navigator
 * and the real popup parameter. Tests fill the store, call `enterLobby` or `greetAgain`, and let
 * `readAll` act as the player who closes each popup. The shared `route` variable is what the
 * navigator reports, so assigning it moves the player. Since a sequence goes on when a popup
 * closes, a test that moves the player or ends the session does so before closing.
 */
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { showNews } from '#/features/start/public';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Endpoints } from '#/shared/endpoints';
import { FeatureFlagKeys, FLAG_DEFAULT_VALUES } from '#/shared/featureFlags';
import { Routes } from '#/shared/routes';
import { clearActionCommands, setActionCommand } from '#/state/actionCommands';
import { setFeatureFlags } from '#/state/featureFlags';
import { setInitAppResponse } from '#/state/load';
import { ONBOARDING_FLOWS, setOnboardingUnlockLevel } from '#/state/onboarding';
import { addPendingMessage } from '#/state/pendingMessages';
import { setPlayerId } from '#/state/playerInfo';
import { setLevel } from '#/state/progression';
import { clearToken } from '#/state/session';
import { enterLobby, greetAgain, isWelcomed } from './lobbyEntry';
import { useLobbyEntry } from './useLobbyEntry';

let client: TestClient;
let route: string;

/**
 * Each call stores a new start data record, which `enterLobby` takes as a reason to run again even
 * if some pictures are the same.
 */
const startData = (...images: string[]) =>
  client.store.dispatch(setInitAppResponse({ XP: {}, WELCOME: images.map((image) => ({ image })) }));

/** The popup on screen, with the picture of the news if it is one. */
const shown = () => {
  // The open popup is named by this parameter. All news share one route, so the picture is
  // returned to tell them apart.
  const popup = queryParamProxy.findParam('m');
  return popup === Routes.News ? client.store.getState().promotions.welcomeNews.image : popup;
};
const close = () => queryParamProxy.setQueryParams({ m: undefined });

/** Closes each popup as it appears until the entry has finished, and returns those it saw. */
const readAll = async (entry: Promise<void>) => {
  const seen: unknown[] = [];
  // Becomes true when the entry ends, while each pause gives false after 5 ms, so the loop looks
  // for a popup about every 5 ms. An entry that fails makes the race, and with it the test, fail
  // too.
  const isOver = entry.then(() => true);
  const pause = () => new Promise<false>((resolve) => setTimeout(() => resolve(false), 5));
  while (!(await Promise.race([isOver, pause()]))) {
    if (!shown()) continue;
    seen.push(shown());
    close();
  }
  return seen;
};

beforeEach(async () => {
  client = await openTestClient();
  const { playerId } = await client.signIn();
  client.store.dispatch(setPlayerId(playerId));
  route = Routes.Home;
  NavigationService.setTopLevelNavigator({
    navigate() {},
    goBack() {},
    getState() {
      const active = { routeName: route };
      // The log-in stands at the top level, whereas the other screens are nested in the lobby, so
      // the active route has to be looked up in depth.
      return { routes: [route === Routes.Login ? active : { routeName: Routes.Lobby, routes: [active] }] };
    },
  });
});
afterEach(() => {
  // The popup parameter lives outside the client, so a popup left open would still be there in the
  // next test.
  close();
  return client.close();
});

test('new start data during the welcome add what is new, once, and lose nothing', async () => {
  startData('a', 'b');
  const first = enterLobby();
  await waitFor(() => expect(shown()).toBe('a'));
  startData('a', 'b', 'c');
  // Both calls arrive while the first run waits for 'a' to be closed. They lead to another check
  // after that run, which finds the new record and adds 'c' alone; `first` does not end before
  // that.
  void enterLobby();
  void enterLobby();
  expect(shown()).toBe('a');
  expect(await readAll(first)).toEqual(['a', 'b', 'c']);
  expect(isWelcomed()).toBe(true);
  // The record is unchanged and was shown completely, so the entry returns at once.
  expect(await readAll(enterLobby())).toEqual([]);
});

test('no news comes over a game; the rest is told when the player is back', async () => {
  startData('a', 'b');
  const entry = enterLobby();
  await waitFor(() => expect(shown()).toBe('a'));
  route = Routes.Game;
  close();
  expect(await readAll(entry)).toEqual([]);
  // The sequence was cut short, so it does not count as seen. That lets the next call run with the
  // same record, where 'b' is still unread and 'a' is not repeated.
  expect(isWelcomed()).toBe(false);
  route = Routes.Home;
  expect(await readAll(enterLobby())).toEqual(['b']);
});

test('without a card the tier is an empty text, also for analytics', async () => {
  client.store.dispatch(setInitAppResponse({ XP: {}, WELCOME: [], SETTINGS: {}, CURRENT_MEMBER_LEVEL: null }));
  await enterLobby();
  expect(client.store.getState().playerInfo.memberLevel).toBe('');
});

test("the server's command for the lobby comes before any welcome", async () => {
  startData('a');
  // Both the queue and the Home screen are needed for a command to block the welcome.
  const command = { actionType: 'MODAL', uuid: '1', queue: 'ENTER_LOBBY_1', payload: { screen: Routes.Home } };
  client.store.dispatch(setActionCommand({ actions: [command] }));
  expect(await readAll(enterLobby())).toEqual([]);
  client.store.dispatch(clearActionCommands());
  // The blocked run was not marked as seen, so the same start data are enough to begin again once
  // the command is gone.
  expect(await readAll(enterLobby())).toEqual(['a']);
});

test('a bonus link that cannot be claimed keeps nothing up', async () => {
  await client.operate('POST', 'faults', { path: Endpoints.SUBMIT_BONUSABLE_LINK, status: 500, times: 2 });
  client.store.dispatch(addPendingMessage({ type: 'BONUS_LINK', id: '1', hash: 'x' }));
  client.store.dispatch(addPendingMessage({ type: 'PROMO_LINK', code: 'SPRING', active: false }));
  startData();
  // The failed bonus link opens nothing and does not stop the promo link after it, which leads to
  // the shop. Both messages stay in the store, yet the welcome counts as complete.
  expect(await readAll(enterLobby())).toEqual([Routes.Shop]);
  expect(isWelcomed()).toBe(true);
  expect(client.store.getState().pendingMessages).toHaveLength(2);
});

test('a welcome ends with the session, and leaves no popup for the next player', async () => {
  client.store.dispatch(addPendingMessage({ type: 'PROMO_LINK', code: 'SPRING', active: false }));
  startData('a');
  const entry = enterLobby();
  await waitFor(() => expect(shown()).toBe('a'));
  // Ends the session while the news is still open. Closing it then resumes the sequence without a
  // player, and the waiting promo link must not open the shop.
  client.store.dispatch(clearToken());
  close();
  expect(await readAll(entry)).toEqual([]);
  expect(isWelcomed()).toBe(false);
});

test('a bonus link that arrives during the news is claimed in the same welcome', async () => {
  await client.operate('PUT', 'settings', { bonusLinks: { 1: { hash: 'x', currency: 'coins', amount: 5 } } });
  startData('a');
  const entry = enterLobby();
  await waitFor(() => expect(shown()).toBe('a'));
  // Added after the sequence has begun, so the messages must be read after the news and not at the
  // start.
  client.store.dispatch(addPendingMessage({ type: 'BONUS_LINK', id: '1', hash: 'x' }));
  expect(await readAll(entry)).toEqual(['a', Routes.BonusLinkMessage]);
});

test('favourites are not announced over the game that news have led into', async () => {
  client.store.dispatch(setOnboardingUnlockLevel(ONBOARDING_FLOWS.FAVOURITES, 3));
  client.store.dispatch(setLevel(3));
  // Opens the news first, so that `greetAgain` has to wait for it and checks the route after it
  // has closed.
  void showNews([{ image: 'a' }]);
  const greeting = greetAgain();
  // By the time 'a' is closed the player is in the game, so the favourites popup is held back
  // until the next call from Home.
  route = Routes.Game;
  expect(await readAll(greeting)).toEqual(['a']);
  route = Routes.Home;
  expect(await readAll(greetAgain())).toEqual([Routes.FavouritesUnlocked]);
});

// The last column holds two lists: the popups seen at the place the news led to, and those seen
// after the return to Home. The events allow the explanation at once; the game and the log-in put
// it off.
test.each([
  ['at once on the events', Routes.Events, [[Routes.SneakPeekOnboarding], []]],
  ['after the game', Routes.Game, [[], [Routes.SneakPeekOnboarding]]],
  ['after the log-in', Routes.Login, [[], [Routes.SneakPeekOnboarding]]],
])('a sneak peek is explained %s that news have led to', async (_when, place, seen) => {
  client.store.dispatch(
    setFeatureFlags({ ...FLAG_DEFAULT_VALUES, [FeatureFlagKeys.FE_SNEAK_PEEK]: { enabled: true } }),
  );
  client.store.dispatch(setInitAppResponse({ XP: {}, WELCOME: [{ image: 'a' }], SNEAK_PEEK: { 7: 1 } }));
  const entry = enterLobby();
  await waitFor(() => expect(shown()).toBe('a'));
  route = place;
  close();
  // Must finish before the route changes back, or popups of the first entry could be counted as
  // seen on Home.
  const there = await readAll(entry);
  route = Routes.Home;
  expect([there, await readAll(enterLobby())]).toEqual(seen);
});

test('favourites are announced on the return from the game in which their level was reached', async () => {
  client.store.dispatch(setOnboardingUnlockLevel(ONBOARDING_FLOWS.FAVOURITES, 3));
  startData();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={client.store}>{children}</Provider>;
  const lobby = renderHook((routeName: string) => useLobbyEntry(routeName, false), { wrapper, initialProps: route });
  // Lets the first welcome end, so that the popup at the end can come only from the return to
  // Home.
  await waitFor(() => expect(isWelcomed()).toBe(true));
  // Sets the navigator's route and the hook's prop in one step, because the entry code reads the
  // first and the hook is given the second.
  const goTo = (name: string) => lobby.rerender((route = name));

  goTo(Routes.Game);
  // The unlock level is 3 as well, so reaching it exactly is enough; during the game nothing may
  // appear yet.
  client.store.dispatch(setLevel(3));
  expect(shown()).toBeUndefined();
  goTo(Routes.Home);
  await waitFor(() => expect(shown()).toBe(Routes.FavouritesUnlocked));
});
