/*
 * Tells Xtremepush who the player is when a login completes.
 */
import { xtremepush } from '#/platform/xtremepush';
import type { LoggerTarget } from './loggerTarget';
import { withUser } from './withUser';

export const XtremepushTarget: LoggerTarget = { LOGIN_COMPLETE: withUser(xtremepush.setUser) };
