/*
 * Follows purchases from a simulated phone payment to the grant on the player's account. The
 * console API changes the settings and makes the payments, while a guest loads the shop and hands
 * in the receipts as the app does. Many tests change the settings between looking, paying and
 * confirming, because the order of these three decides what is granted. The server and guest are
 * shared variables, replaced before each test.
 */
import type { FastifyInstance } from 'fastify';
import { Endpoints } from '#/shared/endpoints';
import type { Player } from '../player';
import { makeServer } from '../server';
import { testGuest } from '../testGuest';

type Guest = Awaited<ReturnType<typeof testGuest>>;

let server: FastifyInstance;
let guest: Guest;

/**
 * The reply type is the caller's claim and is not checked at run time.
 */
const operate = async <Reply>(method: 'GET' | 'POST' | 'PUT', call: string, payload?: object) =>
  (await server.inject({ method, url: `/console/api/${call}`, payload })).json<Reply>();
const player = () => operate<Player>('GET', `players/${guest.playerId}`);
/**
 * Returns the receipt without a package id, so that each test can add the matching `cpil_id` or a
 * wrong one.
 */
const pay = async (sku: string, isPending = false) => {
  const { token } = await operate<{ token: string }>('POST', 'store/phone/buy', { sku, isPending });
  return { sku, purchaseToken: token };
};
/**
 * A refusal is `false` and a success is an object, so `Boolean` tells them apart. The default
 * promo code is the text "null", which gives no boost.
 */
const confirm = async (data: object, promocode = 'null', who = guest) =>
  Boolean((await who.ask(Endpoints.FINISH_MOBILE_PURCHASE, { data: JSON.stringify(data), promocode })).body[0]);

beforeEach(async () => {
  server = await makeServer();
  guest = await testGuest(server);
});
afterEach(() => server.close());

test('a token pays once, and only the player who brought it first', async () => {
  const receipt = { ...(await pay('coins_1')), cpil_id: 'coins-1' };
  // The repeated confirmation also succeeds but grants nothing: the balance is the initial 100,000
  // plus 500,000 once.
  expect([await confirm(receipt), await confirm(receipt)]).toEqual([true, true]);
  expect(await confirm(receipt, 'null', await testGuest(server))).toBe(false);
  expect(await player()).toMatchObject({ coins: 600_000, loyalty: 50 });
});

// The fields in `forged` replace those of a real receipt. In the last row the product and the
// package fit each other, but not the product that was paid for.
test.each([
  ['an unknown token', false, { purchaseToken: 'made-up' }],
  ['a pending payment', true, {}],
  ["another package's id", false, { cpil_id: 'coins-6' }],
  ['another product', false, { sku: 'coins_6', cpil_id: 'coins-6' }],
])('%s is refused', async (_name, isPending, forged) => {
  expect(await confirm({ ...(await pay('coins_1', isPending)), cpil_id: 'coins-1', ...forged })).toBe(false);
  expect((await player()).coins).toBe(100_000);
});

test('a promo code boosts one package, and a sale counts as it stood at the payment', async () => {
  await operate('PUT', 'settings', { promoCodes: { TEN: { percent: 10 } }, isSale: true });
  const first = await pay('coins_1');
  await operate('PUT', 'settings', { isSale: false });
  // The receipts must be brought one after the other, because the first uses up the code.
  for (const receipt of [first, await pay('coins_1')]) await confirm({ ...receipt, cpil_id: 'coins-1' }, 'TEN');
  // The first payment gets 500,000 plus 50% for the sale and 10% for the code, both counted from
  // the base: 800,000. The second was made after the sale, and the code is spent, so it gets
  // 500,000.
  expect((await player()).coins).toBe(100_000 + 800_000 + 500_000);
});

test('a row is paid as it was last sent before the payment, whatever has happened to it since', async () => {
  const coinPackages = [{ id: 'c', sku: 'coins_1', price: '4.99', coins: 1000, loyalty: 1 }];
  const sale = { isSale: true, promoCodes: { TEN: { percent: 10 } }, coinPackages };
  const change = (settings: object) => operate('PUT', 'settings', settings);
  const look = (code = '') => guest.ask(Endpoints.GET_CURRENCY_PACKAGES + code);
  // Returns what this one receipt added, whatever the balance was before.
  const bring = async (receipt: object, code?: string) => {
    const { coins } = await player();
    await confirm({ ...receipt, cpil_id: 'c' }, code);
    return (await player()).coins - coins;
  };
  await change(sale);
  // This look fixes the row with the sale and the code in it. The settings change after it, but
  // the player does not load the list again before paying.
  await look('TEN');
  await change({ isSale: false, promoCodes: { TEN: null }, coinPackages: [{ ...coinPackages[0], coins: 10 }] });
  const [first, second] = [await pay('coins_1'), await pay('coins_1')];
  // Moves the next look to a later millisecond than the two payments, so that it cannot count as
  // made before them.
  await new Promise((resolve) => setTimeout(resolve, 2));
  await look();
  // The first receipt gets 1000 plus 50% and 10%, so 1600. The second gets 1500, as the code is
  // spent. The third was paid after the new look and gets the new row's 10.
  expect([await bring(first, 'TEN'), await bring(second), await bring(await pay('coins_1'))]).toEqual([1600, 1500, 10]);
});

test('a promo code counts as it stood at the payment', async () => {
  await operate('PUT', 'settings', { promoCodes: { TEN: { percent: 10 } } });
  const receipt = { ...(await pay('coins_1')), cpil_id: 'coins-1' };
  await operate('PUT', 'settings', { promoCodes: { TEN: { percent: 0 } } });
  await confirm(receipt, 'TEN');
  // The code was worth 10% when the payment was made: 500,000 becomes 550,000, although it gives
  // 0% by the time of the confirmation.
  expect((await player()).coins).toBe(100_000 + 550_000);
});

test('an offer that is withdrawn while the player looks at it is still granted', async () => {
  const offer = { id: 'deal', price: '9.99', coins: 7, loyalty: 1, androidSku: 'deal_a', endsAt: Date.now() + 600_000 };
  await operate('PUT', 'settings', { limitedTimeOffer: offer });
  // This request shows the offer to the player. The payment follows only after the offer has been
  // withdrawn.
  await guest.ask(Endpoints.UPDATE_APP_EVENT_INFO);
  await operate('PUT', 'settings', { limitedTimeOffer: null });
  expect(await confirm({ ...(await pay('deal_a')), cpil_id: 'deal' })).toBe(true);
  expect(await player()).toMatchObject({ coins: 100_007, boughtOffers: ['deal'] });
});

test.each([
  ['coins_1', 'coins-1', { coins: 600_000, loyalty: 50 }],
  ['vip_day', 'vip-day', { loyalty: 20 }],
  ['refill_ios', 'refill', { coins: 600_000 }],
])('%s is removed after the player saw it: it is granted to that player only', async (sku, id, granted) => {
  // The rows are spread over two replies, so the player has to load both before the items are
  // removed.
  await guest.ask(Endpoints.GET_CURRENCY_PACKAGES);
  await guest.ask(Endpoints.UPDATE_APP_EVENT_INFO);
  await operate('PUT', 'settings', { coinPackages: [], vipPasses: [], outOfCoinsOffer: { id: 'another' } });
  const receipt = { ...(await pay(sku)), cpil_id: id };
  // The other guest has not seen the item and is refused. That refusal does not use up the token,
  // so the buyer can still bring it.
  expect([await confirm(receipt, 'null', await testGuest(server)), await confirm(receipt)]).toEqual([false, true]);
  expect(await player()).toMatchObject(granted);
});

test('the free pass is given once, and a bought one adds to it', async () => {
  const claim = async (id: string) =>
    Boolean((await guest.ask(Endpoints.CLAIM_FREE_CONSUMABLE, { item_id: id, item_type: 'vip_room_access' })).body[0]);
  // The first claim fails because that pass has a price, the last because the free one was already
  // given.
  expect([await claim('vip-day'), await claim('vip-free'), await claim('vip-free')]).toEqual([false, true, false]);
  const { vipUntil } = await player();
  await confirm({ ...(await pay('vip_day')), cpil_id: 'vip-day' });
  // One day is 86,400,000 ms, counted from the end of the free pass.
  expect((await player()).vipUntil).toBe(vipUntil + 86_400_000);
});
