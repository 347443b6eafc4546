import { recordCall } from '../simulator/recordCall';
import type { CrashReports } from './types';

export const crashReports: CrashReports = { setUserId: (id) => recordCall('crashReports', 'setUserId', { id }) };
