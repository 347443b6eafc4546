/*
 * Ranks the downloaded games by their last play and asks the device's storage to give the first
 * `most` of them high preservation priority and the rest low. It deletes nothing itself.
 */
import { gameStorage } from '#/platform/gameStorage';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { store } from '#/state/store';

const { ODR_SET_HIGH_PRESERVATION_PRIORITY_CATCH, ODR_SET_LOW_PRESERVATION_PRIORITY_CATCH } = FrontendErrorCodes;

/** When more games are downloaded than the server's limit, lets the system purge the least recently played. */
export const checkOffloadingGames = async () => {
  const { downloadedGames, maxDownloadedGames } = store.getState().gameDownload;
  // An empty or non-numeric limit becomes 0, so that all games are marked low.
  const most = Number(maxDownloadedGames) || 0;
  const games = Object.values(downloadedGames);
  if (games.length <= most) return;

  const playedAt = ({ lastPlayedDate }: (typeof games)[number]) => new Date(lastPlayedDate).getTime();
  // `Object.values` has made a new array, so sorting it in place leaves the store's own state
  // alone.
  const latestFirst = games.sort((one, other) => playedAt(other) - playedAt(one));
  for (const [at, { gameId }] of latestFirst.entries()) {
    const isKept = at < most;
    try {
      await (isKept ? gameStorage.setHighPreservationPriority(gameId) : gameStorage.setLowPreservationPriority(gameId));
    } catch (error) {
      reportFailure(
        isKept ? ODR_SET_HIGH_PRESERVATION_PRIORITY_CATCH : ODR_SET_LOW_PRESERVATION_PRIORITY_CATCH,
        error,
        { gameId },
      );
    }
  }
};
