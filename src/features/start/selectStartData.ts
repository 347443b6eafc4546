import type { RootState } from '#/state/slices';
import type { InitAppRecord } from './initAppRecord';

/** The lobby's start data. Undefined until they have loaded, and without a session. */
export const selectStartData = ({ load: { initAppResponse } }: RootState) =>
  typeof initAppResponse === 'object' && 'XP' in initAppResponse ? (initAppResponse as InitAppRecord) : undefined;
