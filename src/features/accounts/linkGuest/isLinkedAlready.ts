import { AUTH_TYPES } from '#/features/accounts/authTypes';
import type { GuestLinkRequest } from '#/features/accounts/linkGuestAccountApi';
import { toLogin } from '#/features/accounts/loginReply';
import { signInRequest } from '#/features/accounts/signInRequest';
import { HttpVerbs } from '#/services/http/httpBaseQuery';
import { apiPost } from '#/services/http/requestHelper';
import { InitAppResponseKeys } from '#/services/http/responseKeys';
import { casinoIdStatus } from '#/shared/constants';
import { Endpoints } from '#/shared/endpoints';
import { isVerified } from '#/shared/identityRule';
import { store } from '#/state/store';

/** Whether the address and password open the signed-in player's account. The session that they bring is not used. */
const isOwnLogin = async (email: string, password: string) => {
  const { url, body } = signInRequest(Endpoints.LOGIN, { email, password, login_type: AUTH_TYPES.STANDARD });
  const reply = (await HttpVerbs.post(url, body)) as { data?: unknown };
  return toLogin(reply.data).playerId === store.getState().playerInfo.playerId;
};

/** Whether the account is no longer a guest's. A verified status does not tell: a guest with a card has it too. */
const hasMemberStatus = async () => {
  const startData = await apiPost<Record<string, string>>({ endpoint: Endpoints.INIT_APP }, true);
  const status = startData?.[InitAppResponseKeys.CASINO_ID_STATUS] ?? casinoIdStatus.GUEST;
  return status !== casinoIdStatus.GUEST && !isVerified(status);
};

/** Whether the server has done this link before, when its reply was lost. Rejects without an answer. */
export const isLinkedAlready = (request: GuestLinkRequest) =>
  request.loginMethod === AUTH_TYPES.MEMBER
    ? isOwnLogin(request.email, request.password)
    : // Not by a log-in, which creates an account for a user whom the server does not know.
      hasMemberStatus();
