/*
 * Runs the web payment calls against a test client signed in afresh for each test. Planted faults
 * stand for back-end failures, and the tests check what the caller gets, what is reported, when
 * the sale timer is due and where the card data goes.
 */
import { queryApis } from '#/app/store/queryApis';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { Endpoints } from '#/shared/endpoints';
import { TimerRegistry } from '#/shared/timerRegistry';
import {
  buyItemWithBillingProfile,
  checkPromoCode,
  finishWebPurchase,
  getAddressForPurchase,
  purchaseWithCasinoDollars,
  refreshDTS,
  removeBillingProfile,
  WebPurchase,
} from './webPurchaseService';

let client: TestClient;
/**
 * The month has one digit on purpose: 3 and 27 must reach the form as '0327'.
 */
const billing = { cc: '4111111111111111', cvv: '123', expiryMonth: 3, expiryYear: 27 };

beforeEach(async () => {
  client = await openTestClient(...queryApis);
  await client.signIn();
});
afterEach(async () => {
  jest.restoreAllMocks();
  await client.close();
});

test.each([
  [51, () => getAddressForPurchase()],
  [53, () => removeBillingProfile('7')],
  [54, () => finishWebPurchase({})],
  [55, () => checkPromoCode('A', 'purchase', '1')],
  [56, () => purchaseWithCasinoDollars('currency', '1')],
  [57, () => refreshDTS()],
])('a failure is reported with code %i and gives no result', async (code, call) => {
  // The fault names no path, so it meets whichever endpoint the call under test uses.
  await client.operate('POST', 'faults', { status: 500 });
  expect(await call()).toBeFalsy();
  expect(client.errors()).toMatchObject([{ code }]);
});

test("a failed purchase against a billing profile is the caller's", async () => {
  await client.operate('POST', 'faults', { status: 500 });
  await expect(buyItemWithBillingProfile({})).rejects.toMatchObject({ status: 500 });
});

// Without a sale the function asks the back-end first. Zero and negative times fall back to the
// usual 600 seconds, while 30 seconds becomes 30,000 ms.
test.each([
  [undefined, 600_000],
  [{ timeRemaining: 0 }, 600_000],
  [{ timeRemaining: -5 }, 600_000],
  [{ timeRemaining: 30 }, 30_000],
])('the dynamic sale %j is fetched again after %i ms', async (sale, delay) => {
  // The mock keeps a real timer from being set and lets the delay be read.
  const register = jest.spyOn(TimerRegistry, 'register').mockReturnValue(1);
  await refreshDTS(sale);
  expect(register).toHaveBeenCalledWith(delay, expect.any(Function));
});

test('the card goes to the payment form only, and only after a yes', async () => {
  const posted: unknown[] = [];
  jest.spyOn(HTMLFormElement.prototype, 'submit').mockImplementation(function (this: HTMLFormElement) {
    // Records the target and the input values in form order, in place of a real submit.
    posted.push([this.action, [...this.querySelectorAll('input')].map(({ value }) => value)]);
  });
  // This first purchase is refused and must post no form; the single entry expected in `posted`
  // below proves it.
  expect(await WebPurchase.buyItem({ billing })).toMatchObject({ success: false });
  const body = [{ success: true, formurl: 'https://pay.example/form' }];
  await client.operate('POST', 'faults', { path: Endpoints.START_WEB_PURCHASE, status: 200, body });
  await WebPurchase.buyItem({ billing });
  expect(posted).toEqual([['https://pay.example/form', [billing.cc, '123', '0327']]]);
  // Looks through the whole request log, so the card number would be found in whichever request
  // carried it.
  expect(JSON.stringify(await client.requests())).not.toContain(billing.cc);
});
