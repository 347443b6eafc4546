import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { queryParamProxy } from '../../services/navigation/queryParamProxy';
import { QueryParams } from '../../shared/queryParams';
import { Routes } from '../../shared/routes';

const UNAVAILABLE = 2;

export const openGameUnavailable = () =>
  queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: Routes.GameUnavailable });

/** Shows the "game unavailable" popup and reports the error, when the server refuses to open a game. */
export const onGameUnavailable = (gameId: string) => {
  openGameUnavailable();
  const description = `This game - ${gameId} is currently not available`;
  MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, { description, code: UNAVAILABLE });
};
