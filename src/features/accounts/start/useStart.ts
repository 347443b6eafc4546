import { useEffect, useState } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { AUTH_TYPES } from '#/features/accounts/authTypes';
import { isSigningIn, signInOnce, useIsSigningIn } from '#/features/accounts/signInOnce';
import { useSsoLanding } from '#/features/accounts/sso/useSsoLanding';
import { useTryAgainNotice } from '#/features/accounts/useTryAgainNotice';
import { SoundManager } from '#/services/audio/soundManager';
import { readRefusal } from '#/services/http/readRefusal';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS } from '#/shared/constants';
import { EditionPredicates } from '#/shared/editions';
import { MOUNT_INTENTS } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { setAuthCallbackIntent } from '#/state/purchases';
import { store, useAppSelector } from '#/state/store';
import { joinOtherTab, resumeGuest, signInAsGuest } from './guestSignIn';
import { signInWithService, type SocialError } from './signInWithService';
import { useRecoveryLink } from './useRecoveryLink';
import { useStartErrors } from './useStartErrors';
import { useStartScreenSound } from './useStartScreenSound';
import { type MountIntent, useTermsGate } from './useTermsGate';

const { FACEBOOK_LOGIN, GOOGLE_LOGIN, APPLE_LOGIN, GUEST_LOGIN } = MOUNT_INTENTS;
const SERVICE_OF = { [FACEBOOK_LOGIN]: 'facebook', [GOOGLE_LOGIN]: 'google', [APPLE_LOGIN]: 'apple' } as const;

const goTo = (route: string) => queryParamProxy.navigate(NavigationService, route);

/** Redirects a player who already has a session away from the start screen. */
const useWayToLobby = () => {
  useEffect(() => {
    const lead = () => {
      const { token, restart, callbackIntent } = store.getState();
      if (!token.token || !restart.token) return;
      SoundManager.fadeOut('crowdsTalking');
      // After the sign-on page was opened to link a card, its code must reach the card linking screen.
      goTo(callbackIntent.auth === AUTH_TYPES.LINK ? Routes.LinkLoyaltyCard : Routes.Lobby);
    };
    // Deferred: the first screen mounts before the navigators are ready to navigate.
    queueMicrotask(lead);
  }, []);
};

/** The state and actions of the start screen, shared by all its layouts. */
export const useStart = () => {
  const isSignedIn = useAppSelector(({ token }) => token.token !== '');
  const { termsAndConditions = '', privacyPolicy = '' } = useAppSelector(({ app }) => app.assetsUrls);
  const tell = useTryAgainNotice();
  const { addNotification } = useNotification();
  const [showSignUpForm, setShowSignUpForm] = useState(false);
  const [socialError, setSocialError] = useState<SocialError>();
  const recovery = useRecoveryLink();
  useStartScreenSound();
  useWayToLobby();
  useSsoLanding();

  /** Resumes the guest who signed out on this device, or tells the player why not. */
  const needsNewGuest = async () => {
    const outcome = await resumeGuest();
    if (outcome === 'unreachable') tell(getText('DEFAULT_ERROR_MESSAGE'));
    if (typeof outcome === 'object')
      addNotification({
        title: getText('LOG_IN'),
        // The address may have been mistyped.
        message: `${getText('YOUR_ACCOUNT_IS_NOW_LINKED')}\n${outcome.linkedTo}`,
        button: getText('OK'),
      });
    return outcome === 'nobody';
  };
  const playAsGuest = async () => {
    // Once more: the gateway that refused a saved guest may be gone by now. A new one would take the place for good.
    if (!(await needsNewGuest())) return;
    const failure = await signInAsGuest();
    if (failure) tell(readRefusal(failure).message);
  };
  const terms = useTermsGate((intent: MountIntent) => {
    setSocialError(undefined);
    void signInOnce(async () => {
      if (intent === GUEST_LOGIN) await playAsGuest();
      else setSocialError(await signInWithService(SERVICE_OF[intent]));
    });
  });

  const resumeOrPlayAsGuest = async () => {
    // First: `signInOnce` may store this tab's state, which would sign the other one out.
    if (await joinOtherTab()) return;
    if ((await signInOnce(needsNewGuest)) === true) terms.pass(GUEST_LOGIN);
  };

  /** Wraps a sign-in button's action: ignored while a sign-in is running, otherwise with a click sound. */
  const press = (action: () => void) => () => {
    if (isSigningIn()) return;
    SoundManager.onClick();
    action();
  };
  const through = (intent: MountIntent) => press(() => terms.pass(intent));
  const onFacebookActivate = through(FACEBOOK_LOGIN);
  const onGoogleActivate = through(GOOGLE_LOGIN);

  return {
    /** The screen renders nothing in that case. */
    isSignedIn,
    /** A sign-in is under way. */
    isLoading: useIsSigningIn(),
    hasFacebook: BuildConfig.FACEBOOK_LOGIN === BOOLEANS.TRUE,

    onFacebookActivate,
    onGoogleActivate,
    onAppleActivate: through(APPLE_LOGIN),
    onGuestActivate: press(() => void resumeOrPlayAsGuest()),
    onAccountActivate: press(() => {
      // Clears a leftover intent to link a loyalty card, which would turn this login into a link.
      store.dispatch(setAuthCallbackIntent(''));
      goTo(BuildConfig.SSO_ENABLED === BOOLEANS.TRUE ? Routes.SSOLogin : Routes.Login);
    }),
    signupHandler: press(() => {
      if (EditionPredicates.isPlix) goTo(Routes.Signup);
      else setShowSignUpForm(true);
    }),

    /** The dialog with the terms, before a guest or a social sign-in. */
    isVisible: terms.isVisible,
    terms: terms.terms,
    setTerms: terms.setTerms,
    onSubmit: terms.onSubmit,
    termsAndConditionsUrl: termsAndConditions,
    privacyPolicyUrl: privacyPolicy,
    showSignUpForm,
    recoverPasswordResponse: recovery.link,
    /** Closes the terms, the sign-up form and the notice of a recovery link. */
    closeModal() {
      SoundManager.onClick();
      terms.close();
      setShowSignUpForm(false);
      recovery.hideLink();
    },

    ...useStartErrors(socialError, () => setSocialError(undefined), { onFacebookActivate, onGoogleActivate }),
  };
};

export type Start = ReturnType<typeof useStart>;
