/*
 * Gathers the ways out of the VIP access popup, so that its components only decide which buttons
 * to show.
 */
import { useNotification } from '#/components/notices/useNotification';
import { DynamicAction, DynamicActionKey } from '#/services/navigation/dynamicAction';
import type { ModalProps } from '#/services/navigation/modalComponent';
import { openShop } from '#/services/navigation/openShop';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { ShopTypes } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';

/** The actions of the VIP access popup. Each closes the popup first. */
export const useVipAccess = ({ dismissModal, navigation }: ModalProps) => {
  const notices = useNotification();
  return {
    purchase() {
      dismissModal();
      void openShop({ trigger: 'vipAccessPopup', tab: ShopTypes.VIP });
    },
    redeem() {
      dismissModal();
      // `getActionCallback` only builds the handler, and the last pair of brackets runs it. The
      // notices go along for the action to use.
      void DynamicAction.getActionCallback(DynamicActionKey.GO_TO_REWARDS, navigation, notices)();
    },
    play() {
      dismissModal();
      queryParamProxy.navigate(navigation, Routes.VIP);
    },
  };
};
