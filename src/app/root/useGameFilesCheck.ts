import { useEffect } from 'react';
import { checkOffloadingGames } from '../../services/gameFiles/checkOffloadingGames';
import { updateDownloadedGames } from '../../services/gameFiles/updateDownloadedGames';

/** At the start: the system may have given up the files of games since the app was last open. */
export const useGameFilesCheck = () => {
  useEffect(() => {
    void checkOffloadingGames();
    void updateDownloadedGames();
  }, []);
};
