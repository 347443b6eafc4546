import { useEffect, useState } from 'react';
import { APP_STATE, appState } from '../../platform/appState';

const { ACTIVE, BACKGROUND } = APP_STATE;

/**
 * Whether the app is at the front, and where it was before. `prev` is empty until the first change. The app counts as having
 * started at the front, whatever the platform says at its first moment.
 */
export const useAppState = () => {
  const [state, setState] = useState(() => ({ prev: '', current: appState.now() as string }));
  useEffect(
    () => appState.subscribe((current) => setState({ prev: current === ACTIVE ? BACKGROUND : ACTIVE, current })),
    [],
  );
  return state;
};
