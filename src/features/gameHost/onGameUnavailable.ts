import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { queryParamProxy } from '../../services/navigation/queryParamProxy';
import { QueryParams } from '../../shared/queryParams';
import { Routes } from '../../shared/routes';

const UNAVAILABLE = 2;

export const openGameUnavailable = () =>
  queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: Routes.GameUnavailable });

/** The server does not let the player into this game: says so, and reports it. */
export const onGameUnavailable = (gameId: string) => {
  openGameUnavailable();
  const description = `This game - ${gameId} is currently not available`;
  MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, { description, code: UNAVAILABLE });
};
