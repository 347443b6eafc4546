import { lockOutIfUnidentified } from '#/features/shop/purchase/lockOutIfUnidentified';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { PurchaseTypes, QueryParams } from '#/shared/queryParams';
import { setAuthCallbackPurchaseData, setPurchaseType } from '#/state/purchases';
import { store } from '#/state/store';

/** Remembers an offer that the shop was opened for, so that linking a card can take it up again. It buys nothing. */
export const keepOfferIntent = () => {
  const offer = queryParamProxy.findParam<{ sku: string; name: string } | undefined>(QueryParams.PARAM_OFFER_DETAIL);
  if (!queryParamProxy.findParam(QueryParams.PARAM_OFFER_ENABLE) || !offer || lockOutIfUnidentified()) return;
  const { sku, name } = offer;
  const purchaseType = PurchaseTypes.CURRENCY;
  store.dispatch(setPurchaseType(purchaseType));
  store.dispatch(setAuthCallbackPurchaseData({ purchaseType, sku, name }));
  queryParamProxy.setQueryParams({
    [QueryParams.PARAM_PURCHASE_SKU]: sku,
    [QueryParams.PARAM_PURCHASE_TYPE]: purchaseType,
    [QueryParams.PARAM_PURCHASE_NAME]: name,
  });
};
