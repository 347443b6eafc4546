/*
 * Sends the analytics events for a login and for a linked member account, and records the login
 * method in the session state.
 */
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { setLastLoginInfo } from '#/state/session';
import { store } from '#/state/store';
import type { AuthType } from './authTypes';

/** Reports a successful login and stores its method, keeping the rest of `lastLoginInfo`. */
export const postLoginActions = (loginMethod: AuthType, success: boolean) => {
  // Only the event depends on `success`; the method below is stored either way.
  if (success) MetricsFacade.sendEvent(EVENT_TYPES.SUCCESFUL_LOGIN, { success });
  store.dispatch(setLastLoginInfo({ ...store.getState().token.lastLoginInfo, loginMethod }));
};

/**
 * An empty `trigger` means that no action trigger was known.
 */
export const sendMemberAccountLinkedEvent = (member_id: string) =>
  MetricsFacade.sendEvent(EVENT_TYPES.MEMBER_ACCOUNT_LINKED, {
    member_id,
    trigger: MetricsFacade.getActionTrigger() || '',
  });
