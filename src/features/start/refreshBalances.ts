import { getPlayerProfile } from '#/features/accounts/public';
import { fetchGameRooms } from '#/features/games/public';
import { refreshActiveConsumables } from '#/features/offers/public';
import { withinSeconds } from '#/shared/withinSeconds';
import { watchSession } from '#/state/currentSession';
import { oneAtATime } from '#/state/oneAtATime';
import { perPlayer, watchPlayer } from '#/state/perPlayer';

/** The connection that lost a reply is usually back after this time. */
const OUTAGE_S = 2;
/** It may also be down for a while. */
const RETRY_PAUSES_MS = [5000, 15_000, 30_000];

const retry = perPlayer(
  (): { timer?: ReturnType<typeof setTimeout> } => ({}),
  ({ timer }) => clearTimeout(timer),
);

/** Returns whether it succeeded. The balances come in the envelope of the profile reply. */
const read = async () => {
  const isSameSession = watchSession();
  if (!(await getPlayerProfile()) || !isSameSession()) return false;
  void fetchGameRooms(true);
  await refreshActiveConsumables();
  return true;
};

/** Reads now and, unless that has succeeded by then, once more after the outage. */
const readTwice = async () => {
  const isStillHere = watchPlayer();
  const outage = new Promise((resolve) => setTimeout(resolve, OUTAGE_S * 1000));
  if (await withinSeconds(OUTAGE_S, read())) return true;
  await outage;
  return isStillHere() && withinSeconds(OUTAGE_S, read());
};

/**
 * Refetches balances and passes after a paying request that did not return them. It never repeats that request. It ends
 * after a few seconds, since players wait for what it finds; if it has failed by then, it is run again after pauses.
 */
export const refreshBalances = oneAtATime(
  async ([pause, ...laterPauses]: readonly number[] = RETRY_PAUSES_MS) => {
    const isStillHere = watchPlayer();
    const own = retry();
    clearTimeout(own.timer);
    if ((await readTwice()) || !isStillHere() || pause === undefined) return;
    own.timer = setTimeout(() => void refreshBalances(laterPauses), pause);
  },
  { runsAgain: true },
);
