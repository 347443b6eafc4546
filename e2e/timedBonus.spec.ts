/*
 * Claims the timed bonus with a double click and follows it through the coin animation, the
 * countdown and a reload. The balance is compared both in the lobby and on the server, and the
 * request log at the end shows that only one claim was sent.
 */
import type { Page } from '@playwright/test';
import { Endpoints } from '#/shared/endpoints';
import { TestIds } from '#/shared/testIds';
import { expect, test } from './guest';

const bar = (page: Page, name: string) => page.getByRole('main').getByLabel(name);

test('two quick touches open the chest once: its coins are counted, and the next one takes its time', async ({
  page,
  guest,
}) => {
  const coins = async () =>
    ((await guest.operate(`players/${guest.playerId}`, undefined, 'GET')) as { coins: number }).coins;
  // Two hours make the countdown read 01:59 and some seconds just after a claim.
  await guest.operate('settings', { news: [], timedBonus: { coins: 5000, everySeconds: 7200 } }, 'PUT');
  await page.goto('/');
  const chest = bar(page, 'Collect your bonus');
  await expect(bar(page, 'Coins: 100,000')).toBeVisible();

  const { x, y, width, height } = (await chest.boundingBox())!;
  // The raw mouse hits the same point twice, whatever the chest has turned into by then.
  await page.mouse.dblclick(x + width / 2, y + height / 2);
  await expect(page.getByTestId(TestIds.FLYING_COINS)).toBeVisible();
  await expect(bar(page, 'Coins: 105,000')).toBeVisible();
  expect(await coins()).toBe(105_000);
  await expect(bar(page, 'Next bonus')).toHaveText(/^01:59:\d\d$/);
  await expect(page.getByTestId(TestIds.FLYING_COINS)).toBeHidden();

  await page.reload();
  await expect(bar(page, 'Next bonus')).toHaveText(/^01:5\d:\d\d$/);
  await bar(page, 'Next bonus').click();
  await expect(bar(page, 'Coins: 105,000')).toBeVisible();
  expect((await guest.asked()).filter(({ path }) => path === Endpoints.CLAIM_TIMED_BONUS)).toHaveLength(1);
});
