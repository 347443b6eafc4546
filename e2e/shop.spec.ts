/*
 * Buys coins, passes and offers against a simulated store and compares the balance on screen with
 * the purchases the back-end has recorded. The tests steer the back-end through `guest.operate`:
 * `settings` decides how the store answers, `faults` makes requests fail, and `purchases` shows
 * what was charged. Such a change has to come before the press it is meant for. The expected
 * balances are running sums that start at 100,000 coins, so an added or removed purchase shifts
 * those after it in the same test.
 */
import type { Locator, Page } from '@playwright/test';
import { Endpoints } from '#/shared/endpoints';
import { expect, test } from './guest';
import { press as pressControl } from './steps';

/**
 * The search is limited to `within` because several controls carry the same name, such as BUY in
 * the lobby and in the rows of the shop.
 */
const press = (within: Page | Locator, name: string) => pressControl(within.getByRole('button', { name, exact: true }));
const balance = (page: Page, coins: string) =>
  expect(page.getByRole('main').getByLabel(`Coins: ${coins}`)).toBeVisible();
const openShop = (page: Page) => press(page.getByRole('main'), 'BUY');
const buyCoins = (page: Page) => press(page.getByTestId('coin-row-coins_1'), 'BUY');
const vipTab = (page: Page) => page.getByRole('tab', { name: 'VIP' }).click();
const result = (page: Page) => page.getByTestId('purchase-result');
/**
 * Its 200,000 coins on top of the first 100,000 give the 300,000 that the offer test expects.
 */
const offer = { name: 'Deal', price: '9.99', coins: 200_000, loyalty: 5, id: 'deal', iosSku: 'i', androidSku: 'a' };

test.beforeEach(({ guest }) => guest.operate('settings', { news: [] }, 'PUT'));

for (const device of ['android-phone', 'ios-phone'])
  test(`on ${device} coins and a pass are bought, and a pending payment arrives later`, async ({ page, guest }) => {
    await page.goto(`/?device=${device}`);
    await openShop(page);
    await buyCoins(page);
    await press(page, 'Pay');
    await press(page, 'DONE');
    // The package holds 500,000 coins: 100,000 + 500,000 = 600,000.
    await balance(page, '600,000');
    await expect(page.getByTestId('shop')).toBeHidden();

    await openShop(page);
    await guest.operate('settings', { store: { answer: 'pending' } }, 'PUT');
    await buyCoins(page);
    await expect(page.getByText('Your purchase is being processed')).toBeInViewport();
    await press(result(page), 'Close');
    // This is the second purchase of the test, the one left pending. Marking it paid stands for
    // the payment that arrives later.
    await guest.operate('purchases/2', { state: 'paid' }, 'PATCH');
    // The empty object accepts whatever the first purchase looks like, but there must be exactly
    // two.
    await expect.poll(() => guest.operate('purchases', undefined, 'GET')).toMatchObject([{}, { state: 'finished' }]);

    // The pending answer would otherwise stay in force, and the pass needs the question with its
    // Pay button.
    await guest.operate('settings', { store: { answer: 'ask' } }, 'PUT');
    await vipTab(page);
    await press(page.getByTestId('vip-vip-day'), 'BUY');
    await press(page, 'Pay');
    await press(page, 'PLAY');
    await expect(page.getByText('TIME REMAINING')).toBeVisible();
    // Two packages make 100,000 + 2 × 500,000 = 1,100,000, so the late payment was credited and
    // the pass added no coins.
    expect(await guest.operate(`players/${guest.playerId}`, undefined, 'GET')).toMatchObject({ coins: 1_100_000 });
  });

test('the store can be answered by key, over an open popup', async ({ page }) => {
  await page.goto('/');
  await openShop(page);
  await buyCoins(page);
  await page.getByRole('button', { name: 'Pay', exact: true }).press('Enter');
  await press(page, 'DONE');
  await balance(page, '600,000');
});

test('the free pass opens the VIP room once, and a failed buy leads to support', async ({ page }) => {
  await page.goto('/');
  await openShop(page);
  await vipTab(page);
  await press(page, 'GET');
  await press(page, 'PLAY');
  await expect(page.getByText('TIME REMAINING')).toBeVisible();

  await openShop(page);
  await vipTab(page);
  await press(page.getByTestId('vip-vip-week'), 'BUY');
  await expect(page.getByTestId('vip-vip-free')).toBeHidden();
  await press(page, 'Cancel');
  await press(page, 'CONTACT');
  await expect(page).toHaveURL(/m=SettingsScreen.*ss=customerSupport/);
});

test('a dropped line, a lost reply and a reload while paying each end with the coins, once', async ({
  page,
  guest,
}) => {
  const reload = async (coins: string) => {
    await page.goto('/');
    await balance(page, coins);
  };
  // A package of 1000 coins keeps the sums easy to follow: every delivery adds exactly 1000. Its
  // sku has to stay `coins_1`, since `buyCoins` finds the row by that name.
  await guest.operate(
    'settings',
    {
      store: { answer: 'pay' },
      coinPackages: [{ id: 'c', sku: 'coins_1', price: '1', coins: 1000, loyalty: 0, image: 'coins-1.png' }],
    },
    'PUT',
  );
  await reload('100,000');
  // With `true` the line is dropped, and with `reply` the answer is what gets lost. In both cases
  // the coins may come only once: 100,000, then 101,000, then 102,000.
  for (const [drop, coins] of [
    [true, '101,000'],
    ['reply', '102,000'],
  ] as const) {
    // Many times, because the browser itself retries a request whose connection was dropped.
    await guest.operate('faults', { path: Endpoints.FINISH_MOBILE_PURCHASE, drop, times: 99 });
    await openShop(page);
    await buyCoins(page);
    await expect(result(page).getByText('Oops!')).toBeVisible();
    // The faults have to go before the reload, because the app confirms the payment again when it
    // starts.
    await guest.operate('faults', undefined, 'DELETE');
    await reload(coins);
    // Who has read of the failure reads of the success.
    await press(result(page), 'DONE');
    await expect
      .poll(async () => JSON.stringify(await guest.operate('purchases', undefined, 'GET')))
      .not.toContain('paid');
  }
  await guest.operate('settings', { store: { answer: 'payUnheard' } }, 'PUT');
  await openShop(page);
  await buyCoins(page);
  // Two purchases come from the loop and one from this press. Reloading before the third is
  // recorded would interrupt the buying itself instead of the wait for its outcome.
  await expect.poll(() => guest.operate('purchases', undefined, 'GET')).toHaveLength(3);
  await reload('103,000');
  // The player was not told of a failure this time, so the coins come without a message.
  await expect(result(page)).toBeHidden();
});

test('a payment that is not confirmed at first is delivered by itself or by the next BUY, and charged once', async ({
  page,
  guest,
}) => {
  const buyUnconfirmed = async () => {
    // No `times` is given, unlike in the test above: the confirmation that follows has to get
    // through.
    await guest.operate('faults', { path: Endpoints.FINISH_MOBILE_PURCHASE, status: 500 });
    await buyCoins(page);
    await expect(result(page).getByText('Oops!')).toBeVisible();
  };
  await guest.operate('settings', { store: { answer: 'pay' } }, 'PUT');
  await page.goto('/');
  await openShop(page);
  await buyUnconfirmed();
  await press(result(page), 'Close');
  // The double click checks that hurried presses deliver the payment already made instead of
  // charging for another. The balance becomes 600,000, not 1,100,000.
  await page.getByTestId('coin-row-coins_1').getByRole('button').dblclick();
  await press(page, 'DONE');
  await balance(page, '600,000');

  await expect(page.getByTestId('shop')).toBeHidden();
  await openShop(page);
  await buyUnconfirmed();
  // Nothing is pressed between the failure and DONE, so this time the app has to repeat the
  // confirmation by itself.
  await press(page, 'DONE');
  await balance(page, '1,100,000');
  // BUY was clicked four times, counting the double click as two, yet there are two purchases.
  expect(await guest.operate('purchases', undefined, 'GET')).toMatchObject([
    { state: 'finished' },
    { state: 'finished' },
  ]);
});

test('one offer runs out, the next is bought and does not come again', async ({ page, guest }) => {
  const popup = page.getByTestId('limited-time-offer');
  const offerFor = (ms: number) =>
    guest.operate('settings', { limitedTimeOffer: { ...offer, endsAt: Date.now() + ms } }, 'PUT');
  // The page's clock has to be replaced before the app loads and starts its timers. `offerFor`
  // runs in the test process and keeps using real time.
  await page.clock.install();
  await offerFor(600_000);
  await page.goto('/');
  await expect(popup.getByText('ONLY $ 9.99')).toBeInViewport();
  // One second more than the 600,000 ms for which the offer lasts.
  await page.clock.fastForward(601_000);
  await expect(popup).toBeHidden();

  // The page's clock is now about 601 seconds ahead of the one used here, so of these 3,600
  // seconds the page sees roughly 2,999. A duration below 601 seconds would be over before it was
  // shown.
  await offerFor(3_600_000);
  await guest.push();
  await page.getByRole('button', { name: /DEAL/ }).click();
  await press(popup, 'BUY');
  await press(page, 'Pay');
  await press(page, 'DONE');
  await page.reload();
  await balance(page, '300,000');
  await expect(page.getByRole('button', { name: /DEAL/ })).toBeHidden();
});

test('a player who runs out of coins in a game buys more and stays in the game', async ({ page, guest }) => {
  await guest.operate(`players/${guest.playerId}`, { coins: 5 }, 'PATCH');
  await page.goto('/');
  await press(page, 'Pearl Hollow');
  // The game sits two frames deep, and the popup for buying coins belongs to the outer page.
  const game = page.frameLocator('iframe').frameLocator('#game');
  await game.getByRole('button', { name: 'Spin' }).click();
  await press(page.getByTestId('out-of-coins'), '$4.99');
  await press(page, 'Pay');
  await press(page, 'DONE');
  await expect(page.getByTestId('out-of-coins')).toBeHidden();
  // 5 + 500,000 coins, read inside the game, which shows that it learned of the purchase without
  // being opened again.
  await expect(game.getByText('500,005')).toBeVisible();
});
