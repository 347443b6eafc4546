/** Games whose files are on the device. The system may give up files to make room: those of low priority first. */
export type GameStorage = {
  /** Address of the folder that came with the app, if it holds any games. */
  packageFolder: string | undefined;
  /** Ends when the game's files are on the device. `onProgress` gets the fraction that has come, from 0 to 1. */
  downloadResource: (gameId: string, onProgress: (fraction: number) => void) => Promise<unknown>;
  /** Address of the game's entry page, if its files are on the device. */
  getPathIsAvailable: (gameId: string, entryName?: string) => Promise<string | null | undefined>;
  setHighPreservationPriority: (gameId: string) => Promise<unknown>;
  setLowPreservationPriority: (gameId: string) => Promise<unknown>;
};
