/*
 * Plays a game inside the lobby's frame and compares its balance with the coins on the server.
 * Further tests leave in the middle of a spin, gain a level, and make the opening fail, by an
 * error of the server or by cut connections. They all start in the lobby with no news, and
 * openGame returns once the game in the frame has marked itself ready.
 */
import type { Page } from '@playwright/test';
import { Endpoints } from '#/shared/endpoints';
import { expect, test } from './guest';
import { leaveAndReturn } from './leaveAndReturn';
import { button, gameIn, nextReply, press, spin } from './steps';

const tile = (page: Page) => page.getByRole('button', { name: 'Pearl Hollow' });
/**
 * Writes coins as the pages show them, so 105000 becomes "105,000".
 */
const written = (coins: number) => coins.toLocaleString('en');

const openGame = async (page: Page) => {
  await tile(page).click();
  await expect(gameIn(page).locator('body.is-ready')).toBeVisible();
};

test.beforeEach(async ({ page, guest }) => {
  // Triples the time limit of each test here, as loading and spinning take long.
  test.slow();
  await guest.operate('settings', { news: [] }, 'PUT');
  await page.goto('/');
});

test('a game is played with the coins of the server, also after a pause, and leaves them right', async ({
  page,
  guest,
}) => {
  const coins = async () =>
    ((await guest.operate(`players/${guest.playerId}`, undefined, 'GET')) as { coins: number }).coins;
  // A locator is looked up anew at each use, so it can be made before the game is open.
  const balance = gameIn(page).locator('.balance');
  await openGame(page);
  await spin(page);
  await expect(balance).toHaveText(written(await coins()));

  await leaveAndReturn(page);
  await expect(balance).toHaveText(written(await coins()));
  await spin(page);
  await gameIn(page).getByRole('button', { name: 'Back to the lobby' }).click();
  await expect(page.getByText(written(await coins()), { exact: true })).toBeVisible();
  await expect(tile(page)).toBeVisible();
});

test('a win that was left before it showed is told on return, and the game goes on', async ({ page }) => {
  await openGame(page);
  // The wait starts along with the click, so a quick reply cannot be missed. Once it has come, the
  // server has settled the spin, but the page is left at once.
  await Promise.all([nextReply(page, '/games/spin'), gameIn(page).locator('.spin').click()]);
  await press(button(page, 'Home'));
  await openGame(page);
  await expect(gameIn(page).getByText('You won 200 coins after you had left.')).toBeInViewport();
  await gameIn(page).getByRole('button', { name: 'OK' }).click();
  await spin(page);
});

test('enough XP raise the level, once', async ({ page, guest }) => {
  const levelUps = async () => (await guest.asked()).filter(({ path }) => path === Endpoints.LEVEL_UP).length;
  await guest.operate(`players/${guest.playerId}`, { xp: 950 }, 'PATCH');
  // The open page still has the old XP. Loading it again starts the app with 950.
  await page.reload();
  await openGame(page);
  // Counted after the game has opened, so that just the two spins are measured. Either may reach
  // the next level, but together they may report it once.
  const before = await levelUps();
  await spin(page);
  await spin(page);
  expect(await levelUps()).toBe(before + 1);
  expect(await guest.operate(`players/${guest.playerId}`, undefined, 'GET')).toMatchObject({ level: 2 });
});

test('a game that cannot be opened says so, and leads home', async ({ page, guest }) => {
  // The fault is not withdrawn later, so the last step counts on the first try having used it up.
  await guest.operate('faults', { path: Endpoints.INIT_GAME, status: 500 });
  await tile(page).click();
  await expect(page.getByText('Game unavailable,')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(tile(page)).toBeVisible();
  await openGame(page);
});

test('a game whose server is out of reach can be tried again until it answers', async ({ page }) => {
  const tryAgain = gameIn(page).getByRole('button', { name: 'Try again' });
  // Cuts off the opening request alone at first. The wider route below is added later and so takes
  // precedence, which makes the second try fail as well.
  await page.route('**/games/open', (route) => route.abort());
  await tile(page).click();
  await expect(tryAgain).toBeVisible();
  await page.route('**/games/**', (route) => route.abort());
  await tryAgain.click();
  // The button has to vanish before it shows again. Otherwise the one left from the first failure
  // would pass for the result of the second try.
  await expect(tryAgain).toBeHidden();
  await expect(tryAgain).toBeVisible();
  await page.unrouteAll();
  await tryAgain.click();
  await expect(gameIn(page).locator('body.is-ready')).toBeVisible();
});
