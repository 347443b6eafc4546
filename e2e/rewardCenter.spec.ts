/*
 * A single journey spends loyalty points on coins, a voucher and a VIP pass, and meets a reward
 * that is too dear on the way. Most of it consists of lists of button names pressed in order, each
 * of which has to be on screen before the next step. The points are chosen so that the last
 * purchase leaves none, which lets one look at the server's player confirm the whole sum.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './guest';

/**
 * Binds the page, so the lists below need only names. The last match is the one pressed.
 */
const pressOn = (page: Page) => async (name: string | RegExp) => {
  const button = page.getByRole('button', { name, exact: true }).last();
  await expect(button).toBeInViewport();
  await button.click();
};

test('points buy coins, a voucher and the VIP room', async ({ page, guest }) => {
  const press = pressOn(page);
  const player = `players/${guest.playerId}`;
  await guest.operate('settings', { news: [] }, 'PUT');
  await guest.operate(player, { loyalty: 4500, coins: 0, email: 'ada@mail.example' }, 'PATCH');
  await page.goto('/');
  for (const name of [
    'Rewards',
    'Open the reward center',
    'Coins',
    /^100,000 coins/,
    /^Redeem/,
    'DONE',
    'Close',
    'Back',
  ])
    await press(name);

  await press('ENTERTAINMENT');
  await expect(page.getByRole('button', { name: /sold out/ })).toBeDisabled();
  for (const name of [/^Two show tickets/, 'Redeem for 8,000 points']) await press(name);
  // The 4,500 points minus the price of the coins must leave 4,000, half of the 8,000 asked here.
  // The cocktails and the VIP pass then use up those 4,000 between them.
  await expect(page.getByText('You need 4,000 more loyalty points')).toBeInViewport();
  for (const name of ['OK', 'Close', 'Categories', 'DINING', /^Two cocktails/, /^Redeem/, 'DONE', 'Close'])
    await press(name);

  for (const name of ['Profile', 'My history', /details/i, 'Send Email']) await press(name);
  await expect(page.getByText('Barcode email has been sent')).toBeInViewport();
  await expect(page.getByRole('img', { name: 'Barcode' })).toBeInViewport();
  const [mail] = (await guest.operate('mails', undefined, 'GET')) as { code: string }[];
  // The code on screen must be the very one that was mailed.
  await expect(page.getByText(mail!.code)).toBeInViewport();

  for (const name of ['Close', 'HIGH LIMIT', /^VIP room for a day/, /^Redeem/, 'PLAY']) await press(name);
  await expect(page.getByRole('button', { name: 'Categories' })).toBeHidden();
  expect(await guest.operate(player, undefined, 'GET')).toMatchObject({ loyalty: 0, coins: 100_000 });
});
