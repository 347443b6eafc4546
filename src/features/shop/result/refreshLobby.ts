import { AppInterface } from '#/features/start/public';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { Routes } from '#/shared/routes';

/** On Home, refetches the offers and messages that a purchase may have changed. */
export const refreshLobby = () => {
  if (getActiveRouteName(NavigationService.getCurrentRoute()) !== Routes.Home) return;
  AppInterface.updateAppEvents().catch(() => {
    // The call reports its failures itself.
  });
};
