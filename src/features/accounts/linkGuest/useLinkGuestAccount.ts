import { useState } from 'react';
import { AUTH_TYPES } from '#/features/accounts/authTypes';
import { explainSocialProblem } from '#/features/accounts/explainSocialProblem';
import { socialSignIn } from '#/platform/socialSignIn';
import type { SocialProblem, SocialService } from '#/platform/socialSignIn/types';
import { readRefusal } from '#/services/http/readRefusal';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { QueryParams } from '#/shared/queryParams';
import { useIsMounted } from '#/shared/useIsMounted';
import { oneAtATime, useIsRunning } from '#/state/oneAtATime';
import { watchPlayer } from '#/state/perPlayer';
import { type GuestLink, linkAccount } from './linkAccount';

/** After a third-party error the player can retry; a server error is a case for the help desk. */
export const LINK_ACCOUNT_ERROR_TYPES = {
  SERVER_ERROR: 'SERVER_ERROR',
  THIRD_PARTY_ERROR: 'THIRD_PARTY_ERROR',
} as const;

type LinkError = { error: string; type: keyof typeof LINK_ACCOUNT_ERROR_TYPES };

const ASK: Record<SocialService, () => Promise<GuestLink | SocialProblem>> = {
  async facebook() {
    const answer = await socialSignIn.facebook();
    if ('problem' in answer) return answer;
    const { userID, accessToken } = answer.user;
    return { identity: userID, request: { loginMethod: AUTH_TYPES.FACEBOOK, auth_token: accessToken } };
  },
  async google() {
    const answer = await socialSignIn.google({ choosesAnew: true });
    if ('problem' in answer) return answer;
    const { email, idToken } = answer.user;
    return { identity: email, request: { loginMethod: AUTH_TYPES.GOOGLE, credential: idToken } };
  },
  async apple() {
    const answer = await socialSignIn.apple();
    if ('problem' in answer) return answer;
    const { user, identityToken, givenName, familyName } = answer.user;
    const name = { first_name: givenName ?? '', last_name: familyName ?? '' };
    return { identity: user, request: { loginMethod: AUTH_TYPES.APPLE, identity_token: identityToken, ...name } };
  },
};

/** Unlike a sign-in, it does not hold up the next player: a guest can sign out before the answer is there. */
const linkOnce = oneAtATime((link: () => Promise<void>) => link());

/**
 * Links a guest account to a login method. On success the player re-enters the lobby through the start screen, unless the
 * popup or the form (`isOpen`) has been closed meanwhile.
 */
export const useLinkGuestAccount = (isOpen = true) => {
  const isLoading = useIsRunning(linkOnce);
  const [linkError, setLinkError] = useState<LinkError>();
  const isWaiting = useIsMounted(isOpen);

  const send = async (link: GuestLink, otherwise?: string): Promise<LinkError | undefined> => {
    const popup = queryParamProxy.findParam<string>(QueryParams.PARAM_MODAL);
    const failure = await linkAccount(link, () => isWaiting() && isPopupOpen(popup));
    return failure && { error: readRefusal(failure, otherwise).message, type: LINK_ACCOUNT_ERROR_TYPES.SERVER_ERROR };
  };
  const run = (link: () => Promise<LinkError | undefined>) =>
    linkOnce(async () => {
      setLinkError(undefined);
      setLinkError(await link());
    });

  return {
    linkToService: (service: SocialService) =>
      run(async () => {
        const isStillHere = watchPlayer();
        const answer = await ASK[service]();
        // Another player's account must not be linked to it.
        if (!isStillHere()) return undefined;
        if (!('problem' in answer)) return send(answer, getText('GENERIC_LOGIN_ERROR_MESSAGE'));
        return { error: explainSocialProblem(service, answer), type: LINK_ACCOUNT_ERROR_TYPES.THIRD_PARTY_ERROR };
      }),
    linkToEmail: (email: string, password: string) =>
      run(() => send({ identity: email, request: { loginMethod: AUTH_TYPES.MEMBER, email, password } })),
    isLoading,
    linkError,
    clearLinkError: () => setLinkError(undefined),
  };
};
