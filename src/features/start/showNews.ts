import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { openPopupAndWait } from '#/services/navigation/openPopup';
import { Routes } from '#/shared/routes';
import { type Promotion, setWelcomeNews } from '#/state/featureRecords';
import { oneAtATime } from '#/state/oneAtATime';
import { perPlayer, watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { isNewToday } from './isNewToday';

const waiting = perPlayer((): Promotion[] => []);

const isOnHome = () => getActiveRouteName(NavigationService.getCurrentRoute()) === Routes.Home;

const showWaiting = oneAtATime(async () => {
  const isStillHere = watchPlayer();
  while (isOnHome() && isStillHere()) {
    const news = waiting().shift();
    if (!news) return;
    store.dispatch(setWelcomeNews(news));
    await openPopupAndWait(Routes.News);
  }
});

/**
 * Queues news and shows them on Home, one after another and none twice. Resolves when the last is closed. News that
 * cannot be shown because the player is on another screen stay queued for the next call.
 */
export const showNews = (news: readonly Promotion[] = []) => {
  waiting().push(...news.filter(isNewToday));
  return showWaiting();
};
