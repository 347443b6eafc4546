import { store } from '#/state/store';

const seen = new Set<string>();

/**
 * Returns true only the first time that this player gets this greeting today, and records it. The start data are also
 * reloaded after a lost connection, which must not repeat a greeting.
 */
export const isNewToday = (greeting: unknown) => {
  const { playerId } = store.getState().playerInfo;
  const entry = JSON.stringify([playerId, new Date().toDateString(), greeting]);
  if (seen.has(entry)) return false;
  seen.add(entry);
  return true;
};
