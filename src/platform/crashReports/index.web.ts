/*
 * Records crash report calls with the simulator instead of sending them; failures are shortened as
 * they are on phones.
 */
import { recordCall } from '#/platform/simulator/recordCall';
import { failureText } from './failureText';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  setUserId: (id) => recordCall('crashReports', 'setUserId', { id }),
  recordFailure: (kit, failure) => recordCall('crashReports', 'recordError', { message: failureText(kit, failure) }),
};
