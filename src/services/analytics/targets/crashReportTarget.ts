import { crashReports } from '../../../platform/crashReports';
import type { LoggerTarget } from './loggerTarget';

export const CrashReportTarget: LoggerTarget = {
  LOGIN_COMPLETE: ({ userID }) => crashReports.setUserId(String(userID)),
};
