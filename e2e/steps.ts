import { expect, type Locator, type Page } from '@playwright/test';

export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });

/** Clicks only what a player can see: Playwright would scroll to anything else by itself. */
export const press = async (control: Locator) => {
  await expect(control).toBeInViewport();
  await control.click();
};

/** The game's page, inside the app's holder page. */
export const gameIn = (page: Page) => page.frameLocator('iframe').frameLocator('#game');

/** Presses SPIN and waits until the round has been shown. */
export const spin = async (page: Page) => {
  const spinButton = gameIn(page).locator('body.is-ready .spin');
  await spinButton.click();
  await expect(spinButton).toHaveClass(/is-turning/);
  await expect(spinButton).not.toHaveClass(/is-turning/);
};
