/*
 * Drives the start screen in a browser: a guest's first entry past the terms, the return after
 * signing out, and a Google login that is cancelled and retried. Each test begins on a freshly
 * loaded page with its "Allow" prompt answered. What the player sees is checked in the page, while
 * accounts and login requests are counted through the back-end's console, which also reveals a
 * duplicate that the lobby would not show.
 */
import type { APIRequestContext, Page } from '@playwright/test';
import { Endpoints } from '#/shared/endpoints';
import { TestIds } from '#/shared/testIds';
import { expect, test } from './player';
import { signOut } from './steps';

type Player = { id: string; coins: number };

const lobby = (page: Page) => page.getByRole('main');
const notice = (page: Page) => page.getByRole('alertdialog', { name: 'Try Again' });
const playAsGuest = (page: Page) => page.getByTestId(TestIds.LOGIN_GUEST_BUTTON).click();
const tickTerms = (page: Page) => page.getByRole('checkbox').click();
const continueButton = (page: Page) => page.getByTestId(TestIds.TERMS_MODAL_BUTTON);

const console = (request: APIRequestContext) => ({
  players: async () => (await (await request.get('/console/api/players')).json()) as Player[],
  times: async (path: string) => {
    const asked = (await (await request.get('/console/api/requests')).json()) as { path: string }[];
    return asked.filter((call) => call.path === path).length;
  },
});

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await page.getByText('Allow', { exact: true }).click();
});

test('a new guest accepts the terms first; two quick presses make one account', async ({ page, request }) => {
  await playAsGuest(page);
  await expect(continueButton(page)).toBeDisabled();
  await tickTerms(page);
  // The second click does not wait for the app to react to the first, so a button that stayed
  // active would send a second login.
  await continueButton(page).dblclick();
  await expect(lobby(page)).toBeVisible();
  expect(await console(request).times(Endpoints.GUEST_LOGIN)).toBe(1);
  expect(await console(request).players()).toHaveLength(1);
});

test('a guest who signed out comes back to the same coins, also when the back-end was away', async ({
  page,
  request,
}) => {
  const { players, times } = console(request);
  await request.put('/console/api/settings', { data: { news: [] } });
  await playAsGuest(page);
  await tickTerms(page);
  await continueButton(page).click();
  await expect(lobby(page)).toBeVisible();
  const [guest] = await players();
  await signOut(page);
  await page.goto('/');

  // Only the first restart is cut off. The next press reaches the back-end again without the route
  // being removed.
  await page.route(`**${Endpoints.RESTART_SESSION}`, (route) => route.abort('connectionrefused'), { times: 1 });
  await playAsGuest(page);
  await expect(notice(page)).toContainText('Something went wrong');
  await notice(page).getByText('OK', { exact: true }).click();

  await playAsGuest(page);
  await expect(lobby(page)).toBeVisible();
  // This one login is from the first entry. Neither the failed return nor the successful one may
  // fall back to making a new guest.
  expect(await times(Endpoints.GUEST_LOGIN)).toBe(1);
  // An array has to match in length too, so a second account would fail here.
  expect(await players()).toMatchObject([{ id: guest?.id, coins: guest?.coins }]);
});

test('who cancels at Google is told what is missing, and can try again', async ({ page }) => {
  await page.getByRole('button', { name: 'Google' }).click();
  await tickTerms(page);
  await continueButton(page).click();
  await page.getByText('Cancel', { exact: true }).click();
  await expect(page.getByText('You must enter your Google credentials', { exact: false })).toBeVisible();
  await page.getByText('RETRY', { exact: true }).click();
  await page.getByText('Continue as Ada').click();
  await expect(lobby(page)).toBeVisible();
});
