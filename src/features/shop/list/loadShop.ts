/*
 * Requests the packages, copies what other screens need into the store, and returns the rest as
 * one object for the shop to draw. A failed request leaves the store untouched.
 */
import { getCurrencyPackages } from '#/features/shop/purchaseService';
import { selectPromoLink } from '#/state/pendingMessages';
import {
  isLTOPurchase,
  isOutOfCoinsPurchase,
  setPaymentProvider,
  setShopListCoins,
  setShopListVip,
  setUsedPromoCode,
} from '#/state/purchases';
import { store } from '#/state/store';
import { decidePromo } from './promoLink';

/** Fetches the shop's content with the pending promo link's code. Undefined if the request fails. */
export const loadShop = async () => {
  const { dispatch, getState } = store;
  const link = selectPromoLink(getState());
  const reply = await getCurrencyPackages(link?.code);
  if (!reply) return undefined;

  const { coins, vip_room_access: vip } = reply.PACKAGE_LIST;
  // The last used code must be read before setUsedPromoCode replaces it below. Otherwise
  // decidePromo would compare the link's code with itself and treat each code as a repeat.
  const { paymentProvider, lastUsedPromoCode } = getState().shopList;
  if (reply.PAYMENT_PROVIDER !== paymentProvider) dispatch(setPaymentProvider(reply.PAYMENT_PROVIDER));
  if (link?.code) dispatch(setUsedPromoCode(link.code));
  dispatch(setShopListCoins(coins.items));
  dispatch(setShopListVip(vip.items));
  dispatch(isOutOfCoinsPurchase(false));
  dispatch(isLTOPurchase(false));

  // Seconds left become a fixed end time: 90 gives now plus 90,000 ms. A missing or non-numeric
  // value counts as 0, so the end is now.
  return {
    coinItems: coins.items,
    vipItems: vip.items,
    isSaleOn: Boolean(coins.sale),
    coinSale: {
      backgroundImage: coins.sale_background_image,
      endDate: Date.now() + (Number(coins.time_left) || 0) * 1000,
    },
    promo: decidePromo(coins, link, lastUsedPromoCode),
  };
};

export type ShopContent = NonNullable<Awaited<ReturnType<typeof loadShop>>>;
