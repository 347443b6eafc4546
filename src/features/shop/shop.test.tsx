/*
 * Runs the shop, its offer popups and the purchase result against a test server, from the pressed
 * button to the coins in the store. Each test starts with a fresh client and a signed-in player,
 * sets up the server through `operate`, and draws one popup with `open`. The open popup is read
 * from the query parameters, because closing a popup here changes the parameter and does not
 * unmount the component. Two tables check `decidePromo` and `passDuration` without drawing
 * anything.
 */
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { Provider } from 'react-redux';
import { queryApis } from '#/app/store/queryApis';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { showLimitedTimeOffer } from '#/features/offers/public';
import { backKey } from '#/platform/backKey';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { setUnlimitedVipAccess } from '#/state/consumables';
import { addPendingMessage } from '#/state/pendingMessages';
import { setKYCStatus } from '#/state/playerInfo';
import { passDuration } from './list/passDuration';
import { decidePromo } from './list/promoLink';
import { Shop } from './list/Shop';
import { LimitedTimeOffer } from './offerPopups/LimitedTimeOffer';
import { OutOfCoin } from './offerPopups/OutOfCoin';
import { PurchaseProvider } from './PurchaseProvider';

let client: TestClient;
/**
 * One wait may take 20 seconds and a whole test 60, so a test with several slow waits still fits.
 */
const PATIENT = { timeout: 20_000 };
jest.setTimeout(60_000);

/**
 * The route of the open popup, or undefined when none is open.
 */
const modal = () => queryParamProxy.findParam('m');
const until = (check: () => unknown) => waitFor(check, PATIENT);
const find = (text: string | RegExp) => screen.findByText(text, {}, PATIENT);
/**
 * Rows share their button labels, so the button is looked up inside its own row.
 */
const buttonOf = async (id: string) => within(await screen.findByTestId(id, {}, PATIENT)).getByRole('button');
/**
 * Matches by prefix, because a promo code is appended to the package list's path.
 */
const asked = async (path: string) => (await client.requests()).filter((request) => request.path.startsWith(path));
const followLink = (code: string) =>
  client.store.dispatch(addPendingMessage({ type: 'PROMO_LINK', code, active: false }));

const open = (Popup: ModalComponent, m: string, params?: object) => {
  // Set before rendering, since components such as `useSelectSuccessPurchaseAction` read the
  // parameters once, on mount.
  queryParamProxy.setQueryParams({ m, ...params });
  return render(
    <Provider store={client.store}>
      <NotificationProvider>
        <PurchaseProvider>
          <Popup dismissModal={() => queryParamProxy.setQueryParams({ m: undefined })} navigation={{ navigate() {} }} />
        </PurchaseProvider>
      </NotificationProvider>
    </Provider>,
  );
};

// Storage is emptied before the client opens, so that nothing saved by the previous test is picked
// up.
beforeEach(async () => {
  localStorage.clear();
  client = await openTestClient(...queryApis);
  await client.signIn();
  await client.operate('PUT', 'settings', { store: { answer: 'pay' }, promoCodes: { SPRING25: { percent: 25 } } });
  // The parameters live outside the rendered tree and would otherwise carry over from the previous
  // test.
  queryParamProxy.setQueryParams({ m: undefined, st: undefined, poe: undefined });
});
afterEach(() => client.close());

test('a promo link boosts the rows on top of a sale, the boost is paid, and the spent code goes without an error', async () => {
  await client.operate('PUT', 'settings', { isSale: true });
  followLink('SPRING25');
  const { unmount } = open(Shop, Routes.Shop);
  fireEvent.click(await screen.findByLabelText('BUY NOW', {}, PATIENT));
  // The extras add up and do not compound: 75% on top of 500,000 is 875,000. The sale alone gives
  // 750,000, which is 50%, and the code adds its 25% of the base.
  expect(screen.getByTestId('coin-row-coins_1').textContent).toContain('875,00075% EXTRA');
  fireEvent.click(await buttonOf('coin-row-coins_1'));
  fireEvent.click(await find('DONE'));
  // The player starts with 100,000 coins, so the boosted 875,000 makes 975,000. The shop has
  // closed as well.
  expect([client.store.getState().coin.value, modal()]).toEqual([975_000, undefined]);

  // Opening the shop again shows that the code is spent: the row falls back to the sale's 750,000,
  // no error dialog appears and no message is left pending.
  unmount();
  open(Shop, Routes.Shop);
  await buttonOf('coin-row-coins_1');
  expect(screen.getByTestId('coin-row-coins_1').textContent).toContain('750,000SALE');
  expect([screen.queryByText('SORRY'), client.store.getState().pendingMessages]).toEqual([null, []]);
});

test.each([
  ['SPRING25', 'BUY NOW'],
  ['NONE', 'OK'],
])('after the promo code %s the back key closes the dialog, and only then reaches the shop', async (code, button) => {
  // Stands in for whatever closes the shop. It subscribes before the shop is drawn, so the dialog
  // has to take the key ahead of an older listener.
  const closeShop = jest.fn(() => true);
  const stop = backKey.subscribe(closeShop);
  followLink(code);
  open(Shop, Routes.Shop);
  await screen.findByRole('button', { name: button }, PATIENT);
  // Both values are read right after each press. The first press removes the dialog and leaves the
  // listener uncalled; the second reaches it once.
  const presses = [1, 2].map(() => {
    fireEvent.keyDown(document.body, { key: 'Escape' });
    return [screen.queryByRole('button', { name: button }), closeShop.mock.calls.length];
  });
  expect(presses).toEqual([
    [null, 0],
    [null, 1],
  ]);
  // Unsubscribed so that the listener does not take part in later tests.
  stop();
});

test.each(['../deleteAccount', '..'])(
  'the promo code "%s" reaches only the package list, and is dismissed',
  async (code) => {
    followLink(code);
    open(Shop, Routes.Shop);
    // An empty list means that the link was dismissed. The requests are counted after that, when
    // the shop has dealt with the code.
    await until(() => expect(client.store.getState().pendingMessages).toEqual([]));
    expect(await asked(Endpoints.GET_CURRENCY_PACKAGES)).toHaveLength(1);
  },
);

test.each([
  ['yes', 'Hi', { active: true }, 'A', undefined, true],
  ['yes', 'Hi', {}, 'A', 'error', true],
  ['yes', 'Hi', {}, 'B', 'success', true],
  ['yes', '', {}, 'B', undefined, false],
  ['no', 'Hi', { active: true }, 'B', 'error', false],
  [undefined, 'Hi', {}, 'B', undefined, false],
])(
  'answer %s with message "%s" for link %j after code %s: dialog %s, boost %s',
  (answer, message, link, last, type, isBoosted) => {
    // The link's own code is `A` in each row, so a last code of `A` means that it was applied
    // before. An active link then stays quiet and keeps its boost, while an inactive one gets the
    // error dialog but keeps the boost too. After `B` the code is new and succeeds. A "no" is an
    // error even for an active link.
    const promo = decidePromo({ promo_applied: answer, message }, { type: 'PROMO_LINK', code: 'A', ...link }, last);
    expect([promo.dialog?.type, promo.showPromoBoost]).toEqual([type, isBoosted]);
  },
);

test('passes are named by their largest unit', () => {
  // 5400 seconds are 1.5 hours, and 100,000 / 86,400 = 1.157 is rounded to 1.16 days. Exactly
  // 86,400 already counts as a day, not as 24 hours, and exactly one unit takes the singular.
  expect([30, 3600, 5400, 86_400, 100_000].map(passDuration)).toEqual([
    '30 Seconds',
    '1 Hour',
    '1.5 Hours',
    '1 Day',
    '1.16 Days',
  ]);
});

// The second reply has status 200 but no VIP group, so `toCurrencyPackages` throws on it. Both
// cases must end alike.
test.each([{ status: 500 }, { status: 200, body: [{ 1: { coins: { items: { 0: {} } } } }] }])(
  'a list that fails with %j closes the shop with a notice',
  async (fault) => {
    await client.operate('POST', 'faults', { path: Endpoints.GET_CURRENCY_PACKAGES, ...fault });
    open(Shop, Routes.Shop);
    await screen.findByRole('alertdialog', {}, PATIENT);
    // `toMatchObject` also compares the array's length, so exactly one error may have been
    // reported.
    expect([modal(), client.errors()]).toMatchObject([undefined, [{ code: 52 }]]);
  },
);

test('a refused free pass is no success, and two presses send one claim', async () => {
  // The refusal comes with status 200, so the body alone tells that the claim failed.
  await client.operate('POST', 'faults', {
    path: Endpoints.CLAIM_FREE_CONSUMABLE,
    status: 200,
    body: [{ success: false }],
  });
  open(Shop, Routes.Shop, { st: 'v' });
  const get = await buttonOf('vip-vip-free');
  // Nothing is awaited between the presses, so the second one comes while the first claim is still
  // under way.
  fireEvent.click(get);
  fireEvent.click(get);
  await find('Consumable Claim Failed');
  expect([modal(), (await asked(Endpoints.CLAIM_FREE_CONSUMABLE)).length]).toEqual([Routes.Shop, 1]);
});

test('with unlimited access a VIP tile leads to the VIP popup and buys nothing', async () => {
  client.store.dispatch(setUnlimitedVipAccess(true));
  open(Shop, Routes.Shop, { st: 'v' });
  fireEvent.click(await buttonOf('vip-vip-day'));
  // `Purchase` draws nothing unless a buy runs or has a result, so the missing layer shows that no
  // buy was started.
  expect([modal(), screen.queryByTestId('purchase-result')]).toEqual([Routes.VipAccessFlow, null]);
});

test('after a failed identity check a paid button leads to the lockout', async () => {
  // The player's current info is spread in, so just the two identity fields differ from a normal
  // sign-in.
  client.store.dispatch(setKYCStatus({ ...client.store.getState().playerInfo, isKYCDone: true, KYCResult: 'Fail' }));
  open(Shop, Routes.Shop);
  fireEvent.click(await buttonOf('coin-row-coins_1'));
  expect([modal(), screen.queryByTestId('purchase-result')]).toEqual([Routes.KYCLockout, null]);
});

test('of two packages with one store product, the pressed one is bought', async () => {
  // Both packages get the SKU `five` and differ in id and coins, so a lookup by SKU alone could
  // pick the wrong one.
  const item = { id: 'small', name: 'Coins', sku: 'five', price: '4.99', coins: 10, loyalty: 0, image: '', flag: '' };
  await client.operate('PUT', 'settings', { coinPackages: [item, { ...item, id: 'large', coins: 20 }] });
  open(Shop, Routes.Shop);
  const [, large] = await screen.findAllByTestId('coin-row-five', {}, PATIENT);
  // On a busy machine the effect that fetches the store's products runs a moment after the rows are drawn.
  await act(async () => {});
  fireEvent.click(within(large!).getByRole('button'));
  await find('DONE');
  // 100,000 + 20. Buying the small package would give 100,010.
  expect(client.store.getState().coin.value).toBe(100_020);
});

test('an offer that is handed over is remembered, not bought', async () => {
  open(Shop, Routes.Shop, { poe: true, off_d: { sku: 'gift', name: 'Gift' } });
  // Waits until the list is drawn, so that the offer has been handled before the store is read.
  await buttonOf('coin-row-coins_1');
  expect(client.store.getState().callbackIntent.purchaseData).toEqual({
    purchaseType: 'currency',
    sku: 'gift',
    name: 'Gift',
  });
  // The SKU is also kept in the parameters, and no result layer means that no buy began.
  expect([queryParamProxy.findParam('psk'), screen.queryByTestId('purchase-result')]).toEqual(['gift', null]);
});

test('without an offer the out-of-coins popup only leads to the shop', () => {
  open(OutOfCoin, Routes.OutOfCoin);
  fireEvent.click(within(screen.getByTestId('out-of-coins')).getByRole('button'));
  // Checked straight after the press: the popup has been swapped for the shop, and opening it is
  // the latest event.
  expect([modal(), client.events.at(-1)?.type]).toEqual([Routes.Shop, 'STORE_OPENED']);
});

test('a limited-time offer that has not arrived yet cannot be bought', async () => {
  open(LimitedTimeOffer, Routes.LimitedTimeOffer);
  fireEvent.click(await buttonOf('limited-time-offer'));
  await find('Oops!');
  // The server's own list of purchases is checked, since the dialog alone would not prove that
  // nothing was bought.
  expect((await client.operate('GET', 'purchases')).json()).toEqual([]);
});

test('an offer that ends while it is paid is granted, and its result leaves the next popup open', async () => {
  const offer = { id: 'deal', price: '9.99', coins: 7, loyalty: 1, androidSku: 'deal_a', endsAt: 1 };
  await client.operate('PUT', 'settings', { limitedTimeOffer: offer });
  // The same offer as the app receives it. Its id, SKU, price and coins have to match the server's
  // settings above.
  const wire = { cpilId: 'deal', androidSKU: 'deal_a', pricePoint: '9.99', curramount: 7 };
  showLimitedTimeOffer({ ...wire, timeLeftInSeconds: 3600 });
  open(LimitedTimeOffer, Routes.LimitedTimeOffer);
  // Another popup takes over the parameter while the offer stays mounted, so closing the result
  // must not close that popup.
  queryParamProxy.setQueryParams({ m: Routes.DailySpin });
  fireEvent.click(await buttonOf('limited-time-offer'));
  // The offer runs out after the press and before the result, so the purchase must not depend on
  // the offer still being in the store.
  act(() => showLimitedTimeOffer({ ...wire, timeLeftInSeconds: 0 }));
  const done = await find('DONE');
  await until(() => expect(modal()).toBe(Routes.DailySpin));
  fireEvent.click(done);
  // The 7 coins arrive on top of 100,000, the ended offer is gone from the store, and the purchase
  // flag is down again.
  const { coin, consumables, prePurchase } = client.store.getState();
  expect([modal(), coin.value, consumables.ltoOffer, prePurchase.ltoPurchase]).toEqual([
    Routes.DailySpin,
    100_007,
    {},
    false,
  ]);
});
