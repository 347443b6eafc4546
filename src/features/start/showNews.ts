import { getActiveRouteName } from '../../services/navigation/navState';
import { NavigationService } from '../../services/navigation/navigationService';
import { queryParamProxy } from '../../services/navigation/queryParamProxy';
import { QueryParams } from '../../shared/queryParams';
import { Routes } from '../../shared/routes';
import { type Promotion, setWelcomeNews } from '../../state/featureRecords';
import { store } from '../../state/store';
import { isNewToday } from './isNewToday';

let waiting: Promotion[] = [];
let reader: string | null = null;
let reading: Promise<void> | undefined;

const isOnHome = () => getActiveRouteName(NavigationService.getCurrentRoute()) === Routes.Home;

const showWaiting = async () => {
  while (isOnHome()) {
    const news = waiting.shift();
    if (!news) return;
    store.dispatch(setWelcomeNews(news));
    await queryParamProxy.setQueryParamsWithModalPromise({ [QueryParams.PARAM_MODAL]: Routes.News });
  }
};

/**
 * Shows news on Home, one after another and none twice. Ends when the player has closed the last. What comes while the player
 * is elsewhere, or is left when news have led there, waits for the next call.
 */
export const showNews = (news: readonly Promotion[] = []) => {
  const { playerId } = store.getState().playerInfo;
  if (reader !== playerId) waiting = [];
  reader = playerId;
  waiting.push(...news.filter(isNewToday));
  reading ??= showWaiting().finally(() => {
    reading = undefined;
  });
  return reading;
};
