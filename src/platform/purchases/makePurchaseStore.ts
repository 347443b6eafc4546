import {
  PURCHASE_ERROR_CODES,
  type PurchaseStore,
  type StoreDriver,
  type StoreError,
  type StoreListeners,
  type StorePurchase,
} from './types';

type Request = { sku: string; poll?: ReturnType<typeof setInterval> };
type Session = {
  listeners: StoreListeners;
  connection?: Promise<void>;
  unsubscribe?: () => void;
  /** The request that the store has neither reported nor failed yet. */
  unanswered?: Request;
};
type Channel = 'rejected' | 'reported';

/** How long the store may take to connect, to list or to finish. It may never answer at all. */
const TIME_LIMIT_MS = 15_000;
/** How long to wait for a report before asking the store for its unfinished purchases. */
const REPORT_TIMEOUT_MS = 10_000;

const noConnection = (cause?: unknown) =>
  Object.assign(new Error((cause as Error | undefined)?.message ?? 'The store is not connected.'), {
    code: PURCHASE_ERROR_CODES.NO_CONNECTION,
  });

const inTime = async <Result>(answer: Promise<Result>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(noConnection(new Error('The store does not answer.'))), TIME_LIMIT_MS);
  });
  try {
    return await Promise.race([answer, limit]);
  } finally {
    clearTimeout(timer);
  }
};

const setUnanswered = (session: Session | undefined, request?: Request) => {
  clearInterval(session?.unanswered?.poll);
  if (session) session.unanswered = request;
};

export const makePurchaseStore = (driver: StoreDriver): PurchaseStore => {
  let session: Session | undefined;
  /** Connects and disconnects are serialised, so that a late disconnect cannot cut the next connection. */
  let lastChange: Promise<unknown> = Promise.resolve();
  /** The channel on which the last failure arrived, so that its duplicate on the other channel is dropped. */
  let failedBy: Channel | undefined;

  const inTurn = (change: () => Promise<unknown>) => {
    const done = lastChange.then(() => inTime(change()));
    lastChange = done.catch(() => {
      // A failed connect is thrown to its caller; after a failed disconnect there is nothing left to do.
    });
    return done;
  };

  const fail = (channel: Channel, error: StoreError) => {
    const isEcho = failedBy !== undefined && failedBy !== channel;
    failedBy = isEcho ? undefined : channel;
    if (isEcho || !session) return;
    setUnanswered(session);
    session.listeners.onError(error);
  };

  const report = (own: Session, purchase: StorePurchase | undefined) => {
    if (!purchase || purchase.productId === own.unanswered?.sku) setUnanswered(own);
    own.listeners.onPurchase(purchase);
  };

  const reportUnfinished = async (own: Session, sku?: string) => {
    try {
      const purchases = (await inTime(driver.listUnfinished())).filter(({ productId }) => !sku || productId === sku);
      if (session === own) for (const purchase of purchases) report(own, purchase);
    } catch {
      // Ignored: the purchases stay in the store; the next connection, or a buy of the same product, lists them again.
    }
  };

  /** Polls for the requested purchase: a lost report would otherwise leave the player waiting until the next connection. */
  const pollUntilAnswered = (own: Session, request: Request) => {
    if (own.unanswered === request)
      request.poll = setInterval(() => void reportUnfinished(own, request.sku), REPORT_TIMEOUT_MS);
  };

  const open = async (own: Session) => {
    try {
      await inTurn(driver.connect);
      if (session !== own) return;
      own.unsubscribe = driver.subscribe({
        onPurchase: (purchase) => report(own, purchase),
        onError: (error) => fail('reported', error),
      });
      void reportUnfinished(own);
    } catch (error) {
      own.connection = undefined;
      throw noConnection(error);
    }
  };

  const connected = () => (session ? (session.connection ??= open(session)) : Promise.reject(noConnection()));

  return {
    connect(listeners) {
      session = { listeners };
      return connected();
    },
    disconnect() {
      setUnanswered(session);
      session?.unsubscribe?.();
      session = undefined;
      void inTurn(driver.disconnect);
    },
    fetchProducts: (skus) => connected().then(() => inTime(driver.fetchProducts(skus))),
    requestPurchase(sku, uuid) {
      const [own, request] = [session, { sku }];
      setUnanswered(own, request);
      failedBy = undefined;
      connected()
        // Without the session the player has left meanwhile.
        .then(() => session === own && driver.requestPurchase(sku, uuid))
        .then(() => own && pollUntilAnswered(own, request))
        .catch((error: StoreError) => fail('rejected', error));
    },
    finishTransaction: (purchase) => connected().then(() => inTime(driver.finishTransaction(purchase))),
    listUnfinished: () => connected().then(() => inTime(driver.listUnfinished())),
  };
};
