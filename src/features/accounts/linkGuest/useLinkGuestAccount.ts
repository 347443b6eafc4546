import { useState } from 'react';
import { AUTH_TYPES } from '#/features/accounts/authTypes';
import { explainSocialProblem } from '#/features/accounts/explainSocialProblem';
import { type GuestLinkRequest, postLinkGuestAccount } from '#/features/accounts/linkGuestAccountApi';
import { signInOnce, useIsSigningIn } from '#/features/accounts/signInOnce';
import { socialSignIn } from '#/platform/socialSignIn';
import type { SocialProblem, SocialService } from '#/platform/socialSignIn/types';
import { readRefusal } from '#/services/http/readRefusal';
import { getText } from '#/services/texts/getText';
import { store } from '#/state/store';

/** After a third-party error the player can retry; a server error is a case for the help desk. */
export const LINK_ACCOUNT_ERROR_TYPES = {
  SERVER_ERROR: 'SERVER_ERROR',
  THIRD_PARTY_ERROR: 'THIRD_PARTY_ERROR',
} as const;

type LinkError = { error: string; type: keyof typeof LINK_ACCOUNT_ERROR_TYPES };

const ASK: Record<SocialService, () => Promise<GuestLinkRequest | SocialProblem>> = {
  async facebook() {
    const answer = await socialSignIn.facebook();
    return 'problem' in answer ? answer : { loginMethod: AUTH_TYPES.FACEBOOK, auth_token: answer.user.accessToken };
  },
  async google() {
    const answer = await socialSignIn.google({ choosesAnew: true });
    return 'problem' in answer ? answer : { loginMethod: AUTH_TYPES.GOOGLE, credential: answer.user.idToken };
  },
  async apple() {
    const answer = await socialSignIn.apple();
    if ('problem' in answer) return answer;
    const { identityToken, givenName, familyName } = answer.user;
    return {
      loginMethod: AUTH_TYPES.APPLE,
      identity_token: identityToken,
      first_name: givenName ?? '',
      last_name: familyName ?? '',
    };
  },
};

const send = async (request: GuestLinkRequest, otherwise?: string): Promise<LinkError | undefined> => {
  const { error } = await store.dispatch(postLinkGuestAccount.initiate(request, { track: false }));
  return error && { error: readRefusal(error, otherwise).message, type: LINK_ACCOUNT_ERROR_TYPES.SERVER_ERROR };
};

/** Links a guest account to a login method. On success the player re-enters the lobby through the start screen. */
export const useLinkGuestAccount = () => {
  const isLoading = useIsSigningIn();
  const [linkError, setLinkError] = useState<LinkError>();

  const run = (link: () => Promise<LinkError | undefined>) =>
    signInOnce(async () => {
      setLinkError(undefined);
      setLinkError(await link());
    });

  return {
    linkToService: (service: SocialService) =>
      run(async () => {
        const request = await ASK[service]();
        if (!('problem' in request)) return send(request, getText('GENERIC_LOGIN_ERROR_MESSAGE'));
        return { error: explainSocialProblem(service, request), type: LINK_ACCOUNT_ERROR_TYPES.THIRD_PARTY_ERROR };
      }),
    linkToEmail: (email: string, password: string) =>
      run(() => send({ loginMethod: AUTH_TYPES.MEMBER, email, password })),
    isLoading,
    linkError,
    clearLinkError: () => setLinkError(undefined),
  };
};
