import { vipPassEnd } from '#/state/consumables';
import { store } from '#/state/store';
import { refreshActiveConsumables } from './refreshActiveConsumables';

/** The end of a pass is counted from the arrival of each reply, so it varies a little. */
const INACCURACY_MS = 60_000;

const passEnd = () => vipPassEnd(store.getState().consumables) || 0;

/** Call it before a request for a VIP pass, for `ifPaid.find`: tells whether the pass has been given or prolonged since. */
export const watchVipPass = () => {
  const before = passEnd();
  return async () => {
    if (!(await refreshActiveConsumables())) throw new Error('The passes cannot be read.');
    return passEnd() > before + INACCURACY_MS ? { success: true } : undefined;
  };
};
