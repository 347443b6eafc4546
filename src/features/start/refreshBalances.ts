import { getPlayerProfile } from '#/features/accounts/public';
import { fetchGameRooms } from '#/features/games/public';
import { refreshActiveConsumables } from '#/features/offers/public';
import { outagePause } from '#/shared/outagePause';
import { withinSeconds } from '#/shared/withinSeconds';
import { watchSession } from '#/state/currentSession';
import { oneAtATime } from '#/state/oneAtATime';
import { watchPlayer } from '#/state/perPlayer';

/** A reply that takes longer may never come: the connection can be dead without an error. */
const HANGING_S = 4.5;

/** Returns whether it succeeded. The balances come in the envelope of the profile reply. */
const read = async () => {
  const isSameSession = watchSession();
  if (!(await getPlayerProfile()) || !isSameSession()) return false;
  void fetchGameRooms(true);
  void refreshActiveConsumables();
  return true;
};

/** Refetches balances and passes after a paying request that did not return them. It never repeats that request. */
export const refreshBalances = oneAtATime(
  async () => {
    const isStillHere = watchPlayer();
    const startedAt = Date.now();
    const run = { isRead: false };
    const ask = async () => {
      run.isRead = (await read()) || run.isRead;
      return true;
    };
    while (isStillHere()) {
      const isAnswered = await withinSeconds(HANGING_S, ask());
      if (run.isRead) return;
      if (isAnswered) await outagePause(startedAt);
    }
  },
  { runsAgain: true },
);

/** The same, for who waits for the balances: a run that is in progress is enough. */
export const readBalances = () => (refreshBalances.isRunning() ? refreshBalances.whenFree() : refreshBalances());
