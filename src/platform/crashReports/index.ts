/*
 * Sends the player's id and SDK failures to Crashlytics, wrapping each failure's shortened text in
 * a new error.
 */
import { getCrashlytics, recordError, setUserId } from '@react-native-firebase/crashlytics';
import { failureText } from './failureText';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  setUserId: (id) => void setUserId(getCrashlytics(), id).catch(() => {}),
  recordFailure: (kit, failure) => recordError(getCrashlytics(), new Error(failureText(kit, failure))),
};
