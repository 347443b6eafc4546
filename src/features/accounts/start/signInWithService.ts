/*
 * Signs a player in through Facebook, Google or Apple and reports a failure as a message with an
 * error type. The service's own dialog runs first and its answer becomes a login request; a
 * problem there ends the attempt before the server is asked. Otherwise the request is posted
 * together with the attribution data, and a refusal by the server is translated into the same kind
 * of error. During a Facebook attempt a progress flag is set in the store.
 */
import { AUTH_TYPES, ERROR_TYPES, LOGIN_ERROR_TYPE, type LoginErrorType } from '#/features/accounts/authTypes';
import { explainSocialProblem } from '#/features/accounts/explainSocialProblem';
import { getAttribution } from '#/features/accounts/getAttribution';
import { type LoginRequest, postLogin } from '#/features/accounts/loginApi';
import { socialSignIn } from '#/platform/socialSignIn';
import type { SocialProblem, SocialService } from '#/platform/socialSignIn/types';
import { readRefusal } from '#/services/http/readRefusal';
import { setFacebookLoginProgress, setFBToken } from '#/state/session';
import { store } from '#/state/store';
import { appleEmail } from './appleEmail';

export type SocialError = { statusMessage: string; socialErrorType: LoginErrorType };

const ERROR_TYPE_OF = {
  facebook: LOGIN_ERROR_TYPE.FACEBOOK,
  google: LOGIN_ERROR_TYPE.GOOGLE,
  apple: LOGIN_ERROR_TYPE.APPLE,
} as const;

/** Runs each service's sign-in and converts its result to a login request. */
const ASK: Record<SocialService, () => Promise<LoginRequest | SocialProblem>> = {
  async facebook() {
    const answer = await socialSignIn.facebook();
    if ('problem' in answer) return answer;
    return { token: answer.user.accessToken, userID: answer.user.userID, login_type: AUTH_TYPES.FACEBOOK };
  },
  async google() {
    const answer = await socialSignIn.google();
    if ('problem' in answer) return answer;
    return { id_token: answer.user.idToken, google_id: answer.user.id, login_type: AUTH_TYPES.GOOGLE };
  },
  async apple() {
    const answer = await socialSignIn.apple();
    if ('problem' in answer) return answer;
    const { user, identityToken, authorizationCode, givenName, familyName } = answer.user;
    const email = await appleEmail(answer.user);
    return {
      identity_token: identityToken,
      auth_token: authorizationCode,
      user_identifier: user,
      ...(email && { email }),
      first_name: givenName ?? '',
      last_name: familyName ?? '',
      login_type: AUTH_TYPES.APPLE,
    };
  },
};

const signIn = async (service: SocialService): Promise<SocialError | undefined> => {
  const request = await ASK[service]();
  // Login requests have no `problem` key, so this check tells the two results apart.
  if ('problem' in request)
    return { statusMessage: explainSocialProblem(service, request), socialErrorType: ERROR_TYPE_OF[service] };

  // The dispatch resolves with an `error` field instead of throwing, so a refusal is handled below
  // as a value.
  const { error } = await store.dispatch(
    postLogin.initiate({ ...request, ...(await getAttribution()) }, { track: false }),
  );
  if (error) {
    const { message, code } = readRefusal(error);
    // A blocked country gets its own type whatever the service: a Google login refused with
    // `GEO_BLOCK` gives `COUNTRY_BLOCKED`, not `GOOGLE`.
    const isBlocked = code === ERROR_TYPES.GEO_BLOCK;
    return {
      statusMessage: message,
      socialErrorType: isBlocked ? LOGIN_ERROR_TYPE.COUNTRY_BLOCKED : ERROR_TYPE_OF[service],
    };
  }
  // Only the Facebook request has a key named `token`; Google's is `id_token` and Apple's
  // `identity_token`. It is stored only after the server has accepted the login.
  if ('token' in request) store.dispatch(setFBToken(request.token));
  return undefined;
};

/** Signs in with a social account. Returns the error, if any. */
export const signInWithService = async (service: SocialService) => {
  const setProgress = (isRunning: boolean) => {
    // Facebook's login may send the app to the background; this flag skips the update check on return.
    if (service === 'facebook') store.dispatch(setFacebookLoginProgress(isRunning));
  };
  setProgress(true);
  try {
    // The `await` matters: without it, `finally` would reset the flag while the sign-in is still
    // running.
    return await signIn(service);
  } finally {
    setProgress(false);
  }
};
