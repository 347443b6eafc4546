import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { callServer, type IfPaid, UNREPORTED } from '#/services/http/callServer';
import { apiGet, apiPost } from '#/services/http/requestHelper';
import { Endpoints } from '#/shared/endpoints';
import type { CollectReply, CollectRequest, InboxMessageDetail, MessageId } from './inboxTypes';

const COLLECT_REFUSED = 22;

/** Resolves to undefined on failure; the caller decides what the player sees. */
const ask = <Reply>(request: () => Promise<Reply | undefined>) =>
  callServer(UNREPORTED, request).catch(() => undefined);

const withId = (endpoint: string, id: MessageId) => ({ endpoint: endpoint + encodeURIComponent(id) });

/** The inbox's requests. Only `collectMessageRewards` rejects, and none settles after a sign-out. */
export const InboxApi = {
  getInboxMessages: () =>
    ask(() => apiPost<{ messages?: object; categories?: object }>({ endpoint: Endpoints.GET_INBOX_MESSAGES }, true)),

  async getInboxMessageDetails(id: MessageId) {
    const request = withId(Endpoints.GET_INBOX_MESSAGE_DETAILS, id);
    return (await ask(() => apiGet<{ details?: InboxMessageDetail }>(request, true)))?.details;
  },

  /** A refusal is returned too: its `error` is meant for the player. */
  async collectMessageRewards(body: CollectRequest, ifPaid?: IfPaid<CollectReply>) {
    const request = { endpoint: Endpoints.COLLECT_MESSAGE_REWARDS, body };
    const options = { keepsRefusal: true, ifPaid };
    const reply = await callServer(UNREPORTED, () => apiPost<CollectReply>(request, true), options);
    if (!reply.success)
      MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, {
        description: `Unable to redeem reward of message with ID ${body.messageId}`,
        code: COLLECT_REFUSED,
      });
    return reply;
  },

  deleteInboxMessages: (id: MessageId) => ask(() => apiGet<object>(withId(Endpoints.DELETE_INBOX_MESSAGE, id), true)),
};
