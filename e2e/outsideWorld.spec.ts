/*
 * Journeys that start or end outside the page: push messages, a local reminder and the analytics
 * events. The back-end plays the device's part, so a journey loads the page, waits for its main
 * area, and then sends a message through `devices/messages`. What follows is polled, since the app
 * handles a message some time after the call that sends it has returned.
 */
import { Endpoints } from '#/shared/endpoints';
import { expect, test } from './guest';
import { leaveAndReturn } from './leaveAndReturn';

test.beforeEach(({ guest }) => guest.operate('settings', { news: [] }, 'PUT'));

test('a push with a promo code opens the shop, with the code waiting', async ({ page, guest }) => {
  // The shop drops a code that the server does not know.
  await guest.operate('settings', { promoCodes: { SPRING25: { percent: 25 } } }, 'PUT');
  await page.goto('/');
  await expect(page.getByRole('main')).toBeVisible();
  await guest.operate('devices/messages', { kind: 'push', data: { deeplink: 'promo/casino/SPRING25' } });
  await expect(page).toHaveURL(/m=ShopScreen/);
  await expect.poll(() => page.evaluate(() => localStorage.getItem('persist:root'))).toContain('SPRING25');
});

test('a push with a link for another app only has the offers asked for again', async ({ page, guest }) => {
  await page.goto('/');
  await expect(page.getByRole('main')).toBeVisible();
  const refreshes = async () =>
    (await guest.asked()).filter(({ path }) => path === Endpoints.UPDATE_APP_EVENT_INFO).length;
  // Loading the page may already have asked for the offers, so only the growth after the push is
  // counted.
  const before = await refreshes();
  await guest.operate('devices/messages', { kind: 'push', data: { deeplink: 'promo/another/SPRING25' } });
  await expect.poll(refreshes).toBe(before + 1);
  // This comes after the new request has been seen. Checked earlier, it would pass simply because
  // the push had not been handled yet.
  await expect(page).not.toHaveURL(/m=ShopScreen/);
});

test('who stays away is reminded, and analytics hear of the tap', async ({ page, guest }) => {
  const flags = {
    fe_missyou_notification: { enabled: true, title: 'We miss you!', body: 'Spin again', inactivityHours: 72 },
  };
  await guest.operate('flags', { flags }, 'PUT');
  await page.goto('/');
  await expect(page.getByRole('main')).toBeVisible();
  await leaveAndReturn(page);

  // The back-end still lists the devices of earlier journeys, first those whose clock was put forward.
  type Device = { isOpen: boolean; notifications: { id: string; title: string }[] };
  // Picks the device that is open now. If none is, the list is empty and the poll below tries
  // again.
  const pending = async () =>
    ((await guest.operate('devices', undefined, 'GET')) as Device[]).find(({ isOpen }) => isOpen)?.notifications ?? [];
  // Kept for the tap: the app may be replacing the reminder, and a second look find none.
  let reminders: Device['notifications'] = [];
  // The assignment inside the poll keeps the list from the last look, the one whose titles
  // matched, so `reminders[0]` exists when it is tapped.
  await expect.poll(async () => (reminders = await pending()).map(({ title }) => title)).toEqual(['We miss you!']);
  await guest.operate('devices/messages', { kind: 'tap', data: reminders[0] });
  await expect.poll(async () => JSON.stringify(await guest.operate('events', undefined, 'GET'))).toMatch(/miss_?you/i);
});
