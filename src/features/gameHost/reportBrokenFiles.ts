import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { ODR_DOWNLOAD_ERROR_MESSAGE } from '#/shared/constants';
import { removeDownloadedGame, setDownloadErrorMessage } from '#/state/gameDownload';
import { store } from '#/state/store';
import { leaveGame } from './leaveGame';

/** Handles a downloaded game whose files fail to load: forgets the download, leaves the game and shows an error. */
export const reportBrokenFiles = (gameId: string, problem: object) => {
  store.dispatch(setDownloadErrorMessage(ODR_DOWNLOAD_ERROR_MESSAGE));
  store.dispatch(removeDownloadedGame(gameId));
  leaveGame();
  MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
    gameId,
    error: JSON.stringify(problem),
    code: FrontendErrorCodes.ODR_WEBVIEW_LOADING_ERROR,
  });
};
