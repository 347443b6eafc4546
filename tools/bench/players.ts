import type { Browser, Page } from '@playwright/test';
import { TestIds } from '../../src/shared/testIds';
import { PHONE, reach } from './phone';

/** Meets the app for the first time and becomes a guest. Gives what lies on the device before and after the sign-in. */
export const meetApp = async (browser: Browser, address: string) => {
  // News would lie over the lobby.
  const body = JSON.stringify({ news: [] });
  await fetch(`${address}/console/api/settings`, {
    method: 'PUT',
    headers: { 'content-type': 'application/json' },
    body,
  });
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  await page.goto(address);
  await page.getByText('Allow', { exact: true }).click();
  await reach(page, 'startScreen');
  const visitor = await context.storageState();

  await page.getByTestId(TestIds.LOGIN_GUEST_BUTTON).click();
  await page.getByRole('checkbox').click();
  await page.getByTestId(TestIds.TERMS_MODAL_BUTTON).click();
  await reach(page, 'lobby');
  await page.getByRole('button', { name: 'Pearl Hollow' }).waitFor();
  const player = await context.storageState();
  await context.close();
  return { visitor, player };
};

/** From the lobby into a game and back. */
export const playGame = async (page: Page) => {
  const tile = page.getByRole('button', { name: 'Pearl Hollow' });
  await tile.click();
  const game = page.frameLocator('iframe').frameLocator('#game');
  await game.locator('body.is-ready').waitFor();
  await game.getByRole('button', { name: 'Back to the lobby' }).click();
  await tile.waitFor();
};

/** The same in the empty app. */
export const lookAtPage = async (page: Page) => {
  await page.getByRole('button', { name: 'Tile 1', exact: true }).click();
  await page.frameLocator('iframe').getByText('Page').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
};
