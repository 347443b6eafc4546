import { getPlayerProfile } from '#/features/accounts/public';
import { fetchGameRooms } from '#/features/games/public';
import { refreshActiveConsumables } from '#/features/offers/public';
import { watchSession } from '#/state/currentSession';
import { oneAtATime } from '#/state/oneAtATime';
import { watchPlayer } from '#/state/perPlayer';

/** The connection that lost a reply is likely to be down for a while. */
const RETRY_PAUSES_MS = [2000, 5000, 15_000, 30_000];

/** Returns whether it succeeded. The balances come in the envelope of the profile reply. */
const read = async () => {
  const isSameSession = watchSession();
  if (!(await getPlayerProfile()) || !isSameSession()) return false;
  void fetchGameRooms(true);
  await refreshActiveConsumables();
  return true;
};

/**
 * Refetches balances and passes, with retries, after a paying request that did not return them. It never repeats that
 * request.
 */
export const refreshBalances = oneAtATime(
  async () => {
    const isStillHere = watchPlayer();
    if (await read()) return;
    for (const pause of RETRY_PAUSES_MS) {
      await new Promise((resolve) => setTimeout(resolve, pause));
      if (!isStillHere() || (await read())) return;
    }
  },
  { runsAgain: true },
);
