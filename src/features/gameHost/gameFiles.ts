/**
 * Games that are played from files on the device. This build keeps none there: every look-up ends without a path, and the
 * games come from the server.
 */
export const gameFiles = {
  /** Whether the game needs no download: it is there, came with the app, or could not be downloaded once. */
  verifyDownloadedGame: (_gameId: string) => false,
  /** Address of the page with which the game starts. */
  getPathIsAvailable: (_gameId: string, _entryName?: string) => Promise.resolve<string | undefined>(undefined),
  /** Ends with the download, also when it fails. */
  downloadOdrResource: (_gameId: string, _provider: string) => Promise.resolve(),
};

/** Names of those pages. */
export const FILE_RESOURCES: Record<string, string | undefined> = { quorvane: 'slot', konami_rgs: 'index' };
