/*
 * Checks that the lobby keeps telling the truth, and keeps working, when replies are late, lost or
 * refused. Each test gets a fresh `app` whose inbox holds one message. Faults come from the
 * back-end through `app.operate` or from wrappers around `fetch`, and are set just before the
 * action that they are meant for. The results are then read in three places: the notice, the top
 * bar and the back-end's own record or request counts.
 */
import { act } from '@testing-library/react';
import { fetchGameRooms } from '#/features/games/public';
import { AppInterface } from '#/features/start/public';
import { NavigationService } from '#/services/navigation/navigationService';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { addPendingMessage } from '#/state/pendingMessages';
import { holdReply, holdRequest, loseReply } from './lineFaults';
import { openTestLobby, type TestLobby } from './openTestLobby';

jest.mock('#/platform/sound/speaker', () => ({
  speaker: { context: () => undefined, whenAwake() {}, hasTimeForLongSounds: async () => {} },
}));
jest.mock('#/app/useFetchAhead', () => ({ useFetchAhead() {} }));
jest.setTimeout(60_000);

let app: TestLobby;
beforeEach(async () => {
  app = await openTestLobby({ player: { inbox: [{ message_id: 1, title: 'First' }] } });
});
afterEach(() => app.close());

test('shows mail in the inbox as soon as it is announced, also if the inbox is open', async () => {
  const announce = async (...titles: string[]) => {
    // The patch replaces the whole inbox, so the earlier titles are given again. Ids follow the
    // position, which keeps 'First' at 1 and 'Second' at 2.
    const inbox = titles.map((title, at) => ({ message_id: at + 1, title }));
    await app.operate('PATCH', `players/${app.playerId}`, { inbox });
    await act(() => AppInterface.updateAppEvents());
  };
  await app.until(() => app.button('Mail, 1'));
  await announce('First', 'Second');
  await app.press(() => app.button('Mail, 2'));
  await app.until(() => app.find('[role=listitem][aria-label=Second]'));
  expect(app.button('Mail, 2')).toBeTruthy();
  // The inbox was opened above and has not been closed, so the third message must join a list that
  // is already on the screen.
  await announce('First', 'Second', 'Third');
  await app.until(() => app.find('[role=listitem][aria-label=Third]'));
  expect(app.button('Mail, 3')).toBeTruthy();
});

describe('a chest is paid, but', () => {
  const collect = () => app.press(() => app.button('Collect your bonus'));
  // The shown balance comes first and the recorded one second. They have to agree in each outcome.
  const coins = async () => [app.topBar().coins, (await app.record()).coins];

  test('its reply never comes, nor one of the balances: the player is not told of a failure', async () => {
    holdReply({ path: Endpoints.CLAIM_TIMED_BONUS });
    holdReply({ path: Endpoints.GET_PLAYER_PROFILE });
    await collect();
    await app.pass(15_000);
    // The one event proves that the back-end has paid the chest, so a notice of failure would be
    // false.
    expect([app.notice(), app.events.filter(({ type }) => type === 'TIMED_BONUS_CLAIMED').length]).toEqual([
      undefined,
      1,
    ]);
    expect(await coins()).toEqual([110_000, 110_000]);
  });

  test.each([
    ['the server is slow: the player is not told of a failure', 8000, false],
    ['only after the failure was told: the balances come all the same', 20_000, true],
  ])('%s', async (_what, ms, isToldFailed) => {
    // Nothing is paid until the release. After 8 seconds the app is still waiting, while after 20
    // it has already told a failure that the late payment then contradicts.
    const late = holdRequest({ path: Endpoints.CLAIM_TIMED_BONUS });
    await collect();
    await app.pass(ms);
    late.release();
    await app.pass(5000);
    expect([Boolean(app.notice()), ...(await coins())]).toEqual([isToldFailed, 110_000, 110_000]);
  });

  test('its reply is lost, and that of the balances never comes: they are read again, and no failure is told', async () => {
    // Has to be set before `loseReply`. When a fault takes its request it puts back the `fetch`
    // that it had wrapped, so a hold laid over it would be dropped with it.
    const balances = holdReply({ path: Endpoints.GET_ACTIVE_CONSUMABLES });
    loseReply({ path: Endpoints.CLAIM_TIMED_BONUS });
    await collect();
    await app.pass(10_000);
    expect([balances.isHeld(), app.notice(), ...(await coins())]).toEqual([true, undefined, 110_000, 110_000]);
  });
});

test('does not take the coins of the chest for the reward of a link that never reached the server', async () => {
  await app.operate('PUT', 'settings', { bonusLinks: { 1: { hash: 'hash', currency: 'coins', amount: 1500 } } });
  await app.operate('POST', 'faults', { path: Endpoints.SUBMIT_BONUSABLE_LINK, status: 502 });
  // The chest's coins are already in the record while the app has no reply about them. Balances
  // read for the link therefore show a rise that is not the link's.
  const chest = holdReply({ path: Endpoints.CLAIM_TIMED_BONUS });
  await app.press(() => app.button('Collect your bonus'));
  await app.until(chest.isHeld);
  act(() => void app.store.dispatch(addPendingMessage({ type: 'BONUS_LINK', id: '1', hash: 'hash' })));
  await app.until(() => app.notice()?.includes('Something went wrong'));
  expect(app.shows("You've got")).toBe(false);
  chest.release();
  // The 502 was used up by the first try, so this one reaches the server and brings the 1,500.
  await app.press(() => app.button('RETRY'));
  await app.until(() => app.shows('1,500'));
});

test('goes on with the data that it has, if those of a new day or after an outage do not come', async () => {
  const failToRefresh = async (leave: () => unknown) => {
    const count = await app.count({ path: Endpoints.INIT_APP });
    await app.operate('POST', 'faults', { path: Endpoints.INIT_APP, status: 500 });
    await leave();
    await app.pass(3000);
    // One more request shows that a refresh was really tried, and the missing notice that its
    // failure was kept from the player.
    expect([await app.count({ path: Endpoints.INIT_APP }), app.notice()]).toEqual([count + 1, undefined]);
    await app.until(() => app.button('Pearl Hollow'));
  };
  // Younger data are not refreshed.
  await app.pass(4000);
  await failToRefresh(app.reconnect);
  await failToRefresh(() => {
    // The clock jumps by 24 hours. Going to Missions and back to Home then makes the app notice
    // the new day.
    jest.setSystemTime(Date.now() + 86_400_000);
    for (const route of [Routes.Missions, Routes.Home]) act(() => NavigationService.navigate(route));
  });
});

test('reads rooms and favourites again when a sneak peek ends on its tile', async () => {
  // Twenty seconds leave time to load the rooms and see the countdown.
  await app.operate('PUT', 'settings', { sneakPeeks: { 5: Date.now() + 20_000 } });
  await act(() => fetchGameRooms(true));
  // Matches 00:00:19 down to 00:00:10, so the peek is still running when the requests are counted.
  await app.until(() => app.shows('00:00:1'));
  const paths = [Endpoints.GET_GAME_ROOMS, Endpoints.GET_FAV_GAMES];
  const read = () => Promise.all(paths.map((path) => app.count({ path })));
  const before = await read();
  await app.until(() => !app.shows('00:00:'));
  await app.pass(1000);
  // Exactly one more read of both lists: none would leave the tile outdated, and two would be a
  // needless request.
  expect(await read()).toEqual(before.map((count) => count + 1));
});
