import { type ReactNode, useLayoutEffect } from 'react';
import { useAppSelector } from '#/state/store';
import { startConnection } from './purchase/storeListeners';
import { Purchase } from './result/Purchase';

/** Listens to the device's store while the lobby is mounted, and shows the purchase spinner and result over it. */
export const PurchaseProvider = ({ children }: { children: ReactNode }) => {
  const playerId = useAppSelector(({ playerInfo }) => String(playerInfo.playerId));
  // A layout effect, so that connecting starts before a child's effect fetches products.
  useLayoutEffect(startConnection, [playerId]);
  return (
    <>
      <Purchase />
      {children}
    </>
  );
};
