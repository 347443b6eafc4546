import { useEffect } from 'react';
import { clearOnboarding, FAVOURITE_ONBOARDING_STEPS, ONBOARDING_FLOWS, onboardingSeen } from '#/state/onboarding';
import { store, useAppSelector } from '#/state/store';

/** Completes the favourites onboarding when a game list is shown after its last popup. */
export const useEndOfFavouritesOnboarding = () => {
  const isOver = useAppSelector(
    ({ currentOnboarding }) => currentOnboarding.currentStep === FAVOURITE_ONBOARDING_STEPS.FINISH,
  );
  useEffect(() => {
    if (!isOver) return;
    const playerId = String(store.getState().playerInfo.playerId);
    store.dispatch(onboardingSeen({ playerId, onboarding: ONBOARDING_FLOWS.FAVOURITES }));
    store.dispatch(clearOnboarding());
  }, [isOver]);
};
