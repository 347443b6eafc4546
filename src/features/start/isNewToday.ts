import { store } from '../../state/store';

const seen = new Set<string>();

/**
 * Whether the player has not been shown this today; from now on it has been. The lobby's data come anew after a lost
 * connection too, and a greeting is none the second time.
 */
export const isNewToday = (greeting: unknown) => {
  const { playerId } = store.getState().playerInfo;
  const entry = JSON.stringify([playerId, new Date().toDateString(), greeting]);
  if (seen.has(entry)) return false;
  seen.add(entry);
  return true;
};
