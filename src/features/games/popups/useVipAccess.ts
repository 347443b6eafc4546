import { useNotification } from '../../../components/notices/useNotification';
import { EVENT_TYPES } from '../../../services/analytics/eventTypes';
import { MetricsFacade } from '../../../services/analytics/metricsFacade';
import { DynamicAction, DynamicActionKey } from '../../../services/navigation/dynamicAction';
import type { ModalProps } from '../../../services/navigation/modalComponent';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { QueryParams, ShopTypes } from '../../../shared/queryParams';
import { Routes } from '../../../shared/routes';
import { store } from '../../../state/store';

const { PARAM_MODAL, PARAM_SHOP_TYPE, PARAM_NAVIGATE_TO } = QueryParams;

/** The ways into the VIP room. Each closes the popup first. */
export const useVipAccess = ({ dismissModal, navigation }: ModalProps) => {
  const notices = useNotification();
  return {
    purchase() {
      MetricsFacade.setActionTrigger('vipAccessPopup');
      dismissModal();
      queryParamProxy.setQueryParams({ [PARAM_MODAL]: Routes.Shop, [PARAM_SHOP_TYPE]: ShopTypes.VIP });
      MetricsFacade.sendEvent(EVENT_TYPES.STORE_OPENED, {
        balance_before: String(store.getState().coin.value),
        type: 'vip',
        trigger: MetricsFacade.getActionTrigger() || '',
      });
    },
    redeem() {
      dismissModal();
      void DynamicAction.getActionCallback(DynamicActionKey.GO_TO_REWARDS, navigation, notices)();
    },
    play() {
      dismissModal();
      queryParamProxy.navigate(navigation, Routes.VIP);
      queryParamProxy.setQueryParams({ [PARAM_NAVIGATE_TO]: undefined });
    },
  };
};
