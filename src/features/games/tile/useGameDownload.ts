import { isOnDemand, isOnRecord } from '#/services/gameFiles/gameFiles';
import type { GameItem } from '#/state/games';
import { useAppSelector } from '#/state/store';

/** Whether a game still has to be downloaded, and the progress in percent during its download. */
export const useGameDownload = (game: GameItem) => {
  const progress = useAppSelector(({ gameDownload: { isDownloading, downloadProgress } }) =>
    isDownloading === game.GAME_ID ? downloadProgress : undefined,
  );
  const isMissing = useAppSelector((state) => isOnDemand(game) && !isOnRecord(state, game.GAME_ID));
  return { isMissing: isMissing && progress === undefined, progress };
};
