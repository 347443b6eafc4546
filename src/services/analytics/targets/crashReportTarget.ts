/*
 * Hands the id of a player who logs in to crash reports.
 */
import { crashReports } from '#/platform/crashReports';
import type { LoggerTarget } from './loggerTarget';
import { withUser } from './withUser';

export const CrashReportTarget: LoggerTarget = {
  LOGIN_COMPLETE: withUser(crashReports.setUserId),
};
