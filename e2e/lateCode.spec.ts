/*
 * Cuts off the scripts that the app loads after the lobby and checks how it recovers. Aborted
 * requests stand for a lost connection, which the next try can overcome. A 404 stands for files
 * that an update has removed, for which the page reloads itself, but once. The last test blocks
 * nothing and waits until the late files have arrived without any press.
 */
import { chunks } from '#/app/chunks';
import { expect, test } from './guest';

/**
 * Matches addresses that end like "/screens-a1B2.js", whatever the word after the hyphen.
 */
const LATE_CODE = /\/screens-\w+\.js$/;

test('the lobby stands without the late code, and a room that cannot be fetched works at the next try', async ({
  page,
  guest,
}) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  await page.route(LATE_CODE, (route) => route.abort());
  await page.goto('/');
  const tile = page.getByRole('button', { name: 'Pearl Hollow', exact: true });
  await tile.click();
  const notice = page.getByRole('alertdialog');
  await notice.getByRole('button', { name: 'OK' }).click();

  await page.unroute(LATE_CODE);
  await tile.click();
  await expect(page.locator('iframe')).toBeVisible();
});

test('a page whose late code is gone since an update of the server loads itself anew, once', async ({
  page,
  guest,
}) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  let loads = 0;
  // Counts the first load as well, so the 2 expected below means a single reload.
  page.on('load', () => (loads += 1));
  await page.route(LATE_CODE, (route) => route.fulfill({ status: 404 }));
  await page.goto('/');
  const buy = page.getByRole('button', { name: 'BUY', exact: true });
  const notice = page.getByRole('alertdialog').getByRole('button', { name: 'OK' });
  await buy.click();
  // Still missing after the reload, which opens the shop again. Another missing file does not reload the page again.
  await notice.click();
  await page.getByRole('button', { name: /^Mail/ }).click();
  await notice.click();
  expect(loads).toBe(2);

  await page.unroute(LATE_CODE);
  // The same page, without another load, must now fetch the shop.
  await buy.click();
  await expect(page.getByText('500,000').first()).toBeVisible();
});

test('the late code is fetched while nobody presses anything, although the lobby never rests', async ({
  page,
  guest,
}) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  // A set, so a file that is fetched twice counts once.
  const fetched = new Set<string>();
  page.on('requestfinished', (request) => {
    if (LATE_CODE.test(request.url())) fetched.add(request.url());
  });
  await page.goto('/');
  // One file is expected for each entry of chunks.
  await expect.poll(() => fetched.size).toBe(Object.keys(chunks).length);
});
