import { getCrashlytics, setUserId } from '@react-native-firebase/crashlytics';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  setUserId: (id) => void setUserId(getCrashlytics(), id).catch(() => {}),
};
