import { expect, test } from './guest';

test.beforeEach(({ guest }) => guest.operate('settings', { news: [] }, 'PUT'));

test('new terms stand before the lobby until the player has agreed to them', async ({ page, guest }) => {
  await guest.operate('settings', { terms: { version: 2 } }, 'PUT');
  await page.goto('/');
  await expect(page.getByText('I confirm I am over the age of 18')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Mail' })).toBeHidden();
  await guest.operate('faults', { path: '/v2/acceptTerms', times: 1, status: 500 });
  await page.getByRole('checkbox').click();
  await page.getByText('CONTINUE').last().click();
  await expect(page.getByText('There is an error, try again later')).toBeVisible();
  await page.getByText('CONTINUE').last().click();
  await expect(page.getByRole('button', { name: 'Mail' })).toBeVisible();
});

test('the events button says that they are coming', async ({ page, guest }) => {
  await guest.operate('flags', { flags: { fe_sweepstakes: { enabled: true } } }, 'PUT');
  await guest.operate('settings', { events: { status: 'COMING_SOON' } }, 'PUT');
  await page.goto('/');
  await page.getByRole('button', { name: 'Events' }).click();
  await expect(page.getByText('Coming Soon...')).toBeVisible();
  await expect(page.getByText('Coming Soon...')).toBeHidden();
});
