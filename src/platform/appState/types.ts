export const APP_STATE = { ACTIVE: 'active', BACKGROUND: 'background', INACTIVE: 'inactive' } as const;

/** iOS also knows states of its own, such as "unknown" while the app starts. */
export type AppStateName = (typeof APP_STATE)[keyof typeof APP_STATE] | 'unknown' | 'extension';

export type AppState = {
  now: () => AppStateName;
  /** Calls the listener on every change, but not with the current state. Returns an unsubscribe function. */
  subscribe: (listener: (state: AppStateName) => void) => () => void;
};
