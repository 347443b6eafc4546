import { APP_STATE, type AppState } from './types';

export { APP_STATE } from './types';

const now = () => (document.visibilityState === 'hidden' ? APP_STATE.BACKGROUND : APP_STATE.ACTIVE);

/** The simulated phone's app lies in the background while its page cannot be seen. */
export const appState: AppState = {
  now,
  subscribe(listener) {
    const report = () => listener(now());
    document.addEventListener('visibilitychange', report);
    return () => document.removeEventListener('visibilitychange', report);
  },
};
