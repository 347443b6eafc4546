import { describeFailure } from '../../services/analytics/describeFailure';
import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { FrontendErrorCodes } from '../../services/analytics/frontendErrorCodes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { expectSuccess, RequestFailure } from '../../services/http/requestFailure';
import { apiGet, apiPost } from '../../services/http/requestHelper';
import { type ServerResponse, ServerResponseKeys } from '../../services/http/responseKeys';
import { Endpoints } from '../../shared/endpoints';
import { store } from '../../state/store';
import { applyCampaignData } from './applyCampaignData';
import { toInitAppRecord } from './initAppRecord';
import { loginCompleteEvent } from './loginCompleteEvent';
import { startWhatIsAsked } from './startWhatIsAsked';

const sessionToken = () => store.getState().token.token;

/** The reply, if there is one and it is for whoever plays now: the data of a player who has left are nobody's. */
const replyOf = async (call: string, request: () => Promise<ServerResponse | false>) => {
  const token = sessionToken();
  const reply = await request();
  if (!reply) throw new RequestFailure('offline', `${call} needs a connection.`);
  if (token !== sessionToken()) throw new RequestFailure('refused', `${call} was asked for in another session.`);
  return expectSuccess(call, reply);
};

const reported = async <Result>(code: number, step: () => Promise<Result>) => {
  try {
    return await step();
  } catch (error) {
    MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, { error: describeFailure(error), code });
    throw error;
  }
};

const resultOf = (reply: ServerResponse) => reply[ServerResponseKeys.CALL_RESPONSE] as object;

/** The calls that set up a signed-in player's lobby and refresh it. A failure is reported, then the caller's. */
export const AppInterface = {
  /** Gives the start data by name; what needs no screen has been done by then. */
  initApp: () =>
    reported(FrontendErrorCodes.APP_INTERFACE_INIT_APP_CATCH, async () => {
      const reply = await replyOf('Init-App', () => apiPost({ endpoint: Endpoints.INIT_APP }));
      const record = toInitAppRecord(resultOf(reply));
      startWhatIsAsked(record);
      MetricsFacade.sendEvent(EVENT_TYPES.LOGIN_COMPLETE, loginCompleteEvent(record, reply));
      return record;
    }),

  /** Offers, news and bonuses as they are now. Ends when the player has closed the last piece of news. */
  updateAppEvents: () =>
    reported(FrontendErrorCodes.UPDATE_APP_EVENTS_FAIL, async () => {
      const reply = await replyOf('Update-App-events', () => apiGet({ endpoint: Endpoints.UPDATE_APP_EVENT_INFO }));
      await applyCampaignData(resultOf(reply));
    }),

  async getFacebookAppId() {
    return (await apiGet<string>({ endpoint: Endpoints.GET_FB_APP_ID }, true)) || false;
  },
};
