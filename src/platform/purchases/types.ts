/** A purchase as the store reports it. */
export type StorePurchase = {
  productId: string;
  transactionId?: string | null;
  /** The receipt that the back-end checks. */
  purchaseToken?: string | null;
  purchaseState: 'pending' | 'purchased' | 'unknown';
  /** iOS only: the `uuid` that was passed to `requestPurchase`, in upper or lower case. */
  appAccountToken?: string | null;
};

export type StoreError = { code?: string; message?: string };

export const ANDROID_PURCHASE_STATE = { PENDING: 'pending' } as const;

export const PURCHASE_ERROR_CODES = {
  ALREADY_OWNED: 'already-owned',
  USER_CANCELLED: 'user-cancelled',
  /** iOS: somebody has to approve the purchase first. */
  DEFERRED: 'deferred-payment',
  NO_CONNECTION: 'init-connection',
} as const;

export type StoreListeners = {
  onPurchase: (purchase: StorePurchase | undefined) => void;
  onError: (error: StoreError) => void;
};

/** The device's in-app purchase store. Every operation waits for the connection, and connects again if that had failed. */
export type PurchaseStore = {
  /** Once connected, the store reports every unfinished purchase of this device. */
  connect: (listeners: StoreListeners) => Promise<void>;
  disconnect: () => void;
  fetchProducts: (skus: readonly string[]) => Promise<readonly unknown[]>;
  /** The outcome is delivered to the listeners; a failure is delivered exactly once. */
  requestPurchase: (sku: string, uuid: string) => void;
  /** Consumes the purchase: the store never reports it again. */
  finishTransaction: (purchase: StorePurchase) => Promise<void>;
  listUnfinished: () => Promise<StorePurchase[]>;
};

/** A store's raw API. `makePurchaseStore` hides the differences between stores. */
export type StoreDriver = Pick<PurchaseStore, 'fetchProducts' | 'finishTransaction' | 'listUnfinished'> & {
  connect: () => Promise<unknown>;
  disconnect: () => Promise<unknown>;
  /** Returns an unsubscribe function. */
  subscribe: (listeners: StoreListeners) => () => void;
  /** A failure may reject the promise, reach `onError`, or both. */
  requestPurchase: (sku: string, uuid: string) => Promise<unknown>;
};
