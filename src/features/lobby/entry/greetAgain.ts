import { getActiveRouteName } from '../../../services/navigation/navState';
import { NavigationService } from '../../../services/navigation/navigationService';
import { Routes } from '../../../shared/routes';
import { showNews } from '../../start/public';
import { showFavouritesUnlocked } from './showFavouritesUnlocked';

/** For a player who comes out of a room or a game: news may have come, and the level for favourites been reached. */
export const greetAgain = async () => {
  await showNews();
  // News can lead into a game; the popup then waits for the next return.
  if (getActiveRouteName(NavigationService.getCurrentRoute()) !== Routes.Game) await showFavouritesUnlocked();
};
