/*
 * Turns a guest into a member by an e-mail login, then logs in with the same account in a second
 * browser context. The server's list of players and its record of requests show that both devices
 * ended up with one player.
 */
import { Endpoints } from '#/shared/endpoints';
import { TestIds } from '#/shared/testIds';
import { expect, test } from './guest';
import { logIn } from './steps';

/**
 * Differs from the 100,000 coins of a new player, so a fresh account could not pass for this one.
 */
const COINS = 123_456;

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
  await logIn(page);
  await expect(page.getByTestId(TestIds.EMAIL_INPUT)).toBeHidden();
  await expect(page.getByRole('main')).toBeVisible();

  // This page has its own empty storage and none of the guest's seeded session, so it begins with
  // the tracking question.
  const other = await browser.newPage({ baseURL });
  await other.goto('/');
  await other.getByText('Allow', { exact: true }).click();
  await other.getByTestId(TestIds.LOGIN_BUTTON).click();
  await logIn(other);
  await expect(other.getByRole('main')).toBeVisible();
  const players = (await guest.operate('players', undefined, 'GET')) as { id: string; coins: number }[];
  // An array has to match in length too, so a second player would fail here.
  expect(players).toMatchObject([{ id: guest.playerId, coins: COINS }]);
  expect((await guest.asked()).filter(({ path }) => path === Endpoints.LOGIN)).toHaveLength(1);
  await other.close();
});
