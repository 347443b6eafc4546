import { describeFailure } from '../../services/analytics/describeFailure';
import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { FrontendErrorCodes } from '../../services/analytics/frontendErrorCodes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { apiPost } from '../../services/http/requestHelper';
import { Endpoints } from '../../shared/endpoints';
import type { BonusLinkReply, PendingMessage } from '../../state/pendingMessages';

/** Claims what a bonus link gives. The server may refuse it: `success` says so. Without a connection there is no reply. */
export const submitBonusableLink = async ({ id, hash }: PendingMessage): Promise<BonusLinkReply | undefined> => {
  try {
    const body = { blink_id: id, blink_hash: hash };
    return await apiPost<BonusLinkReply>({ endpoint: Endpoints.SUBMIT_BONUSABLE_LINK, body }, true);
  } catch (error) {
    MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
      error: describeFailure(error),
      code: FrontendErrorCodes.SUBMIT_BONUSABLE_LINK_FAIL,
    });
    throw error;
  }
};
