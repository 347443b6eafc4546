/*
 * Guards purchase records against changes that an app update could bring. The first tests compare
 * what `packageGenerator` builds with fixed samples of stored packages. The later ones put such a
 * sample into local storage as a request or a record, pay at the test server, start the store
 * connection and check the completion event that is sent.
 */
import { waitFor } from '@testing-library/react';
import { queryApis } from '#/app/store/queryApis';
import { toOutOfCoinsOffer } from '#/features/offers/public';
import { toCoinPackage, toVipPass } from '#/features/shop/toShopProducts';
import { device } from '#/platform/device';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import type { Product } from '#/shared/product';
import { setPlayerId } from '#/state/playerInfo';
import { packageGenerator } from './packageGenerator';
import { startConnection } from './storeListeners';
import { RESTORE_PURCHASE_KEY } from './unfinishedTransactions';

/** What earlier releases have stored of a purchase. Such records are on players' devices: do not adapt them. */
const COINS = {
  NAME: 'Stack of Coins',
  CORNER_FLAG: 'popular',
  IMAGE: 'coins-2.png',
  PERCENT_BOOST: 10,
  ORIGINAL_PRICE: '9.99',
  PRICE: '9.99',
  AMOUNT: '1,650,000',
  ORIGINAL_AMOUNT: '1,100,000',
  ALT_AMOUNT: '1,100,000',
  BONUS_LOYALTY_AMOUNT: '110',
  CURRENCY_ITEM_ID: 'coins-2',
  MOBILE_PRODUCT_IAP_ID: 'coins_2',
  ORDER: 1,
  OLD_MOBILE_SKU: null,
  IS_SALE: true,
  PROMO_BOOSTED_VALUE: '1,375,000',
  AMOUNT_INCLUDING_SALE_AND_PROMO: '1,925,000',
  PROMO_BOOST_PERCENTAGE: '25',
  SALE_PERCENTAGE: '50',
  purchaseType: 'currency',
};
/**
 * Serves both as the server's reply, which `toVipPass` reads, and as the stored form to compare
 * with.
 */
const PASS = {
  item_id: 'vip-week',
  sku: 'vip_week',
  price: '6.99',
  is_free: false,
  duration_in_seconds: 604_800,
  bonus_loyalty_points: 70,
  __sort_key: 1,
  duration_friendly_full: '7 Days',
  purchaseType: 'consumable',
};
/**
 * The amounts are plain numbers here but formatted texts in `COINS`, because `packageGenerator`
 * formats those of a coin package and passes an offer's through.
 */
const OFFER = {
  NAME: 'Refill',
  PRICE: '4.99',
  AMOUNT: 500_000,
  BONUS_LOYALTY_AMOUNT: 50,
  CURRENCY_ITEM_ID: 'out-of-coins',
  MOBILE_PRODUCT_IAP_ID_IOS: 'refill_i',
  MOBILE_PRODUCT_IAP_ID_ANDROID: 'refill_a',
  purchaseType: 'currency',
};
const MAIL = { AMOUNT: 700_000, PRICE: '3.49', CURRENCY_ITEM_ID: 'mail', OFFER_ID: 3, purchaseType: 'currency' };

/** By position, as `CurrencyPackageItemKeys` names them. */
const coinsReply = [
  'Stack of Coins',
  'popular',
  'coins-2.png',
  10,
  '9.99',
  '9.99',
  1_650_000,
  1_100_000,
  1_100_000,
  110,
  'coins-2',
  'coins_2',
  1,
  null,
  true,
  1_375_000,
  null,
  1_925_000,
];
const offerReply = ['Refill', '4.99', 500_000, 50, 'out-of-coins', 'refill_i', 'refill_a'];

// The built package has to be contained in the stored one, which may have further fields. The JSON
// round trip drops undefined values, as storing does: an offer without a `messageId` would
// otherwise demand an `OFFER_ID` key that its sample lacks.
test.each<[string, Product, object]>([
  ['coin package', toCoinPackage(coinsReply, { sale_percentage: 50, promo_percentage: 25 }), COINS],
  ['pass', toVipPass(PASS), PASS],
  ['offer', toOutOfCoinsOffer(offerReply), OFFER],
  ['offer by mail', { kind: 'offer', id: 'mail', sku: 'm', price: '3.49', coins: 700_000, messageId: 3 }, MAIL],
])('%s: stored and told as in earlier releases', (_kind, product, stored) =>
  expect(stored).toMatchObject(JSON.parse(JSON.stringify(packageGenerator(product))) as object),
);

test('an amount that the server sends as a text or not at all is told as it came', () => {
  // The empty coin reply must still give a name of null, not undefined, and '500,000' must come
  // through as a text, not as a number.
  const [coins, offer] = [toCoinPackage([], {}), toOutOfCoinsOffer([null, '4.90', '500,000', '', 'out-of-coins'])];
  expect(packageGenerator(coins).NAME).toBeNull();
  expect(packageGenerator(offer)).toMatchObject({
    NAME: null,
    PRICE: '4.90',
    AMOUNT: '500,000',
    BONUS_LOYALTY_AMOUNT: null,
  });
});

describe('an update of the app finishes what an earlier release has begun', () => {
  let client: TestClient;
  let playerId: string;
  // Does nothing until `finish` replaces it, so the cleanup can call it even if a test fails
  // before connecting.
  let leaveLobby = () => {};

  beforeEach(async () => {
    // Requests and records are kept here, so leftovers of one test would otherwise reach the next.
    localStorage.clear();
    client = await openTestClient(...queryApis);
    ({ playerId } = await client.signIn());
    client.store.dispatch(setPlayerId(playerId));
  });
  afterEach(async () => {
    leaveLobby();
    await client.close();
  });

  // Must be called inside a test and not in its table, because `playerId` is set only in
  // `beforeEach`.
  const requestFor = (purchasePackageData: object) => ({
    playerId,
    purchasePackageData: { ...purchasePackageData, activeGameId: '' },
    actionTrigger: 'STORE_COIN_ITEM_BUY_BUTTON',
    transaction_uuid: 'an-older-buy',
    promocode: null,
  });
  const pay = async (sku: string) =>
    (await client.operate('POST', `store/${device.uid}/buy`, { sku })).json<{ token: string }>();
  const finish = async () => {
    leaveLobby = startConnection();
    // The server has to show the purchase as finished before the client is left to settle. Looking
    // for the event any earlier could miss it.
    await waitFor(async () =>
      expect((await client.operate('GET', 'purchases')).json()).toMatchObject([{ state: 'finished' }]),
    );
    await client.settled();
    return client.events.find(({ type }) => type === 'PURCHASE_COMPLETE')?.payload;
  };

  test.each([
    ['coins_2', COINS, { type: 'regular', product_id: 'coins_2', coins: '1,650,000', promo_coins: '1,925,000' }],
    ['vip_week', PASS, { type: 'vip', price: '6.99', currencyPackageId: 'vip-week' }],
  ])('from the request for %s', async (sku, item, told) => {
    // Filed under the sku and stored before the connection starts, so that the paid purchase can
    // be matched to it.
    localStorage.setItem('purchaseRequests', JSON.stringify({ [sku]: requestFor(item) }));
    await pay(sku);
    expect(await finish()).toMatchObject({ ...told, id: 'an-older-buy', purchaseType: item.purchaseType });
  });

  test('from the record, also from one that lacks the fields of later releases', async () => {
    // Paying comes first here, because the token it returns is both the key and the identifier of
    // the record.
    const { token } = await pay('coins_2');
    // There is no `finishAttempt` in it, so `buildPurchaseRecord` counts from 0 and makes this
    // attempt 1. No request is stored either, so the event's details have to come from this
    // record.
    const record = { ...requestFor(COINS), sku: 'coins_2', purchaseToken: token, purchaseType: 'currency' };
    const ids = { identifier: token, cpil_id: 'coins-2', itemId: 'coins-2' };
    localStorage.setItem(RESTORE_PURCHASE_KEY, JSON.stringify({ [token]: { ...record, ...ids } }));
    expect(await finish()).toMatchObject({ product_name: 'Stack of Coins', amount: '9.99', id: 'an-older-buy' });
  });
});
