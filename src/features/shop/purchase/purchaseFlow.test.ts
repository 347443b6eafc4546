/*
 * Plays whole purchases through the app's own flow: a press starts a buy, a test store and
 * back-end answer over `fetch`, and the checks compare what the player sees with the balances,
 * purchase states, confirmations and events. Each test begins with empty device storage, a new
 * client and a new player, then disturbs one step by failing, holding or losing an answer, or by
 * changing the player. The helpers share `client`, `player` and `leaveLobby`, which `become` and
 * `enterAgain` replace. `rest` waits for running work to end, so a test that holds an answer back
 * has to use `until` instead.
 */
import { waitFor } from '@testing-library/react';
import { queryApis } from '#/app/store/queryApis';
import { holdReply, holdRequest } from '#/app/underFaults/lineFaults';
import { wire } from '#/app/wiring';
import { resumeSession } from '#/features/accounts/public';
import { device } from '#/platform/device';
import * as platformChecks from '#/platform/device/platformChecks';
import { keyValue } from '#/platform/keyValue';
import { PURCHASE_ERROR_CODES, type StorePurchase } from '#/platform/purchases/types';
import { API_ROOT } from '#/services/http/hosts';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { Endpoints } from '#/shared/endpoints';
import type { Offer } from '#/shared/product';
import { setGameInfo } from '#/state/games';
import { setPlayerId } from '#/state/playerInfo';
import { clearToken, setToken } from '#/state/session';
import { processStorePurchase } from './processStorePurchase';
import { forgetPurchasesOf } from './forgetPurchasesOf';
import { closeResult, getPurchaseContext } from './purchaseContext';
import { getPurchaseRequest } from './purchaseRequests';
import { loadProducts, startPurchase } from './startPurchase';
import { handlePurchaseError, startConnection } from './storeListeners';
import { RESTORE_PURCHASE_KEY } from './unfinishedTransactions';

type Login = Awaited<ReturnType<TestClient['signIn']>>;
type Sale = { id: number; state: string };

const CONFIRM = Endpoints.FINISH_MOBILE_PURCHASE;
/**
 * The coins of a new player, and what the back-end grants for `coins_1` and `coins_2`. One buy of
 * the first ends at 100,000 + 500,000 = 600,000. The `coins: 7` of the pressed offer has no part
 * in it.
 */
const [START, ONE, TWO] = [100_000, 500_000, 1_100_000];

// One `until` may take 20 seconds and a test may hold several, which Jest's default limit of 5
// seconds would cut short.
jest.setTimeout(60_000);
/**
 * Kept before `hurry` replaces the global one. Fixed waits in hurried tests use it to last their
 * full time, and the clean-up puts it back.
 */
const realTimeout = globalThis.setTimeout;

let client: TestClient;
let player: Login;
let reach: typeof fetch;
let leaveLobby: () => void;
let openRequests = 0;

const until = (check: () => unknown) => waitFor(check, { timeout: 20_000, interval: 5 });
/**
 * Goes through `reach`, so the test's own looks at the back-end are neither counted as open
 * requests nor caught by a `fetch` that a test has replaced.
 */
const read = async <Reply>(call: string) =>
  JSON.parse(await (await reach(`${API_ROOT()}/console/api/${call}`, { method: 'GET' })).text()) as Reply;
const coinsOf = async ({ playerId }: Login = player) => (await read<{ coins: number }>(`players/${playerId}`)).coins;
const states = async () => (await read<Sale[]>('purchases')).map(({ state }) => state);
const setStore = (store: object) => client.operate('PUT', 'settings', { store });
/**
 * The bodies of the confirmations in the order of arrival, including those that were answered with
 * a fault.
 */
const confirmations = async () =>
  (await client.requests()).filter(({ path }) => path === CONFIRM).map(({ body }) => body as Record<string, string>);
const told = (type: string) => client.events.filter((event) => event.type === type).map(({ payload }) => payload);
const codes = () => client.errors().map((error) => error?.code);
/**
 * The order matters, because the context can hold several of these at once: a running buy hides an
 * earlier result, and a success hides an error text.
 */
const shown = () => {
  const { buy, isItemPurchased, purchaseErrorMsg } = getPurchaseContext();
  return (buy && 'spinner') || (isItemPurchased && 'success') || purchaseErrorMsg || 'nothing';
};
const FAILURE = 'Sorry, your transaction could not be processed.';

/** Waits until no request or purchase handling is running. */
const rest = async () => {
  // Pauses before the first check, so that a press has time to open its first request. Timers are
  // not seen here: a retry that the app has planned for later does not keep this waiting, which is
  // why a failed purchase can be checked as 'paid' afterwards.
  do await new Promise((resolve) => setTimeout(resolve, 5));
  while (isBusy());
};
/**
 * Counting requests is not enough: while a purchase is handled there are also writes to the
 * device, during which no request is open.
 */
const isBusy = () => openRequests > 0 || processStorePurchase.isRunning();

/**
 * Returns whether the press began a buy; a press while another buy is awaited gives false.
 * `changes` overrides fields of the offer, and the trigger later identifies the buy in events and
 * confirmations.
 */
const press = (size = 1, changes: Partial<Offer> = {}, trigger = 'STORE_COIN_ITEM_BUY_BUTTON') => {
  const sku = `coins_${size}`;
  return startPurchase({
    product: { kind: 'offer', id: `coins-${size}`, sku, price: '4.99', coins: 7, ...changes },
    trigger,
    storeProducts: loadProducts([sku]),
  });
};
const buy = async (size = 1) => {
  press(size);
  await rest();
};
/**
 * Leaves the lobby and connects to the store again, which makes the app look for unfinished
 * purchases. It waits for that look to end, so it must not be used while a test holds one of its
 * answers back.
 */
const enterAgain = async () => {
  leaveLobby();
  leaveLobby = startConnection();
  await rest();
};
/**
 * Signs the present player out and another in: the given login again, or a new player if there is
 * none. Token and id are set before the lobby is entered, since its look at the store must already
 * run for the new player.
 */
const become = async (next?: Login) => {
  leaveLobby();
  client.store.dispatch(clearToken());
  player = next ?? (await client.signIn());
  client.store.dispatch(setToken(player.sessionId));
  client.store.dispatch(setPlayerId(player.playerId));
  await enterAgain();
};

beforeEach(async () => {
  localStorage.clear();
  client = await openTestClient(...queryApis);
  reach = globalThis.fetch;
  globalThis.fetch = (...request) => {
    // Counted down in `finally`, so a rejected request does not leave `rest` waiting for good.
    // Tests put their own `fetch` on top of this one: what they hold before passing it on is not
    // counted.
    openRequests += 1;
    return reach(...request).finally(() => (openRequests -= 1));
  };
  await setStore({ answer: 'pay' });
  // `become` leaves the lobby first, so there has to be something to call before the first one is
  // entered.
  leaveLobby = () => {};
  await become();
});
afterEach(async () => {
  leaveLobby();
  // `hurry` replaces the timer by plain assignment, which `restoreAllMocks` does not undo.
  globalThis.setTimeout = realTimeout;
  jest.restoreAllMocks();
  await client.close();
});

test('two presses buy once: confirmed, shown, finished and told under one id', async () => {
  // Both presses come in the same tick, before any answer. The second is for another product and
  // is still turned down, as only one buy can be awaited.
  expect([press(1), press(2)]).toEqual([true, false]);
  await rest();
  expect([shown(), await coinsOf(), await states()]).toEqual(['success', START + ONE, ['finished']]);
  expect(client.store.getState().coin.value).toBe(START + ONE);
  const [sent] = await confirmations();
  // The form carries text only, so a missing promo code arrives as 'null' and the flag as 'false'.
  expect(sent).toMatchObject({ platform: 'android', ptype: 'currency', promocode: 'null', async: 'false' });
  expect(Object.keys(JSON.parse(sent!.data!) as object)).toEqual(['sku', 'orderId', 'purchaseToken', 'cpil_id']);
  expect(told('PURCHASE_COMPLETE')).toMatchObject([{ id: told('TRANSACTION_INITIATED')[0]!.id, finishAttempt: 1 }]);
  // The record is removed once the purchase is finished; what remains is the empty collection, not
  // a missing key.
  expect(localStorage.getItem(RESTORE_PURCHASE_KEY)).toBe('{}');
});

// A step is a write to the device or a request. After the stop nothing takes effect, as if the app had died.
describe.each(['before', 'after'])('a stop %s', (when) => {
  // The writes and requests of one undisturbed buy in their order. A step's number is its place
  // here plus one, so a write or request added to the flow needs its name at the same place, or
  // the names and the expected payments shift.
  const STEPS = ['products', 'list', 'keep', 'ask', 'pay', 'save', 'withdraw', 'confirm', 'finish', 'remove'];
  test.each(STEPS.map((name, at) => [name, at + 1] as const))(
    '"%s" pays once or takes no money',
    async (name, last) => {
      let count = 0;
      const step = async <Result>(work: () => Promise<Result>) => {
        // Steps before the stop run normally, and those after it fail without effect. With `last`
        // = 5, 'pay', four steps run: 'before' never sends the fifth, while 'after' sends it and
        // loses the answer, so the money is taken and the app does not know.
        const own = (count += 1);
        const result = own < last || (own === last && when === 'after') ? await work() : undefined;
        if (own >= last) throw new Error('Stopped.');
        return result as Result;
      };
      const [send, write] = [globalThis.fetch, keyValue.setItem];
      // Only store calls and confirmations count as steps. Other requests, such as those for
      // analytics, would shift the numbers.
      globalThis.fetch = (url, init) =>
        /mobilepurchase|\/store\//.test(url as string) ? step(() => send(url, init)) : send(url, init);
      const writing = jest.spyOn(keyValue, 'setItem').mockImplementation((key, text) => step(() => write(key, text)));
      await buy();
      // Proves that the stop was reached. Otherwise a flow with fewer steps would pass these cases
      // undisturbed.
      expect(count).toBeGreaterThanOrEqual(last);
      expect(shown()).not.toBe('spinner');

      globalThis.fetch = send;
      writing.mockRestore();
      await enterAgain();
      await enterAgain();
      // The last step that took effect decides. 'pay' has index 4: stopped before it, 4 - 1 = 3
      // means unpaid, and stopped after it, 4 means paid. 'save' stopped before gives 5 - 1 = 4,
      // which is paid as well.
      const isPaid = STEPS.indexOf(name) - Number(when === 'before') >= STEPS.indexOf('pay');
      expect([await coinsOf(), await states()]).toEqual(isPaid ? [START + ONE, ['finished']] : [START, []]);
    },
  );
});

// None of these replies holds a verdict on the purchase. They must not count as a refusal, because
// a refused purchase is finished and the player would lose what was paid.
test.each([
  ['a 500', { status: 500 }],
  ["a gateway's page", { status: 200, body: '<html>' }],
  ['an error without a result', { status: 200, body: { success: false } }],
])('after %s the purchase stays open, and is paid once later', async (_name, fault) => {
  await client.operate('POST', 'faults', { path: CONFIRM, ...fault });
  await buy();
  expect([shown(), await states(), codes()]).toEqual([FAILURE, ['paid'], [42]]);
  await enterAgain();
  expect([shown(), await coinsOf(), await states()]).toEqual(['success', START + ONE, ['finished']]);
  // The second attempt comes from the return to the lobby and not from a press, hence `async`. The
  // first one sent no completion, so there is just this event.
  expect(told('PURCHASE_COMPLETE')).toMatchObject([{ finishAttempt: 2, async: true }]);
});

const failConfirmations = (times: number) => client.operate('POST', 'faults', { path: CONFIRM, status: 500, times });
const comeToFront = () => void document.dispatchEvent(new Event('visibilitychange'));
/** Short pauses and the store's time limit pass a hundred times as fast. */
const hurry = () => {
  // A pause of 5,000 ms passes in 50 ms. Delays above 15 seconds keep their length, among them a
  // 20-second limit such as that of `until`, which would otherwise give up after 200 ms.
  const quickly = (work: () => void, ms = 0) => realTimeout(work, ms > 15_000 ? ms : ms / 100);
  globalThis.setTimeout = quickly as typeof setTimeout;
};

test('what is paid but not delivered is confirmed again after pauses, and the player is told at the end', async () => {
  hurry();
  await failConfirmations(2);
  press();
  // `rest` would return during the pause between two attempts, so this polls the store's state.
  // Two attempts fail and the third grants: three confirmations for one payment.
  await until(async () => expect(await states()).toEqual(['finished']));
  expect([shown(), await coinsOf(), (await confirmations()).length]).toEqual(['success', START + ONE, 3]);
});

test('a return to the app confirms again, and says nothing of a failure that nobody has asked for', async () => {
  // The buy uses up the first fault and the first return the second one. That second failure is
  // silent, since the record already says that the player was told. The same mark makes the
  // success of the third attempt visible, although no buy is awaited by then.
  await failConfirmations(2);
  await buy();
  closeResult();
  comeToFront();
  await rest();
  expect([shown(), await states()]).toEqual(['nothing', ['paid']]);
  comeToFront();
  await rest();
  expect([shown(), await coinsOf(), await states()]).toEqual(['success', START + ONE, ['finished']]);
});

/** The next buy is paid, but the app hears of a failure: after `wait`, if given. */
const payWithError = (wait?: Promise<void>) => {
  // The reply is awaited before the error is thrown, so the store has taken the money by then. The
  // former `fetch` is put back at the first '/buy', which limits the fault to one buy.
  const send = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    const reply = await send(url, init);
    if (!(url as string).endsWith('/buy')) return reply;
    globalThis.fetch = send;
    await wait;
    throw new Error('The store has failed.');
  };
};

test('a store that reports an error has taken the money: the player reads of the success a moment later', async () => {
  hurry();
  payWithError();
  press();
  // The failure has to be seen first: only after it does the later success prove that the view was
  // corrected.
  await until(() => expect(shown()).toBe(FAILURE));
  await until(async () => expect(await states()).toEqual(['finished']));
  expect([shown(), await coinsOf()]).toEqual(['success', START + ONE]);
});

test('its success waits for the end of another buy', async () => {
  hurry();
  payWithError();
  press(1);
  await until(() => expect(shown()).toBe(FAILURE));
  const send = globalThis.fetch;
  // Set once the payment of the second product has been asked for. That payment is held until the
  // test calls it, which keeps the second spinner on the screen.
  let pay: (() => void) | undefined;
  globalThis.fetch = async (url, init) => {
    if ((url as string).endsWith('/buy')) await new Promise<void>((resolve) => (pay = resolve));
    return send(url, init);
  };
  press(2);
  await until(() => expect(pay).toBeDefined());
  // In 200 real milliseconds the hurried pauses of up to 15 seconds pass, so the first purchase
  // has had its chances. It stays 'paid', because a success told under another product's spinner
  // would go unnoticed.
  await new Promise((resolve) => realTimeout(resolve, 200));
  expect([shown(), await states()]).toEqual(['spinner', ['paid']]);
  pay?.();
  // This is the success of the second product. Closing it frees the screen, and the one that
  // appears next belongs to the first.
  await until(() => expect(shown()).toBe('success'));
  closeResult();
  await until(() => expect(shown()).toBe('success'));
  expect([await coinsOf(), await states()]).toEqual([START + ONE + TWO, ['finished', 'finished']]);
});

test('a store that has taken the money and never says so: a return to the app delivers the purchase', async () => {
  // The first return finds the paid purchase but its confirmation fails, which ends the spinner.
  // The second return grants it.
  await failConfirmations(1);
  const send = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    const reply = await send(url, init);
    // The store has handled the buy once the reply is in; only the app's wait for it never ends.
    return (url as string).endsWith('/buy') ? new Promise<never>(() => {}) : reply;
  };
  press();
  await until(async () => expect(await states()).toEqual(['paid']));
  expect(shown()).toBe('spinner');
  comeToFront();
  await until(() => expect(shown()).toBe(FAILURE));
  comeToFront();
  await until(async () => expect(await states()).toEqual(['finished']));
  expect([shown(), await coinsOf()]).toEqual(['success', START + ONE]);
});

test('an error that the store reports after the delivery does not hide the success', async () => {
  let fail!: () => void;
  // The store's error is kept back until `fail` is called. Meanwhile a return to the app finds the
  // paid purchase in the store's list and delivers it.
  payWithError(new Promise((resolve) => (fail = resolve)));
  press();
  await until(async () => expect(await states()).toEqual(['paid']));
  comeToFront();
  await until(() => expect(shown()).toBe('success'));
  fail();
  await until(() => expect(codes()).toEqual([33]));
  expect(shown()).toBe('success');
});

test('a payment that waits for approval ends the spinner at a return to the app, too', async () => {
  await setStore({ answer: 'pending' });
  // The store already knows of the pending purchase while the app still waits for the reply to its
  // buy. Only the look at the return can tell the player.
  const report = holdReply({ path: '/buy' });
  press();
  await until(() => expect(report.isHeld()).toBe(true));
  comeToFront();
  await until(() => expect(shown()).toBe('Your purchase is being processed'));
});

test('only the player who was told of the failure reads of the success, also after others have played', async () => {
  const first = player;
  payWithError();
  await buy();
  await become();
  // The second player enters the lobby on the same device and finds the purchase of the first. It
  // must stay paid, silent and unconfirmed until its owner is back.
  expect([shown(), await states()]).toEqual(['nothing', ['paid']]);
  await become(first);
  expect([shown(), await coinsOf(first), await states()]).toEqual(['success', START + ONE, ['finished']]);
});

test('a failure that took no money says nothing of a later payment for the same product', async () => {
  await setStore({ answer: 'error' });
  await buy();
  await setStore({ answer: 'pending' });
  await buy();
  closeResult();
  // The failed buy created no purchase, so number 1 is the pending one. The player was told of the
  // failure of the first buy, and that must not make this payment look like its late success.
  await client.operate('PATCH', 'purchases/1', { state: 'paid' });
  await until(async () => expect(await states()).toEqual(['finished']));
  expect(shown()).toBe('nothing');
});

test.each(['android', 'ios'])('on %s the next buy delivers what is paid, and takes no money', async (platform) => {
  jest.replaceProperty(platformChecks, 'IS_IOS', platform === 'ios');
  // Both buys use up a fault each, and there is still only one paid purchase: the second buy
  // confirmed the first payment again instead of paying anew. The third delivers it.
  await failConfirmations(2);
  await buy();
  await buy();
  expect([shown(), await states()]).toEqual([FAILURE, ['paid']]);
  press();
  press();
  await rest();
  expect([shown(), await coinsOf(), await states()]).toEqual(['success', START + ONE, ['finished']]);
  // A request left behind could be taken for the next purchase of this product.
  expect(await getPurchaseRequest('coins_1')).toBeUndefined();
});

test('a buy during a confirmation that nobody has asked for waits for it', async () => {
  await setStore({ answer: 'payUnheard' });
  await buy();
  const send = globalThis.fetch;
  let answer: (() => void) | undefined;
  globalThis.fetch = async (url, init) => {
    const reply = await send(url, init);
    if ((url as string).endsWith(CONFIRM)) await new Promise<void>((resolve) => (answer = resolve));
    return reply;
  };
  // Not `enterAgain`: it waits until no purchase is being handled, and this confirmation is held
  // until `answer` is called.
  leaveLobby();
  leaveLobby = startConnection();
  await until(() => expect(answer).toBeDefined());
  press();
  // The error report shows that the new buy has been to the store. Its spinner stays, because the
  // confirmation under way is about to deliver the same product.
  await until(async () => expect(codes()).toEqual([38]));
  expect(shown()).toBe('spinner');
  answer?.();
  await rest();
  expect([shown(), await coinsOf(), await states()]).toEqual(['success', START + ONE, ['finished']]);
});

test.each([1, 2])(
  'a store that never gives answer %i ends in the failure view, and its late answer sells nothing',
  async (nth) => {
    const send = globalThis.fetch;
    let answer: (() => void) | undefined;
    let count = 0;
    globalThis.fetch = async (url, init) => {
      // Held before it is sent. The first call to the store fetches the products and the second
      // the list of purchases, so neither case has reached the payment when time runs out. The
      // late answer must not carry the given-up buy on to it.
      if ((url as string).includes('/store/') && (count += 1) === nth)
        await new Promise<void>((resolve) => (answer = resolve));
      return send(url, init);
    };
    hurry();
    press();
    await until(() => expect(shown()).toBe(FAILURE));
    expect(codes()).toContain(37);
    answer?.();
    await rest();
    expect([shown(), await states()]).toEqual([FAILURE, []]);
  },
);

test('a buy whose player leaves before the store is asked costs the next player neither money nor coins', async () => {
  const STORE = { path: `/store/${device.uid}`, method: 'GET' };
  const products = holdReply(STORE);
  press();
  await until(() => expect(products.isHeld()).toBe(true));
  // Set up before the products are released, since the list is fetched from the same path right
  // after them.
  const list = holdReply(STORE);
  products.release();
  await until(() => expect(list.isHeld()).toBe(true));
  await become();
  // The second player's payment is held as well, so that the first player's buy goes on while
  // another buy of the same product is awaited. It has to notice the change of player and stop:
  // one payment and one grant remain.
  const payment = holdRequest({ path: '/buy' });
  press();
  await until(() => expect(payment.isHeld()).toBe(true));
  list.release();
  await rest();
  payment.release();
  await rest();
  expect([shown(), await coinsOf(), await states()]).toEqual(['success', START + ONE, ['finished']]);
});

// Unlike the error without a result, these replies are lists that hold a verdict. The purchase is
// therefore finished without coins, and a failure is sent instead of a completion.
test.each([[false], [{ success: false }]])('the refusal %j finishes the purchase', async (result) => {
  await client.operate('POST', 'faults', { path: CONFIRM, status: 200, body: [result] });
  await buy();
  expect([shown(), await coinsOf(), await states()]).toEqual([FAILURE, START, ['finished']]);
  expect([told('TRANSACTION_FAILED').length, told('PURCHASE_COMPLETE').length]).toEqual([1, 0]);
});

test.each([
  [{ answer: 'cancel' }, [36]],
  [{ answer: 'error' }, [33]],
  [{ answer: 'reject' }, [33]],
  // The product fetch and the buy.
  [{ isReachable: false }, [37, 37]],
])('a store with %j ends in the failure view', async (store, reported) => {
  await setStore(store);
  await buy();
  expect([shown(), codes(), await states()]).toEqual([FAILURE, reported, []]);
});

test('a store that was out of reach at the start is connected at the next buy', async () => {
  await setStore({ isReachable: false });
  await enterAgain();
  await setStore({ isReachable: true });
  await buy();
  // The one report comes from entering the lobby. The buy connects again and adds none.
  expect([shown(), codes()]).toEqual(['success', [37]]);
});

test('a grant that could not be finished is finished later without asking again', async () => {
  await setStore({ failsFinish: true });
  await buy();
  // The player reads of the success before the finish is tried, so its failure changes nothing on
  // the screen. The record is saved as `claimed`, and the next look goes straight to finishing:
  // still one confirmation, and the only completion event comes with that finish.
  expect([shown(), codes(), await states()]).toEqual(['success', [35], ['paid']]);
  await setStore({ failsFinish: false });
  await enterAgain();
  expect([await states(), (await confirmations()).length]).toEqual([['finished'], 1]);
  expect(told('PURCHASE_COMPLETE')).toMatchObject([{ async: true }]);
});

test('a pending payment is told at each buy, and granted when it is paid', async () => {
  await setStore({ answer: 'pending' });
  await buy();
  expect(shown()).toBe('Your purchase is being processed');
  await enterAgain();
  // The look finds the payment still pending and stays silent: message and event belong to the
  // first attempt of a record. A new press, however, is answered with the message again.
  expect([shown(), told('TRANSACTION_PENDING').length, await confirmations()]).toEqual(['nothing', 1, []]);
  await buy();
  expect([shown(), await states()]).toEqual(['Your purchase is being processed', ['pending']]);
  await client.operate('PATCH', 'purchases/1', { state: 'paid' });
  await until(async () => expect(await states()).toEqual(['finished']));
  expect(await coinsOf()).toBe(START + ONE);
});

test('purchases that were never heard of are each granted their own package', async () => {
  await setStore({ answer: 'payUnheard' });
  await buy(1);
  // The lobby comes back, but the store's list fails this time.
  const send = globalThis.fetch;
  // The second request of the return is the one for the list. Without it the first purchase stays
  // unknown while the second product is bought, and each must later find its own request: 100,000
  // + 500,000 + 1,100,000.
  let calls = 0;
  globalThis.fetch = (...request) => ((calls += 1) === 2 ? Promise.reject(new Error('No list.')) : send(...request));
  await enterAgain();
  await buy(2);
  expect(await states()).toEqual(['paid', 'paid']);
  await enterAgain();
  expect([await coinsOf(), await states()]).toEqual([START + ONE + TWO, ['finished', 'finished']]);
});

test('a purchase that the device knows nothing of waits for a buy of the same product', async () => {
  await setStore({ answer: 'payUnheard' });
  await buy();
  // Takes away the request, and with it the package. The two looks that follow confirm nothing and
  // send one failure event between them. The next buy of the product brings a new request, which
  // the old payment then uses, so no second one is made.
  localStorage.clear();
  await enterAgain();
  await enterAgain();
  expect([await states(), await confirmations()]).toEqual([['paid'], []]);
  expect(told('TRANSACTION_FAILED')).toMatchObject([{ product_id: 'coins_1' }]);
  await buy();
  expect([shown(), codes(), await coinsOf(), await states()]).toEqual(['success', [38], START + ONE, ['finished']]);
});

// The two traces a purchase can leave on the device: with an unheard payment only the request of
// the buy, with a failed confirmation a saved record. Both name their player and have to keep
// others away.
test.each([
  ['request', () => setStore({ answer: 'payUnheard' })],
  ['record', () => client.operate('POST', 'faults', { path: CONFIRM, status: 500 })],
])("a purchase with another player's %s waits for that player, also through a buy of it", async (_kept, interrupt) => {
  const first = player;
  await interrupt();
  await buy();
  await become();
  const second = player;
  expect(shown()).toBe('nothing');
  await buy();
  expect([shown(), await states()]).toEqual([FAILURE, ['paid']]);
  // Forgetting the second player must not touch what belongs to the first, who still gets the
  // coins afterwards.
  await forgetPurchasesOf(second.playerId);
  await become(first);
  expect([await coinsOf(first), await coinsOf(second), await states()]).toEqual([START + ONE, START, ['finished']]);
});

test.each([
  ['request', () => setStore({ answer: 'payUnheard' })],
  ['record', () => failConfirmations(1)],
])('a purchase with the %s of a guest whom the server refuses goes to the next buyer', async (_kept, interrupt) => {
  // Connects the app's event handlers. Here the loss of an account has to reach the purchases kept
  // on the device.
  wire();
  // Another player's cancelled buy must not claim it.
  await setStore({ answer: 'cancel' });
  await buy();
  await setStore({ answer: 'pay' });
  await become();
  const { playerId, sessionId: userToken, restartToken: userRestartToken } = player;
  await interrupt();
  await buy();
  await become();
  // The session has ended and the server refuses a new one, so nobody can come back for this
  // guest's purchase. `resumeSession` finds that out, and only then may the present player's buy
  // use the payment.
  await client.operate('POST', `sessions/${playerId}/expire`, { restart: 'refuse' });
  await resumeSession({ loginMethod: 'guest', playerId, userToken, userRestartToken });
  // The event bus outlives the test, and later ones should not run with this handler.
  AppEventBus.off(EVENT_EMITTER_TYPE.ACCOUNT_GONE);
  await buy();
  expect([shown(), await coinsOf(), await states()]).toEqual(['success', START + ONE, ['finished']]);
});

test.each([
  ['may come back', () => {}],
  ['is gone', forgetPurchasesOf],
])('a grant that could not be finished is finished for the next player, when its own %s', async (_when, leave) => {
  const first = player;
  await setStore({ failsFinish: true });
  await buy();
  await setStore({ failsFinish: false });
  await leave(first.playerId);
  await become();
  // Only the finish is missing, and it grants nothing more, so any player's look may do it. One
  // confirmation shows that the coins were not asked for a second time under the wrong session.
  expect([shown(), await states(), (await confirmations()).length]).toEqual(['nothing', ['finished'], 1]);
  await buy();
  // With the old purchase out of the way this is an ordinary buy with its own payment, so both
  // players gain 500,000.
  expect([shown(), await coinsOf(first), await coinsOf()]).toEqual(['success', START + ONE, START + ONE]);
});

test('a buy while the last one is being finished takes no money, and does not read of its success', async () => {
  const finishing = holdRequest({ path: '/finish' });
  press();
  await until(() => expect(finishing.isHeld()).toBe(true));
  expect(shown()).toBe('success');
  // The success has been told and closed before the second press. `confirm` therefore returns
  // 'skipped' instead of 'granted', and the new buy, which took no money, ends in the failure
  // view.
  closeResult();
  press();
  await until(() => expect(codes()).toEqual([38]));
  finishing.release();
  await rest();
  expect([shown(), await coinsOf(), await states()]).toEqual([FAILURE, START + ONE, ['finished']]);
});

test("a record whose player id is a number is its player's", async () => {
  await failConfirmations(1);
  await buy();
  const records = localStorage.getItem(RESTORE_PURCHASE_KEY)!;
  // Removes the quotes around the id, so that it is a number once the record is parsed. A strict
  // comparison with the text id would then treat the owner as a stranger.
  localStorage.setItem(RESTORE_PURCHASE_KEY, records.replace(`"${player.playerId}"`, player.playerId));
  await enterAgain();
  expect(await states()).toEqual(['finished']);
});

// The second case has an id but no provider. That counts as no open game: the events carry an
// empty id and the confirmation the text 'null'.
test.each([
  ['the game that is open', 'provider', '42'],
  ['no game after a restart, which keeps only the id of the last', '', ''],
])('a purchase is credited to %s', async (_which, gameProvider, gameId) => {
  client.store.dispatch(setGameInfo({ gameId: '42', gameProvider }));
  await buy();
  const game = { game_id: gameId, game_provider: gameProvider };
  expect([...told('TRANSACTION_INITIATED'), ...told('PURCHASE_COMPLETE')]).toMatchObject([game, game]);
  expect(await confirmations()).toMatchObject([{ active_game_id: gameId || 'null' }]);
});

test('a sign-out while the record is being saved sends nothing under the next session', async () => {
  const first = player;
  const write = keyValue.setItem;
  const writing = jest.spyOn(keyValue, 'setItem').mockImplementation(async (key, text) => {
    await write(key, text);
    if (key !== RESTORE_PURCHASE_KEY) return;
    // Restored before the sign-out, so this happens only at the first save of the record. The
    // player changes while the save is still awaited, and `handle` has to notice it right
    // afterwards, before a confirmation goes out with the new session.
    writing.mockRestore();
    client.store.dispatch(clearToken());
    player = await client.signIn();
  });
  press();
  await until(() => expect(player).not.toBe(first));
  await rest();
  await become(first);
  expect([await coinsOf(first), (await confirmations()).length]).toEqual([START + ONE, 1]);
});

test('a lobby that comes back during the confirmation does not confirm again', async () => {
  let answer: (() => void) | undefined;
  const send = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    // Held before the counted `fetch` is called, so the number of open requests can fall to 0
    // below although the confirmation has not ended.
    if ((url as string).endsWith(CONFIRM)) await new Promise<void>((resolve) => (answer = resolve));
    return send(url, init);
  };
  press();
  await until(() => expect(answer).toBeDefined());
  leaveLobby();
  leaveLobby = startConnection();
  // Gives the new lobby time to connect and look at the store. It finds the same purchase, whose
  // handling joins the one under way.
  await loadProducts(['coins_1']);
  await until(() => expect(openRequests).toBe(0));
  answer?.();
  await rest();
  expect([shown(), (await confirmations()).length, await states()]).toEqual(['success', 1, ['finished']]);
});

/** Holds the answers back, until it is called, to every confirmation of this product. */
const holdConfirmations = (sku: string) => {
  let release!: () => void;
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  const send = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    // The back-end has already answered and granted when the reply is held, so only the app is in
    // the dark. Confirmations of other products pass.
    const reply = await send(url, init);
    if ((url as string).endsWith(CONFIRM) && (init as { body: string }).body.includes(sku)) await isReleased;
    return reply;
  };
  return release;
};

test('a confirmation that hangs is told as failed at each buy, and its late answer grants the purchase once', async () => {
  const answer = holdConfirmations('coins_1');
  hurry();
  for (let buys = 1; buys <= 2; buys += 1) {
    press();
    expect(shown()).toBe('spinner');
    await until(() => expect(shown()).toBe(FAILURE));
  }
  closeResult();
  // Real time for further hurried limits to run out. The player has closed the failure and waits
  // no longer, so it must not appear again.
  await new Promise((resolve) => realTimeout(resolve, 300));
  expect(shown()).toBe('nothing');
  answer();
  await rest();
  expect([shown(), await coinsOf(), await states()]).toEqual(['success', START + ONE, ['finished']]);
  // The second one asks what became of the first.
  expect(await confirmations()).toMatchObject([{ async: 'false' }, { async: 'false' }]);
  expect(told('PURCHASE_COMPLETE')).toMatchObject([{ async: false }]);
});

test.each(['spinner', 'result'])('a late success is told after the %s of another product', async (stage) => {
  const answer = holdConfirmations('coins_1');
  // Waiting for the handling to end makes sure that the late success was dealt with while the
  // other product is still on the screen.
  const answerNow = async () => {
    answer();
    await until(() => expect(processStorePurchase.isRunning()).toBe(false));
  };
  hurry();
  press(1);
  await until(() => expect(shown()).toBe(FAILURE));
  const payment = holdRequest({ path: '/buy' });
  press(2);
  await until(() => expect(payment.isHeld()).toBe(true));
  // While another product is shown, `confirm` leaves the granted purchase unfinished and tells
  // nothing. A later look confirms it again, and the back-end grants it only once: the sum has
  // each product one time.
  if (stage === 'spinner') await answerNow();
  payment.release();
  await until(() => expect(shown()).toBe('success'));
  if (stage === 'result') await answerNow();
  closeResult();
  await until(() => expect(shown()).toBe('success'));
  await until(async () => expect(await states()).toEqual(['finished', 'finished']));
  expect(await coinsOf()).toBe(START + ONE + TWO);
});

test('the next player reads nothing of a confirmation that hangs', async () => {
  const send = globalThis.fetch;
  let isAsked = false;
  globalThis.fetch = async (url, init) => {
    if (!(url as string).endsWith(CONFIRM)) return send(url, init);
    isAsked = true;
    return new Promise<never>(() => {});
  };
  hurry();
  press();
  await until(() => expect(isAsked).toBe(true));
  // Only the first player's confirmation hangs; the requests of the next one go through.
  globalThis.fetch = send;
  await become();
  // Long enough for the hurried patience with the hanging confirmation to run out. `confirm`
  // checks for the same player before it tells a failure, so this one sees nothing.
  await new Promise((resolve) => realTimeout(resolve, 300));
  expect(shown()).toBe('nothing');
});

test('records that do not parse are put aside, and the purchase goes through', async () => {
  localStorage.setItem(RESTORE_PURCHASE_KEY, '{"half');
  await buy();
  expect([shown(), localStorage.getItem(`${RESTORE_PURCHASE_KEY}:unreadable`)]).toEqual(['success', '{"half']);
});

test('a product is sold without its price, too: the store shows it', async () => {
  press(1, { price: '' });
  await rest();
  expect([shown(), await states()]).toEqual(['success', ['finished']]);
});

test.each(['id', 'sku'])('a product without its %s takes no money', async (field) => {
  press(1, { [field]: '' });
  await rest();
  expect([shown(), codes(), await states()]).toEqual([FAILURE, [39], []]);
});

test('a late second report of a finished purchase leaves the next buy its request', async () => {
  await buy();
  await setStore({ answer: 'payUnheard' });
  await buy();
  // The completion event carries the store's purchase, which serves as the second report. Its
  // identifier is among the finished ones, so it is dropped before it can take the request of the
  // second, unheard buy. The later look needs that request to grant the second payment.
  await processStorePurchase(told('PURCHASE_COMPLETE')[0]!.purchase_info as StorePurchase);
  expect(await confirmations()).toHaveLength(1);
  await enterAgain();
  expect([await coinsOf(), await states()]).toEqual([START + 2 * ONE, ['finished', 'finished']]);
});

describe.each(['android', 'ios'])('on %s a buy that the store has reported as cancelled is', (platform) => {
  beforeEach(() => void jest.replaceProperty(platformChecks, 'IS_IOS', platform === 'ios'));

  const [FIRST, SECOND, THIRD] = [
    'LIMITED_TIME_OFFER_BUY_BUTTON',
    'OUT_OF_COINS_BUY_BUTTON',
    'STORE_COIN_ITEM_BUY_BUTTON',
  ];
  const cancel = async (trigger: string) => {
    await setStore({ answer: 'cancel' });
    press(1, {}, trigger);
    await rest();
    expect(shown()).toBe(FAILURE);
    closeResult();
    // The store pays again for whatever the story does next; only this buy is cancelled.
    await setStore({ answer: 'pay' });
  };
  /** The store takes the money after all. */
  const pay = (trigger: string) => {
    // The start event holds the id that the cancelled buy sent to the store. Paying with that id,
    // past the app, lets the money arrive for exactly this request.
    const { id: uuid } = told('TRANSACTION_INITIATED').find((started) => started!.trigger === trigger)!;
    return client.operate('POST', `store/${device.uid}/buy`, { sku: 'coins_1', uuid });
  };
  const payAndLook = async (trigger: string) => {
    await pay(trigger);
    comeToFront();
    await rest();
  };

  type Story = [play: (first: Login) => Promise<unknown>, coins: number[], triggers: string[], onlyOn?: 'ios'];
  /**
   * What is played, the coins that the first and the next player get, and the triggers that are sent with them. Android
   * reports no uuid: there the next buy of the product may take what is paid.
   */
  const STORIES: Record<string, Story> = {
    'paid all the same': [
      async () => {
        await setStore({ answer: 'payUnheard' });
        press(1, {}, FIRST);
        await rest();
        // The money is already taken when the app hears of a cancel. The return has to believe the
        // store's list and not this error.
        handlePurchaseError({ code: PURCHASE_ERROR_CODES.USER_CANCELLED });
        comeToFront();
        await rest();
        expect(shown()).toBe('success');
      },
      [ONE],
      [FIRST],
    ],
    'paid while the app is closed': [
      async () => {
        await cancel(FIRST);
        leaveLobby();
        await pay(FIRST);
        await enterAgain();
        expect(shown()).toBe('success');
      },
      [ONE],
      [FIRST],
    ],
    'paid after two others, of which one was cancelled and paid, too': [
      async () => {
        await cancel(FIRST);
        await cancel(SECOND);
        await buy();
        // Three requests for one product are on the device by now. Each payment must find its own,
        // which the order of the triggers shows: the completed buy first, then the second and the
        // first cancelled ones.
        await payAndLook(SECOND);
        await payAndLook(FIRST);
      },
      [3 * ONE],
      [THIRD, SECOND, FIRST],
    ],
    'paid after the next player has bought and cancelled the product': [
      async (first) => {
        await cancel(FIRST);
        await become();
        await buy();
        await cancel(SECOND);
        await payAndLook(SECOND);
        await payAndLook(FIRST);
        // The second player's two purchases are done, while the one of the first waits for its
        // owner, although the product is the same.
        expect(await states()).toEqual(['finished', 'finished', 'paid']);
        await become(first);
      },
      [ONE, 2 * ONE],
      [THIRD, SECOND, FIRST],
    ],
    'paid before the next buy, which takes no money': [
      async () => {
        await cancel(FIRST);
        await pay(FIRST);
        // The payment for the cancelled buy is already there, so this press delivers it. The
        // single confirmation carries the first trigger and not that of this press.
        await buy();
        expect(shown()).toBe('success');
      },
      [ONE],
      [FIRST],
      'ios',
    ],
    'paid before the next player wants the product': [
      async (first) => {
        await cancel(FIRST);
        await become();
        await payAndLook(FIRST);
        await buy();
        // The payment belongs to the first player. The second can neither use it nor buy the
        // product until it is finished.
        expect([shown(), await states()]).toEqual([FAILURE, ['paid']]);
        await become(first);
      },
      [ONE, 0],
      [FIRST],
      'ios',
    ],
    'never paid, and nothing is heard of it': [
      async () => {
        await cancel(FIRST);
        comeToFront();
        await enterAgain();
        expect(shown()).toBe('nothing');
      },
      [0],
      [],
    ],
  };

  // A story without `onlyOn` takes the platform at hand as its default and so runs on both; one
  // marked 'ios' is left out on Android.
  const played = Object.entries(STORIES).filter(([, [, , , onlyOn = platform]]) => onlyOn === platform);
  test.each(played)('%s', async (_name, [play, coins, triggers]) => {
    const players = [player];
    const { signIn } = client;
    // Collects the new players in the order of their sign-in, with the first at index 0, to match
    // the coins of the story. A return of the first passes the known login and so adds no entry.
    jest.spyOn(client, 'signIn').mockImplementation(async () => {
      players.push(await signIn());
      return players.at(-1)!;
    });
    await play(player);
    const gained = await Promise.all(players.map(async (one) => (await coinsOf(one)) - START));
    expect([gained, (await confirmations()).map((sent) => sent.trigger_id)]).toEqual([coins, triggers]);
    expect(await states()).not.toContain('paid');
  });
});

test('the request of a cancelled buy is dropped with the next cancel after three days', async () => {
  await setStore({ answer: 'cancel' });
  const kept = async () => {
    await buy();
    return Object.keys(JSON.parse(localStorage.getItem('deferredPurchaseRequests')!) as object).length;
  };
  expect([await kept(), await kept()]).toEqual([1, 2]);
  // Four days on, the requests of the first two cancels are both past the limit. The third cancel
  // drops them and keeps its own: 2 + 1 - 2 = 1.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 4 * 86_400_000);
  expect(await kept()).toBe(1);
});

describe('on iOS', () => {
  beforeEach(() => void jest.replaceProperty(platformChecks, 'IS_IOS', true));

  test("a deferred payment stays its player's, also after another player's buy of the same product", async () => {
    const first = player;
    await setStore({ answer: 'pending' });
    await buy();
    expect(shown()).toBe('Your purchase is being processed');
    await become();
    const second = player;
    // A store error leaves this buy's request under the SKU.
    await setStore({ answer: 'error' });
    await buy();
    expect(await getPurchaseRequest('coins_1')).toMatchObject({ playerId: second.playerId });

    await client.operate('PATCH', 'purchases/1', { state: 'paid' });
    await enterAgain();
    // The second player's request lies under the same SKU, but the paid purchase belongs to the
    // deferred request of the first. It must not be taken by product alone.
    expect(await states()).toEqual(['paid']);
    await forgetPurchasesOf(second.playerId);
    await become(first);
    expect([await coinsOf(first), await coinsOf(second), await states()]).toEqual([START + ONE, START, ['finished']]);
    // Once granted, the deferred request is gone, so it cannot claim another purchase.
    expect(localStorage.getItem('deferredPurchaseRequests')).toBe('{}');
  });

  test('a purchase after a reset of the back-end does not take the record of an older one', async () => {
    // The finish fails, so the record of this purchase stays on the device while the back-end
    // forgets everything. The next player's purchase must be confirmed as a new one and not be
    // taken for the claimed one in that record, which would finish it without coins.
    await setStore({ failsFinish: true });
    await buy();
    await client.operate('POST', 'reset', {});
    await setStore({ answer: 'pay' });
    await become();
    await buy();
    expect([await coinsOf(), await states()]).toEqual([START + ONE, ['finished']]);
  });
});
