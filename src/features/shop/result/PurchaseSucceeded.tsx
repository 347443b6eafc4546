import { useState } from 'react';
import { gamesApi } from '#/features/games/public';
import { isVipPurchase } from '#/features/shop/purchase/packageGenerator';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { useWhenClosed } from '#/services/navigation/useWhenClosed';
import { watchScreen } from '#/services/navigation/watchScreen';
import { PURCHASE_TYPE } from '#/shared/constants';
import { Routes } from '#/shared/routes';
import { withinSeconds } from '#/shared/withinSeconds';
import { showVipAccessModal } from '#/state/consumables';
import { NavStateKeys, setNavState } from '#/state/interface';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { PurchaseDefaultHeader } from './PurchaseHeader';
import { refreshLobby } from './refreshLobby';
import { SuccessView } from './SuccessView';
import { prepareVipRoom, successMessage } from './successAction';

/** Who has gone on playing by then must not be taken out of their game. */
const PATIENCE_SECONDS = 10;

/**
 * The room opens only with fresh access flags, and not for a player who has gone on meanwhile. A failed request reports
 * itself.
 */
const openVipRoom = async (navigation: ModalProps['navigation']) => {
  const [isStillHere, isOnSameScreen] = [watchPlayer(), watchScreen()];
  prepareVipRoom();
  const { getGameRooms } = gamesApi.endpoints;
  const request = store.dispatch(getGameRooms.initiate(true, { forceRefetch: true, ...UNSUBSCRIBED }));
  const reply = await withinSeconds(PATIENCE_SECONDS, request);
  if (!reply?.isSuccess || !isStillHere() || !isOnSameScreen()) return;
  store.dispatch(setNavState(NavStateKeys.NO_HIDE));
  navigation.navigate(Routes.VIP);
};

/** The result popup for items claimed without the store, such as a free pass. */
export const PurchaseSucceeded: ModalComponent = ({ dismissModal, navigation }: ModalProps) => {
  const [type] = useState(() => store.getState().prePurchase.purchaseType);
  const isVip = isVipPurchase(type) || type === PURCHASE_TYPE.VIP_ROOM_ACCESS;
  useWhenClosed(Routes.PurchaseSucceeded, refreshLobby);

  const leave = () => {
    dismissModal();
    if (isVip) void openVipRoom(navigation);
    else store.dispatch(showVipAccessModal(true));
  };
  return <SuccessView isVip={isVip} message={successMessage(isVip)} onPress={leave} Header={PurchaseDefaultHeader} />;
};
