import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { FrontendErrorCodes } from '../../services/analytics/frontendErrorCodes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { reportFailure } from '../../services/analytics/reportFailure';
import { callServer, UNREPORTED } from '../../services/http/callServer';
import { apiGet, apiPost } from '../../services/http/requestHelper';
import { type ServerResponse, ServerResponseKeys } from '../../services/http/responseKeys';
import { Endpoints } from '../../shared/endpoints';
import { applyCampaignData } from './applyCampaignData';
import { toInitAppRecord } from './initAppRecord';
import { loginCompleteEvent } from './loginCompleteEvent';
import { startWhatIsAsked } from './startWhatIsAsked';

const { APP_INTERFACE_INIT_APP_CATCH, UPDATE_APP_EVENTS_FAIL } = FrontendErrorCodes;

/** Start data that cannot be taken over are reported like a request that has failed. */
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

/** The calls that set up a signed-in player's lobby and refresh it. A failure is reported, then the caller's. */
export const AppInterface = {
  /** Gives the start data by name; what needs no screen has been done by then. */
  initApp: () =>
    reported(APP_INTERFACE_INIT_APP_CATCH, async () => {
      const reply = await requestInitApp();
      const record = toInitAppRecord(resultOf(reply));
      startWhatIsAsked(record);
      MetricsFacade.sendEvent(EVENT_TYPES.LOGIN_COMPLETE, loginCompleteEvent(record, reply));
      return record;
    }),

  /** Offers, news and bonuses as they are now. Ends when the player has closed the last piece of news. */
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
