/*
 * Opens payments through watchPayment, moves the balances as if some of them had been paid, and
 * compares what find tells with the expected outcome. Each row then settles its payments and opens
 * one more of the first one's price, because what is settled changes the ledger that the next one
 * is judged by.
 */
import { setCoin, setLoyalty } from '#/state/balances';
import { openTestClient, type TestClient } from './testClient';
import { type Payment, watchPayment } from './watchPayment';

let client: TestClient;
beforeEach(async () => {
  client = await openTestClient();
  await client.signIn();
});
afterEach(() => client.close());

const [SMALL, LARGE, REDEEM] = [{ coin: 500 }, { coin: 700 }, { coin: 900, loyalty: -60 }];

test.each<[string, Payment[], Payment, boolean[]]>([
  ['both of two', [SMALL, LARGE], { coin: 1200 }, [true, true]],
  ['the second of two', [SMALL, LARGE], { coin: 700 }, [false, true]],
  ['both of two equal ones', [SMALL, SMALL], { coin: 1000 }, [true, true]],
  ['the first of two equal ones, if one is paid', [SMALL, SMALL], { coin: 500 }, [true, false]],
  ['none of two, if nothing is paid', [SMALL, SMALL], {}, [false, false]],
  ['a redeem by its points, after a game', [REDEEM], { coin: 873, loyalty: -60 }, [true]],
  ['no redeem that is not paid, after a game', [REDEEM], { coin: 900 }, [false]],
])('finds %s', async (_what, payments, { coin = 0, loyalty = 0 }, found) => {
  client.store.dispatch(setCoin(10_000));
  client.store.dispatch(setLoyalty(150));
  const open = payments.map((payment) => watchPayment(payment, true)!);
  client.store.dispatch(setCoin(10_000 + coin));
  client.store.dispatch(setLoyalty(150 + loyalty));
  // With two payments of 500 and 10,500 coins, the first is found, as only 10,000 is possible
  // without it. The second is not, as the first alone explains 10,500.
  expect(await Promise.all(open.map(async ({ find }) => (await find()) === true))).toEqual(found);

  // One whose outcome is known must not make the next one of the same price look failed.
  const end = (at: number) => open[at]?.end?.(found[at]!);
  const next: Payment = payments[0]!;
  // The new payment opens between the two ends, while a second one is still in the ledger.
  end(0);
  const { find } = watchPayment(next, true)!;
  end(1);
  client.store.dispatch(setCoin(10_000 + coin + next.coin!));
  client.store.dispatch(setLoyalty(150 + loyalty + (next.loyalty ?? 0)));
  expect(await find()).toBe(true);
});
