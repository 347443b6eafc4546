/*
 * Derives the profile panel's tab state, tab buttons, balances and handlers from the screen's
 * record and the app's properties. The tab on show is the one the player chose, or else the first
 * that the profile's flags allow. Visibility belongs to the screen: the handlers here hide the
 * panel through setShowProfile. Joined with the screen's record, the returned object makes up the
 * TabProps that the tabs receive.
 */
import { useState } from 'react';
import type { OfferHistoryItem } from '#/features/rewardCenter/api/types';
import type { ScreenRecord } from '#/features/rewardCenter/screen/useRewardCenter';
import { SoundManager } from '#/services/audio/soundManager';
import { openPopup } from '#/services/navigation/openPopup';
import { QueryParams } from '#/shared/queryParams';
import { REWARD_CENTER_TABS, type RewardCenterTab } from '#/shared/rewardCenterConstants';
import { type RouteName, Routes } from '#/shared/routes';
import { useIsMounted } from '#/shared/useIsMounted';
import { useAppSelector } from '#/state/store';

const { PROFILE, HISTORY, HISTORY_DETAIL, LOYALTY_POINTS } = REWARD_CENTER_TABS;
const { PARAM_RC_PROFILE_LINK_BENEFITS } = QueryParams;

/** Longer than the panel takes to slide out, so that it leaves with its content unchanged. */
const TAB_RESET_MS = 800;

/**
 * The order of the checks is the order of preference: with the history and loyalty flags set but
 * not the profile flag, the result is HISTORY. Null means that no flag is set.
 */
const firstTab = (profile: ScreenRecord['profile']) => {
  if (profile.displayRewardProfileScreen) return PROFILE;
  if (profile.displayRewardHistoryScreen) return HISTORY;
  return profile.displayRewardLoyaltyScreen ? LOYALTY_POINTS : null;
};

/** The profile panel's active tab and button handlers. */
export const useRewardCenterProfile = ({ profile, setShowProfile, rewardCenterAssets: assets }: ScreenRecord) => {
  // Null stands for no choice yet, so the active tab follows the profile's flags, even when a
  // reload changes them.
  const [chosenTab, setChosenTab] = useState<RewardCenterTab | null>(null);
  const [activeHistoryItem, setHistoryItem] = useState<OfferHistoryItem | null>(null);
  const { enableOrderCard, showLinkLoyaltyCardSetting, textsFile } = useAppSelector(
    ({ properties }) => properties.data,
  );
  const isMounted = useIsMounted();

  const setActiveTab = (tab: RewardCenterTab | null) => {
    SoundManager.onClick();
    setChosenTab(tab);
  };
  // Returns a handler, so calling it while the object below is built opens nothing yet.
  const leaveFor = (routeName: RouteName) => () => {
    setShowProfile(false);
    openPopup(routeName);
  };
  // Falsy without a linked casino id, even if the profile carries balances.
  const balances = profile.linkedCasinoId && profile.playerProfileInfo?.balances;

  return {
    activeTab: chosenTab ?? firstTab(profile),
    setActiveTab,
    profileTabs: [
      {
        key: PROFILE,
        label: 'My profile',
        image: assets.REWARD_CENTER_MENU_TABS_MY_PROFILE,
        litImage: assets.REWARD_CENTER_MENU_TABS_MY_PROFILE_SELECTED,
        show: profile.displayRewardProfileScreen && showLinkLoyaltyCardSetting,
      },
      {
        key: HISTORY,
        label: 'My history',
        image: assets.REWARD_CENTER_MENU_TABS_MY_HISTORY,
        litImage: assets.REWARD_CENTER_MENU_TABS_MY_HISTORY_SELECTED,
        show: profile.displayRewardHistoryScreen,
      },
      {
        key: LOYALTY_POINTS,
        label: 'Loyalty points',
        image: assets.REWARD_CENTER_MENU_TABS_LOYALTY_POINTS,
        litImage: assets.REWARD_CENTER_MENU_TABS_LOYALTY_POINTS_SELECTED,
        show: profile.displayRewardLoyaltyScreen && profile.loyaltyExpiryDate,
      },
    ],
    copys: textsFile,
    enableOrderCard: profile.enableOrderCard ?? enableOrderCard,
    /** Only for a linked card. */
    profileBalances: balances ? Object.values(balances) : undefined,
    activeHistoryItem,
    // The detail tab has no button in profileTabs; choosing an item leads there, and the item is
    // stored along with the switch so that the tab finds it.
    setActiveHistoryItem(item: OfferHistoryItem) {
      setHistoryItem(item);
      setActiveTab(HISTORY_DETAIL);
    },
    handleLinkAccountForm: leaveFor(Routes.LinkAccountForm),
    handleRegisterRewardCard: leaveFor(Routes.RegisterRewardCard),
    // Unlike the handlers made by leaveFor, this one leaves the panel showing beneath the popup.
    handleCheckBenefits: () => openPopup(Routes.LinkAccount, { [PARAM_RC_PROFILE_LINK_BENEFITS]: true }),
    close() {
      setShowProfile(false);
      setTimeout(() => isMounted() && setActiveTab(null), TAB_RESET_MS);
    },
  };
};

/** The props of every tab. */
export type TabProps = ScreenRecord & ReturnType<typeof useRewardCenterProfile>;
