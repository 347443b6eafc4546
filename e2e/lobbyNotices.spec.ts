/*
 * Two journeys through what the lobby tells a player: terms that stand before everything else
 * until they are agreed to, and a button that explains why it leads nowhere yet. Each puts the
 * back-end into its state through `guest.operate` before `page.goto`, so the first load already
 * meets it. News is emptied beforehand for both.
 */
import { expect, test } from './guest';

test.beforeEach(({ guest }) => guest.operate('settings', { news: [] }, 'PUT'));

test('new terms stand before the lobby until the player has agreed to them', async ({ page, guest }) => {
  await guest.operate('settings', { terms: { version: 2 } }, 'PUT');
  await page.goto('/');
  await expect(page.getByText('I confirm I am over the age of 18')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Mail' })).toBeHidden();
  // The fault is used up by one request: the first CONTINUE meets a 500 and shows the error, the
  // second goes through with the box still ticked.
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
  // The tooltip stays for two seconds, which a busy machine may need for the click alone.
  await page.clock.install();
  await page.goto('/');
  const events = page.getByRole('button', { name: 'Events' });
  await events.waitFor();
  // `pauseAt` only moves forward, so the target is taken from the page's own clock plus one
  // second. From here on the page's timers advance through `runFor` alone.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  // The button also explains itself once, when the lobby is idle.
  await page.clock.runFor(10_000);
  const reason = page.getByText('Coming Soon...');
  await expect(reason).toBeHidden();
  await events.click();
  await expect(reason).toBeVisible();
  await page.clock.runFor(10_000);
  await expect(reason).toBeHidden();
});
