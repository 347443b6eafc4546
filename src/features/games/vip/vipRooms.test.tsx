/*
 * Plays through the life of a VIP pass in the rendered room: expiry, extension, withdrawal and
 * renewal, then the invitation and the sports rooms. The server and the store are set separately,
 * by `grant` and `remember`, so that a test can make them disagree and see which one the room ends
 * up following. Time is real, so passes last fractions of a second up to a few seconds where their
 * end matters, and an hour where it must not come.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { fetchGameRooms } from '#/features/games/fetchGameRooms';
import { gamesApi } from '#/features/games/gamesApi';
import { VipAccessFlow } from '#/features/games/popups/VipAccessFlow';
import { SportGames } from '#/features/games/sports/SportGames';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { textsApi } from '#/services/texts/textsApi';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { setActiveConsumables, showVipAccessModal } from '#/state/consumables';
import { GAME_ROOMS, setSportsGames } from '#/state/games';
import { VIPGames } from './VIPGames';

let client: TestClient;
let playerId: string;
const HOUR = 3_600_000;
const games = () => screen.queryByRole('button', { name: 'Sunmane Gold' });
/**
 * The title of the denial panel, which stands for a closed room in these tests.
 */
const denied = () => screen.queryByText('HIGH LIMIT GAMES');
const countdown = () => screen.queryByText('TIME REMAINING');
const modal = () => queryParamProxy.findParam('m');
/**
 * Lets real time go by inside `act`, so that updates made by timers meanwhile are rendered before
 * the next check.
 */
const pass = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));
const settled = () => act(() => client.settled());
const refreshes = async () =>
  (await client.requests()).filter(({ path }) => path === Endpoints.GET_ACTIVE_CONSUMABLES).length;
/** Longer than the room waits before it invites a player without access. */
const INVITATION_MS = 900;
/**
 * Changes the server only; the store learns of it from a later reply. With 0 the pass ends at this
 * very moment.
 */
const grant = (ms: number) => client.operate('PATCH', `players/${playerId}`, { vipUntil: Date.now() + ms });
/** Puts a pass into the store only, as if from an earlier reply. */
const remember = (seconds: number) =>
  client.store.dispatch(setActiveConsumables({ vip_room_access: { seconds_until_expiry: seconds } }));

/**
 * Returns once the client has settled, so the checks that follow see the room with its first
 * replies applied.
 */
const enter = async (Room = VIPGames) => {
  render(
    <Provider store={client.store}>
      <Room />
    </Provider>,
  );
  await settled();
};

beforeEach(async () => {
  client = await openTestClient(gamesApi, textsApi);
  ({ playerId } = await client.signIn());
  // The query parameters belong to a shared module and not to the client, so a popup opened by one
  // test would still be there in the next.
  queryParamProxy.setQueryParams({ m: undefined });
});
afterEach(() => client.close());

test('the room closes when the pass runs out, and opens again with a new one', async () => {
  await grant(2000);
  await fetchGameRooms(true);
  await enter();
  expect(games()).toBeTruthy();
  expect(countdown()).toBeTruthy();
  // The pass of 2000 ms has to run out in real time, longer than the one second that Testing
  // Library waits by default.
  await screen.findByText('HIGH LIMIT GAMES', {}, { timeout: 10_000 });
  expect(games()).toBeNull();
  // The store is updated, so that the side menu offers the pass again.
  expect(client.store.getState().consumables.isVipRoomUnlocked).toBe(false);
  await grant(HOUR);
  // Renews the rooms, while `remember` below supplies the end of the pass that the countdown
  // needs; its 3600 seconds match the hour granted.
  await act(() => fetchGameRooms(true));
  act(() => void remember(3600));
  expect(games()).toBeTruthy();
  expect(countdown()).toBeTruthy();
});

test('a pass that was extended, or has only just come, counts from the latest news', async () => {
  await grant(HOUR);
  await fetchGameRooms(true);
  // The store expects the end in 300 ms, while the server has the pass running for an hour.
  remember(0.3);
  await enter();
  // The remembered pass runs out, and the server is asked.
  await waitFor(async () => expect(await refreshes()).toBe(1));
  await settled();
  expect(games()).toBeTruthy();
  expect(countdown()).toBeTruthy();
  expect(denied()).toBeNull();
  // Corrected by the server: it ends earlier.
  await grant(0);
  // This time the server has no later end to offer when the 200 ms are over, so the refresh cannot
  // save the room and it closes.
  act(() => void remember(0.2));
  await waitFor(() => expect(denied()).toBeTruthy());
});

test('a pass that is extended while the player stays keeps the room open until its new end', async () => {
  await grant(900);
  await fetchGameRooms(true);
  await enter();
  await waitFor(() => expect(countdown()).toBeTruthy());
  const end = Date.now() + 3000;
  await grant(3000);
  // The first end, after 900 ms, falls within this loop. Looking every 20 ms would catch even a
  // brief closing at that point, and stopping a second before the new end keeps the loop clear of
  // the real one.
  while (Date.now() < end - 1000) {
    expect([Boolean(games()), Boolean(countdown())]).toEqual([true, true]);
    await pass(20);
  }
  await screen.findByText('HIGH LIMIT GAMES', {}, { timeout: 10_000 });
});

test.each([
  ['knows no more', undefined],
  ['still lists', { 0: { vip_room_access: { seconds_until_expiry: 0 } } }],
])('an ended pass that the server %s closes the room at once', async (_, body) => {
  await grant(HOUR);
  await fetchGameRooms(true);
  // The rooms were fetched under a valid pass and still admit the player, and the store counts on
  // an hour. Only the server, changed next, knows that the pass is over.
  remember(3600);
  await grant(0);
  if (body) await client.operate('POST', 'faults', { path: Endpoints.GET_ACTIVE_CONSUMABLES, times: 1000, body });
  await enter();
  await waitFor(() => expect(denied()).toBeTruthy());
  // Gives repeated refreshes time to show. One request is all that is allowed, even if the reply
  // goes on listing a pass with 0 seconds left.
  await pass(300);
  expect(await refreshes()).toBe(1);
});

test('only a player who needs it, and stays, is told how to get in', async () => {
  await fetchGameRooms(true);
  await enter();
  expect(denied()).toBeTruthy();
  // The denial shows at once, the popup only after the 800 ms of `useVipInvitation`.
  expect(modal()).toBeUndefined();
  await waitFor(() => expect(modal()).toBe(Routes.VipAccessFlow), { timeout: 4000 });
});

test('the access popup leaves no room behind that a later flow would go on to', () => {
  queryParamProxy.setQueryParams({ m: Routes.VipAccessFlow, to: Routes.VIP });
  expect(VipAccessFlow.DismissHandler?.()).toBe(false);
  expect([modal(), queryParamProxy.findParam('to')]).toEqual([undefined, undefined]);
});

test('right after a purchase nobody is asked for a pass', async () => {
  await fetchGameRooms(true);
  // One of the conditions in `needsAccess`, so the invitation stays away although the player has
  // no pass.
  client.store.dispatch(showVipAccessModal(false));
  await enter();
  await pass(INVITATION_MS);
  expect(modal()).toBeUndefined();
});

// The right to enter counts only for the configurable VIP source: with `canEnter` false, the slots
// source still shows its games, while the VIP one is denied.
test.each([
  { source: GAME_ROOMS.SLOTS, canEnter: false, isOpen: true },
  { source: GAME_ROOMS.CONFIGURABLE_VIP, canEnter: true, isOpen: true },
  { source: GAME_ROOMS.CONFIGURABLE_VIP, canEnter: false, isOpen: false },
])('sports from $source, open to the player: $canEnter', async ({ source, canEnter, isOpen }) => {
  await fetchGameRooms(true);
  const [room] = client.store.getState().sportsGames.gameList;
  // Keeps the fetched room with its games and replaces only the source and the admission. The `!`
  // relies on the fetch having delivered at least one sports room.
  client.store.dispatch(setSportsGames([{ ...room!, source, can_enter_room: canEnter }]));
  await enter(SportGames);
  // Waits past the invitation's delay, so the missing popup below means that sports rooms never
  // start one, not that it was still to come.
  await pass(INVITATION_MS);
  expect(Boolean(screen.queryByRole('button', { name: 'Derby Day' }))).toBe(isOpen);
  expect(Boolean(denied())).toBe(!isOpen);
  expect(countdown()).toBeNull();
  expect(modal()).toBeUndefined();
});
