import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { openPopup } from '#/services/navigation/openPopup';
import { Routes } from '#/shared/routes';

const UNAVAILABLE = 2;

export const openGameUnavailable = () => openPopup(Routes.GameUnavailable);

/** Shows the "game unavailable" popup and reports the error, when the server refuses to open a game. */
export const onGameUnavailable = (gameId: string) => {
  openGameUnavailable();
  const description = `This game - ${gameId} is currently not available`;
  MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, { description, code: UNAVAILABLE });
};
