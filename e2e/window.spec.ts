/*
 * Checks how the app fits its window: inside a phone frame when the window is large, scaled when
 * the size changes, and without gaps where points and pixels do not coincide. Positions come from
 * bounding boxes. Where only the picture can tell, a small part of the window is captured and its
 * darkest and brightest colour values are compared with a limit.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { expect, test } from './guest';
import { whenStill } from './steps';

type Clip = { x: number; y: number; width: number; height: number };

/** The lowest and the highest value of red, green or blue in a part of the window. */
const rangeOf = async (page: Page, clip: Clip) => {
  const picture = (await page.screenshot({ clip })).toString('base64');
  // The page decodes the picture, as its canvas gives access to single pixels. Base64 is used
  // because the argument has to be serialisable.
  return page.evaluate(async (base64) => {
    const bitmap = await createImageBitmap(await (await fetch(`data:image/png;base64,${base64}`)).blob());
    const context = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d')!;
    context.drawImage(bitmap, 0, 0);
    const { data } = context.getImageData(0, 0, bitmap.width, bitmap.height);
    // Every fourth byte is alpha, which is 255 in an opaque picture and would hide the real
    // maximum.
    const colors = data.filter((_value, at) => at % 4 !== 3);
    // Each value becomes an argument of its own, so the clip has to stay small: 120 x 40 points at
    // a scale of 1.25 already give 150 x 50 x 3 = 22,500.
    return { darkest: Math.min(...colors), brightest: Math.max(...colors) };
  }, picture);
};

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
  // The lobby is dimmed up to the phone's rim.
  const screen = (await page.getByTitle('The app', { exact: true }).boundingBox())!;
  // A strip that reaches 3 pixels to either side of the frame's right edge and leaves out 60 at
  // the top and bottom.
  const edge = { x: screen.x + screen.width - 3, y: screen.y + 60, width: 6, height: screen.height - 120 };
  await expect.poll(async () => (await rangeOf(page, edge)).brightest).toBeLessThan(120);

  await page.getByRole('button', { name: 'iOS tablet' }).click();
  await expect(app.getByRole('button', { name: 'Settings' })).toBeInViewport();
  await page.reload();
  await expect(page.getByRole('button', { name: 'iOS tablet' })).toHaveAttribute('aria-pressed', 'true');

  await page.getByRole('link', { name: 'Without the phone' }).click();
  // Page locators do not look into iframes, so finding the button here means that the app fills
  // the window itself.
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

test.describe('where a point is no whole number of pixels', () => {
  test.use({ deviceScaleFactor: 1.25 });

  test('a stretched picture has no hairlines between its slices', async ({ page, guest }) => {
    await guest.operate('settings', { news: [] }, 'PUT');
    const white = await sharp({ create: { width: 80, height: 192, channels: 3, background: 'white' } })
      .png()
      .toBuffer();
    // Set before the page loads, so that the app never gets the real picture. On pure white, any
    // gap shows up as a darker pixel.
    await page.route('**/Modal_Backing*', (route) => route.fulfill({ body: white, contentType: 'image/png' }));
    await page.goto('/');
    await page.getByRole('button', { name: 'Settings' }).click();
    const panel = page.locator('[style*=Modal_Backing]').last();
    await whenStill(panel);
    const { x, y, height } = (await panel.boundingBox())!;
    // Starts 4 points in from the left and ends 4 above the bottom: a panel from y 100 to 400
    // gives a clip from 356 to 396.
    const corner = { x: x + 4, y: y + height - 44, width: 120, height: 40 };
    await expect.poll(async () => (await rangeOf(page, corner)).darkest).toBeGreaterThan(250);
  });
});
