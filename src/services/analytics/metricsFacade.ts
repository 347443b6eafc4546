import { assignUserUUID, initializeSessionUUID, setActionTrigger } from '#/state/purchases';
import { store } from '#/state/store';
import type { EventType } from './eventTypes';

export type EventPayload = Record<string, unknown>;

/** A version-4 UUID that identifies requests and purchases. Not cryptographically secure. */
const generateUUID = () => {
  let seed = Date.now();
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor((seed + Math.random() * 16) % 16);
    seed = Math.floor(seed / 16);
    return (place === 'x' ? digit : 8 + (digit % 4)).toString(16);
  });
};

/** The single entry point for analytics. Events sent before the logger has started are dropped. */
export const MetricsFacade = {
  /** Replaced by `Logger.initialize`. */
  sendEvent: (_type: EventType, _payload?: EventPayload) => {},
  /** The sign-in method for the login event. Set by a session restart. */
  loginData: null as { type: string; email?: string } | null,

  generateUUID,
  /** What led the player to a purchase: "topBar", "promoLink" ... */
  setActionTrigger: (trigger: string) => void store.dispatch(setActionTrigger(trigger)),
  getActionTrigger: () => store.getState().purchase.actionTrigger,
  assignUserUUID() {
    if (!store.getState().purchase.user_uuid) store.dispatch(assignUserUUID(generateUUID()));
  },
  initializeSessionUUID() {
    if (!store.getState().purchase.session_uuid) store.dispatch(initializeSessionUUID(generateUUID()));
  },
};
