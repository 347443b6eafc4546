import { dive } from '#/platform/dive';
import { gameStorage } from '#/platform/gameStorage';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { reportFailure } from '#/services/analytics/reportFailure';
import {
  clearDownloadProgress,
  clearIsDownloading,
  removeDownloadedGame,
  setDownloadedGames,
  setDownloadFailedGames,
  setDownloadProgress,
  setIsDownloading,
} from '#/state/gameDownload';
import { store } from '#/state/store';
import { checkOffloadingGames } from './checkOffloadingGames';

/** Returns a progress callback that dispatches each 10 % step once, from 10 to 90. */
const tellTenths = () => {
  const told = new Set<number>();
  return (fraction: number) => {
    const tenth = Math.floor(fraction * 10);
    if (tenth < 1 || tenth > 9 || told.has(tenth)) return;
    told.add(tenth);
    store.dispatch(setDownloadProgress(tenth * 10));
  };
};

/** Records a Dive event. */
const record = (name: string, body: Record<string, string>) => {
  try {
    dive.RecordEvent(name, body);
  } catch {
    // Ignored: an analytics failure must not fail the download.
  }
};

/**
 * Downloads a game's files, one game at a time. Never rejects: a game whose download fails is always played from the
 * server afterwards.
 */
export const downloadOdrResource = async (gameId: string, provider: string): Promise<unknown> => {
  const { dispatch, getState } = store;
  if (getState().gameDownload.isDownloading) return undefined;
  const downloadRequestId = MetricsFacade.generateUUID();
  const request = { game_id: gameId, downloadRequestId };
  dispatch(setIsDownloading(gameId));
  record('odrDownloadStarted', request);
  try {
    const result = await gameStorage.downloadResource(gameId, tellTenths());
    dispatch(setDownloadedGames({ gameId, provider, lastPlayedDate: new Date() }));
    void checkOffloadingGames();
    record('odrDownloadFinished', request);
    return result;
  } catch (error) {
    dispatch(setDownloadFailedGames(gameId));
    dispatch(removeDownloadedGame(gameId));
    reportFailure(FrontendErrorCodes.ODR_DOWNLOAD_RESOURCE_CATCH, error, { gameId, downloadRequestId });
    return undefined;
  } finally {
    dispatch(clearIsDownloading());
    dispatch(clearDownloadProgress());
  }
};
