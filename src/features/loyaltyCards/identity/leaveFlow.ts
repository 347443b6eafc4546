/*
 * Holds the ways out of the upgrade popup: dismissal, lock-out, login at the club and successful
 * finish. Most of them first ask whether the popup is still open, because they run after a
 * server's answer and the player may have left by then. Follow-up steps that should wait share one
 * timer per player, so a newly planned step replaces the pending one.
 */
import type { useNotification } from '#/components/notices/useNotification';
import { hasSignOn, startLinking } from '#/features/loyaltyCards/startLinking';
import { rewardCenterEntryMiddleware } from '#/features/rewardCenter/public';
import { closePopup } from '#/services/navigation/closePopup';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { NavigationService } from '#/services/navigation/navigationService';
import { openPopup } from '#/services/navigation/openPopup';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { perPlayer } from '#/state/perPlayer';
import { initiatePurchase } from '#/state/purchases';
import { store } from '#/state/store';

const CLUB_LOGIN_AFTER_MS = 4000;
const PURCHASE_AFTER_MS = 2000;
/**
 * Handed over whenever the popup is closed or replaced, so that a later upgrade does not start
 * with the target of this one.
 */
const NO_FLOW = { [QueryParams.PARAM_NAVIGATE_TO]: undefined, [QueryParams.PARAM_UPGRADE_TYPE]: undefined };

/** The timer of the follow-up step. It survives the popup's closing and is cancelled by a sign-out. */
const next = perPlayer(
  (): { timer?: ReturnType<typeof setTimeout> } => ({}),
  ({ timer }) => clearTimeout(timer),
);

const later = (step: () => void, delay: number) => {
  // At most one step is pending. On the first call the timer is undefined, which clearTimeout
  // ignores.
  clearTimeout(next().timer);
  next().timer = setTimeout(step, delay);
};

const isOpen = () => isPopupOpen(Routes.UpgradeAccountFlow);
const closeFlow = () => closePopup(Routes.UpgradeAccountFlow, NO_FLOW);

/**
 * Giving up also drops the purchase that led here. closeFlow does not touch these two parameters,
 * since finishFlow may still go on to a purchase.
 */
export const dismissFlow = () =>
  closePopup(Routes.UpgradeAccountFlow, {
    ...NO_FLOW,
    [QueryParams.PARAM_PURCHASE_SKU]: undefined,
    [QueryParams.PARAM_PURCHASE_TYPE]: undefined,
  });

export const showLockout = () => {
  if (isOpen()) openPopup(Routes.KYCLockout, NO_FLOW);
};

export const loginAtClub = () => {
  // A player may press the button while loginAtClubSoon is still counting. Without this line the
  // login would start a second time when the timer runs out.
  clearTimeout(next().timer);
  closeFlow();
  if (hasSignOn()) startLinking(NavigationService);
  else queryParamProxy.navigate(NavigationService, Routes.Login);
};

/** Not for a player who has closed the flow before the server's answer. */
export const loginAtClubSoon = () => {
  if (isOpen()) later(loginAtClub, CLUB_LOGIN_AFTER_MS);
};

/** Navigates to the route in the `to` parameter, unless the player has closed the flow meanwhile. */
export const finishFlow = async (notificationContext: ReturnType<typeof useNotification>) => {
  if (!isOpen()) return;
  // Has to be read before closeFlow, which passes this parameter as undefined.
  const navTo = queryParamProxy.findParam<string | undefined>(QueryParams.PARAM_NAVIGATE_TO);
  // The popup stays open until the reward centre's entry step has finished; a rejection there
  // leaves it open and reaches the caller.
  if (navTo === Routes.RewardCenter)
    await rewardCenterEntryMiddleware({ navigation: NavigationService, notificationContext });
  closeFlow();
  // Without a target the player lands on the home screen. The reward centre was already handled
  // above, and any other target resumes the purchase 2000 ms after the popup is closed.
  if (!navTo) queryParamProxy.navigate(NavigationService, Routes.Home);
  else if (navTo !== Routes.RewardCenter) later(() => store.dispatch(initiatePurchase(true)), PURCHASE_AFTER_MS);
};
