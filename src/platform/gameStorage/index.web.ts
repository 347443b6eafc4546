import { pageStorage } from '#/platform/simulator/pageStorage';
import { recordCall } from '#/platform/simulator/recordCall';
import { BuildConfig } from '#/shared/buildConfig';
import { fetchFile, fetchText } from './fetchFile';
import type { GameStorage } from './types';

const GAMES = `${BuildConfig.API_ROOT}/games`;
/** Delay per file: a download from localhost would otherwise be too fast to see. */
const PAUSE_MS = 60;

/** Marks the fully downloaded games. The files themselves are in the browser's cache. */
const complete = pageStorage('gameFiles:');

/** The simulated phone fetches games from the local back-end, file by file. */
export const gameStorage: GameStorage = {
  packageFolder: `${GAMES}/package`,
  async downloadResource(gameId, onProgress) {
    const names = JSON.parse(await fetchText(`${GAMES}/files/${gameId}`)) as string[];
    for (const [at, name] of names.entries()) {
      await fetchFile(BuildConfig.API_ROOT + name);
      onProgress((at + 1) / names.length);
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    }
    await complete.setItem(gameId, 'yes');
  },
  getPathIsAvailable: async (gameId) => ((await complete.getItem(gameId)) ? `${GAMES}/play/${gameId}` : undefined),
  setHighPreservationPriority: async (gameId) => recordCall('gameStorage', 'setHighPreservationPriority', { gameId }),
  setLowPreservationPriority: async (gameId) => recordCall('gameStorage', 'setLowPreservationPriority', { gameId }),
};
