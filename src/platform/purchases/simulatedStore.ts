/*
 * Plays an in-app purchase store for the simulated phone, with the sales kept by a back-end that
 * is asked over HTTP. A buy first reads the configured answer, or shows a sheet if that is "ask",
 * and then either fails in the way of the platform or records a sale. Reports go to the one set of
 * listeners that `subscribe` has stored. Sales that wait for payment are polled until they are
 * paid, and both buying and listing start that polling.
 */
import { askInAlert } from '#/platform/alert';
import { device } from '#/platform/device';
import { IS_IOS, isNativeApp } from '#/platform/device/platformChecks';
import { BuildConfig } from '#/shared/buildConfig';
import { PURCHASE_ERROR_CODES, type StoreDriver, type StoreListeners, type StorePurchase } from './types';

type Sale = { id: number; sku: string; token: string; state: 'pending' | 'paid' | 'finished'; uuid?: string };
type StoreState = { answer: string; unfinished: Sale[] };

const { ALREADY_OWNED, DEFERRED, NO_CONNECTION, USER_CANCELLED } = PURCHASE_ERROR_CODES;
const ADDRESS = `${BuildConfig.API_ROOT}/console/api/store/${device.uid}`;
const PENDING_POLL_MS = 500;

let listeners: StoreListeners | undefined;
let poll: ReturnType<typeof setTimeout> | undefined;
/**
 * Sales that were seen pending and not yet seen paid. Only these are reported by the poll, so a
 * sale that is paid at once is reported by `sell` alone.
 */
const pendingIds = new Set<number>();

const storeError = (code: string, message: string) => Object.assign(new Error(message), { code });

/**
 * Without a body this reads the store's state; with one it posts. Any status but 200 is thrown
 * with a code, and 503 counts as a lost connection.
 */
const ask = async <Reply>(path = '', body?: object) => {
  if (!isNativeApp) throw storeError(NO_CONNECTION, 'A web page has no store.');
  const post = body && { method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify(body) };
  const reply = await fetch(ADDRESS + path, post ?? { method: 'GET' });
  const text = await reply.text();
  if (reply.status !== 200) throw storeError(reply.status === 503 ? NO_CONNECTION : 'service-error', text);
  return JSON.parse(text) as Reply;
};

const toPurchase = ({ id, sku, token, state, uuid }: Sale): StorePurchase => ({
  productId: sku,
  // Includes part of the token: ids restart at 1 when the back-end is reset, and iOS keys its records by this id.
  transactionId: `${id}-${token.slice(0, 8)}`,
  purchaseToken: token,
  purchaseState: state === 'pending' ? 'pending' : 'purchased',
  ...(IS_IOS && { appAccountToken: uuid?.toUpperCase() }),
});

/** iOS lists a deferred purchase only once it is approved. */
const isVisible = ({ state }: Sale) => !IS_IOS || state === 'paid';

/** Polls while a payment is pending, and reports it once the console has paid it. */
const watchPending = (sales: Sale[]) => {
  for (const sale of sales) {
    if (sale.state === 'pending') pendingIds.add(sale.id);
    else if (pendingIds.delete(sale.id)) listeners?.onPurchase(toPurchase(sale));
  }
  // Ids that `sales` leaves out stay watched, so the empty list after a failed poll merely sets
  // the next timer. Clearing first keeps it at one timer when a buy and a listing both come here.
  clearTimeout(poll);
  if (!listeners || pendingIds.size === 0) return;
  poll = setTimeout(() => {
    ask<StoreState>().then(
      ({ unfinished }) => watchPending(unfinished),
      () => watchPending([]),
    );
  }, PENDING_POLL_MS);
};

const showSheet = (sku: string) =>
  askInAlert({
    title: IS_IOS ? 'App Store' : 'Google Play',
    message: `Buy "${sku}"? This browser plays a phone: no money is taken.`,
    buttons: [
      { text: 'Cancel', answer: 'cancel', isCancel: true },
      { text: 'Pay', answer: 'pay' },
    ],
  });

/** Android both reports a failure and rejects the request. */
const refuse = (code: string, message: string) => {
  const error = storeError(code, message);
  listeners?.onError(error);
  // On iOS this returns normally, so the caller has to stop by itself. On Android the rejection is
  // the second notice of one failure, which `makePurchaseStore` drops as an echo.
  if (!IS_IOS) throw error;
};

const sell = async (sku: string, uuid: string, answer: string) => {
  const sale = await ask<Sale>('/buy', { sku, uuid, isPending: answer === 'pending' });
  watchPending([sale]);
  // A pending sale is a failure on iOS and a purchase in the state "pending" on Android; once
  // paid, the poll reports it on both. After "payUnheard" the sale exists but nobody is told, so
  // only a listing can find it.
  if (answer === 'pending' && IS_IOS) refuse(DEFERRED, 'The purchase waits for approval.');
  else if (answer !== 'payUnheard') listeners?.onPurchase(toPurchase(sale));
};

const requestPurchase = async (sku: string, uuid: string) => {
  const { answer: setting, unfinished } = await ask<StoreState>();
  // A pending sale blocks another buy of the same product on Android, but not on iOS, where it is
  // not visible yet.
  if (unfinished.some((sale) => sale.sku === sku && isVisible(sale))) {
    refuse(ALREADY_OWNED, 'You already own this item.');
    return;
  }
  const answer = setting === 'ask' ? await showSheet(sku) : setting;
  // Unlike the refusals below, this rejects on both platforms and never reaches `onError`.
  if (answer === 'reject') throw storeError('developer-error', 'The store has rejected the request.');
  if (answer === 'cancel') refuse(USER_CANCELLED, 'The purchase was cancelled.');
  else if (answer === 'error') refuse('service-error', 'The store has failed.');
  else await sell(sku, uuid, answer);
};

/** The simulated store. The local back-end keeps its sales, and the console's `store` setting controls its answers. */
export const simulatedStore: StoreDriver = {
  connect: () => ask(),
  async disconnect() {
    clearTimeout(poll);
    pendingIds.clear();
  },
  subscribe(next) {
    listeners = next;
    // Without listeners, a poll that is still under way sets no further timer when its reply
    // arrives.
    return () => (listeners = undefined);
  },
  // The reply is not used: the request only makes the call fail if the store cannot be reached.
  // Every id asked for then counts as a product.
  fetchProducts: (skus) => ask().then(() => skus.map((id) => ({ id }))),
  requestPurchase,
  finishTransaction: ({ purchaseToken: token }) => ask('/finish', { token }),
  async listUnfinished() {
    const { unfinished } = await ask<StoreState>();
    // Given only pending sales, this reports nothing and just starts the watch, also for sales
    // left pending before a reload.
    watchPending(unfinished.filter(({ state }) => state === 'pending'));
    return unfinished.filter(isVisible).map(toPurchase);
  },
};
