import { getPlayerProfile } from '#/features/accounts/public';
import { fetchGameRooms } from '#/features/games/public';
import { refreshActiveConsumables } from '#/features/offers/public';
import { outagePause } from '#/services/http/outagePause';
import { withinSeconds } from '#/shared/withinSeconds';
import { watchSession } from '#/state/currentSession';
import { oneAtATime } from '#/state/oneAtATime';
import { watchPlayer } from '#/state/perPlayer';

/** A reply that takes longer may never come: the connection can be dead without an error. */
const HANGING_S = 4.5;

/** Fetches the profile, for as long as it takes: its envelope has the balances. */
const readProfile = oneAtATime(
  async () => {
    const isStillHere = watchPlayer();
    const run = { isRead: false };
    const ask = async () => {
      const isSameSession = watchSession();
      if ((await getPlayerProfile()) && isSameSession()) run.isRead = true;
      return true;
    };
    let patience = HANGING_S;
    for (let tries = 0; isStillHere(); tries += 1) {
      const isAnswered = await withinSeconds(patience, ask());
      if (run.isRead) return;
      if (isAnswered) await outagePause(tries, isStillHere);
      // Each one that hangs occupies a connection, of which there are few.
      else patience *= 2;
    }
  },
  { runsAgain: true },
);

/** For who waits for the balances: a run that is in progress is enough. */
export const readBalances = () => (readProfile.isRunning() ? readProfile.whenFree() : readProfile());

/** Refetches balances and passes after a paying request that did not return them. It never repeats that request. */
export const refreshBalances = oneAtATime(
  async () => {
    const isStillHere = watchPlayer();
    await readProfile();
    if (!isStillHere()) return;
    void fetchGameRooms(true);
    void refreshActiveConsumables();
  },
  { runsAgain: true },
);
