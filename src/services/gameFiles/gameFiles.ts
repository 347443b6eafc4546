import { gameStorage } from '#/platform/gameStorage';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { getText } from '#/services/texts/getText';
import { BOOLEANS } from '#/shared/constants';
import {
  clearDownloadProgress,
  clearIsDownloading,
  removeDownloadedGame,
  setDownloadErrorMessage,
} from '#/state/gameDownload';
import type { GameItem } from '#/state/games';
import type { RootState } from '#/state/slices';
import { store } from '#/state/store';
import { downloadOdrResource } from './downloadOdrResource';

/** Games bundled with the app. */
const BLACK_LISTED_GAMES = new Set(['333', '601', '605', '676']);
/** Name of a downloaded game's entry page, by provider. */
const FILE_RESOURCES: Record<string, string | undefined> = { quorvane: 'slot', konami_rgs: 'index' };

export const entryNameOf = (provider: string | null) => FILE_RESOURCES[provider?.toLowerCase() ?? ''];

export const isPreinstalled = (gameId: string) => BLACK_LISTED_GAMES.has(gameId);

/** Whether the game is played from files on the device, once they are there. */
export const isOnDemand = ({ IS_EMBEDDED }: Pick<GameItem, 'IS_EMBEDDED'>) => IS_EMBEDDED === BOOLEANS.YES;

/** Whether the game needs no download: it is downloaded, bundled, or its download has failed before. */
export const isOnRecord = ({ gameDownload }: RootState, gameId: string) =>
  isPreinstalled(gameId) || gameId in gameDownload.downloadedGames || gameId in gameDownload.downloadFailedGames;

const reportLostPath = (gameId: string, error: unknown) => {
  const { dispatch, getState } = store;
  if (getState().gameDownload.isDownloading === gameId) {
    dispatch(clearIsDownloading());
    dispatch(clearDownloadProgress());
  }
  dispatch(setDownloadErrorMessage(getText('ODR_DOWNLOAD_ERROR')));
  dispatch(removeDownloadedGame(gameId));
  reportFailure(FrontendErrorCodes.ODR_GET_PATH_IS_AVAILABLE_CATCH, error, { gameId });
};

/** Games that are played from files on the device. */
export const gameFiles = {
  verifyDownloadedGame: (gameId: string) => isOnRecord(store.getState(), gameId),
  /** URL of the game's local entry page; true if it is always played from the server; undefined if not downloaded. */
  async getPathIsAvailable(gameId: string, entryName?: string): Promise<string | true | undefined> {
    if (isPreinstalled(gameId)) {
      const { packageFolder } = gameStorage;
      return packageFolder === undefined || `${packageFolder}/preBundledGameFiles/${gameId}/slot.html`;
    }
    if (gameId in store.getState().gameDownload.downloadFailedGames) return true;
    try {
      return (await gameStorage.getPathIsAvailable(gameId, entryName)) || undefined;
    } catch (error) {
      reportLostPath(gameId, error);
      return undefined;
    }
  },
  downloadOdrResource,
};
