/*
 * Keeps the state around buying in four reducers that share nothing: the context of the coming
 * purchase, what analytics need, the shop's last lists, and what to do once the sign-on page has
 * answered. Typically an action carries one new value as its payload, and `write` stores it in the
 * field it is given. The cases that are not plain writes merge several fields at once or go back
 * to an initial object. No reducer here handles `clearToken`, so a sign-out leaves these slices as
 * they are.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { CoinPackage, VipPass } from '#/shared/product';
import { ActionTypes } from './actionTypes';
import { write } from './write';

type PrePurchase = {
  cardNickname: string;
  route: string;
  routeParams: Record<string, unknown>;
  promoCode: string;
  purchaseType: string;
  outOfCoinsPurchase: boolean;
  /** True while a limited-time offer is being bought, so that its expiry does not remove it. */
  ltoPurchase: boolean;
  purchaseProfile: unknown[];
  /**
   * Has no action of its own, and neither has `lastDigits`: both come in through
   * `setPrePurchaseData` and go with `clearSensitiveInfo`.
   */
  creditCardType: string;
  lastDigits: string;
  formUrl?: string;
};

/**
 * Both the initial state and what `clearPrePurchaseStore` restores. `formUrl` is left out on
 * purpose of the shape: replacing the state with this object drops an old `formUrl`, while
 * spreading it over the state would keep one.
 */
const noPurchase: PrePurchase = {
  cardNickname: '',
  route: '',
  routeParams: {},
  promoCode: '',
  purchaseType: '',
  outOfCoinsPurchase: false,
  ltoPurchase: false,
  purchaseProfile: [],
  creditCardType: '',
  lastDigits: '',
};

export const setPrePurchaseRoute = createAction<string>(ActionTypes.SET_PRE_PURCHASE_ROUTE);
export const setPrePurchaseRouteParams = createAction<Record<string, unknown>>(
  ActionTypes.SET_PRE_PURCHASE_ROUTE_PARAMS,
);
export const setCardNickname = createAction<string>(ActionTypes.SET_CARD_NICKNAME);
export const setPromoCode = createAction<string>(ActionTypes.SET_PROMO_CODE);
export const setPurchaseType = createAction<string>(ActionTypes.SET_PURCHASE_TYPE);
/**
 * Sets the flag from its payload and answers no question, despite the name; the same holds for
 * `isLTOPurchase`.
 */
export const isOutOfCoinsPurchase = createAction<boolean>(ActionTypes.IS_OUT_OF_COINS_PURCHASE);
export const isLTOPurchase = createAction<boolean>(ActionTypes.IS_LTO_PURCHASE);
export const setFormUrl = createAction<string>(ActionTypes.SET_FORM_URL);
export const setPurchaseProfile = createAction<unknown[]>(ActionTypes.SET_PURCHASE_PROFILE);
/**
 * Changes only the fields it names: `{ promoCode: 'A' }` keeps the route. The merge is shallow, so
 * new `routeParams` replace the old object whole, and a key given as `undefined` overwrites too.
 */
export const setPrePurchaseData = createAction<Partial<PrePurchase>>(ActionTypes.SET_PRE_PURCHASE_DATA);
/**
 * Touches the card's type and last digits alone; the route, the promo code and the other fields
 * stay until `clearPrePurchaseStore`.
 */
export const clearSensitiveInfo = createAction(ActionTypes.CLEAR_SENSITIVE_INFO);
export const clearPrePurchaseStore = createAction(ActionTypes.CLEAR_PRE_PURCHASE_STORE);

/** The context of the next purchase. */
export const prePurchaseReducer = createReducer(noPurchase, (on) => {
  // The last case returns `noPurchase` itself, not a copy, so clearing twice gives the same
  // reference and subscribers see no second change.
  on.addCase(setPrePurchaseRoute, write('route'))
    .addCase(setPrePurchaseRouteParams, write('routeParams'))
    .addCase(setCardNickname, write('cardNickname'))
    .addCase(setPromoCode, write('promoCode'))
    .addCase(setPurchaseType, write('purchaseType'))
    .addCase(isOutOfCoinsPurchase, write('outOfCoinsPurchase'))
    .addCase(isLTOPurchase, write('ltoPurchase'))
    .addCase(setFormUrl, write('formUrl'))
    .addCase(setPurchaseProfile, write('purchaseProfile'))
    .addCase(setPrePurchaseData, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(clearSensitiveInfo, (state) => ({ ...state, creditCardType: '', lastDigits: '' }))
    .addCase(clearPrePurchaseStore, () => noPurchase);
});

export const initiatePurchase = createAction<boolean>(ActionTypes.INITIATE_PURCHASE);
export const assignTransactionUUID = createAction<string>(ActionTypes.ASSIGN_TRANSACTION_UUID);
export const assignUserUUID = createAction<string>(ActionTypes.ASSIGN_USER_UUID);
export const initializeSessionUUID = createAction<string>(ActionTypes.INITIALIZE_SESSION_UUID);
export const setActionTrigger = createAction<string>(ActionTypes.SET_ACTION_TRIGGER);

/** What purchase analytics need: ids, and what led the player to the shop. */
export const purchaseReducer = createReducer(
  { initiatePurchase: false, transaction_uuid: '', actionTrigger: '', session_uuid: '', user_uuid: '' },
  (on) => {
    // Each case writes one field, so an id outlasts a change of the trigger until the same action
    // assigns another.
    on.addCase(initiatePurchase, write('initiatePurchase'))
      .addCase(assignTransactionUUID, write('transaction_uuid'))
      .addCase(assignUserUUID, write('user_uuid'))
      .addCase(initializeSessionUUID, write('session_uuid'))
      .addCase(setActionTrigger, write('actionTrigger'));
  },
);

type ShopList = {
  /** The last lists. Kept on the device, where an older app may have left rows of another form. Nothing reads them. */
  coins: unknown[];
  vip: unknown[];
  /**
   * Stored as it comes. Only the initial value is known to be a boolean, so a reader has to check
   * the form first.
   */
  saleAvailable: unknown;
  lastUsedPromoCode: string | null;
  paymentProvider: string | null;
};

/**
 * Only a starting point: no action restores it, so a field keeps its last value until its own
 * action replaces it.
 */
const emptyShop: ShopList = {
  coins: [],
  vip: [],
  saleAvailable: false,
  lastUsedPromoCode: null,
  paymentProvider: null,
};

export const setShopListCoins = createAction<CoinPackage[]>(ActionTypes.SET_SHOP_LIST_COINS);
export const setShopListVip = createAction<VipPass[]>(ActionTypes.SET_SHOP_LIST_VIP);
export const setSaleAvailable = createAction<unknown>(ActionTypes.SET_SALE_AVAILABLE);
export const setUsedPromoCode = createAction<string | null>(ActionTypes.SET_USED_PROMO_CODE);
export const setPaymentProvider = createAction<string | null>(ActionTypes.SET_PAYMENT_PROVIDER);

export const shopListReducer = createReducer(emptyShop, (on) => {
  // A new list replaces the old one whole; rows are not merged.
  on.addCase(setShopListCoins, write('coins'))
    .addCase(setShopListVip, write('vip'))
    .addCase(setSaleAvailable, write('saleAvailable'))
    .addCase(setUsedPromoCode, write('lastUsedPromoCode'))
    .addCase(setPaymentProvider, write('paymentProvider'));
});

type CallbackIntent = {
  /** What to do after the sign-on page has answered: an `AUTH_TYPES` value such as "link". */
  auth: string;
  purchaseData: { purchaseType: string; sku: string; name: string } | null;
};

const noIntent: CallbackIntent = { auth: '', purchaseData: null };

export const setAuthCallbackIntent = createAction<string>(ActionTypes.SET_AUTH_CALLBACK_INTENT);
export const setAuthCallbackPurchaseData = createAction<CallbackIntent['purchaseData']>(
  ActionTypes.SET_AUTH_CALLBACK_PURCHASE_DATA,
);

export const callbackIntentReducer = createReducer(noIntent, (on) => {
  // The payload that stands for no intent resets the whole slice, so the purchase data cannot
  // outlive it. Any other payload keeps `purchaseData`, so intent and purchase may be set in
  // either order.
  on.addCase(setAuthCallbackIntent, (state, { payload }) =>
    payload === '' ? noIntent : { ...state, auth: payload },
  ).addCase(setAuthCallbackPurchaseData, write('purchaseData'));
});
