/*
 * Goes through the ways into the app: the sign-up form, a forgotten password, Facebook and Apple,
 * and the casino's own sign-on page. A test counts as signed in when the lobby's `main` element is
 * visible, and refusals are checked by their exact text. Accounts are prepared and results read
 * through `request`, which talks to the back-end without the app. What a test needs there, such as
 * an existing member or a blocked country, has to be set before the step that depends on it.
 */
import type { Page, Route } from '@playwright/test';
import { Endpoints } from '#/shared/endpoints';
import { TestIds } from '#/shared/testIds';
import { expect, test } from './player';
import { ADA, enterAccount, logIn } from './steps';

const lobby = (page: Page) => page.getByRole('main');
const notice = (page: Page) => page.getByRole('alertdialog', { name: 'Try Again' });
const press = (page: Page, label: string) => page.getByText(label, { exact: true }).click();

const open = async (page: Page, address = '/') => {
  await page.goto(address);
  await press(page, 'Allow');
};

test('a new member signs up with what the form asks for', async ({ page, request }) => {
  // The address is taken beforehand, so that the form can later be refused with "Email already
  // exists."
  await request.post(Endpoints.CREATE_USER, { data: ADA });
  await open(page);
  await page.getByTestId(TestIds.CREATE_ACCOUNT_BUTTON).click();
  const register = page.getByTestId(TestIds.SIGNUP_FORM_BUTTON);
  const status = page.getByTestId(TestIds.SIGNUP_STATUS_ERROR);
  // The button stays disabled until the terms are ticked. The missing names are reported only
  // after that, when it is clicked.
  await expect(register).toBeDisabled();
  await expect(register).toBeInViewport({ ratio: 1 });
  // Enter in this field has to bring the terms into view, as they are what still blocks the
  // button.
  await page.getByTestId(TestIds.CONFIRM_PASSWORD_INPUT).press('Enter');
  await expect(page.getByTestId(TestIds.TERMS_MODAL_CHECKBOX)).toBeInViewport();
  await page.getByTestId(TestIds.TERMS_MODAL_CHECKBOX).click();
  await register.click();
  await expect(status).toHaveText('First name is required');
  await expect(register).toBeInViewport({ ratio: 1 });

  await page.getByTestId(TestIds.FIRST_NAME_INPUT).fill('Ada');
  await page.getByTestId(TestIds.LAST_NAME_INPUT).fill('Byron');
  await enterAccount(page, ADA);
  await register.click();
  // The confirmation has not been given the same password yet, which is filled in just below.
  await expect(status).toHaveText("Passwords don't match!");
  await page.getByTestId(TestIds.CONFIRM_PASSWORD_INPUT).fill(ADA.password);
  await register.click();
  await expect(status).toHaveText('Email already exists.');

  await page.getByTestId(TestIds.EMAIL_INPUT).fill('ada.byron@example.com');
  await register.click();
  await expect(lobby(page)).toBeVisible();
  // Two players exist by now, the prepared member and the new one. The new one is expected first
  // in the list.
  const players = (await (await request.get('/console/api/players')).json()) as object[];
  expect(players[0]).toMatchObject({ name: 'Ada Byron', email: 'ada.byron@example.com' });
});

test('who has forgotten the password gets a mail, and plays on with a new one', async ({ page, request }) => {
  await request.post(Endpoints.CREATE_USER, { data: ADA });
  await open(page);
  await page.getByTestId(TestIds.LOGIN_BUTTON).click();
  // A wrong password for an existing account, so the refusal is about the pair and not about an
  // unknown address.
  await logIn(page, { ...ADA, password: 'something' });
  await expect(page.getByTestId(TestIds.LOGIN_STATUS_ERROR)).toHaveText(
    'This e-mail address and password do not match.',
  );

  await press(page, 'Forgot Password?');
  const email = page.getByRole('textbox', { name: 'Email' });
  await email.fill('nobody@example.com');
  await press(page, 'SUBMIT');
  await expect(page.getByRole('alert')).toHaveText('There is no account with this e-mail address.');
  await email.fill(ADA.email);
  await press(page, 'SUBMIT');
  const loginButton = page.getByTestId(TestIds.LOGIN_BUTTON);
  await expect(loginButton).toBeVisible();

  const [mail] = (await (await request.get('/console/api/mails')).json()) as { to: string; text: string }[];
  expect(mail?.to).toBe(ADA.email);
  const mailbox = await page.context().newPage();
  // Takes the text from the first `http` up to the next white space as the link, and opens it in a
  // page of its own while the app waits on its login screen.
  await mailbox.goto(/http\S+/.exec(mail?.text ?? '')?.[0] ?? '');
  // Lets the back-end handle the first submission, then presses Enter before the page has heard of
  // it. The form is thus sent again while the first reply is held back, and the player must still
  // read that the password is changed.
  const submitAgain = async (route: Route) => {
    const response = await route.fetch();
    await mailbox.keyboard.press('Enter');
    await route.fulfill({ response });
  };
  // Set up after the page has loaded, so that loading it cannot use up the single interception.
  // Without the limit, the repeated submission would be caught as well and would press Enter once
  // more.
  await mailbox.route('**/new-password?**', submitAgain, { times: 1 });
  await mailbox.getByLabel('New password').fill('secret-2');
  await mailbox.getByRole('button', { name: 'Save' }).click();
  await expect(mailbox.getByText('Your password is changed')).toBeVisible();

  await loginButton.click();
  await logIn(page, { ...ADA, password: 'secret-2' });
  await expect(lobby(page)).toBeVisible();
});

for (const [service, device] of [
  ['Facebook', 'android-phone'],
  ['Apple', 'ios-phone'],
]) {
  test(`${service} lets players in, unless they cancel or live where nobody may play`, async ({ page, request }) => {
    // An empty name lifts the block again, which is how the last round gets in.
    const close = (blockedCountry: string) => request.put('/console/api/settings', { data: { blockedCountry } });
    await open(page, `/?device=${device}`);
    // The terms are ticked in this first round only. The later rounds go straight to the service,
    // although the first one was cancelled.
    await page.getByRole('button', { name: service }).click();
    await page.getByRole('checkbox').click();
    await press(page, 'CONTINUE');
    await press(page, 'Cancel');
    await expect(page.getByText('Please try again.', { exact: false })).toBeVisible();
    // The terms have to slide out first.
    await expect(page.getByRole('checkbox')).toBeHidden();
    await page.getByRole('button', { name: 'Close' }).click();

    await close('Atlantis');
    await page.getByRole('button', { name: service }).click();
    await press(page, 'Continue as Ada');
    await expect(page.getByText('Players from Atlantis cannot play here.')).toBeVisible();
    await press(page, 'OK');

    await close('');
    await page.getByRole('button', { name: service }).click();
    await press(page, 'Continue as Ada');
    await expect(lobby(page)).toBeVisible();
  });
}

test("a sent sign-on link does not lead to the sender's account", async ({ page, request }) => {
  const sender = await request.post(Endpoints.SSO_SIGNUP, { data: ADA });
  // The link carries the sender's token as its `code`, just as a real return from the sign-on page
  // would carry one.
  const { ssoRefreshToken } = (await sender.json()) as { ssoRefreshToken: string };
  await open(page, `/sso-callback?code=${ssoRefreshToken}`);
  await page.getByTestId(TestIds.LOGIN_GUEST_BUTTON).click();
  await page.getByTestId(TestIds.TERMS_MODAL_CHECKBOX).click();
  await page.getByTestId(TestIds.TERMS_MODAL_BUTTON).click();
  await expect(lobby(page)).toBeVisible();
  const asked = (await (await request.get('/console/api/requests')).json()) as { path: string }[];
  // Reaching the lobby as a guest is not enough: the code from the link must not have been sent to
  // the back-end at all.
  expect(asked.filter(({ path }) => path === Endpoints.SSO_LOGIN)).toEqual([]);
});

test('a site that has opened the app in a window cannot lead it on', async ({ page, context, baseURL }) => {
  // The wait starts before `window.open` runs, as the page may appear at once.
  const whenOpen = context.waitForEvent('page');
  const opened = await page.evaluateHandle((address) => window.open(address), `${baseURL}/sso-callback`);
  await expect((await whenOpen).getByText('Allow', { exact: true })).toBeVisible();
  // The app's page is still open, as the line above shows. To its opener it reads as closed,
  // because the browser has cut the tie between the two windows, and so the opener has no hold on
  // it.
  expect(await opened.evaluate((app) => app?.closed)).toBe(true);
});

test.describe('with single sign-on', () => {
  test.beforeEach(async ({ page }) => {
    // Appends one statement to the real settings script, so the other settings stay as served. The
    // route must exist before `open` loads the page, since the script is read at the start.
    await page.route('/page-settings.js', async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, body: `${await response.text()}pageSettings.buildConfig.SSO_ENABLED = 'true';` });
    });
    await open(page);
    await page.getByTestId(TestIds.LOGIN_BUTTON).click();
    await page.getByLabel('E-mail address').fill(ADA.email);
    await page.getByLabel('Password').fill(ADA.password);
  });

  test("the casino's own page lets members in, once they have one", async ({ page }) => {
    await page.getByRole('button', { name: 'Log in' }).click();
    await expect(page.getByRole('alert')).toHaveText('This e-mail address and password do not match.');
    // Filled again after the refusal, while the e-mail address is still in its field.
    await page.getByLabel('Password').fill(ADA.password);
    await page.getByRole('button', { name: 'Create account' }).click();
    await expect(lobby(page)).toBeVisible();
    // The code from the sign-on page must not stay in the address, where a reload or a copied link
    // would carry it along.
    expect(page.url()).not.toContain('code');
  });

  test('the start screen says why the casino lets nobody in', async ({ page, request }) => {
    await request.put('/console/api/settings', { data: { blockedCountry: 'Atlantis' } });
    await page.getByRole('button', { name: 'Create account' }).click();
    await expect(page.getByText('Players from Atlantis cannot play here.')).toBeVisible();
    // The reason belongs on the start screen itself, and the general "Try Again" popup must not
    // cover it.
    await expect(notice(page)).toBeHidden();
  });
});
