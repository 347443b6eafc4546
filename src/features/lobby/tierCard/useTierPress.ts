/*
 * Decides what a press on the loyalty card does. A press either acts at once, toggling the
 * tooltip, closing the side menu and opening any popup, or waits for a quiet period and then runs
 * handleClick alone. Player data is read from the store at the moment it is needed, so delayed
 * presses and the tooltip's button act on the current state.
 */
import { useEffect, useRef, useState } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { type TooltipDetails, type TooltipType, TooltipTypes } from '#/components/tooltip/types';
import { closeSideMenu } from '#/features/lobby/closeSideMenu';
import type { ChangeTooltipType } from '#/features/lobby/topBar/useTooltipType';
import { rewardCenterEntryMiddleware } from '#/features/rewardCenter/public';
import { hasFeature } from '#/services/featureFlags/hasFeature';
import { NavigationService } from '#/services/navigation/navigationService';
import { openPopup } from '#/services/navigation/openPopup';
import { openShop } from '#/services/navigation/openShop';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { watchScreen } from '#/services/navigation/watchScreen';
import { BOOLEANS, casinoIdStatus } from '#/shared/constants';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { QueryParams, ShopTypes } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { shouldShowTooltip, tooltipDetails } from '#/state/featureRecords';
import { store } from '#/state/store';
import { tierTooltipWords } from './tierTooltipWords';

const { PARAM_SHOP_TYPE } = QueryParams;

/** Debounce time for opening the reward centre. */
const QUIET_MS = 1500;

/**
 * isLinked and isUnlinked are both false while the store holds neither YES nor NO, so such a
 * player is not sent to link a card.
 */
const member = () => {
  const { playerInfo, consumables } = store.getState();
  return {
    isLinked: playerInfo.isAccountLinked === BOOLEANS.YES,
    isUnlinked: playerInfo.isAccountLinked === BOOLEANS.NO,
    status: playerInfo.casinoIdStatus,
    memberLevel: playerInfo.memberLevel,
    hasVipPass: Boolean(consumables.active.vip_room_access),
  };
};

const buyCoins = () => void openShop({ trigger: 'topBar', tab: ShopTypes.COINS });

/** The tooltip's button. */
const tooltipClickHandler = () => {
  const { isLinked, status } = member();
  if (!isLinked) return;
  if (status === casinoIdStatus.PHYSICALLY_VERIFIED) buyCoins();
  else queryParamProxy.navigate(NavigationService, Routes.VIP);
};

export type TierTooltips = { tooltipType: TooltipType | null; changeTooltipType: ChangeTooltipType };

/**
 * The loyalty card's press handler. Depending on the player, it leads to linking a card, a VIP pass or the card's
 * benefits.
 */
export const useTierPress = ({ tooltipType, changeTooltipType }: TierTooltips, hasPicture: boolean) => {
  const notificationContext = useNotification();
  // Read once per mount; a later change of the flag has no effect until the card mounts again.
  const [hasTooltip] = useState(() => hasFeature(FeatureFlagKeys.FE_TIER_INFO_TOOLTIP));
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a waiting press when the card unmounts.
  useEffect(() => () => clearTimeout(waiting.current), []);

  const handleClick = () => {
    const { isUnlinked, status, hasVipPass } = member();
    // With the tooltip on, a physically verified member matches no branch here, because the
    // tooltip's button does the work.
    if (isUnlinked) openPopup(Routes.LinkAccount);
    else if (status === casinoIdStatus.DIGITALLY_VERIFIED && !hasVipPass)
      openPopup(Routes.Shop, { [PARAM_SHOP_TYPE]: ShopTypes.VIP });
    else if (!hasTooltip)
      void rewardCenterEntryMiddleware({ navigation: NavigationService, notificationContext, openProfile: true });
  };

  const toggleTooltip = () => {
    const isOpen = tooltipType === TooltipTypes.TIER;
    changeTooltipType(isOpen ? null : TooltipTypes.TIER);
    // Players who are not linked get no record, though the tooltip type has already changed.
    if (isOpen || !member().isLinked) return;
    const record: TooltipDetails = {
      ...tierTooltipWords(member()),
      popUpType: TooltipTypes.TIER,
      tooltipClickHandler,
      changeTooltipType: () => changeTooltipType(null),
    };
    // The details go in before the flag, so that turning it on does not show an earlier record.
    store.dispatch(tooltipDetails(record));
    store.dispatch(shouldShowTooltip(true));
  };

  return () => {
    if (!hasPicture || (member().isLinked && !hasTooltip)) {
      // Each press restarts the wait: presses at 0 and 1000 ms lead to one action, at 2500 ms.
      clearTimeout(waiting.current);
      // Taken at the time of the press, to be compared when the timer fires.
      const isOnSameScreen = watchScreen();
      waiting.current = setTimeout(() => isOnSameScreen() && handleClick(), QUIET_MS);
      return;
    }
    toggleTooltip();
    closeSideMenu();
    handleClick();
  };
};
