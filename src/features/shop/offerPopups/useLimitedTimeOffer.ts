import { useEffect, useRef } from 'react';
import { purchaseActionTriggers } from '#/features/shop/purchase/purchaseActionTriggers';
import { checkBillingProfile } from '#/features/shop/purchaseService';
import { closePopup } from '#/services/navigation/closePopup';
import { Routes } from '#/shared/routes';
import { clearLTOOffer } from '#/state/consumables';
import { isLTOPurchase } from '#/state/purchases';
import { store, useAppSelector } from '#/state/store';
import { standingOffer } from './standingOffer';
import { useOfferPurchase } from './useOfferPurchase';

/** The expiry timer skips an offer that is being bought, so one that expired meanwhile is cleared here. */
const endPurchase = (offer = store.getState().consumables.ltoOffer) => {
  store.dispatch(isLTOPurchase(false));
  if (Date.now() >= Number(offer?.endsAt)) store.dispatch(clearLTOOffer());
};

const onFinishHandler = () => {
  store.dispatch(isLTOPurchase(false));
  store.dispatch(clearLTOOffer());
  closePopup(Routes.LimitedTimeOffer);
};

export const useLimitedTimeOffer = () => {
  const offer = standingOffer(useAppSelector(({ consumables }) => consumables.ltoOffer));
  const { purchaseInProgress, buy } = useOfferPurchase(
    offer,
    purchaseActionTriggers.LIMITED_TIME_OFFER_BUY_BUTTON,
    onFinishHandler,
  );

  useEffect(() => {
    void checkBillingProfile();
    return () => endPurchase();
  }, []);

  useEffect(() => {
    if (!purchaseInProgress) endPurchase(offer);
  }, [purchaseInProgress, offer]);

  // After a reload the popup opens before its offer has arrived: only an offer that goes away closes it.
  const hadOffer = useRef(false);
  useEffect(() => {
    if (hadOffer.current && !offer) closePopup(Routes.LimitedTimeOffer);
    hadOffer.current = offer !== undefined;
  }, [offer]);

  return {
    offer,
    buy: () => {
      if (buy()) store.dispatch(isLTOPurchase(true));
    },
  };
};
