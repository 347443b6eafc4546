import {
  PURCHASE_ERROR_CODES,
  type PurchaseStore,
  type StoreDriver,
  type StoreError,
  type StoreListeners,
} from './types';

type Session = { listeners: StoreListeners; connection?: Promise<void>; unsubscribe?: () => void };
type Channel = 'rejected' | 'reported';

const noConnection = (cause?: unknown) =>
  Object.assign(new Error((cause as Error | undefined)?.message ?? 'The store is not connected.'), {
    code: PURCHASE_ERROR_CODES.NO_CONNECTION,
  });

export const makePurchaseStore = (driver: StoreDriver): PurchaseStore => {
  let session: Session | undefined;
  /** Connects and disconnects are serialised, so that a late disconnect cannot cut the next connection. */
  let lastChange: Promise<unknown> = Promise.resolve();
  /** The channel on which the last failure arrived, so that its duplicate on the other channel is dropped. */
  let failedBy: Channel | undefined;

  const inTurn = (change: () => Promise<unknown>) => {
    const done = lastChange.then(change);
    lastChange = done.catch(() => {
      // A failed connect is thrown to its caller; after a failed disconnect there is nothing left to do.
    });
    return done;
  };

  const fail = (channel: Channel, error: StoreError) => {
    const isEcho = failedBy !== undefined && failedBy !== channel;
    failedBy = isEcho ? undefined : channel;
    if (!isEcho) session?.listeners.onError(error);
  };

  const reportUnfinished = async (own: Session) => {
    try {
      const purchases = await driver.listUnfinished();
      if (session === own) for (const purchase of purchases) own.listeners.onPurchase(purchase);
    } catch {
      // Ignored: the purchases stay in the store; the next connection, or a buy of the same product, lists them again.
    }
  };

  const open = async (own: Session) => {
    try {
      await inTurn(driver.connect);
      if (session !== own) return;
      own.unsubscribe = driver.subscribe({ ...own.listeners, onError: (error) => fail('reported', error) });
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
      session?.unsubscribe?.();
      session = undefined;
      void inTurn(driver.disconnect);
    },
    fetchProducts: (skus) => connected().then(() => driver.fetchProducts(skus)),
    requestPurchase(sku) {
      failedBy = undefined;
      connected()
        .then(() => driver.requestPurchase(sku))
        .catch((error: StoreError) => fail('rejected', error));
    },
    finishTransaction: (purchase) => connected().then(() => driver.finishTransaction(purchase)),
    listUnfinished: () => connected().then(driver.listUnfinished),
  };
};
