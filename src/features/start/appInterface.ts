import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { reportFailure } from '#/services/analytics/reportFailure';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { apiGet, apiPost } from '#/services/http/requestHelper';
import { type ServerResponse, ServerResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import { applyCampaignData } from './applyCampaignData';
import { applyAtEachRequest } from './applyInitAppRecord';
import { toInitAppRecord } from './initAppRecord';
import { loginCompleteEvent } from './loginCompleteEvent';

const { APP_INTERFACE_INIT_APP_CATCH, UPDATE_APP_EVENTS_FAIL } = FrontendErrorCodes;

/** Reports and rethrows any error of a step, so that bad start data are reported like a failed request. */
const reported = async <Result>(code: number, step: () => Promise<Result>) => {
  try {
    return await step();
  } catch (error) {
    reportFailure(code, error);
    throw error;
  }
};

const replyOf = (name: string, request: () => Promise<ServerResponse | false>) =>
  callServer(UNREPORTED, request, { name });

const requestInitApp = () => replyOf('Init-App', () => apiPost({ endpoint: Endpoints.INIT_APP }));

const resultOf = (reply: ServerResponse) => reply[ServerResponseKeys.CALL_RESPONSE] as object;

/** The requests that set up and refresh a signed-in player's lobby. Failures are reported and rethrown. */
export const AppInterface = {
  /** Fetches the start data and applies what needs no screen. The function `initApp` does the rest for the lobby. */
  initApp: () =>
    reported(APP_INTERFACE_INIT_APP_CATCH, async () => {
      const reply = await requestInitApp();
      const record = toInitAppRecord(resultOf(reply));
      applyAtEachRequest(record);
      MetricsFacade.sendEvent(EVENT_TYPES.LOGIN_COMPLETE, loginCompleteEvent(record, reply));
      return record;
    }),

  /** Refreshes offers, news and bonuses. Resolves when the player has closed the last news popup. */
  updateAppEvents: () =>
    reported(UPDATE_APP_EVENTS_FAIL, async () => {
      const reply = await replyOf('Update-App-events', () => apiGet({ endpoint: Endpoints.UPDATE_APP_EVENT_INFO }));
      await applyCampaignData(resultOf(reply));
    }),

  /** The player's settings as the server has them; only init-app carries them. Applies and reports nothing. */
  getSettings: async () => toInitAppRecord(resultOf(await requestInitApp())).SETTINGS,

  async getFacebookAppId() {
    return (await apiGet<string>({ endpoint: Endpoints.GET_FB_APP_ID }, true)) || false;
  },
};
