/*
 * Runs the Facebook, Google and Apple sign-in kits and reduces each outcome to a `user` or a
 * `problem`. Each sign-in method wraps its whole flow in a `try`, so a thrown error becomes a
 * problem and, apart from Apple's cancellation, is also recorded in `crashReports`. A cancelled
 * dialog or a missing token is an ordinary result and is not recorded.
 */
import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { AccessToken, LoginManager } from 'react-native-fbsdk-next';
import { crashReports } from '#/platform/crashReports';
import { BuildConfig } from '#/shared/buildConfig';
import type { SocialProblem, SocialSignIn } from './types';

const codeOf = (error: unknown) => (error as { code?: unknown } | null)?.code;
const failed: SocialProblem = { problem: 'failed' };

export const socialSignIn: SocialSignIn = {
  async facebook() {
    try {
      // An earlier session is ended first, so that the token read after the login is not left over
      // from it.
      if (await AccessToken.getCurrentAccessToken()) LoginManager.logOut();
      LoginManager.setLoginBehavior('native_with_fallback');
      const { isCancelled, declinedPermissions } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
      if (isCancelled) return { problem: 'cancelled' };
      // A login can succeed with the e-mail permission refused, so this is checked before a token
      // is handed out.
      if (declinedPermissions?.includes('email')) return { problem: 'emailDeclined' };
      const token = await AccessToken.getCurrentAccessToken();
      return token ? { user: { accessToken: token.accessToken, userID: token.userID } } : failed;
    } catch (error) {
      crashReports.recordFailure('Facebook sign-in', error);
      return typeof error === 'string' ? { ...failed, message: error } : failed;
    }
  },

  async google({ choosesAnew } = { choosesAnew: false }) {
    try {
      GoogleSignin.configure({
        webClientId: BuildConfig.GOOGLE_CLIENT_ID,
        scopes: ['email', 'profile'],
        offlineAccess: true,
      });
      // Rejects when Play services are missing; the `catch` below turns that into `unavailable`.
      await GoogleSignin.hasPlayServices();
      if (choosesAnew && GoogleSignin.hasPreviousSignIn()) {
        // Ignored: it fails for an account that is no longer on the phone, which can be left all the same.
        await GoogleSignin.revokeAccess().catch(() => {});
        // Runs even if revoking failed. With no previous sign-in left, the silent attempt below is
        // skipped and the player is asked.
        await GoogleSignin.signOut();
      }
      // For an account that is no longer on the phone it fails each time, so the player leaves it and chooses another.
      const known = GoogleSignin.hasPreviousSignIn()
        ? await GoogleSignin.signInSilently().catch(() => GoogleSignin.signOut())
        : undefined;
      // Anything but a silent success, including the null from `signOut`, leads to the interactive
      // sign-in.
      const { type, data } = known?.type === 'success' ? known : await GoogleSignin.signIn();
      if (type === 'cancelled') return { problem: 'cancelled' };
      if (!data?.idToken) return failed;
      const { id, email } = data.user;
      return { user: { id, email, idToken: data.idToken } };
    } catch (error) {
      crashReports.recordFailure('Google sign-in', error);
      return codeOf(error) === statusCodes.PLAY_SERVICES_NOT_AVAILABLE ? { problem: 'unavailable' } : failed;
    }
  },

  async apple() {
    try {
      const { EMAIL, FULL_NAME } = AppleAuthenticationScope;
      const { user, identityToken, authorizationCode, email, fullName } = await signInAsync({
        requestedScopes: [EMAIL, FULL_NAME],
      });
      if (!identityToken || !authorizationCode) return failed;
      const { givenName = null, familyName = null } = fullName ?? {};
      return { user: { user, identityToken, authorizationCode, email, givenName, familyName } };
    } catch (error) {
      // Apple's kit reports a cancellation by rejecting, so it is sorted out here before the error
      // is recorded.
      if (codeOf(error) === 'ERR_REQUEST_CANCELED') return { problem: 'cancelled' };
      crashReports.recordFailure('Apple sign-in', error);
      return { problem: 'unavailable' };
    }
  },

  leaveFacebook: () => LoginManager.logOut(),
};
