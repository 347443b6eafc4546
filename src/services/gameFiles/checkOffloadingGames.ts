import { gameStorage } from '../../platform/gameStorage';
import { store } from '../../state/store';
import { describeFailure } from '../analytics/describeFailure';
import { EVENT_TYPES } from '../analytics/eventTypes';
import { FrontendErrorCodes } from '../analytics/frontendErrorCodes';
import { MetricsFacade } from '../analytics/metricsFacade';

const { ODR_SET_HIGH_PRESERVATION_PRIORITY_CATCH, ODR_SET_LOW_PRESERVATION_PRIORITY_CATCH } = FrontendErrorCodes;

/** When more games are on the device than the server wants kept, the system may give up those that were not played for long. */
export const checkOffloadingGames = async () => {
  const { downloadedGames, maxDownloadedGames } = store.getState().gameDownload;
  const most = Number(maxDownloadedGames) || 0;
  const games = Object.values(downloadedGames);
  if (games.length <= most) return;

  const playedAt = ({ lastPlayedDate }: (typeof games)[number]) => new Date(lastPlayedDate).getTime();
  const latestFirst = games.toSorted((one, other) => playedAt(other) - playedAt(one));
  for (const [at, { gameId }] of latestFirst.entries()) {
    const isKept = at < most;
    try {
      await (isKept ? gameStorage.setHighPreservationPriority(gameId) : gameStorage.setLowPreservationPriority(gameId));
    } catch (error) {
      MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
        gameId,
        error: describeFailure(error),
        code: isKept ? ODR_SET_HIGH_PRESERVATION_PRIORITY_CATCH : ODR_SET_LOW_PRESERVATION_PRIORITY_CATCH,
      });
    }
  }
};
