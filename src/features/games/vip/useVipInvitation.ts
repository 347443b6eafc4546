/*
 * Looks at the store once when the room mounts and, if access is lacking, again 800 ms later
 * before opening the popup, unless the player has left by then.
 */
import { useEffect } from 'react';
import { openPopup } from '#/services/navigation/openPopup';
import { Routes } from '#/shared/routes';
import { vipPassEnd } from '#/state/consumables';
import { store } from '#/state/store';

const WAIT_MS = 800;

const needsAccess = () => {
  const { consumables } = store.getState();
  const hasPass = (vipPassEnd(consumables) ?? 0) > Date.now();
  return !hasPass && consumables.showVipAccessModal && !consumables.isVipRoomUnlocked;
};

/** Opens the VIP access popup shortly after a player without access has entered the room. */
export const useVipInvitation = () => {
  useEffect(() => {
    if (!needsAccess()) return undefined;
    const timer = setTimeout(() => {
      // A pass or an unlock may have arrived during the wait.
      if (needsAccess()) openPopup(Routes.VipAccessFlow);
    }, WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
};
