import { AUTH_TYPES } from '#/features/accounts/authTypes';
import type { GuestLinkRequest } from '#/features/accounts/linkGuestAccountApi';
import { toLogin } from '#/features/accounts/loginReply';
import { signInRequest } from '#/features/accounts/signInRequest';
import type { SocialService } from '#/platform/socialSignIn/types';
import { HttpVerbs } from '#/services/http/httpBaseQuery';
import { apiPost } from '#/services/http/requestHelper';
import { InitAppResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import { setRestart, setToken } from '#/state/session';
import { store } from '#/state/store';

/**
 * Whether the address and password open the signed-in player's account. If so, goes on with the session that they bring:
 * a server may allow only the latest.
 */
const isOwnLogin = async (email: string, password: string) => {
  const { url, body } = signInRequest(Endpoints.LOGIN, { email, password, login_type: AUTH_TYPES.STANDARD });
  const reply = (await HttpVerbs.post(url, body)) as { data?: unknown };
  const { playerId, sessionToken, restartToken } = toLogin(reply.data);
  if (!sessionToken || playerId !== store.getState().playerInfo.playerId) return false;
  store.dispatch(setToken(sessionToken));
  store.dispatch(setRestart(restartToken));
  return true;
};

/** Whether the account has the status of this service's users. A guest with a card keeps another, and stays a guest. */
const isUserOf = async (service: SocialService) => {
  const startData = await apiPost<Record<string, string>>({ endpoint: Endpoints.INIT_APP }, true);
  return startData?.[InitAppResponseKeys.CASINO_ID_STATUS]?.toLowerCase() === service;
};

/** Whether the server has done this link before, when its reply was lost. Rejects without an answer. */
export const isLinkedAlready = (request: GuestLinkRequest) =>
  request.loginMethod === AUTH_TYPES.MEMBER
    ? isOwnLogin(request.email, request.password)
    : // Not by a log-in, which creates an account for a user whom the server does not know.
      isUserOf(request.loginMethod);
