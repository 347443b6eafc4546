import { useEffect } from 'react';
import { checkOffloadingGames } from '#/services/gameFiles/checkOffloadingGames';
import { updateDownloadedGames } from '#/services/gameFiles/updateDownloadedGames';

/** Checks the downloaded games at start-up: the system may have purged their files since the last run. */
export const useGameFilesCheck = () => {
  useEffect(() => {
    void checkOffloadingGames();
    void updateDownloadedGames();
  }, []);
};
