import { closeSideMenu } from '#/features/lobby/closeSideMenu';
import { SoundManager } from '#/services/audio/soundManager';
import { openPopup } from '#/services/navigation/openPopup';
import type { RouteName } from '#/shared/routes';

/** Opens a popup from the bottom bar: plays the click and closes the side menu. */
export const openFromBar = (routeName: RouteName) => {
  SoundManager.onClick();
  closeSideMenu();
  openPopup(routeName);
};
