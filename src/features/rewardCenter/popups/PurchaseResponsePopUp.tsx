/*
 * Picks the view for the outcome of a redeem, either the shop's VIP view or a message box, and
 * gives both the same dismissal.
 */
import type { PurchaseResponse } from '#/features/rewardCenter/offer/purchaseReward';
import type { ScreenRecord } from '#/features/rewardCenter/screen/useRewardCenter';
import { SoundManager } from '#/services/audio/soundManager';
import { PURCHASE_RESPONSE } from '#/shared/constants';
import { MessagePanel } from './MessagePanel';
import { responseWords } from './responseWords';
import { VipOfferPurchaseWrapper } from './VipOfferPurchaseWrapper';

type Props = ScreenRecord & { purchaseResponse: PurchaseResponse };

/** The outcome of a redeem, whether or not its offer is still open. */
export const PurchaseResponsePopUp = ({ purchaseResponse, setPurchaseResponse, rewardCenterAssets }: Props) => {
  // Clearing the outcome removes this popup's reason to show and also frees the price button,
  // which stays grey while an outcome is set.
  const onDismissPurchaseResponse = () => {
    SoundManager.onClick();
    setPurchaseResponse(null);
  };
  // Has to come first: a VIP purchase also has the success status and would otherwise get the
  // plain message.
  if (purchaseResponse.isVipPurchase) return <VipOfferPurchaseWrapper closeModal={onDismissPurchaseResponse} />;

  const isSuccess = purchaseResponse.status === PURCHASE_RESPONSE.SUCCESS;
  return (
    <MessagePanel
      {...responseWords(purchaseResponse)}
      icon={isSuccess ? rewardCenterAssets.REWARD_CENTER_PURCHASE_SUCCESS : undefined}
      onPress={onDismissPurchaseResponse}
    />
  );
};
