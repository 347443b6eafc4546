import { QueryParams } from '#/shared/queryParams';
import { NavigationService } from './navigationService';
import { getActiveRouteName } from './navState';
import { queryParamProxy } from './queryParamProxy';

const whereabouts = () =>
  [
    getActiveRouteName(NavigationService.getCurrentRoute()),
    queryParamProxy.findParam(QueryParams.PARAM_GAME_ID),
  ].join();

/** Call it before a wait that ends on another screen. The returned function says whether the player has stayed. */
export const watchScreen = () => {
  const watched = whereabouts();
  return () => watched === whereabouts();
};
