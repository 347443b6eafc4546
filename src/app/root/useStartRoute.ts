import { useEffect } from 'react';
import { AUTH_TYPES } from '#/features/accounts/public';
import { SoundManager } from '#/services/audio/soundManager';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Routes } from '#/shared/routes';
import { store, useAppSelector } from '#/state/store';

const goTo = (routeName: string) => queryParamProxy.navigate(NavigationService, routeName);

const chooseRoute = (token: string) => {
  // The session has just been cleared. Stay on the screen that explains why; the player continues from there.
  if (getActiveRouteName(NavigationService.getCurrentRoute()) === Routes.SessionExpired) return;
  if (token === '') {
    goTo(Routes.Start);
  } else if (store.getState().callbackIntent.auth === AUTH_TYPES.LINK) {
    goTo(Routes.LinkLoyaltyCard);
  } else {
    goTo(Routes.Lobby);
    SoundManager.pauseSfx();
  }
};

/** Navigates whenever the token changes: to the lobby with a session, to the start screen without one. */
export const useStartRoute = () => {
  const token = useAppSelector((state) => state.token.token);
  useEffect(() => chooseRoute(token), [token]);
};
