import { useState } from 'react';
import { refreshActiveConsumables } from '#/features/offers/public';
import { isVipPurchase } from '#/features/shop/purchase/packageGenerator';
import { closePopup } from '#/services/navigation/closePopup';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { showVipAccessModal } from '#/state/consumables';
import { addNotif } from '#/state/notifications';
import { store } from '#/state/store';

export const successMessage = (isVip: boolean) =>
  getText(isVip ? 'ENJOY_EXCLUSIVE_COLLECTION_MESSAGE' : 'COINS_HAVE_BEEN_ADDED_MESSAGE');

/** For a player who has gone on before the pass came: no popup must interrupt them. */
export const tellOfPass = () =>
  store.dispatch(addNotif({ title: getText('ACCESS_GRANTED'), message: successMessage(true) }));

/** Keeps the VIP room from offering a pass to a player who has just got one. */
export const prepareVipRoom = () => {
  store.dispatch(showVipAccessModal(false));
  void refreshActiveConsumables();
};

/** The success view's message and button action. The action closes the popup that started the purchase. */
export const selectSuccessAction = (type: string | undefined, extra?: () => unknown, startedFrom?: string) => {
  const isVip = isVipPurchase(type);
  return {
    messageText: successMessage(isVip),
    actionHandler: () => {
      if (isVip) prepareVipRoom();
      if (startedFrom) closePopup(startedFrom);
      if (isVip) NavigationService.navigate(Routes.VIP);
      extra?.();
    },
  };
};

/** `selectSuccessAction` for a popup that shows the success view itself. */
export const useSelectSuccessPurchaseAction = () => {
  const [ownPopup] = useState(() => queryParamProxy.findParam<string | undefined>(QueryParams.PARAM_MODAL));
  return (type: string | undefined, extra?: () => unknown) => selectSuccessAction(type, extra, ownPopup);
};
