/*
 * Checks the lobby around the games: the values in its bar, the news, popups opened by the
 * address, the side menu, a swiped banner and the stored login. Most tests use the seeded guest
 * and prepare the server through its console calls before loading the page; one begins as a new
 * visitor. Those that are not about news mostly empty them first, because a news popup would cover
 * the lobby.
 */
import type { Page } from '@playwright/test';
import { Endpoints } from '#/shared/endpoints';
import { TestIds } from '#/shared/testIds';
import { expect, test } from './guest';
import { test as visit } from './player';
import { nextReply, press } from './steps';

type Event = { payload: { error?: string } | null };

/**
 * Looks inside the main area and for the exact label, so "Level 1" does not match "Level 12".
 */
const bar = (page: Page, name: string) => page.getByRole('main').getByLabel(name, { exact: true });
const popup = (page: Page) => page.getByTestId(TestIds.MODAL_CONTAINER_VIEW);
const closePopup = (page: Page) => press(page.getByTestId(TestIds.MODAL_CLOSE_BUTTON));
const news = (page: Page, image: string) => popup(page).locator(`img[src*="${image}"]`);

// Uses the plain player test, since the guest fixture would seed a session and skip the login.
visit('who signs in finds the lobby, with the coins and the level of a new player', async ({ page }) => {
  await page.goto('/');
  await page.getByText('Allow', { exact: true }).click();
  await page.getByTestId(TestIds.LOGIN_GUEST_BUTTON).click();
  await page.getByRole('checkbox').click();
  await page.getByTestId(TestIds.TERMS_MODAL_BUTTON).click();
  await expect(bar(page, 'Coins: 100,000')).toBeVisible();
  await expect(bar(page, 'Level 1')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Idol Grove' })).toBeVisible();
});

test('who comes back sees their own coins, points and level', async ({ page, guest }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  await guest.operate(`players/${guest.playerId}`, { coins: 123_456, loyalty: 77, level: 5 }, 'PATCH');
  await page.goto('/');
  await expect(bar(page, 'Coins: 123,456')).toBeVisible();
  await expect(bar(page, 'Loyalty points: 77')).toBeVisible();
  await expect(bar(page, 'Level 5')).toBeVisible();
  await guest.operate(`players/${guest.playerId}`, { coins: 1_999_999 }, 'PATCH');
  // Without the push the open page would not know that the coins have changed on the server.
  await guest.push();
  // The label keeps the full number while the text is shortened. 1,999,999 becomes 1.9M and not
  // 2.0M, so it is cut and not rounded up.
  await expect(bar(page, 'Coins: 1,999,999')).toHaveText('1.9M');
});

test('news come one after another, none twice and none over a game', async ({ page, context, guest }) => {
  // The first item leads into game 1, so the second one is due while a game is open.
  const items = [
    { image: 'news-store.png', action: 'game', game: '1' },
    { image: 'news-pearl-hollow.jpg', action: '' },
  ];
  await guest.operate('settings', { news: items }, 'PUT');
  // Installed before the page loads, so that the app's timers use this clock and runFor can pass
  // five seconds at once.
  await page.clock.install();
  await page.goto('/');
  await expect(news(page, 'news-store.png')).toBeVisible();
  await news(page, 'news-store.png').click();
  await expect(bar(page, 'Home')).toBeVisible();
  // Gives the second item time to appear over the game, which it must not do.
  await page.clock.runFor(5000);
  await expect(popup(page)).toBeHidden();

  await bar(page, 'Home').click();
  await expect(news(page, 'news-pearl-hollow.jpg')).toBeVisible();
  await closePopup(page);
  await expect(popup(page)).toBeHidden();

  await context.setOffline(true);
  await expect(page.getByRole('main')).toBeHidden();
  // The start data, which bring the news, are fetched again.
  const startData = nextReply(page, Endpoints.INIT_APP);
  // The wait for the reply was set up before going online, or a quick reply could be missed.
  await context.setOffline(false);
  await startData;
  await expect(bar(page, 'Settings')).toBeVisible();
  // Checking at once would prove little, as a repeated popup might come a moment later.
  await page.clock.runFor(5000);
  await expect(popup(page)).toBeHidden();
});

test('an address opens no popup that reports or acts', async ({ page, guest }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  for (const name of ['SessionExpiredScreen', 'NewsScreen', 'PurchaseSucceeded']) {
    await page.goto(`/?m=${name}`);
    await expect(bar(page, 'Settings')).toBeVisible();
    // The parameter has to be gone from the address too.
    await expect(page).toHaveURL('/');
    await expect(popup(page)).toBeHidden();
  }
});

test('an address with an unknown popup leaves the lobby as it is, with one report', async ({ page, guest }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  await page.goto('/?m=Nowhere');
  await bar(page, 'Settings').click();
  await expect(popup(page)).toBeVisible();
  await closePopup(page);
  await expect(popup(page)).toBeHidden();
  const events = (await guest.operate('events', undefined, 'GET')) as Event[];
  // Opening and closing the settings in between must not report the unknown name a second time.
  expect(events.filter(({ payload }) => JSON.stringify(payload).includes('Unsupported Modal Type'))).toHaveLength(1);
  await page.reload();
  await expect(bar(page, 'Settings')).toBeVisible();
  await expect(popup(page)).toBeHidden();
});

test('the side menu follows the finger, and leads to the rooms', async ({ page, guest }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  await page.goto('/');
  const handle = bar(page, 'Menu');
  const room = page.getByRole('link', { name: 'TABLE GAMES' });
  await expect(handle).toBeVisible();
  // The events carry explicit timestamps: the menu depends on the drag's speed, which a busy machine would lower.
  const devtools = await page.context().newCDPSession(page);
  // Drags the handle sideways in 30 steps, stamped 10 ms apart. For a distance of 150 a step is 5
  // pixels, and the drag counts as 300 ms long however slowly the events are sent.
  const drag = async (distance: number) => {
    // Hovering waits until the handle stands still, so the box read next is its place at rest.
    await handle.hover();
    const { x, y, width, height } = (await handle.boundingBox())!;
    const startedAt = Date.now();
    // The timestamp is in seconds. In a drag of 150, step 15 lies 75 pixels and 0.15 s from the
    // start.
    const send = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', step: number) =>
      devtools.send('Input.dispatchMouseEvent', {
        type,
        button: 'left',
        clickCount: 1,
        x: x + width / 2 + (distance * step) / 30,
        y: y + height / 2,
        timestamp: (startedAt + step * 10) / 1000,
      });
    await send('mousePressed', 0);
    for (let step = 1; step <= 30; step += 1) await send('mouseMoved', step);
    await send('mouseReleased', 30);
  };
  await drag(150);
  await expect(handle).toHaveAttribute('aria-expanded', 'true');
  // A part of the link may stay outside the window, but at least 80 % must show.
  await expect(room).toBeInViewport({ ratio: 0.8 });
  await drag(-150);
  await expect(handle).toHaveAttribute('aria-expanded', 'false');
  await handle.click();
  await room.click();
  // Following a link closes the menu, so it is opened again to look at the marked link.
  await expect(handle).toHaveAttribute('aria-expanded', 'false');
  await handle.click();
  await expect(room).toHaveAttribute('aria-current', 'page');
});

test('a banner that was swiped with the mouse still answers the Enter key', async ({ page, guest }) => {
  const first = [{ image: 'banner-store-half.png', action: 'gotoStore' }];
  await guest.operate('settings', { news: [], promotions: { first, second: [], third: [] } }, 'PUT');
  await page.goto('/');
  const banner = page.getByRole('button', { name: 'Go to the store' });
  await banner.hover();
  await page.mouse.down();
  await page.mouse.move(150, 150, { steps: 5 });
  // Back on the banner before the release, so that press and release hit the same element and the
  // browser may send a click. That click must not open the store.
  await banner.hover();
  await page.mouse.up();
  await expect(page.getByRole('dialog')).toBeHidden();
  // The key makes a click without a swipe before it, which must not be ignored along with the
  // swipe's.
  await banner.press('Enter');
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('a guest can be resumed with what the lobby has kept', async ({ page, guest }) => {
  await page.goto('/');
  await expect(bar(page, 'Settings')).toBeVisible();
  // The entries are JSON strings inside a JSON object, so the token has to be parsed a second
  // time.
  const kept = () =>
    page.evaluate(() => {
      const { token } = JSON.parse(localStorage.getItem('secret:persist:root') ?? '{}') as { token: string };
      return (JSON.parse(token) as { lastLoginInfo: object }).lastLoginInfo;
    });
  // The seeded entry holds just the login method, so both tokens must have been added by the app.
  // Polled, as the app stores them some time after the start.
  await expect
    .poll(kept)
    .toMatchObject({ loginMethod: 'guest', userToken: guest.sessionId, userRestartToken: guest.restartToken });
});
