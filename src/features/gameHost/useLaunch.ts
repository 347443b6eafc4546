import { useEffect, useLayoutEffect, useState } from 'react';
import { entryNameOf, gameFiles, isOnDemand } from '../../services/gameFiles/gameFiles';
import { BOOLEANS } from '../../shared/constants';
import { setDownloadedGames } from '../../state/gameDownload';
import { setGameInfo } from '../../state/games';
import { store, useAppSelector } from '../../state/store';
import { findGame } from './findGame';
import { openGameUnavailable } from './onGameUnavailable';

/** What developers open from their menu need not be in the lobby. */
const UNLISTED = { PROVIDER: 'default', IS_EMBEDDED: BOOLEANS.NO, EMBED_URL: '' };

/** Sees to a game's files. Resolves with whether it can start: there is one download at a time, of whatever game. */
const prepareFiles = async (gameId: string, provider: string, isDownloading: boolean) => {
  const isKnown = gameFiles.verifyDownloadedGame(gameId);
  if (isKnown && (await gameFiles.getPathIsAvailable(gameId, entryNameOf(provider)))) {
    // The device gives up the files of the games first that were not played for long.
    if (gameId in store.getState().gameDownload.downloadedGames)
      store.dispatch(setDownloadedGames({ gameId, provider, lastPlayedDate: new Date() }));
    return true;
  }
  if (isDownloading) return false;
  await gameFiles.downloadOdrResource(gameId, provider);
  return true;
};

/** Finds a game in the lobby's lists, notes it as the open one, and says when it can start. */
export const useLaunch = (gameId: string, isFromCheatMenu: boolean) => {
  // The lists are refreshed now and then, which is nothing to a game that is open.
  const [game] = useState(() => findGame(gameId) ?? (isFromCheatMenu ? UNLISTED : undefined));
  const isDownloading = useAppSelector(({ gameDownload }) => gameDownload.isDownloading !== '');
  const [isPrepared, setIsPrepared] = useState(!game || !isOnDemand(game));
  const provider = game?.PROVIDER ?? '';

  // Before the game asks the server, which is told whether its files are on the device.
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
