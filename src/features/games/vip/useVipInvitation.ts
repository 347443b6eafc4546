import { useEffect } from 'react';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { QueryParams } from '../../../shared/queryParams';
import { Routes } from '../../../shared/routes';
import { vipPassEnd } from '../../../state/consumables';
import { store } from '../../../state/store';

const WAIT_MS = 800;

const needsAccess = () => {
  const { consumables } = store.getState();
  const hasPass = (vipPassEnd(consumables) ?? 0) > Date.now();
  return !hasPass && consumables.showVipAccessModal && !consumables.isVipRoomUnlocked;
};

/** Tells a player who may not enter how to get in, a moment after they have come. */
export const useVipInvitation = () => {
  useEffect(() => {
    if (!needsAccess()) return undefined;
    const timer = setTimeout(() => {
      if (needsAccess()) queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: Routes.VipAccessFlow });
    }, WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
};
