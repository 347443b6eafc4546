/*
 * Plays through the app's bonuses in a browser and checks the coins they bring. Each test first
 * sets the server up through guest.operate and then loads the page. The balances are running
 * totals: an amount expected late in a test includes what was collected before it, so the steps of
 * a test can't be reordered. Besides the screen, the first test reads guest.asked() at the end to
 * see how many claims were really sent.
 */
import type { Page } from '@playwright/test';
import { Endpoints } from '#/shared/endpoints';
import { TestIds } from '#/shared/testIds';
import { expect, test } from './guest';
import { gameIn, press, skipWheel } from './steps';

const DAY = 86_400_000;

const popup = (page: Page) => page.getByTestId(TestIds.MODAL_CONTAINER_VIEW);
const button = (page: Page, name: string) => popup(page).getByRole('button', { name, exact: true });
const coins = (page: Page, amount: string) => expect(page.getByLabel(`Coins: ${amount}`)).toBeVisible();

/** The amount under the pointer, which is level with the wheel's centre, on its right. */
const underPointer = (page: Page) =>
  page.getByTestId('daily-wheel-face').evaluate((face) => {
    const middleOf = (part: Element) => {
      const { x, y, width, height } = part.getBoundingClientRect();
      return { x: x + width / 2, y: y + height / 2 };
    };
    const centre = middleOf(face);
    // The result stays a list so that the comparison with [prize] also fails when no slot, or more
    // than one, lies at the pointer. The 10 pixels allow for rounding in the turned wheel.
    return Array.from(face.querySelectorAll('[data-testid^=daily-wheel-slot]'))
      .filter((slot) => middleOf(slot).x > centre.x && Math.abs(middleOf(slot).y - centre.y) < 10)
      .map((slot) => slot.textContent);
  });

test.describe("with the server's own commands", () => {
  test.use({ ownCommands: true });

  test('a new player is welcomed once, and spins day after day', async ({ page, guest }) => {
    test.slow();
    const comeOnDay = async (day: number, prizeIndex: number) => {
      // Added to the present time, this gives noon UTC, day + 1 days from today. At 18:00 with day
      // 0 it is 36 - 18 = 18 hours, so noon tomorrow. Noon keeps the day from turning while the
      // test runs.
      const clockOffsetMs = (day + 1.5) * DAY - (Date.now() % DAY);
      await guest.operate('settings', { news: [], clockOffsetMs, dailyWheel: { prizeIndex } }, 'PUT');
      await page.goto('/');
    };
    // A locator is looked up anew at each use, so this one serves all the days. Asking for
    // aria-busy=false makes a press wait until the wheel can be spun.
    const spinButton = popup(page).locator('[aria-busy=false]');
    // Waiting for the whole button gives the wheel time to stop, and only then is the slot at the
    // pointer read. The double click tries to claim twice; the count of claims at the end shows
    // that one was sent.
    const collect = async (prize: string, day: number, balance: string) => {
      const collectButton = page.getByTestId(TestIds.DAILY_WHEEL_COLLECT_BUTTON);
      await expect(collectButton).toBeInViewport({ ratio: 1, timeout: 30_000 });
      expect(await underPointer(page)).toEqual([prize]);
      await expect(page.getByTestId(`streak-day-${day}`)).toHaveAttribute('aria-selected', 'true');
      await collectButton.dblclick();
      await coins(page, balance);
    };

    await comeOnDay(0, 5);
    await press(page.getByTestId(TestIds.WELCOME_BONUS_BUTTON).getByText('50,000'));
    await press(page.getByTestId(TestIds.DAILY_WHEEL_ONBOARDING_WRAPPER));
    await press(spinButton);
    await collect('50K', 1, '201,000');

    // 201,000 + 250,000 from the wheel + 2,000 for the second day in a row = 453,000. Day 3 adds
    // 10,000 + 3,000 in the same way.
    await comeOnDay(1, 0);
    await skipWheel(page);
    await collect('250K', 2, '453,000');

    // The back key leaves the wheel unclaimed, so it is shown again.
    await comeOnDay(2, 15);
    await expect(spinButton).toBeVisible({ timeout: 30_000 });
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('daily-wheel-face')).toBeHidden();
    await page.reload();
    await skipWheel(page);
    await press(button(page, 'About the login streak'));
    // The back key closes the explanation alone. The browser hears it a moment after the page has opened, as a dialog.
    const explanation = page.getByRole('dialog').getByRole('button', { name: 'Your login streak', exact: true });
    await expect(explanation).toBeVisible();
    await expect(async () => {
      await page.keyboard.press('Escape');
      // Long enough for it to close: a second press would then reach the wheel.
      await expect(explanation).toBeHidden({ timeout: 5000 });
    }).toPass();
    await collect('10K', 3, '466,000');

    // One missed day is forgiven, two are not.
    await comeOnDay(5, 3);
    await skipWheel(page);
    // The balance rises by just the 1,000 of a first day: the prize of 10 is not in coins.
    await collect('10', 1, '467,000');

    // Four claims belong to days 0, 1, 2 and 5. Neither the double clicks nor the wheel that was
    // left with Escape may add one.
    const paths = (await guest.asked()).map(({ path }) => path);
    expect(paths.filter((path) => path === Endpoints.COLLECT_WELCOME_BONUS)).toHaveLength(1);
    expect(paths.filter((path) => path === Endpoints.CLAIM_DAILY_BONUS)).toHaveLength(4);
  });
});

test('the last video of the day plays, waits under its warning and pays; links show their results', async ({
  page,
  guest,
}) => {
  // Link 1 is the one link set up here, so link 2, tapped later with the same hash, is refused.
  const bonusLinks = { 1: { hash: 'good', currency: 'coins', amount: 1500 } };
  await guest.operate('settings', { news: [], videos: { perDay: 1 }, bonusLinks }, 'PUT');
  await page.goto('/');
  const videos = page.getByRole('button', { name: 'Watch and earn' });
  await expect(videos).toContainText('1');
  await press(videos);
  // Seconds 1 to 5 of 6 show that the video has started and has not yet ended.
  await expect(popup(page)).toContainText(/0:0[1-5] \/ 0:06/);
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((value) => {
      // The property must be configurable, or the second round could not define it again and would
      // throw. The browser sends no event for such a change, so the next line does.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
    await expect(page.locator('video')).toHaveJSProperty('paused', state === 'hidden');
  }
  await press(page.getByTestId('video-close-button'));
  await expect(page.locator('video')).toHaveJSProperty('paused', true);
  await press(button(page, 'KEEP WATCHING'));
  // The reward outlasts a restart of the app.
  await expect(button(page, 'COLLECT')).toBeVisible();
  await page.goto('/');
  await press(button(page, 'COLLECT'));
  await coins(page, '102,500');
  // With one video a day, the button shows no number once that one is watched.
  await expect(videos).not.toContainText(/\d/);
  await press(videos);
  // Matches during the first minute of a wait of 24 hours. There is no space before the time
  // because the texts of neighbouring elements are joined.
  await expect(popup(page)).toContainText(/COME BACK IN23:59:\d\d/);
  await press(page.getByTestId(TestIds.MODAL_CLOSE_BUTTON));

  const tapLink = (id: string) =>
    guest.operate('devices/messages', { kind: 'link', data: { blink_id: id, blink_hash: 'good' } });
  // The first submission of the link fails, and RETRY must send it again and still bring the 1,500
  // coins.
  await guest.operate('faults', { path: Endpoints.SUBMIT_BONUSABLE_LINK, status: 500 });
  await tapLink('1');
  await press(page.getByRole('alertdialog').getByRole('button', { name: 'RETRY' }));
  await expect(popup(page)).toContainText("You've got1,500");
  await tapLink('2');
  await press(button(page, 'COLLECT'));
  await expect(popup(page)).toContainText('SORRY');
  await press(button(page, 'OK'));
  await coins(page, '104,000');
});

test("a big win asks for a rating, which leads to the store's page, and the next one that day does not", async ({
  page,
  guest,
}) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  await page.goto('/');
  await press(page.getByRole('button', { name: 'Pearl Hollow', exact: true }));
  const game = gameIn(page).locator('body.is-ready');
  // Speaks to the app as the game does, by messages from its frame to the parent window. The win
  // is 500 times the stake, which is sent first.
  const winBig = () =>
    game.evaluate(() => {
      for (const word of ['INCREASESTAKE:100', 'INCREASEWIN:50000']) parent.postMessage(word, '*');
    });

  await winBig();
  // The wait for the new page starts together with the press; started afterwards, it could miss a
  // page that opens at once.
  const [store] = await Promise.all([page.context().waitForEvent('page'), press(button(page, 'RATE NOW'))]);
  await expect(store.getByRole('heading')).toHaveText('Rate the Android app');
  await expect(popup(page)).toBeHidden();
  await winBig();
  await press(page.getByRole('main').getByLabel('Home', { exact: true }));
  // A check for something hidden passes at once, so the lobby has to stand before the popup's
  // absence means anything.
  await expect(page.getByRole('button', { name: 'Pearl Hollow', exact: true })).toBeVisible();
  await expect(popup(page)).toBeHidden();
});
