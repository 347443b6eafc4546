import { expect, test } from './guest';

test('a large window shows the app in a phone, hands the address on, and does so again after a reload', async ({
  page,
  guest,
}) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  await page.setViewportSize({ width: 1440, height: 900 });
  await page.goto('/?m=ComingSoon');
  const app = page.frameLocator('iframe[title="The app"]');
  await expect(app.getByTestId('modal-container-view')).toBeVisible();
  await expect(page).toHaveURL('/');
  await expect(page.getByRole('link', { name: 'Console' })).toBeInViewport();

  await page.getByRole('button', { name: 'iOS tablet' }).click();
  await expect(app.getByRole('button', { name: 'Settings' })).toBeInViewport();
  await page.reload();
  await expect(page.getByRole('button', { name: 'iOS tablet' })).toHaveAttribute('aria-pressed', 'true');

  await page.getByRole('link', { name: 'Without the phone' }).click();
  await expect(page.getByRole('button', { name: 'Settings' })).toBeInViewport();
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Settings' })).toBeInViewport();
});

test('a window that changes shows the same layout, scaled to fit', async ({ page, guest }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  await page.goto('/');
  const settings = page.getByRole('button', { name: 'Settings' });
  const before = (await settings.boundingBox())!;
  await page.setViewportSize({ width: 422, height: 844 });
  await expect.poll(async () => (await settings.boundingBox())?.x).toBeCloseTo(before.x / 2, 0);
  await settings.click();
  for (const name of ['Close', 'SIGN OUT'])
    await expect(page.getByRole('button', { name, exact: true })).toBeInViewport({ ratio: 0.9 });
});
