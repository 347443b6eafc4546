import type { Page } from '@playwright/test';
import { Endpoints } from '../src/shared/endpoints';
import { TestIds } from '../src/shared/testIds';
import { expect, test } from './guest';

const ADA = { email: 'ada@example.com', password: 'secret-1' };
const COINS = 123_456;

const logIn = async (page: Page, { email, password }: typeof ADA) => {
  await page.getByTestId(TestIds.EMAIL_INPUT).fill(email);
  await page.getByTestId(TestIds.PASSWORD_INPUT).fill(password);
  await page.getByTestId(TestIds.LOGIN_FORM_BUTTON).click();
};

test('a guest becomes a member, and finds the same coins on another device', async ({
  page,
  guest,
  browser,
  baseURL,
}) => {
  await guest.operate(`players/${guest.playerId}`, { coins: COINS }, 'PATCH');
  await page.goto('/?m=SocialScreen');
  await page.getByRole('tab', { name: 'INVITE FRIENDS' }).click();
  await page.getByRole('button', { name: 'E-mail' }).click();
  await logIn(page, ADA);
  await expect(page.getByTestId(TestIds.EMAIL_INPUT)).toBeHidden();
  await expect(page.getByRole('main')).toBeVisible();

  const other = await browser.newPage({ baseURL });
  await other.goto('/');
  await other.getByText('Allow', { exact: true }).click();
  await other.getByTestId(TestIds.LOGIN_BUTTON).click();
  await logIn(other, ADA);
  await expect(other.getByRole('main')).toBeVisible();
  const players = (await guest.operate('players', undefined, 'GET')) as { id: string; coins: number }[];
  expect(players).toMatchObject([{ id: guest.playerId, coins: COINS }]);
  expect((await guest.asked()).filter(({ path }) => path === Endpoints.LOGIN)).toHaveLength(1);
  await other.close();
});
