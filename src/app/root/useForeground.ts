import { useEffect } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { checkAppUpdates, useAppState } from '#/features/start/public';
import { APP_STATE } from '#/platform/appState';
import { NativeSoundService } from '#/services/audio/nativeSoundService';
import { FTUE_STEPS_KEYS } from '#/shared/constants';
import { selectIsReachable } from '#/state/app';
import { setGameState } from '#/state/games';
import { setOnboardingFtueStep } from '#/state/onboarding';
import { setLastActive } from '#/state/session';
import { store } from '#/state/store';

/** Returns the tutorial to its spin step, because the game has lost the spin that was under way. */
const repeatFirstSpin = () => {
  if (store.getState().currentOnboarding.ftueStep !== FTUE_STEPS_KEYS.CLICKED_ON_SPINNER) return;
  store.dispatch(setGameState(null));
  store.dispatch(setOnboardingFtueStep(FTUE_STEPS_KEYS.SHOW_IN_GAME));
};

/** Mutes the app in the background, and checks for updates when it returns to the foreground. */
export const useForeground = () => {
  const { prev, current } = useAppState();
  const { addNotification } = useNotification();

  useEffect(() => {
    if (current === APP_STATE.BACKGROUND) {
      store.dispatch(setLastActive(Date.now()));
      NativeSoundService.pauseAllLoopingSounds();
    } else {
      NativeSoundService.resumeAllLoopingSounds();
    }
  }, [current]);

  useEffect(() => {
    const comeBack = async () => {
      const state = store.getState();
      if (!state.loginProgressState.facebookLoginInProgress && selectIsReachable(state))
        await checkAppUpdates(addNotification);
      repeatFirstSpin();
    };
    if (prev === APP_STATE.BACKGROUND && current === APP_STATE.ACTIVE) void comeBack();
  }, [prev, current, addNotification]);
};
