import { isOnDemand, isOnRecord } from '../../../services/gameFiles/gameFiles';
import type { GameItem } from '../../../state/games';
import { useAppSelector } from '../../../state/store';

/** Whether the files of a game are still to be fetched, and how many percent have come while they are. */
export const useGameDownload = (game: GameItem) => {
  const progress = useAppSelector(({ gameDownload: { isDownloading, downloadProgress } }) =>
    isDownloading === game.GAME_ID ? downloadProgress : undefined,
  );
  const isMissing = useAppSelector((state) => isOnDemand(game) && !isOnRecord(state, game.GAME_ID));
  return { isMissing: isMissing && progress === undefined, progress };
};
