/**
 * The native sides of the kits through which the store, links and notifications reach the app. The kits' own JavaScript
 * runs unmocked on top of them. Each export plays the world outside.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';

const OS = process.env.EXPO_OS;
const IS_IOS = OS === 'ios';

/** Provides one of Expo's native modules. The result sends its events. */
const provide = (name: string, members: object = {}) => {
  const events = new globalThis.expo.EventEmitter<Record<string, (event: unknown) => void>>();
  const addListener = events.addListener.bind(events);
  Object.assign(globalThis.expo.modules, {
    [name]: { __expo_module_name__: name, addListener, emit: events.emit.bind(events), ...members },
  });
  return events;
};

type Request = { request?: { apple: { sku: string; appAccountToken?: string } }; skus?: string[] };
type Sale = { productId: string; purchaseToken: string };

const requests: { sku: string; appAccountToken?: string }[] = [];
let unfinished: Sale[] = [];
let isConnected = false;
/** How the store misbehaves. */
const faults = {
  /** Nobody can connect: Google Play is being updated. */
  isAway: false,
  /** No product can be loaded. */
  hidesProducts: false,
  /** Google Play does not use up what the app finishes. The kit drops its answer, so the app is told that it did. */
  refusesToFinish: false,
  /** For how long Google Play still lists what is finished. */
  lagMs: 0,
  /** Google Play's list of purchases fails, or never comes. */
  list: undefined as 'fails' | 'hangs' | undefined,
};

const refusal = (code: string) => Object.assign(new Error('The store has refused the call.'), { code });
const requireConnection = () => {
  if (!isConnected) throw refusal('not-prepared');
};
const requireProducts = (isReported: boolean) => {
  if (!faults.hidesProducts) return;
  if (isReported) store.fail('query-product');
  throw refusal('query-product');
};

const finish = async (token: string) => {
  const remove = () => (unfinished = unfinished.filter(({ purchaseToken }) => purchaseToken !== token));
  if (IS_IOS) remove();
  else if (isConnected && !faults.refusesToFinish) setTimeout(remove, faults.lagMs);
};

const storeEvents = provide('ExpoIap', {
  async initConnection() {
    if (faults.isAway) throw refusal('init-connection');
    return (isConnected = true);
  },
  endConnection: async () => !(isConnected = false),
  setPurchaseUpdatedListenerOptions: async () => {},
  async fetchProducts(...[first, skus]: [{ skus: string[] }] | [string, string[]]) {
    requireConnection();
    // iOS reports this like a failed purchase, too.
    requireProducts(IS_IOS);
    return (IS_IOS ? (first as { skus: string[] }).skus : skus!).map((id) => ({ id, platform: OS }));
  },
  async requestPurchase({ request, skus }: Request) {
    requireConnection();
    requireProducts(true);
    requests.push(IS_IOS ? request!.apple : { sku: skus![0]! });
    return IS_IOS ? null : [];
  },
  async getAvailableItems() {
    requireConnection();
    if (faults.list === 'fails') throw refusal('service-unavailable');
    if (faults.list === 'hangs') await new Promise(() => {});
    // iOS lists only what a player keeps here. Coins are used up, so they are never among it.
    return IS_IOS ? [] : unfinished;
  },
  ...(IS_IOS
    ? {
        getPendingTransactionsIOS: async () => unfinished,
        finishTransaction: ({ purchaseToken }: Sale) => finish(purchaseToken),
      }
    : { consumePurchaseAndroid: finish }),
});

export const store = {
  /** What the app asked to buy. */
  requests,
  faults,
  /** Google Play has updated itself: the kit refuses every call until the app connects again. */
  loseConnection: () => (isConnected = false),
  unfinished: () => unfinished,
  /** Takes the money for the last request. Without `report`, the app is not told. */
  pay(purchaseToken: string) {
    const { sku, appAccountToken } = requests.at(-1)!;
    const purchase = {
      id: purchaseToken,
      transactionId: purchaseToken,
      productId: sku,
      purchaseToken,
      purchaseState: 'purchased',
      transactionDate: Date.now(),
      store: IS_IOS ? 'apple' : 'google',
      quantity: 1,
      isAutoRenewing: false,
      ...(IS_IOS && { appAccountToken }),
    };
    unfinished.push(purchase);
    return { report: () => storeEvents.emit('purchase-updated', purchase) };
  },
  fail: (code = 'service-error') => storeEvents.emit('purchase-error', { code, message: 'The store has failed.' }),
};

type Scheduled = { title: string; date: Date };
const scheduled = new Map<string, Scheduled>();

for (const name of [
  'ExpoBackgroundNotificationTasksModule',
  'ExpoNotificationCategoriesModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationPresenter',
  'ExpoNotificationsHandlerModule',
  'ExpoPushTokenManager',
])
  provide(name);
provide('NotificationsServerRegistrationModule', { getRegistrationInfoAsync: async () => null });
provide('ExpoBadgeModule', { getBadgeCountAsync: async () => 0 });
provide('ExpoNotificationChannelManager', { setNotificationChannelAsync: async () => null });
provide('ExpoNotificationScheduler', {
  /** The timestamp is in milliseconds. What lies in the past never appears. */
  async scheduleNotificationAsync(id: string, { title }: Scheduled, { timestamp }: { timestamp: number }) {
    if (timestamp > Date.now()) scheduled.set(id, { title, date: new Date(timestamp) });
    return id;
  },
  cancelScheduledNotificationAsync: async (id: string) => void scheduled.delete(id),
});
const notificationEvents = provide('ExpoNotificationsEmitter', {
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse() {},
});

let mayNotify = true;
const permission = async () => ({ granted: mayNotify, canAskAgain: !mayNotify, status: '', expires: 'never' });
/** The player allows it. */
const requestPermissionsAsync = jest.fn(() => {
  mayNotify = true;
  return permission();
});
provide('ExpoNotificationPermissionsModule', { getPermissionsAsync: permission, requestPermissionsAsync });

export const notifications = {
  scheduled,
  requestPermission: requestPermissionsAsync,
  forbid: () => (mayNotify = false),
  /** Delivers a push while the app runs. */
  push(data: Record<string, string>) {
    const trigger = { type: 'push', ...(IS_IOS ? { payload: { aps: {}, ...data } } : { remoteMessage: { data } }) };
    const content = { title: 'A push', body: 'Look!', data: IS_IOS ? null : data };
    notificationEvents.emit('onDidReceiveNotification', {
      date: Date.now(),
      request: { identifier: 'push', content, trigger },
    });
  },
};

const picturesInCache = new Set<string>();
/** The addresses of all pictures that were loaded in advance, in order. */
export const pictureDownloads: string[] = [];
provide('ExpoImage', {
  getCachePathAsync: async (address: string) => (picturesInCache.has(address) ? `/cache/${address}` : null),
  /** iOS loads again what it has. Neither system answers an empty list. */
  async prefetch(addresses: string[]) {
    pictureDownloads.push(...addresses.filter((address) => IS_IOS || !picturesInCache.has(address)));
    addresses.forEach((address) => picturesInCache.add(address));
    return addresses.length > 0 || new Promise(() => {});
  },
});

NativeModules.FBSettings = {
  initializeSDK: jest.fn(),
  /** Throws on a wrong number of arguments, as React Native does. iOS takes the options alone, Android all three. */
  setDataProcessingOptions: jest.fn((...all: unknown[]) => {
    if (all.length !== (IS_IOS ? 1 : 3)) throw new Error(`setDataProcessingOptions got ${all.length} arguments.`);
  }),
  setAdvertiserTrackingEnabled: jest.fn(async () => true),
};

const listening = { addListener() {}, removeListeners() {} };
let isAttributionOn = false;
NativeModules.PCAppsFlyer = listening;
NativeModules.RNAppsFlyer = {
  ...listening,
  initSdkWithCallBack(options: { onInstallConversionDataListener?: boolean }, succeed: (word: string) => void) {
    isAttributionOn = options.onInstallConversionDataListener !== false;
    succeed('Success');
  },
  /** The kit may answer an event twice. On iOS, a callback's second call ends the app. */
  logEvent() {
    if (!IS_IOS) return;
    setTimeout(() => {
      throw new Error('Callback arg cannot be called more than once');
    });
  },
  logEventWithPromise: () => Promise.reject(new Error('The event was not sent.')),
  setCustomerUserId() {},
  disableSKAD() {},
  setConsentData() {},
  getAppsFlyerUID: (tell: (error: null, uid: string) => void) => tell(null, 'uid'),
};

export const links = {
  /** Opens the app with a link. It is reported once, whether anyone listens or not. */
  open(data: Record<string, string>) {
    const type = 'onAppOpenAttribution';
    if (isAttributionOn) DeviceEventEmitter.emit(type, JSON.stringify({ status: 'success', type, data }));
  },
};
