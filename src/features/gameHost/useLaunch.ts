import { useEffect, useLayoutEffect, useState } from 'react';
import { entryNameOf, gameFiles, isOnDemand } from '#/services/gameFiles/gameFiles';
import { BOOLEANS } from '#/shared/constants';
import { setDownloadedGames } from '#/state/gameDownload';
import { setGameInfo } from '#/state/games';
import { store, useAppSelector } from '#/state/store';
import { findGame } from './findGame';
import { openGameUnavailable } from './onGameUnavailable';

/** The fallback for games opened from the cheat menu, which need not be listed in the lobby. */
const UNLISTED = { PROVIDER: 'default', IS_EMBEDDED: BOOLEANS.NO, EMBED_URL: '' };

/** Downloads a game's files if needed, and resolves to whether it can start. Only one download runs at a time. */
const prepareFiles = async (gameId: string, provider: string, isDownloading: boolean) => {
  const isKnown = gameFiles.verifyDownloadedGame(gameId);
  if (isKnown && (await gameFiles.getPathIsAvailable(gameId, entryNameOf(provider)))) {
    // Updates the last-played date: the least recently played games are evicted first.
    if (gameId in store.getState().gameDownload.downloadedGames)
      store.dispatch(setDownloadedGames({ gameId, provider, lastPlayedDate: new Date() }));
    return true;
  }
  if (isDownloading) return false;
  await gameFiles.downloadOdrResource(gameId, provider);
  return true;
};

/** Finds a game in the lobby's lists, stores it as the current game, and returns whether it can start. */
export const useLaunch = (gameId: string, isFromCheatMenu: boolean) => {
  // Looked up once: a refresh of the lists must not affect an open game.
  const [game] = useState(() => findGame(gameId) ?? (isFromCheatMenu ? UNLISTED : undefined));
  const isDownloading = useAppSelector(({ gameDownload }) => gameDownload.isDownloading !== '');
  const [isPrepared, setIsPrepared] = useState(!game || !isOnDemand(game));
  const provider = game?.PROVIDER ?? '';

  // A layout effect, to run before the game's request, which tells the server whether the files are on the device.
  useLayoutEffect(() => {
    if (!game) return openGameUnavailable();
    const isEmbedded = isOnDemand(game) ? BOOLEANS.YES : BOOLEANS.NO;
    store.dispatch(setGameInfo({ gameId, gameProvider: provider, isEmbedded, embedUrl: game.EMBED_URL ?? '' }));
    return undefined;
  }, [game, gameId, provider]);

  useEffect(() => {
    if (isPrepared) return;
    const prepare = async () => {
      if (await prepareFiles(gameId, provider, isDownloading)) setIsPrepared(true);
    };
    void prepare();
  }, [isPrepared, gameId, provider, isDownloading]);

  return game !== undefined && isPrepared;
};
