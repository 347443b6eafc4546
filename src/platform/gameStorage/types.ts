/** Storage of downloaded games. The system may purge files to free space, those of low priority first. */
export type GameStorage = {
  /** URL of the folder bundled with the app, if it holds any games. */
  packageFolder: string | undefined;
  /** Resolves when the game's files are on the device. `onProgress` gets the downloaded fraction, from 0 to 1. */
  downloadResource: (gameId: string, onProgress: (fraction: number) => void) => Promise<unknown>;
  /** Address of the game's entry page, if its files are on the device. */
  getPathIsAvailable: (gameId: string, entryName?: string) => Promise<string | null | undefined>;
  setHighPreservationPriority: (gameId: string) => Promise<unknown>;
  setLowPreservationPriority: (gameId: string) => Promise<unknown>;
};
