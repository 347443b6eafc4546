import { type ReactNode, useLayoutEffect } from 'react';
import { useAppSelector } from '../../state/store';
import { startConnection } from './purchase/storeListeners';
import { Purchase } from './result/Purchase';

/** Listens to the device's store while the lobby stands, and shows a purchase's spinner and result over it. */
export const PurchaseProvider = ({ children }: { children: ReactNode }) => {
  const playerId = useAppSelector(({ playerInfo }) => String(playerInfo.playerId));
  // A layout effect, so the connection is on its way before a child's effect asks for products.
  useLayoutEffect(startConnection, [playerId]);
  return (
    <>
      <Purchase />
      {children}
    </>
  );
};
