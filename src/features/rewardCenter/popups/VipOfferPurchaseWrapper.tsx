/*
 * Shows the shop's success view for a VIP pass that was paid with points, inside a full-screen
 * layer.
 */
import { FullScreenLayer } from '#/components/frames/FullScreenLayer';
import { TermsModal } from '#/components/frames/TermsModal';
import { refreshActiveConsumables } from '#/features/offers/public';
import { PurchaseSuccess, useSelectSuccessPurchaseAction } from '#/features/shop/public';
import { PurchaseTypes } from '#/shared/queryParams';
import { setVipRoomUnlocked } from '#/state/consumables';
import { store } from '#/state/store';

/** The shop's view of a new VIP pass, for one bought with points. */
export const VipOfferPurchaseWrapper = ({ closeModal }: { closeModal: () => void }) => {
  const { messageText, actionHandler } = useSelectSuccessPurchaseAction()(PurchaseTypes.CONSUMABLE);
  // Closing the frame does the unlocking that `purchaseReward` leaves out for editions other than
  // plix. `closeModal` comes last, as it clears the outcome and with it this view.
  const close = () => {
    void refreshActiveConsumables();
    store.dispatch(setVipRoomUnlocked(true));
    closeModal();
  };
  return (
    <FullScreenLayer isVisible backdropOpacity={0}>
      <TermsModal isVisible hideHeader zIndex={101} closeModal={close}>
        <PurchaseSuccess vipPurchase message={messageText} setPurchase={closeModal} actionHandler={actionHandler} />
      </TermsModal>
    </FullScreenLayer>
  );
};
