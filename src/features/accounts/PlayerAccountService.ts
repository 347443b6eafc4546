import { getPlatform } from '../../platform/device/platformChecks';
import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { callServer, UNREPORTED } from '../../services/http/callServer';
import type { Fields, RequestData } from '../../services/http/requestData';
import { apiGet, apiPost } from '../../services/http/requestHelper';
import type { ServerResponse } from '../../services/http/responseKeys';
import { Endpoints } from '../../shared/endpoints';
import { getPlayerProfile } from './getPlayerProfile';

/** What the server says about a call: `error` is for the player, `error_code` for us. */
export type CallResult = { success?: boolean; error?: string; error_code?: string };

type RecoveryKey = { id: string; token: string };

/** For calls whose callers take a missing result for the failure. */
const quietly = <Reply>(request: () => Promise<Reply | false | undefined>, keepsRefusal = false) =>
  callServer(UNREPORTED, request, { keepsRefusal }).catch(() => undefined);

const reportRefusal = (what: string, { success, error, error_code: code }: CallResult) => {
  if (!success) MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, { description: `${what} failed, ${error}`, code });
};

const postRecovery = async (endpoint: string, body: Fields) => {
  const reply = await quietly(() => apiPost<CallResult>({ endpoint, body }), true);
  if (reply) reportRefusal('Check recover password', reply);
  return reply;
};

const postIdentity = (endpoint: string, fields: Fields) =>
  apiPost({ endpoint, body: { platform: getPlatform(), ...fields } });

/** The requests about the player's own account. */
export const PlayerAccountService = {
  // These never reject: a failure gives nothing.
  getPlayerProfile,
  /** Asks for the profile only for the balances and the progression that come with it. */
  async getPlayerExtras() {
    await getPlayerProfile();
  },
  updatePlayerProfile: (body: Fields) =>
    quietly(() => apiPost<CallResult>({ endpoint: Endpoints.UPDATE_PLAYER_PROFILE, body }, true)),
  acceptNewTerms: () => quietly<ServerResponse>(() => apiPost({ endpoint: Endpoints.ACCEPT_NEW_TERMS })),
  deletePlayerAccount: () => quietly<ServerResponse>(() => apiGet({ endpoint: Endpoints.DELETE_PLAYER_ACCOUNT }), true),
  recoverPasswordTokenCheck: ({ id, token }: RecoveryKey) =>
    postRecovery(Endpoints.RECOVER_PASSWORD_TOKEN_CHECK, { id, token }),
  recoverPassword: ({ id, token, password }: RecoveryKey & { password: string }) =>
    postRecovery(Endpoints.RECOVER_PASSWORD, { id, token, password }),

  // These are the bare requests, for `callServer`: the whole reply (false while offline), or the switches' own result.
  deDupeCheck: (fields: Fields) => postIdentity(Endpoints.DE_DUPE_CHECK, fields),
  knowYourCustomer: (fields: Fields) => postIdentity(Endpoints.KYC_CHECK, fields),
  kycUpload: (body: RequestData['body']) => apiPost({ endpoint: Endpoints.KYC_UPLOAD, body, isBinary: true }),
  getCasinoDollarBalance: () => apiGet({ endpoint: Endpoints.GET_CASINO_DOLLAR_BALANCE }),
  toggleSound: () => apiGet<CallResult>({ endpoint: Endpoints.TOGGLE_SOUND }, true),
  toggleMusic: () => apiGet<CallResult>({ endpoint: Endpoints.TOGGLE_MUSIC }, true),

  /** A refusal is reported and returned; a request without an answer rejects. */
  async changePassword({ oldPassword, newPassword }: { oldPassword: string; newPassword: string }) {
    const request = {
      endpoint: Endpoints.CHANGE_PASSWORD,
      body: { oldPassword, newPassword, platform: getPlatform() },
    };
    const result = await callServer(UNREPORTED, () => apiPost<CallResult>(request, true), { keepsRefusal: true });
    reportRefusal('Change password', result);
    return result;
  },
};
