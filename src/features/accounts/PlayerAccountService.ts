import { getPlatform } from '#/platform/device/platformChecks';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import type { Bytes, Fields } from '#/services/http/requestData';
import { apiGet, apiPost } from '#/services/http/requestHelper';
import type { ServerResponse } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import { getPlayerProfile } from './getPlayerProfile';

/** A call's result: `error` is shown to the player, `error_code` is reported. */
export type CallResult = { success?: boolean; error?: string; error_code?: string };

type RecoveryKey = { id: string; token: string };

/** Resolves to undefined instead of rejecting. */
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
  // These never reject: a failure resolves to undefined.
  getPlayerProfile,
  /** Fetches the profile only to refresh the balances and progression in the reply's envelope. */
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

  // Wrap these in `callServer`. They resolve to the envelope (false while offline); the toggles to the call's result.
  deDupeCheck: (fields: Fields) => postIdentity(Endpoints.DE_DUPE_CHECK, fields),
  knowYourCustomer: (fields: Fields) => postIdentity(Endpoints.KYC_CHECK, fields),
  kycUpload: (body: Bytes) => apiPost({ endpoint: Endpoints.KYC_UPLOAD, body, isBinary: true }),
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
