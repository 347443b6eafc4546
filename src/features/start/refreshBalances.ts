import { getPlayerProfile } from '#/features/accounts/public';
import { fetchGameRooms } from '#/features/games/public';
import { refreshActiveConsumables } from '#/features/offers/public';
import { outagePause } from '#/services/http/outagePause';
import { ServerResponseCurrencyKeys, ServerResponseKeys } from '#/services/http/responseKeys';
import { wholeNumber } from '#/shared/wholeNumber';
import { withinSeconds } from '#/shared/withinSeconds';
import { watchSession } from '#/state/currentSession';
import { oneAtATime } from '#/state/oneAtATime';
import { watchPlayer } from '#/state/perPlayer';

/** A reply that takes longer may never come: the connection can be dead without an error. */
const HANGING_S = 4.5;

const { COINS, LOYALTY } = ServerResponseCurrencyKeys;

/** A server may leave balances out here: then nothing is known of a payment. */
const readPasses = async () => {
  const reply = await refreshActiveConsumables();
  const balances = reply?.[ServerResponseKeys.CURRENCY_BALANCES] as Record<number, unknown> | null | undefined;
  return [COINS, LOYALTY].every((name) => wholeNumber(balances?.[name], undefined) !== undefined);
};

/** Their envelopes have the balances. They are asked in turn, since one of them may fail for good. */
const READS = [getPlayerProfile, readPasses] as const;

/** Fetches the balances, for as long as it takes. */
const fetchBalances = oneAtATime(async () => {
  const isStillHere = watchPlayer();
  const run = { isRead: false };
  const ask = async (read: (typeof READS)[number]) => {
    const isSameSession = watchSession();
    if ((await read()) && isSameSession()) run.isRead = true;
    return true;
  };
  let patience = HANGING_S;
  for (let tries = 0; isStillHere(); tries += 1) {
    const isAnswered = await withinSeconds(patience, ask(READS[tries % 2]!));
    if (run.isRead) return;
    if (isAnswered) await outagePause(tries, isStillHere);
    // Each one that hangs occupies a connection, of which there are few.
    else patience *= 2;
  }
});

/** Begins a fetch once the last one has ended. Who asks until then shares it. */
const beginFetch = oneAtATime(async () => {
  const isStillHere = watchPlayer();
  // A lost reply makes both the HTTP client and the payment ask, one right after the other.
  await new Promise((resolve) => setTimeout(resolve));
  await fetchBalances.whenFree();
  // Returned bare, the promise would be awaited here, and later callers would share a fetch that began before their call.
  return { fetched: isStillHere() ? fetchBalances() : undefined };
});

/** Resolves when the balances have been fetched. The fetch begins after the call: an earlier one may miss a payment. */
export const readBalances = async () => (await beginFetch()).fetched;

/** Refetches balances and passes after a paying request that did not return them. It never repeats that request. */
export const refreshBalances = oneAtATime(
  async () => {
    const isStillHere = watchPlayer();
    await readBalances();
    if (!isStillHere()) return;
    void fetchGameRooms(true);
    void refreshActiveConsumables();
  },
  { runsAgain: true },
);
