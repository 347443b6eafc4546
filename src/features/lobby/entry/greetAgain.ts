import { showNews } from '#/features/start/public';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { Routes } from '#/shared/routes';
import { showFavouritesUnlocked } from './showFavouritesUnlocked';

/** On a return from a room or game: shows new news, and the favourites popup if its level has been reached. */
export const greetAgain = async () => {
  await showNews();
  // News can lead into a game; the popup then waits for the next return.
  if (getActiveRouteName(NavigationService.getCurrentRoute()) !== Routes.Game) await showFavouritesUnlocked();
};
