import { isRefusal } from '../../services/http/requestFailure';
import { type ServerResponse, ServerResponseKeys } from '../../services/http/responseKeys';

/** A signed-in player's call may be refused in a reply that came through well: as a whole, or in the call's own slot. */
export const isAccepted = (reply: unknown) =>
  !isRefusal(reply) && !isRefusal((reply as ServerResponse)[ServerResponseKeys.CALL_RESPONSE]);
