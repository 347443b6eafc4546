/*
 * Fetches the detail of one offer and copies the player's active consumables into the store. The
 * fetch depends on the offer and the image base URL, and `useLatestReply` holds its reply and
 * loading state. A new redeem outcome asks for the detail again.
 */
import { useCallback, useEffect } from 'react';
import { usePostOfferDetailMutation } from '#/features/rewardCenter/api/rewardCenterApi';
import { useLatestReply } from '#/features/rewardCenter/useLatestReply';
import { useOnChange } from '#/features/rewardCenter/useOnChange';
import { useRewardsImageBaseURL } from '#/features/rewardCenter/useRewardCenterAssets';
import { useGetActiveConsumablesQuery } from '#/features/shop/public';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { SoundManager } from '#/services/audio/soundManager';
import { callServer } from '#/services/http/callServer';
import { setActiveConsumables } from '#/state/consumables';
import { store } from '#/state/store';
import { type PurchaseResponse, reportInBody } from './purchaseReward';

const report = reportInBody(FrontendErrorCodes.GET_REWARD_DETAILS_REQUEST_ERROR);

/** Loads an offer's detail, and again after each redeem. If that reload fails, the last detail stays. */
export const useOfferDetails = (offerId: string, purchaseResponse: PurchaseResponse | null) => {
  const rewardCenterBaseUrl = useRewardsImageBaseURL();
  const [postOfferDetail] = usePostOfferDetailMutation();
  // Memoised so that the function changes only when the offer, the base URL or the mutation
  // trigger does, and not at each render.
  const getRewardDetails = useCallback(() => {
    SoundManager.onClick();
    return callServer(report, () => postOfferDetail({ offerId, rewardCenterBaseUrl }).unwrap());
  }, [postOfferDetail, offerId, rewardCenterBaseUrl]);
  const { data, isLoading, reload } = useLatestReply(getRewardDetails);
  // Dismissing an outcome sets it to null, which is skipped here. A refusal reloads the detail
  // just as a success does.
  useOnChange(purchaseResponse, () => purchaseResponse && reload());

  const { data: passes } = useGetActiveConsumablesQuery();
  // The check for a blocked VIP pass reads the consumables from the store, not from this query.
  // While the query has no data, the store keeps what it holds.
  useEffect(() => {
    if (passes) store.dispatch(setActiveConsumables(passes));
  }, [passes]);

  return { offerDetails: data?.offerDetails, isLoading };
};
