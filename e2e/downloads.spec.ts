/*
 * Downloads a game by tapping its tile, then checks where it is played from: the device after a
 * complete download, the server after a failed one. Both tests use a fault on the game's files,
 * look for the stored files in localStorage, and reload the page to see what outlasts a restart.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './guest';

const tile = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const progress = (page: Page) => page.getByRole('progressbar');
const frame = (page: Page) => page.locator('iframe');
const isReady = 'body.is-ready';

/** The storage keys of the downloaded games' files. */
const onDevice = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter((name) => name.startsWith('gameFiles:')));

test.beforeEach(async ({ page, guest }) => {
  test.slow();
  await guest.operate('settings', { news: [] }, 'PUT');
  await guest.operate(`players/${guest.playerId}`, { level: 6 }, 'PATCH');
  await page.goto('/');
});

test('a game is fetched once, whatever stops that at first, and played from the device', async ({ page, guest }) => {
  // The long delay holds the progress at 0, so the reload surely falls within the download.
  await guest.operate('faults', { path: '/games/files/6', delayMs: 60_000 });
  await tile(page, 'Polar Glow').click();
  await expect(progress(page)).toHaveAttribute('aria-valuenow', '0');
  // The app is closed during the download.
  await page.reload();
  // The tile shows that the lobby is back; before that, a missing progress bar would prove
  // nothing.
  await expect(tile(page, 'Polar Glow')).toBeVisible();
  await expect(progress(page)).toBeHidden();
  expect(await onDevice(page)).toEqual([]);

  await tile(page, 'Polar Glow').click();
  // Matches 10 and the further tens but not 0, so the download has moved on.
  await expect(progress(page)).toHaveAttribute('aria-valuenow', /[1-9]0/);
  await expect(progress(page)).toBeHidden();
  // A finished download doesn't open the game; that takes another tap.
  await expect(frame(page)).toHaveCount(0);

  await page.reload();
  expect(await onDevice(page)).toEqual(['gameFiles:6']);
  await tile(page, 'Polar Glow').click();
  await expect(frame(page)).toHaveAttribute('src', /\/games\/play\/6\?&#/);
  const game = page.frameLocator('iframe');
  await expect(game.locator(isReady)).toBeVisible();
  await game.locator('.spin').click();
  await expect(game.locator('.spin')).toHaveClass(/is-turning/);
});

test('a game that cannot be fetched is played from the server ever after', async ({ page, guest }) => {
  await guest.operate('faults', { path: '/games/files/6', status: 503 });
  await tile(page, 'Polar Glow').click();
  // Waits until the failure has been reported. An earlier reload would interrupt the attempt
  // instead of letting it fail.
  await expect.poll(async () => JSON.stringify(await guest.operate('events', undefined, 'GET'))).toContain('"code":14');
  await page.reload();
  await tile(page, 'Polar Glow').click();
  // From the server, the game sits in a second frame inside the first, whereas the downloaded one
  // runs directly in the first.
  await expect(page.frameLocator('iframe').frameLocator('#game').locator(isReady)).toBeVisible();
  expect(await onDevice(page)).toEqual([]);
});
