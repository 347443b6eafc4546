export const APP_STATE = { ACTIVE: 'active', BACKGROUND: 'background', INACTIVE: 'inactive' } as const;

/** iOS also knows states of its own, such as "unknown" while the app starts. */
export type AppStateName = (typeof APP_STATE)[keyof typeof APP_STATE] | 'unknown' | 'extension';

export type AppState = {
  now: () => AppStateName;
  /** Calls with every change from now on; the state at this moment is `now()`. Returns what ends it. */
  subscribe: (listener: (state: AppStateName) => void) => () => void;
};
