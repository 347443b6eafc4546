/*
 * Runs an open offer: loads its detail, works out when the price button is blocked, and carries
 * out the step that a press leads to. A press passes its gates in a fixed order: a loaded detail,
 * a confirmation of the player if `otpExpired` is set, then the purchase rule. Only the redeem
 * step reaches `purchaseReward`. The outcome goes to the screen through `setPurchaseResponse` and
 * returns as `purchaseResponse`, which reloads the detail and blocks the button until it is
 * cleared.
 */
import { useState } from 'react';
import { errorNotice } from '#/components/notices/errorNotice';
import { useNotification } from '#/components/notices/useNotification';
import type { RewardCenterOffer } from '#/features/rewardCenter/api/types';
import { confirmPlayer } from '#/features/rewardCenter/screen/confirmPlayer';
import type { ScreenRecord } from '#/features/rewardCenter/screen/useRewardCenter';
import { SoundManager } from '#/services/audio/soundManager';
import { openPopup } from '#/services/navigation/openPopup';
import { KYC_STATUS, PURCHASE_TYPE, UpgradeTypes } from '#/shared/constants';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { useIsMounted } from '#/shared/useIsMounted';
import { useIsRunning } from '#/state/oneAtATime';
import { setPurchaseType } from '#/state/purchases';
import { store, useAppSelector } from '#/state/store';
import { purchaseReward } from './purchaseReward';
import { decidePurchase } from './purchaseRules';
import { useOfferDetails } from './useOfferDetails';

export type OfferProps = ScreenRecord & { offer: RewardCenterOffer };

const { PARAM_NAVIGATE_TO, PARAM_UPGRADE_TYPE } = QueryParams;

/**
 * After a failed check the player is sent to the lockout, without a way back or an upgrade type.
 * Otherwise the upgrade flow opens and is told to lead back to the reward center.
 */
const onKycCheck = () => {
  SoundManager.onClick();
  const hasFailedBefore = store.getState().playerInfo.KYCResult === KYC_STATUS.FAILED;
  openPopup(hasFailedBefore ? Routes.KYCLockout : Routes.UpgradeAccountFlow, {
    [PARAM_NAVIGATE_TO]: hasFailedBefore ? undefined : Routes.RewardCenter,
    [PARAM_UPGRADE_TYPE]: hasFailedBefore ? undefined : UpgradeTypes.COMBINED,
  });
};

/** An offer's detail and what its price button does. */
export const useRewardCenterOfferDetails = ({ offer: { offerId }, purchaseResponse, ...screen }: OfferProps) => {
  const { offerDetails, isLoading } = useOfferDetails(offerId, purchaseResponse);
  const isOpen = useIsMounted();
  const [isKycAsked, setIsKycAsked] = useState(false);
  const playerInfo = useAppSelector((state) => state.playerInfo);
  const hasOpenVip = useAppSelector(({ consumables }) => consumables.unlimitedVipAccess);
  // Stops a second VIP pass while unlimited access is held; offers of another type are not
  // affected.
  const isVipBlocked = hasOpenVip && offerDetails?.rewardtype === PURCHASE_TYPE.VIP_ROOM_ACCESS;
  const isRedeeming = useIsRunning(purchaseReward);
  const isConfirming = useIsRunning(confirmPlayer);
  const { addNotification } = useNotification();

  const confirmForPurchase = async () => {
    const outcome = await screen.confirmPlayer();
    // The offer may have been closed while the confirmation ran. Then no notice is shown and,
    // above all, no redeem starts.
    if (!isOpen()) return false;
    // Without a notice the press would appear to do nothing.
    if (outcome === 'notSent') addNotification(errorNotice());
    return outcome === 'confirmed';
  };

  const handlePurchase = async () => {
    if (!offerDetails) return;
    if (screen.otpExpired && !(await confirmForPurchase())) return;
    // Read from the store again because `playerInfo` belongs to the render in which the press
    // happened, and the confirmation above may have changed the player since.
    const decision = decidePurchase(offerDetails, store.getState().playerInfo);
    if (decision.step === 'linkCard') {
      openPopup(Routes.LinkAccountForm);
      return;
    }
    SoundManager.onClick();
    // Only asks for the prompt. Whether it shows is decided again at each render, from the current
    // player.
    if (decision.step === 'checkIdentity') {
      setIsKycAsked(true);
      return;
    }
    store.dispatch(setPurchaseType(decision.purchaseType));
    // Takes the id of the first property: with ids 2 and 5 it sends 2. If there are no properties,
    // or the first id is falsy, the offer's own id goes instead.
    const propertyId = Object.values(offerDetails.properties ?? {})[0]?.property_id || offerId;
    await purchaseReward({ rid: offerId, propertyId, offerDetails }, screen.setPurchaseResponse);
  };

  // The button is grey for a blocked VIP pass, a running redeem or confirmation, and an outcome
  // not yet dismissed. Of these only the blocked pass makes a press on the grey button do
  // something.
  return {
    offerDetails,
    isLoading,
    isPurchaseButtonDisabled: isVipBlocked || isRedeeming || isConfirming || purchaseResponse !== null,
    handlePurchase: () => void handlePurchase(),
    onDisabledButtonClick() {
      if (isVipBlocked) openPopup(Routes.VipAccessFlow);
    },
    // The prompt closes by itself once the player is verified.
    showKycPopUp: isKycAsked && offerDetails && decidePurchase(offerDetails, playerInfo).step === 'checkIdentity',
    onKycCheck,
    hideKycPopUp() {
      SoundManager.onClick();
      setIsKycAsked(false);
    },
  };
};

export type OfferRecord = ReturnType<typeof useRewardCenterOfferDetails>;
