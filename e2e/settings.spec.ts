/*
 * Plays one long guest visit on the iOS device setting, from the first help link to the deletion
 * of the account. The steps share one page and build on each other, so a failing step stops the
 * rest, and a step moved elsewhere would meet another screen. Results are read in three places: on
 * screen, in the app's `secret:` entries in localStorage, and in the console's list of players.
 */
import type { Locator, Page } from '@playwright/test';
import { TestIds } from '#/shared/testIds';
import { expect, test } from './player';
import { logIn, press } from './steps';

const button = (page: Page, name: string) => press(page.getByRole('button', { name, exact: true }));

const follow = async (page: Page, link: Locator, title: string) => {
  // The wait for the new page has to begin before the press, or a page that opens at once would be
  // missed.
  const [opened] = await Promise.all([page.context().waitForEvent('page'), press(link)]);
  await expect(opened.getByRole('heading', { name: title })).toBeVisible();
  await opened.close();
};

test('on iOS a guest finds help, mutes, signs out, comes back, links the account and deletes it', async ({
  page,
  request,
}) => {
  const players = async () => (await (await request.get('/console/api/players')).json()) as { id: string }[];
  const credential = () => page.evaluate(() => localStorage.getItem('secret:credentialObject'));
  await request.put('/console/api/settings', { data: { news: [] } });
  await page.goto('/?device=ios-phone');
  await page.getByText('Allow', { exact: true }).click();
  await press(page.getByTestId(TestIds.LOGIN_GUEST_BUTTON));
  await follow(page, page.getByText('Need Help?'), 'Help centre');
  await press(page.getByRole('checkbox'));
  await press(page.getByTestId(TestIds.TERMS_MODAL_BUTTON));

  await button(page, 'Settings');
  const [guest] = await players();
  const music = page.getByRole('switch', { name: 'Music' });
  await press(music);
  await expect(music).not.toBeChecked();
  await follow(page, page.getByRole('button', { name: 'Privacy Policy' }), 'Privacy policy');
  await button(page, 'Contact Support');
  await follow(page, page.getByText('Support Portal', { exact: true }), 'Help centre');
  await button(page, 'Back');
  await press(page.getByTestId(TestIds.SETTINGS_SIGN_OUT_BUTTON));
  await press(page.getByTestId(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON));
  // Polled, since the press can return before the app has written its storage.
  await expect.poll(credential).toContain('"logout":"true"');
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('secret:persist:root')))
    .toContain(String.raw`{\"token\":\"\",`);

  await page.reload();
  await press(page.getByTestId(TestIds.LOGIN_GUEST_BUTTON));
  await button(page, 'Settings');
  await expect(music).not.toBeChecked();
  // An array here must also match in length, so coming back as a guest has to reuse the first
  // account: a second player would fail this.
  expect(await players()).toMatchObject([{ id: guest?.id }]);

  await button(page, 'Account');
  await button(page, 'E-mail');
  await logIn(page);
  await expect(page.getByTestId(TestIds.MODAL_CONTAINER_VIEW)).toHaveCount(0);
  await button(page, 'Settings');
  await button(page, 'Account');
  await press(page.getByRole('button', { name: /^DELETE ACCOUNT/ }));
  await press(page.getByRole('alertdialog').getByRole('button'));
  await expect(page.getByTestId(TestIds.LOGIN_GUEST_BUTTON)).toBeVisible();
  expect(await players()).toEqual([]);
  await expect.poll(credential).toContain('"userToken":null');
});
