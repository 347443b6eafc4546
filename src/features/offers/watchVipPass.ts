import { vipPassEnd } from '#/state/consumables';
import { store } from '#/state/store';

/** The end of a pass is counted from the arrival of each reply, so it varies a little. */
const INACCURACY_MS = 60_000;

const passEnd = () => vipPassEnd(store.getState().consumables) || 0;

/** Returns a function that tells whether the player's VIP pass has been given or prolonged since. */
export const watchVipPass = () => {
  const before = passEnd();
  return () => passEnd() > before + INACCURACY_MS;
};
