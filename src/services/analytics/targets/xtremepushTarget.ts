import { xtremepush } from '../../../platform/xtremepush';
import type { LoggerTarget } from './loggerTarget';

export const XtremepushTarget: LoggerTarget = { LOGIN_COMPLETE: ({ userID }) => xtremepush.setUser(String(userID)) };
