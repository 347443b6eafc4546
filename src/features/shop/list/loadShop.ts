import { type CurrencyPackagesResponse, getCurrencyPackages } from '#/features/shop/purchaseService';
import { formatAmount } from '#/shared/numberFormat';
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
import { passDuration } from './passDuration';
import { decidePromo } from './promoLink';

type Groups = CurrencyPackagesResponse['PACKAGE_LIST'];

const toCoinRows = ({ items, promo_percentage, sale_percentage }: Groups['coins']) =>
  items.map((item) => ({
    ...item,
    AMOUNT: formatAmount(item.AMOUNT),
    ALT_AMOUNT: formatAmount(item.ALT_AMOUNT),
    ORIGINAL_AMOUNT: formatAmount(item.ORIGINAL_AMOUNT),
    BONUS_LOYALTY_AMOUNT: formatAmount(item.BONUS_LOYALTY_AMOUNT),
    PROMO_BOOSTED_VALUE: formatAmount(item.PROMO_BOOSTED_VALUE),
    AMOUNT_INCLUDING_SALE_AND_PROMO: formatAmount(item.AMOUNT_INCLUDING_SALE_AND_PROMO),
    PROMO_BOOST_PERCENTAGE: formatAmount(promo_percentage),
    SALE_PERCENTAGE: formatAmount(sale_percentage),
  }));

const toPasses = ({ items }: Groups['vip_room_access']) =>
  items.map((item) => ({ ...item, duration_friendly_full: passDuration(Number(item.duration_in_seconds)) }));

/** Fetches the shop's content with the pending promo link's code. Undefined if the request fails. */
export const loadShop = async () => {
  const { dispatch, getState } = store;
  const link = selectPromoLink(getState());
  const reply = await getCurrencyPackages(link?.code);
  if (!reply) return undefined;

  const { coins, vip_room_access: vip } = reply.PACKAGE_LIST;
  const { paymentProvider, lastUsedPromoCode } = getState().shopList;
  const [coinItems, vipItems] = [toCoinRows(coins), toPasses(vip)];
  if (reply.PAYMENT_PROVIDER !== paymentProvider) dispatch(setPaymentProvider(reply.PAYMENT_PROVIDER));
  if (link?.code) dispatch(setUsedPromoCode(link.code));
  dispatch(setShopListCoins(coinItems));
  dispatch(setShopListVip(vipItems));
  dispatch(isOutOfCoinsPurchase(false));
  dispatch(isLTOPurchase(false));

  return {
    coinItems,
    vipItems,
    isSaleOn: Boolean(coins.sale),
    coinSale: {
      backgroundImage: coins.sale_background_image,
      endDate: Date.now() + (Number(coins.time_left) || 0) * 1000,
    },
    promo: decidePromo(coins, link, lastUsedPromoCode),
  };
};

export type ShopContent = NonNullable<Awaited<ReturnType<typeof loadShop>>>;
export type CoinRowItem = ShopContent['coinItems'][number];
export type PassItem = ShopContent['vipItems'][number];
