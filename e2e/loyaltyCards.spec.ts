/*
 * Three ways for a guest to get a card or a membership: linking an existing card, registering a
 * new one, and proving an identity with a licence. Each journey opens its popup straight from the
 * address with `?m=` and fills the form by its labels. Ordinary buttons go through `press`, while
 * forms that may drop a click go through `send`, which repeats until a visible result appears.
 * Where the screen cannot show enough, the back-end is asked which mails, events or requests it
 * has recorded.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './guest';
import { enterBirthDate, pick } from './steps';

/**
 * Takes the last match in page order. The viewport check comes first because a click scrolls its
 * target into view by itself and would hide that the button was off screen.
 */
const press = async (page: Page, name: string | RegExp) => {
  const button = page.getByRole('button', { name, exact: true }).last();
  await expect(button).toBeInViewport();
  await button.click();
};
/**
 * Presses a form's button until `outcome` shows: the button drops a press that follows the last one too closely, as
 * only a test's can. Long forms are scrolled to it.
 */
const send = (page: Page, name: string, outcome: Locator) =>
  expect(async () => {
    // An earlier round may have succeeded late, so the button is pressed only while the outcome is
    // missing. A round lasts up to 3 + 2 seconds, so the 40 seconds hold about eight of them.
    if (!(await outcome.isVisible())) await page.getByRole('button', { name, exact: true }).click({ timeout: 3000 });
    await expect(outcome).toBeVisible({ timeout: 2000 });
  }).toPass({ timeout: 40_000 });

test('a card is linked after a wrong and a right one-time password', async ({ page, guest }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  await page.goto('/?m=LinkAccountScreen');
  await press(page, 'Link Account Now');
  await page.getByLabel(/Number$/).fill('2345678901');
  await enterBirthDate(page);
  await press(page, 'LINK');
  await page.getByLabel('One Time Password').fill('000000');
  await press(page, 'SUBMIT');
  await expect(page.getByText('This is not the password that was sent.')).toBeInViewport();
  await press(page, 'RESEND');
  await expect(page.getByText(/^Please enter the verification code/)).toBeVisible();
  // The first password was requested by LINK and the next by RESEND, so index 1 is the one that
  // counts. With fewer than two mails, reading `code` throws.
  const mails = (await guest.operate('mails', undefined, 'GET')) as { code: string }[];
  await page.getByLabel('One Time Password').fill(mails[1]!.code);
  await send(page, 'SUBMIT', page.getByText('Your card is linked. Welcome!'));
  await expect(page.getByText('150,000')).toBeVisible();
  // Neither the card number nor the birth date may turn up in the page's address or in the events
  // that the back-end has recorded.
  expect(page.url() + JSON.stringify(await guest.operate('events', undefined, 'GET'))).not.toMatch(
    /2345678901|1990-05-03/,
  );
});

test('a new card is registered', async ({ page, guest }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  await page.goto('/?m=RegisterRewardCard');
  await page.getByLabel('First name').fill('Ada');
  await page.getByLabel('Last name').fill('King');
  await page.getByLabel('Email').fill('ada@example.com');
  await enterBirthDate(page);
  await press(page, 'REGISTER');
  await press(page, 'DONE');
  await expect(page.getByText('150,000')).toBeVisible();
});

test('a guest shows a licence and becomes a member', async ({ page, guest }) => {
  await guest.operate('settings', { news: [] }, 'PUT');
  // With this answer the personal details alone are not enough: the first VERIFY leads to the
  // licence fields, which is why two checks are expected at the end.
  await guest.operate(`players/${guest.playerId}`, { identityAnswer: 'documents' }, 'PATCH');
  await page.goto('/?m=UpgradeAccountFlow');
  await page.getByLabel('First Name').fill('Ada');
  await page.getByLabel('Last Name').fill('King');
  await pick(page, 'Date Of Birth', '2000');
  await press(page, 'OK');
  await page.getByLabel('Address', { exact: true }).fill('abc');
  await press(page, 'VERIFY');
  await page.getByLabel('Street Name').fill('Mill');
  await page.getByLabel('Postcode').fill('3000');
  await pick(page, 'State/Region', 'Victoria');
  await send(page, 'VERIFY', page.getByLabel('Driver Licence Number'));
  await page.getByLabel('Driver Licence Number').fill('111');
  await page.getByLabel('Driver Licence Card Number').fill('222');
  await send(page, 'SUBMIT', page.getByLabel('Email'));
  await page.getByLabel('Email').fill('ada@example.com');
  await page.getByLabel('Password', { exact: true }).fill('secret123');
  await send(page, 'SUBMIT', page.getByText(/^Success! Your verified account/));

  const checks = (await guest.asked()).filter(({ path }) => path === '/v2/kyccheck/');
  // The array's length is compared too, so exactly two checks must have been sent, the first with
  // any content. In the second, the address carries the picked state as VIC while `issuestate` is
  // NSW, so the two are kept apart.
  expect(checks).toMatchObject([
    {},
    { body: { issuestate: 'NSW', middlename: '', addresscomponents: expect.stringContaining('"province":"VIC"') } },
  ]);
});
