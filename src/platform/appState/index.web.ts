import { APP_STATE, type AppState } from './types';

export { APP_STATE } from './types';

const now = () => (document.visibilityState === 'hidden' ? APP_STATE.BACKGROUND : APP_STATE.ACTIVE);

/** On the simulated phone, the app is in the background while its page is hidden. */
export const appState: AppState = {
  now,
  subscribe(listener) {
    const report = () => listener(now());
    document.addEventListener('visibilitychange', report);
    return () => document.removeEventListener('visibilitychange', report);
  },
};
