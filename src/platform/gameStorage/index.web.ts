import { pageStorage } from '#/platform/simulator/pageStorage';
import { recordCall } from '#/platform/simulator/recordCall';
import { BuildConfig } from '#/shared/buildConfig';
import type { GameStorage } from './types';

const GAMES = `${BuildConfig.API_ROOT}/games`;
/** Delay per file: a download from localhost would otherwise be too fast to see. */
const PAUSE_MS = 60;

/** Marks the fully downloaded games. The files themselves are in the browser's cache. */
const complete = pageStorage('gameFiles:');

const load = async (address: string) => {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error(`The file of a game cannot be had: ${reply.status}.`);
  return reply;
};

/** The simulated phone fetches games from the local back-end, file by file. */
export const gameStorage: GameStorage = {
  packageFolder: `${GAMES}/package`,
  async downloadResource(gameId, onProgress) {
    const names = (await (await load(`${GAMES}/files/${gameId}`)).json()) as string[];
    for (const [at, name] of names.entries()) {
      await (await load(BuildConfig.API_ROOT + name)).arrayBuffer();
      onProgress((at + 1) / names.length);
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    }
    await complete.setItem(gameId, 'yes');
  },
  getPathIsAvailable: async (gameId) => ((await complete.getItem(gameId)) ? `${GAMES}/play/${gameId}` : undefined),
  setHighPreservationPriority: async (gameId) => recordCall('gameStorage', 'setHighPreservationPriority', { gameId }),
  setLowPreservationPriority: async (gameId) => recordCall('gameStorage', 'setLowPreservationPriority', { gameId }),
};
