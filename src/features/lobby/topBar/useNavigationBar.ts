import { useNotification } from '#/components/notices/useNotification';
import { eventsApi } from '#/features/events/public';
import { closeSideMenu } from '#/features/lobby/closeSideMenu';
import { AppInterface, checkAppUpdates } from '#/features/start/public';
import { SoundManager } from '#/services/audio/soundManager';
import { hasFeature } from '#/services/featureFlags/hasFeature';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { DynamicAction, DynamicActionKey } from '#/services/navigation/dynamicAction';
import { NavigationService } from '#/services/navigation/navigationService';
import { openPopup } from '#/services/navigation/openPopup';
import { openShop } from '#/services/navigation/openShop';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { FTUE_STEPS_KEYS } from '#/shared/constants';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { type RouteName, Routes } from '#/shared/routes';
import { store, useAppSelector } from '#/state/store';
import { useTooltipType } from './useTooltipType';

/** Screens without the bottom bar, which need the Home button to be left. */
const WITH_HOME_BUTTON = new Set<string>([Routes.Game, Routes.Missions, Routes.Events, Routes.RewardCenter]);

const showModal = (routeName: RouteName) => {
  SoundManager.onClick();
  closeSideMenu();
  if (routeName === Routes.Shop) void openShop({ trigger: 'topBar' });
  else openPopup(routeName);
};

/** Offers and events may have changed while the player was away from the lobby. */
const refreshOffers = async () => {
  await AppInterface.updateAppEvents();
  if (!hasFeature(FeatureFlagKeys.FE_EVENTS)) return;
  const { playerId } = store.getState().playerInfo;
  await store.dispatch(
    eventsApi.endpoints.getEvents.initiate(
      { playerId, requestAssetsData: true },
      { ...UNSUBSCRIBED, forceRefetch: true },
    ),
  );
};

/** The top bar's state and actions for a lobby screen. */
export const useNavigationBar = (routeName: string) => {
  const notices = useNotification();
  const ftueStep = useAppSelector(({ currentOnboarding }) => currentOnboarding.ftueStep);
  const { tooltipType, changeTooltipType } = useTooltipType();

  return {
    tooltipType,
    changeTooltipType,
    showModal,
    /** Hidden during the tutorial's game, so that a new player finishes it. */
    hasHomeButton: WITH_HOME_BUTTON.has(routeName) && (ftueStep ?? 0) <= FTUE_STEPS_KEYS.HIGHLIGHT_A_GAME,
    goHome() {
      SoundManager.onClick();
      queryParamProxy.navigate(NavigationService, Routes.Home);
      // Ignored: the failure has already been reported.
      refreshOffers().catch(() => {});
      void checkAppUpdates(notices.addNotification);
    },
    openRewardCenter() {
      changeTooltipType();
      void DynamicAction.getActionCallback(DynamicActionKey.GO_TO_REWARDS, NavigationService, notices)();
    },
    openSettings() {
      changeTooltipType();
      showModal(Routes.Settings);
    },
  };
};
