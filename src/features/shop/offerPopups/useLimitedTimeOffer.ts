import { useEffect, useRef } from 'react';
import { packageGenerator } from '#/features/shop/purchase/packageGenerator';
import { purchaseActionTriggers } from '#/features/shop/purchase/purchaseActionTriggers';
import { checkBillingProfile } from '#/features/shop/purchaseService';
import { closePopup } from '#/services/navigation/closePopup';
import { isEmpty } from '#/shared/objects';
import { PurchaseTypes } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { clearLTOOffer } from '#/state/consumables';
import { isLTOPurchase } from '#/state/purchases';
import { store, useAppSelector } from '#/state/store';
import { useOfferPurchase } from './useOfferPurchase';

/** The expiry timer skips an offer that is being bought, so one that expired meanwhile is cleared here. */
const endPurchase = (offer = store.getState().consumables.ltoOffer) => {
  store.dispatch(isLTOPurchase(false));
  if (Date.now() >= Number(offer?.OFFER_END_TIME)) store.dispatch(clearLTOOffer());
};

const onFinishHandler = () => {
  store.dispatch(isLTOPurchase(false));
  store.dispatch(clearLTOOffer());
  closePopup(Routes.LimitedTimeOffer);
};

export const useLimitedTimeOffer = () => {
  const ltoOffer = useAppSelector(({ consumables }) => consumables.ltoOffer);
  const offer = ltoOffer && !isEmpty(ltoOffer) ? ltoOffer : undefined;
  const { purchaseInProgress, buy } = useOfferPurchase(
    packageGenerator({ ltoPurchase: true, ltoOffer, purchaseType: PurchaseTypes.CURRENCY }),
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
