/*
 * Chooses the way in which a player links a card: a sign-on page or a form in a popup. The build
 * configuration alone decides.
 */
import { AUTH_TYPES } from '#/features/accounts/public';
import type { Navigator } from '#/services/navigation/navigationService';
import { openPopup } from '#/services/navigation/openPopup';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS } from '#/shared/constants';
import { Routes } from '#/shared/routes';
import { setAuthCallbackIntent } from '#/state/purchases';
import { store } from '#/state/store';

export const hasSignOn = () => BuildConfig.SSO_ENABLED === BOOLEANS.TRUE;

/** Leads to the casino's sign-on page where the edition has one, else to the link form. */
export const startLinking = (navigation: Navigator) => {
  if (hasSignOn()) {
    // Set before the page opens, so that the sign-on is already marked as a link when it returns.
    store.dispatch(setAuthCallbackIntent(AUTH_TYPES.LINK));
    queryParamProxy.navigate(navigation, Routes.SSOLogin);
  } else {
    openPopup(Routes.LinkAccountForm);
  }
};
