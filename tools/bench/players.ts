import { type Browser, expect, type Page } from '@playwright/test';
import { TestIds } from '#/shared/testIds';
import { type OpenPage, PHONE, reach } from './phone';

/** Calls the back-end's console API. */
const operate = async (address: string, method: string, call: string, body?: object) => {
  const headers = { 'content-type': 'application/json' };
  const reply = await fetch(`${address}/console/api/${call}`, { method, headers, body: JSON.stringify(body) });
  return (await reply.json()) as unknown;
};

/** Opens the app for the first time and signs in as a guest. Returns the storage state before and after the sign-in. */
export const meetApp = async (browser: Browser, address: string) => {
  // News and the server's own popups would cover the lobby.
  await operate(address, 'PUT', 'settings', { news: [], ownCommands: false });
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

const buttonOf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

/** The buttons whose popups are timed. */
export const POPUP_BUTTONS = { BUY: 'BUY', MAIL: /^Mail/, settings: 'Settings' };

/** Runs in the page. A message posted from a frame's callback arrives when that frame has been painted. */
const timeNextPopup = async () => {
  const { timeStamp } = await new Promise<Event>((resolve) => {
    addEventListener('pointerup', resolve, { capture: true, once: true });
  });
  do await new Promise(requestAnimationFrame);
  while (!document.querySelector('[role=dialog]'));
  await new Promise((resolve) => {
    addEventListener('message', resolve, { once: true });
    postMessage('painted');
  });
  return performance.now() - timeStamp;
};

/** Milliseconds from the press on a button to the first painted frame of its popup. */
export const openPopup = async (page: Page, name: string | RegExp) => {
  const [ms] = await Promise.all([page.evaluate(timeNextPopup), buttonOf(page, name).click()]);
  return ms;
};

/** Presses a popup's button until the popup has closed: while it slides in, a press can miss the button. */
const closePopup = (page: Page, name: string | RegExp = 'Close') =>
  expect(async () => {
    const popup = page.getByRole('dialog');
    if (await popup.isVisible()) await buttonOf(page, name).click({ timeout: 3000 });
    await popup.waitFor({ state: 'detached', timeout: 3000 });
  }).toPass({ timeout: 30_000 });

/** From the lobby into a game and back. */
const playGame = async (page: Page) => {
  const tile = page.getByRole('button', { name: 'Pearl Hollow' });
  await tile.click();
  const game = page.frameLocator('iframe').frameLocator('#game');
  await game.locator('body.is-ready').waitFor();
  await game.getByRole('button', { name: 'Back to the lobby' }).click();
  await tile.waitFor();
};

/** A game, then the shop, the inbox, the missions and the reward centre. */
export const playRound = async (page: Page) => {
  await playGame(page);
  const popups = { BUY: page.getByTestId('coin-row-coins_1'), MAIL: page.getByRole('tab', { name: /^MESSAGES/ }) };
  for (const name of ['BUY', 'MAIL'] as const) {
    await buttonOf(page, POPUP_BUTTONS[name]).click();
    await popups[name].waitFor();
    await closePopup(page);
  }
  await buttonOf(page, /^Missions/).click();
  await buttonOf(page, /, ready$/).waitFor();
  await buttonOf(page, 'Home').click();

  await buttonOf(page, 'Rewards').click();
  // The first visit begins with a greeting, the second with the question for a loyalty card.
  const category = buttonOf(page, /^dining/i);
  await page.getByRole('dialog').or(category).waitFor();
  await closePopup(page, /^(Open the reward center|Close)$/);
  await category.waitFor();
  await buttonOf(page, 'Home').click();
};

/** A round in the empty app. */
export const lookAtPage = async (page: Page) => {
  await page.getByRole('button', { name: 'Tile 1', exact: true }).click();
  await page.frameLocator('iframe').getByText('Page').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
};

/** Queues the daily wheel, and no other popup, for the guest's next start. */
export const offerWheel = async (address: string) => {
  const [guest] = (await operate(address, 'GET', 'players')) as { id: string }[];
  const command = {
    actionType: 'DISPLAY_MODAL',
    queue: 'ENTER_LOBBY_1',
    payload: { screen: 'HomeScreen' },
    modal: { modalType: 'DAILY_WHEEL' },
  };
  await operate(address, 'POST', 'commands', { playerId: guest!.id, command });
};

/** From the press on SPIN until the totals have slid in. */
export const spinWheel = async ({ page }: OpenPage) => {
  await page.locator(`[data-testid=${TestIds.DAILY_WHEEL_BUTTON}] [aria-busy=false]`).click();
  // A fixed wait keeps Playwright's polling out of the measured frames.
  await page.waitForTimeout(15_600);
  await page.getByTestId('daily-wheel-skip-button').waitFor({ state: 'detached' });
};
