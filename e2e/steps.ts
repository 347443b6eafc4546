import { expect, type Locator, type Page } from '@playwright/test';
import { Endpoints } from '#/shared/endpoints';
import { TestIds } from '#/shared/testIds';

export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });

/** Runs in the page. On a busy machine a sliding popup stands still for two frames, which Playwright takes for arrival. */
const isSliding = (control: Element) => {
  const popup = control.closest('[role=dialog]');
  return popup !== null && new DOMMatrix(getComputedStyle(popup).transform).m42 !== 0;
};

/** Waits until the popup around a control has slid in. */
export const whenStill = (control: Locator) => expect.poll(() => control.evaluate(isSliding)).toBe(false);

/** Clicks only what a player can see: Playwright would scroll to anything else by itself. */
export const press = async (control: Locator) => {
  await expect(control).toBeInViewport();
  await whenStill(control);
  await control.click();
};

/** Holds a game's tile, which makes it a favourite or takes it out. */
export const toggleFavourite = async (page: Page, game: string) => {
  await button(page, game).hover();
  const paths = [Endpoints.ADD_FAVOURITE, Endpoints.REMOVE_FAVOURITE];
  const changed = page.waitForRequest((request) => paths.some((path) => request.url().includes(path)));
  await page.mouse.down();
  // A busy page fires the long-press timer late, so the button is held until the press has had its effect.
  await changed;
  await page.mouse.up();
};

/** The server's reply to the next request for an endpoint. */
export const nextReply = (page: Page, endpoint: string) =>
  page.waitForResponse((response) => response.url().includes(endpoint));

/** The game's page, inside the app's holder page. */
export const gameIn = (page: Page) => page.frameLocator('iframe').frameLocator('#game');

/** Presses SPIN and waits until the round has been shown. */
export const spin = async (page: Page) => {
  const spinButton = gameIn(page).locator('body.is-ready .spin');
  await spinButton.click();
  await expect(spinButton).toHaveClass(/is-turning/);
  await expect(spinButton).not.toHaveClass(/is-turning/);
};

/** Waits until the wheel can be spun, and goes straight to its result. */
export const skipWheel = async (page: Page) => {
  await expect(page.getByRole('dialog').locator('[aria-busy=false]')).toBeVisible();
  await press(page.getByTestId('daily-wheel-skip-button'));
};

export const ADA = { email: 'ada@example.com', password: 'secret-1' };

export const enterAccount = async (page: Page, { email, password } = ADA) => {
  await page.getByTestId(TestIds.EMAIL_INPUT).fill(email);
  await page.getByTestId(TestIds.PASSWORD_INPUT).fill(password);
};

/** Submits the open e-mail form, which either logs in or makes a guest a member. */
export const logIn = async (page: Page, account = ADA) => {
  await enterAccount(page, account);
  await press(page.getByTestId(TestIds.LOGIN_FORM_BUTTON));
};

/** Signs out from the lobby. Waits until that is persisted, so that a reload may follow. */
export const signOut = async (page: Page) => {
  await press(button(page, 'Settings'));
  await press(page.getByTestId(TestIds.SETTINGS_SIGN_OUT_BUTTON));
  await press(page.getByTestId(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON));
  await expect(page.getByTestId(TestIds.LOGIN_GUEST_BUTTON)).toBeVisible();
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('secret:persist:root')))
    .toContain(String.raw`{\"token\":\"\",`);
};

/** Chooses an entry of a form's list. */
export const pick = async (page: Page, list: string, name: string) => {
  await press(button(page, new RegExp(`^${list}`)).last());
  await page.getByRole('radio', { name, exact: true }).click();
};

/** The birth date of every loyalty card in the seed data. */
export const enterBirthDate = async (page: Page) => {
  await page.getByLabel('Year').fill('1990');
  await pick(page, 'Month', '05');
  await pick(page, 'Day', '03');
};
