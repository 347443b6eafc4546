import { removeDownloadedGame } from '#/state/gameDownload';
import { store } from '#/state/store';
import { entryNameOf, gameFiles } from './gameFiles';

/** Removes from the store the games whose files the system has purged. */
export const updateDownloadedGames = async () => {
  for (const { gameId, provider } of Object.values(store.getState().gameDownload.downloadedGames)) {
    const path = await gameFiles.getPathIsAvailable(gameId, entryNameOf(provider));
    if (!path) store.dispatch(removeDownloadedGame(gameId));
  }
};
