import { withinSeconds } from '#/shared/withinSeconds';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';

/** How long a player waits for a word after a press. */
const PATIENCE_S = 15;

/**
 * Awaits a payment, but no longer than a player does: then it resolves to undefined, and the payment goes on. The time in
 * which the device is offline does not count: the player reads of that already. Nor does the time in the background, in
 * which no timer runs.
 */
export const withinPatience = async <Result>(payment: Promise<Result>) => {
  for (let seconds = 0; seconds < PATIENCE_S;) {
    const result = await withinSeconds(1, payment);
    if (result !== undefined) return result;
    if (store.getState().device.isConnected) seconds += 1;
  }
  return undefined;
};

/**
 * Takes the place of a payment's `catch`. It tells the failure once: as soon as it is certain, and before that if the
 * player has waited long enough. A success is returned in any case; `isLate` if its failure has been told.
 */
export const awaitPayment = async <Reply extends { success?: unknown }>(
  payment: Promise<Reply>,
  tellFailure: (refusal?: { error?: string }) => void,
) => {
  const isStillHere = watchPlayer();
  let isTold = false;
  const tell = (failure?: unknown) => {
    if (!isTold) tellFailure(failure as { error?: string } | undefined);
    isTold = true;
  };
  try {
    if ((await withinPatience(payment)) === undefined && isStillHere()) tell();
    const reply = await payment;
    if (reply.success) return { reply, isLate: isTold };
    tell(reply);
  } catch (failure) {
    tell(failure);
  }
  return undefined;
};
