import { useEffect, useState } from 'react';
import { APP_STATE, appState } from '#/platform/appState';

const { ACTIVE, BACKGROUND } = APP_STATE;

/**
 * The current and previous app state (foreground or background). `prev` is empty until the first change. The app counts
 * as having started in the foreground, whatever the platform reports at launch.
 */
export const useAppState = () => {
  const [state, setState] = useState(() => ({ prev: '', current: appState.now() as string }));
  useEffect(
    () => appState.subscribe((current) => setState({ prev: current === ACTIVE ? BACKGROUND : ACTIVE, current })),
    [],
  );
  return state;
};
