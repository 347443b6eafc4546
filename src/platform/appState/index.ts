/*
 * Hands React Native's app state to the app behind two functions, and `now` reads it afresh at
 * each call.
 */
import { AppState } from 'react-native';
import type { AppState as AppStates } from './types';

export { APP_STATE } from './types';

export const appState: AppStates = {
  now: () => AppState.currentState,
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
