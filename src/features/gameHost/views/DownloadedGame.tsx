import { useEffect, useState } from 'react';
import { entryNameOf, gameFiles } from '#/services/gameFiles/gameFiles';
import { BOOLEANS } from '#/shared/constants';
import { store, useAppSelector } from '#/state/store';
import { DefaultGames } from './DefaultGames';
import { GameFrame, type GameViewProps, type PostToPage } from './GameFrame';
import { silentAction } from './silentAction';

const post: PostToPage = (page, message) => {
  const action = silentAction(message);
  if (action) page.inject(`window.postMessage(${JSON.stringify(action)}, '*');`);
};

/** The path of a downloaded game's entry page: undefined during the lookup, null if it is missing. */
const useEntryPath = (gameId: string, entryName: string | undefined) => {
  const isEmbedded = useAppSelector(({ gameInfo }) => gameInfo.isEmbedded === BOOLEANS.YES);
  // Read once: a download that fails later must not unmount the running page.
  const [hasFailed] = useState(() => gameId in store.getState().gameDownload.downloadFailedGames);
  const isOnDevice = isEmbedded && !hasFailed;
  const [found, setFound] = useState<{ gameId: string; path: string | null }>();

  useEffect(() => {
    if (!isOnDevice) return undefined;
    let isCurrent = true;
    const take = (path?: string | true) =>
      isCurrent && setFound({ gameId, path: typeof path === 'string' ? path : null });
    void gameFiles.getPathIsAvailable(gameId, entryName).then(take);
    return () => {
      isCurrent = false;
    };
  }, [isOnDevice, gameId, entryName]);

  if (!isOnDevice) return null;
  return found?.gameId === gameId ? found.path : undefined;
};

/** Creates the view for a provider with downloadable games. Without the files it falls back to the hosted game. */
const downloadedGame = (provider: string, more = '') =>
  function DownloadedGame(props: GameViewProps) {
    const { gameId, game, sender, embedData, onLoaded, onLost, onFailed } = props;
    const path = useEntryPath(gameId, entryNameOf(provider));
    if (path === undefined) return null;
    if (path === null || !embedData) return <DefaultGames {...props} />;
    return (
      <GameFrame
        source={{ uri: `${path}?&${embedData}${more}` }}
        folder={path.slice(0, path.lastIndexOf('/') + 1) || '/'}
        post={post}
        game={game}
        sender={sender}
        onLoaded={onLoaded}
        onLost={onLost}
        onFailed={onFailed}
      />
    );
  };

export const Quorvane = downloadedGame('quorvane', '&html5mobileseparatesounds=1&webp=0');
export const Konami = downloadedGame('konami_rgs');
