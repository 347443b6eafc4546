/*
 * Gathers the state of the reward centre screen into one record that its children receive as
 * props. The catalogue and profile come from useRewardCenterData, while the chosen category, the
 * selected offer and the purchase outcome are kept here. Choosing a category filters the offers
 * and switches the row from categories to offers. A purchase outcome or a changed account link
 * loads the data again.
 */
import { useEffect, useState } from 'react';
import { useFilterData } from '#/components/lists/useFilterData';
import { useNotification } from '#/components/notices/useNotification';
import type { RewardCenterCategory, RewardCenterOffer, RewardProfile } from '#/features/rewardCenter/api/types';
import type { PurchaseResponse } from '#/features/rewardCenter/offer/purchaseReward';
import { responseWords } from '#/features/rewardCenter/popups/responseWords';
import { useOnChange } from '#/features/rewardCenter/useOnChange';
import { useRewardCenterAssets, useRewardsImageBaseURL } from '#/features/rewardCenter/useRewardCenterAssets';
import { AppInterface } from '#/features/start/public';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { useNavState } from '#/services/navigation/useNavState';
import { BOOLEANS } from '#/shared/constants';
import { FILTER_TYPES } from '#/shared/FilterHelpers';
import { QueryParams } from '#/shared/queryParams';
import { useIsMounted } from '#/shared/useIsMounted';
import { setRewardCenterNotification } from '#/state/featureRecords';
import { store, useAppSelector } from '#/state/store';
import { useRewardCenterData } from './useRewardCenterData';
import { useShowProfile } from './useShowProfile';

/**
 * These constants keep one identity across renders, so code that watches for changes, such as the
 * list's scroll reset, sees none while there is no data.
 */
const NO_PROFILE: Partial<RewardProfile> = {};
const NO_CATEGORIES: RewardCenterCategory[] = [];

// A failure has been reported by then.
const refreshCampaigns = () => void AppInterface.updateAppEvents().catch(() => {});

/** The screen's data and UI state. */
export const useRewardCenter = () => {
  useNavState();
  // Runs once: it clears the modal parameter on entry, and the reward centre notification on
  // leaving.
  useEffect(() => {
    queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: undefined });
    return () => void store.dispatch(setRewardCenterNotification(null));
  }, []);

  const [showProfile, setShowProfile] = useShowProfile();
  const [category, setCategory] = useState<RewardCenterCategory | null>(null);
  const [selectedOffer, setSelectedOffer] = useState<RewardCenterOffer | null>(null);
  const [purchaseResponse, setResponse] = useState<PurchaseResponse | null>(null);
  // The argument tells the data hook that an outcome is on show, which keeps a failed load from
  // sending the player home.
  const { data, isLoading, reload, confirm } = useRewardCenterData(purchaseResponse !== null);
  // Offers are filtered by the category's name, though the menu marks the chosen one by its id.
  const { filteredValue } = useFilterData(data?.offers, category?.categoryName, FILTER_TYPES.REWARD_CENTER_FILTER);

  const isAccountLinked = useAppSelector(({ playerInfo }) => playerInfo.isAccountLinked);
  useOnChange(isAccountLinked, () => {
    reload();
    if (isAccountLinked === BOOLEANS.YES) setShowProfile(true);
  });

  const isMounted = useIsMounted();
  const { addNotification } = useNotification();
  // Also takes null, to dismiss the outcome: on a mounted screen that reloads the data just as a
  // new outcome does. After the screen is gone, null calls for no notification.
  const setPurchaseResponse = (response: PurchaseResponse | null) => {
    refreshCampaigns();
    if (isMounted()) {
      setResponse(response);
      reload();
    } else if (response) {
      // The player has left the screen, and must still be told the outcome.
      addNotification(responseWords(response));
    }
  };

  return {
    rewardCenterAssets: useRewardCenterAssets(),
    RewardsImageBaseURL: useRewardsImageBaseURL(),
    profile: data?.profile ?? NO_PROFILE,
    categories: data?.categories ?? NO_CATEGORIES,
    /** Of the chosen category. */
    offers: filteredValue,
    otpExpired: data?.otpExpired === true,
    confirmPlayer: confirm,
    isInitRewardsLoading: isLoading,
    showProfile,
    setShowProfile,
    showCategories: category === null,
    categorySelected: category?.categoryId ?? null,
    selectCategory: setCategory,
    clearFilterData: () => setCategory(null),
    selectedOffer,
    setSelectedOffer,
    // Campaigns are refreshed on closing an offer as well, whether or not anything was bought.
    closeOffer() {
      setSelectedOffer(null);
      refreshCampaigns();
    },
    purchaseResponse,
    setPurchaseResponse,
  };
};

/** The props of the screen's children, which render only after the assets have loaded. */
export type ScreenRecord = ReturnType<typeof useRewardCenter> & {
  /**
   * Narrows the assets to non-null; RewardCenter makes this true by checking them before it
   * renders the children.
   */
  rewardCenterAssets: NonNullable<ReturnType<typeof useRewardCenterAssets>>;
};
