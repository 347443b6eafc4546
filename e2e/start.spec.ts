/*
 * Covers how the app starts and how it keeps a session alive through refused requests, lost
 * connections, several tabs and required updates. The `guest` fixture supplies a player with a
 * session; its `operate` changes the back-end, `push` makes the app ask for something, `asked`
 * lists the requests received, and `tokens` reads what is stored. A typical test expires the
 * session or plants a fault, pushes, and then checks that the lobby returns. The final checks
 * count restarts, players or tokens, because a lobby alone could also belong to a new account.
 */
import type { Page, Route } from '@playwright/test';
import { Endpoints } from '#/shared/endpoints';
import { TestIds } from '#/shared/testIds';
import { openBadLine } from './badLine';
import { expect, test } from './guest';
import { leaveAndReturn } from './leaveAndReturn';
import { ADA, logIn, nextReply, press, signOut } from './steps';

const lobby = (page: Page) => page.getByRole('main');
const notice = (page: Page, title: string) => page.getByRole('alertdialog', { name: title });

test('a player with a session comes into the lobby', async ({ page, guest }) => {
  // A set, so that a picture requested twice counts once.
  const pictures = new Set<string>();
  page.on('request', (request) => request.resourceType() === 'image' && pictures.add(request.url()));
  await page.goto('/');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(lobby(page)).toBeVisible();

  const forLobby = ['initapp', 'initproperty', 'getplayerprofile', 'levelup', 'getgamerooms', 'getActiveConsumables'];
  const wanted = new RegExp(`^/v2/(${forLobby.join('|')})/?$`);
  // Keeps the first request for each wanted path, in the order of arrival, and drops the rest.
  // Paths such as initapp, another one, initapp, initproperty become initapp, initproperty. The
  // comparison therefore checks the order of the start as well as its completeness.
  await expect
    .poll(async () => [...new Set((await guest.asked()).map(({ path }) => wanted.exec(path)?.[1]))].filter(Boolean))
    .toEqual(forLobby);
  const ids = (await guest.asked()).flatMap(({ headers }) => headers['x-nwq-requestid'] ?? []);
  // More than six ids must exist, or the check for duplicates below would prove little.
  expect(ids.length).toBeGreaterThan(forLobby.length);
  expect(new Set(ids).size).toBe(ids.length);
  await expect.poll(() => pictures.size).toBeGreaterThan(100);
});

test('pictures that do not come keep nobody out', async ({ page, guest }) => {
  await page.route(/\/assets\/.*\.(png|jpg)/, (route) => route.abort());
  await page.goto('/');
  await expect(lobby(page)).toBeVisible();
  expect(await guest.tokens()).toContain(guest.sessionId);
});

// One path is cut at the beginning of the start and the other further on, when part of the data
// has already come.
for (const path of [Endpoints.INIT_APP, Endpoints.GET_GAME_ROOMS])
  test(`a start that loses its line at ${path} is in the whole lobby soon after the line is back`, async ({
    page,
    guest,
    context,
    address,
  }) => {
    await guest.operate('settings', { news: [] }, 'PUT');
    const line = await openBadLine(address, path);
    await page.goto(line.address);
    // Going offline waits until the chosen request has really been cut. Done earlier, it would
    // stop the start at some other point.
    await line.cut;
    await context.setOffline(true);
    await expect(notice(page, 'Connection Lost')).toBeVisible();
    // The line works again before the browser goes online, so that whatever the app asks on the
    // `online` signal can succeed.
    line.restore();
    await context.setOffline(false);
    await expect(lobby(page).getByRole('button', { name: 'Missions' })).toBeVisible();
    await expect(lobby(page).getByRole('button', { name: 'Pearl Hollow' })).toBeVisible();
    expect(await guest.tokens()).toContain(guest.sessionId);
    line.close();
  });

test('start data that do not come can be asked for again', async ({ page, guest }) => {
  // Two failures match the two rounds of the loop: the first start and the first retry fail, and
  // the second retry succeeds.
  await guest.operate('faults', { path: '/v2/initapp/', status: 500, times: 2 });
  await page.goto('/');
  for (let tries = 0; tries < 2; tries += 1) {
    await expect(notice(page, 'Oops!')).toBeVisible();
    await page.getByText('Try Again').click();
  }
  await expect(lobby(page)).toBeVisible();
  await expect(notice(page, 'Oops!')).toBeHidden();
});

test('start data refused to a valid session can be asked for again, and restart it only once', async ({
  page,
  guest,
}) => {
  // The count is high enough to outlast the start, so the restarted session is refused as well.
  // The app then has to stop and tell the player instead of restarting again.
  await guest.operate('faults', { path: '/v2/initapp/', status: 403, times: 999 });
  await page.goto('/');
  await expect(notice(page, 'Oops!')).toBeVisible();
  expect((await guest.asked()).filter(({ path }) => path === Endpoints.RESTART_SESSION)).toHaveLength(1);
  await guest.operate('faults', undefined, 'DELETE');
  await page.getByText('Try Again').click();
  await expect(lobby(page)).toBeVisible();
});

test('a session restart without an answer can be tried again, and costs nobody the session', async ({
  page,
  guest,
}) => {
  await page.goto('/');
  await expect(lobby(page)).toBeVisible();
  await guest.operate(`sessions/${guest.playerId}/expire`, { restart: 'allow' });
  // The delay keeps the restart open for four seconds, long enough to see the progress bar before
  // the failure arrives.
  await guest.operate('faults', { path: '/v2/restartsession/', status: 500, delayMs: 4000 });
  await guest.push();
  await expect(lobby(page)).toBeHidden();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(notice(page, 'Oops!')).toBeVisible();
  // A failed restart says nothing about the session, so both tokens must still be there for the
  // next try.
  expect(await guest.tokens()).toEqual([guest.sessionId, guest.restartToken]);
  await page.getByText('Try Again').click();
  await expect(lobby(page)).toBeVisible();
  await expect(notice(page, 'Oops!')).toBeHidden();
});

test('two tabs with one expired session both go on, and neither loses the account', async ({
  page,
  guest,
  context,
}) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  // A page of the same context, so the two tabs share one localStorage and with it the tokens.
  const other = await context.newPage();
  for (const tab of [page, other]) {
    await tab.goto('/');
    await expect(lobby(tab)).toBeVisible();
  }
  await guest.operate(`sessions/${guest.playerId}/expire`, { restart: 'allow' });
  // The first tab asks first and gets its new session last.
  const whenAsked = new Promise<Route>(
    (resolve) => void page.route(`**${Endpoints.RESTART_SESSION}`, resolve, { times: 1 }),
  );
  await press(lobby(page).getByRole('button', { name: /^Mail/ }));
  const restart = await whenAsked;
  // The back-end restarts the session here, but the first tab does not hear of it yet. The other
  // tab now runs into the expired session and has to wait, which is why its lobby disappears.
  const response = await restart.fetch();
  await press(lobby(other).getByRole('button', { name: /^Mail/ }));
  await expect(lobby(other)).toBeHidden();
  await restart.fulfill({ response });
  for (const tab of [page, other]) await expect(lobby(tab)).toBeVisible();
  // Both waits are set up before the push, since the replies could come before a later wait began.
  const offers = [page, other].map((tab) => nextReply(tab, Endpoints.UPDATE_APP_EVENT_INFO));
  await guest.push();
  for (const reply of await Promise.all(offers)) expect(reply.status()).toBe(200);
  // A second restart would end the other tab's new session.
  expect((await guest.asked()).filter(({ path }) => path === Endpoints.RESTART_SESSION)).toHaveLength(1);
  await other.close();
  await page.reload();
  await expect(lobby(page)).toBeVisible();
  // Still one player, so neither tab fell back to a new guest account.
  expect(await guest.operate('players', undefined, 'GET')).toHaveLength(1);
});

test('a sign-out in one tab ends the session in all, and a guest keeps the account', async ({
  page,
  guest,
  context,
  request,
}) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  await request.post(Endpoints.CREATE_USER, { data: ADA });
  const other = await context.newPage();
  const guestButton = (tab: Page) => tab.getByTestId(TestIds.LOGIN_GUEST_BUTTON);
  for (const tab of [page, other]) {
    await tab.goto('/');
    await expect(lobby(tab)).toBeVisible();
  }
  // Only the other tab asks for a new session, and the sign-out here saves its tokens.
  await guest.operate(`sessions/${guest.playerId}/expire`, { restart: 'allow' });
  await press(lobby(other).getByRole('button', { name: /^Mail/ }));
  // The new tokens have to be stored before the sign-out, which is meant to save exactly those.
  await expect.poll(() => guest.tokens()).not.toContain(guest.sessionId);
  await expect(lobby(other)).toBeVisible();
  await signOut(page);
  // Nothing was done in this tab: it has to notice the sign-out of the other one.
  await expect(guestButton(other)).toBeVisible();

  // A member, who leaves nothing to come back with.
  await press(page.getByTestId(TestIds.LOGIN_BUTTON));
  await logIn(page);
  await expect(lobby(page)).toBeVisible();
  // The reload lets this tab pick up the member's session, so that the next sign-out ends it here
  // too.
  await other.reload();
  await expect(lobby(other)).toBeVisible();
  await signOut(page);
  await expect(guestButton(other)).toBeVisible();

  await press(guestButton(other));
  await expect(lobby(other)).toBeVisible();
  // The member and the first guest. A third player would mean that the guest button had made a new
  // account instead of returning to the old one.
  expect(await guest.operate('players', undefined, 'GET')).toHaveLength(2);
});

test('a guest who plays in one tab again can go on in the other', async ({ page, guest, context }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  const other = await context.newPage();
  const guestButton = (tab: Page) => tab.getByTestId(TestIds.LOGIN_GUEST_BUTTON);
  for (const tab of [page, other]) {
    await tab.goto('/');
    await expect(lobby(tab)).toBeVisible();
  }
  await signOut(page);
  await expect(guestButton(other)).toBeVisible();
  // The second one knows only the tokens that the first one uses up.
  for (const tab of [page, other]) {
    await press(guestButton(tab));
    await expect(lobby(tab)).toBeVisible();
  }
  // Checked once more after the loop, because the second tab's sign-in must not throw out the
  // first.
  await expect(lobby(page)).toBeVisible();
  expect(await guest.operate('players', undefined, 'GET')).toHaveLength(1);
});

test('an ended session is restarted once, and the app goes on', async ({ page, guest }) => {
  await page.goto('/');
  await expect(lobby(page)).toBeVisible();
  await guest.operate(`sessions/${guest.playerId}/expire`, { restart: 'allow' });
  // Half a second of delay leaves room for the second push to fall into the running restart.
  await guest.operate('faults', { path: '/v2/restartsession/', delayMs: 500 });
  await guest.push();
  await expect(lobby(page)).toBeHidden();
  await guest.push();
  await expect(lobby(page)).toBeVisible();
  await guest.push();

  const sinceRefused = async () => {
    const asked = await guest.asked();
    // Starts at the first refused request, so that what was asked before the session ended does
    // not count.
    return asked.slice(asked.findIndex(({ status }) => status === 401));
  };
  const offers = { path: '/v2/getCampaignData/' };
  await expect.poll(sinceRefused).toContainEqual(expect.objectContaining({ ...offers, status: 200 }));
  // The order must be the refused request, then the restart, then the rest. Among the rest there
  // may be no second restart and no reply other than 200, so requests made during the restart have
  // to wait for the new session.
  const [refused, restart, ...later] = await sinceRefused();
  expect(refused).toMatchObject(offers);
  expect(restart).toMatchObject({ path: '/v2/restartsession/', status: 200 });
  expect(later.filter(({ path, status }) => path === restart?.path || status !== 200)).toEqual([]);
});

test('a browser that refuses locks, as without storage, restarts an ended session once', async ({ page, guest }) => {
  // Runs before the page's own scripts, so the app meets the refusing `request` from its first
  // use. It has to be added before `goto`.
  await page.addInitScript(() => {
    navigator.locks.request = () => Promise.reject(new DOMException('Access is denied.', 'SecurityError'));
  });
  await page.goto('/');
  await expect(lobby(page)).toBeVisible();
  await guest.operate(`sessions/${guest.playerId}/expire`, { restart: 'allow' });
  // Listening begins before the push that causes the restart.
  const restart = nextReply(page, Endpoints.RESTART_SESSION);
  await guest.push();
  await restart;
  await expect(lobby(page)).toBeVisible();
  const offers = nextReply(page, Endpoints.UPDATE_APP_EVENT_INFO);
  await guest.push();
  expect((await offers).status()).toBe(200);
  expect((await guest.asked()).filter(({ path }) => path === Endpoints.RESTART_SESSION)).toHaveLength(1);
});

test('a guest whose restart gets no reply comes back to the same coins', async ({ page, guest }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  // An amount unlike the 100,000 of a new guest, so that a replaced account would show at once.
  await guest.operate(`players/${guest.playerId}`, { coins: 777_000 }, 'PATCH');
  await guest.operate(`sessions/${guest.playerId}/expire`, { restart: 'allow' });
  // Not the back-end's fault `drop`: the browser itself repeats a request whose connection is closed.
  const loseReply = (route: Route) => route.fetch().then(() => route.abort('connectionreset'));
  await page.route('**/v2/restartsession/', loseReply, { times: 1 });
  await page.goto('/');
  await page.getByText('Try Again').click();
  await expect(page.getByText('777,000').first()).toBeVisible();
  expect(await guest.operate('players', undefined, 'GET')).toMatchObject([{ id: guest.playerId }]);
});

test('a session that cannot be restarted is over, and the player is told', async ({ page, guest }) => {
  const screens = async () => {
    const events = (await guest.operate('events', undefined, 'GET')) as { payload: { Content?: string } | null }[];
    // Events without a payload or without a `Content` are dropped, which leaves the names of the
    // screens in order.
    return events.flatMap(({ payload }) => payload?.Content ?? []);
  };
  await page.goto('/');
  await expect(lobby(page)).toBeVisible();
  await guest.operate(`sessions/${guest.playerId}/expire`, { restart: 'refuse' });
  await guest.push();
  await expect.poll(async () => (await screens()).at(-1)).toBe('SessionExpiredScreen');
  // Escape must not do away with the message: the button that is clicked next still has to be
  // there.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'session' }).click();
  await expect(page.getByTestId(TestIds.LOGIN_GUEST_BUTTON)).toBeVisible();
  // The expired screen leads directly to the start screen, with no other screen reported in
  // between.
  expect((await screens()).slice(-2)).toEqual(['SessionExpiredScreen', 'StartScreen']);
  // Both tokens are emptied, in contrast to the failed restart above, where they are kept.
  expect(await guest.tokens()).toEqual(['', '']);
});

test('a lost connection is told, and costs nothing', async ({ page, context, guest }) => {
  const music: string[] = [];
  // A download interrupted by the lost connection is rightly repeated, so only finished ones count.
  page.on('requestfinished', (request) => request.url().includes('MUS_') && music.push(request.url()));
  await page.goto('/');
  await expect(lobby(page)).toBeVisible();
  // It is fetched when the app has started.
  await expect.poll(() => music).toHaveLength(1);

  await context.setOffline(true);
  await expect(notice(page, 'Connection Lost')).toBeVisible();
  await expect(lobby(page)).toBeHidden();
  await context.setOffline(false);
  await expect(notice(page, 'Connection Lost')).toBeHidden();
  await expect(lobby(page)).toBeVisible();

  // Still one finished download after the lobby has come back, so the music was not fetched again.
  expect(music).toHaveLength(1);
  expect(await guest.tokens()).toEqual([guest.sessionId, guest.restartToken]);
});

test.describe('with rules for the version of the app', () => {
  const rule = (action: string) => ({
    versions: { android: { versions: [{ action, minVersion: 99, link: 'https://store.example' }] } },
  });

  test('a required update leaves nothing else to do, until it is not required any more', async ({ page, guest }) => {
    const required = notice(page, 'Update Required');
    // Installed before the app loads, so that the five seconds of caching can be skipped instead
    // of waited for.
    await page.clock.install();
    await guest.operate('settings', rule('must'), 'PUT');
    await page.goto('/');
    await expect(required).toBeVisible();
    // A click in the corner and then Escape are the usual ways to close a popup, and neither may
    // work here.
    await page.mouse.click(10, 10);
    await page.keyboard.press('Escape');
    await expect(required).toBeVisible();

    // The lost connection has a notice of its own. When that goes, the required update has to be
    // back and not the lobby.
    await page.context().setOffline(true);
    await expect(notice(page, 'Connection Lost')).toBeVisible();
    await page.context().setOffline(false);
    await expect(required).toBeVisible();

    await guest.operate('settings', { versions: { android: { versions: [] } } }, 'PUT');
    // The app caches the reply for five seconds.
    await page.clock.fastForward(5000);
    // The app asks for the rules again when the player returns to it, and by now the cached reply
    // is too old to be used.
    await leaveAndReturn(page);
    await expect(required).toBeHidden();
    await expect(lobby(page)).toBeVisible();
  });

  test('a suggested update can be declined', async ({ page, guest }) => {
    const suggested = notice(page, 'Update Available');
    await page.clock.install();
    await guest.operate('settings', rule('should'), 'PUT');
    await page.goto('/');
    await suggested.getByText('Cancel').click();
    await expect(suggested).toBeHidden();
    await expect(lobby(page)).toBeVisible();
    // Returning asks again once the cached reply is too old.
    await page.clock.fastForward(5000);
    // The test waits for the fresh reply, as a hidden popup would mean nothing before the app has
    // it.
    const rules = nextReply(page, Endpoints.VERSION_CONTROL);
    await leaveAndReturn(page);
    await rules;
    // Gives the app's timers a second of page time in which the popup could still appear.
    await page.clock.runFor(1000);
    await expect(suggested).toBeHidden();
  });
});

test.describe('on an iPhone that has only its secure store left', () => {
  test.beforeEach(({ page, guest }) =>
    page.addInitScript(({ playerId, sessionId, restartToken }) => {
      // The script runs at every load of the page. Without this line, the reload further down
      // would overwrite what the app has stored since, and the second try would not start from the
      // app's own data.
      if (localStorage.getItem('secret:credentialObject')) return;
      localStorage.removeItem('secret:persist:root');
      const account = { userToken: sessionId, userRestartToken: restartToken, playerId, loginMethod: 'guest' };
      // `logout` is the text 'false' and not a boolean, in the form in which the app stores it.
      localStorage.setItem('secret:credentialObject', JSON.stringify({ ...account, logout: 'false' }));
    }, guest),
  );

  test('a guest is known again, also when the first try fails', async ({ page, guest }) => {
    await guest.operate('faults', { path: '/v2/restartsession/', status: 500 });
    await page.goto('/?device=ios-phone');
    const restarts = async () => (await guest.asked()).filter(({ path }) => path === '/v2/restartsession/');
    // Waits until the failure is recorded, so that the reload comes after the first try and does
    // not interrupt it.
    await expect.poll(restarts).toMatchObject([{ status: 500 }]);
    await page.reload();
    await expect(lobby(page)).toBeVisible();
    // Exactly two restarts, the failed one and the one after the reload.
    await expect.poll(restarts).toMatchObject([{ status: 500 }, { status: 200 }]);
  });
});
