import { useEffect } from 'react';
import { watchPlayer } from '#/state/perPlayer';
import { refreshLobby } from './refreshLobby';
import { SuccessView } from './SuccessView';

type Props = {
  message?: string;
  vipPurchase: boolean;
  /** Called with false when the button is pressed, before `actionHandler`. */
  setPurchase: (isPurchased: boolean) => void;
  actionHandler: () => void;
};

/** The success view after a purchase. `PurchaseSucceeded` is the popup for items that were claimed without one. */
export const PurchaseSuccess = ({ message, vipPurchase, setPurchase, actionHandler }: Props) => {
  useEffect(() => {
    const isStillHere = watchPlayer();
    return () => {
      if (isStillHere()) refreshLobby();
    };
  }, []);

  const leave = () => {
    setPurchase(false);
    actionHandler();
  };
  return <SuccessView isVip={vipPurchase} message={message} onPress={leave} />;
};
