import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { QueryParams, ShopTypes } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { store } from '#/state/store';
import { openPopupAndWait } from './openPopup';

type Options = {
  /** What led the player to the shop, for analytics. Without it the previous trigger is kept. */
  trigger?: string;
  tab?: (typeof ShopTypes)[keyof typeof ShopTypes];
};

/** Opens the shop and sends the analytics event. Resolves when the shop has closed. */
export const openShop = ({ trigger, tab }: Options) => {
  if (trigger) MetricsFacade.setActionTrigger(trigger);
  const closing = openPopupAndWait(Routes.Shop, tab && { [QueryParams.PARAM_SHOP_TYPE]: tab });
  MetricsFacade.sendEvent(EVENT_TYPES.STORE_OPENED, {
    balance_before: String(store.getState().coin.value),
    type: tab === ShopTypes.VIP ? 'vip' : 'regular',
    trigger: MetricsFacade.getActionTrigger() || '',
  });
  return closing;
};
