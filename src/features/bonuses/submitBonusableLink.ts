import { FrontendErrorCodes } from '../../services/analytics/frontendErrorCodes';
import { callServer } from '../../services/http/callServer';
import { apiPost } from '../../services/http/requestHelper';
import { Endpoints } from '../../shared/endpoints';
import type { BonusLinkReply, PendingMessage } from '../../state/pendingMessages';

/** Claims what a bonus link gives. The server may refuse it: `success` says so. */
export const submitBonusableLink = ({ id, hash }: PendingMessage) => {
  const request = { endpoint: Endpoints.SUBMIT_BONUSABLE_LINK, body: { blink_id: id, blink_hash: hash } };
  return callServer(FrontendErrorCodes.SUBMIT_BONUSABLE_LINK_FAIL, () => apiPost<BonusLinkReply>(request, true), {
    keepsRefusal: true,
  });
};
