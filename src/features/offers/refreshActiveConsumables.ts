import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { callServer } from '#/services/http/callServer';
import { isRefusal, isReply } from '#/services/http/requestFailure';
import { apiGet } from '#/services/http/requestHelper';
import { type ServerResponse, ServerResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import { type ActiveConsumables, setActiveConsumables } from '#/state/consumables';
import { store } from '#/state/store';

const { CALL_RESPONSE, CURRENCY_BALANCES } = ServerResponseKeys;

/** An empty result means that the player has no passes. */
export const toActiveConsumables = (reply: ServerResponse) => (reply[CALL_RESPONSE] || {}) as ActiveConsumables;

/** A gateway's bare record is none: it would take the passes away. */
export const isPassReply = (reply: unknown) => isReply(reply) && (CALL_RESPONSE in reply || CURRENCY_BALANCES in reply);

let asked = 0;
/** The number of the request whose reply is in the store. */
let stored = 0;

/** Refetches the active passes. Returns the reply; undefined after a failure, which is reported. */
export const refreshActiveConsumables = async () => {
  const number = (asked += 1);
  const request = async () => {
    const reply = await apiGet({ endpoint: Endpoints.GET_ACTIVE_CONSUMABLES, ignoreCache: true });
    return isPassReply(reply) || isRefusal(reply) ? reply : undefined;
  };
  try {
    const reply = await callServer(FrontendErrorCodes.REFRESH_ACTIVE_CONSUMABLES_ERROR, request, {
      name: 'Active-Consumables',
    });
    // An older reply that comes late does not know a pass that was extended meanwhile.
    if (number > stored) store.dispatch(setActiveConsumables(toActiveConsumables(reply)));
    stored = Math.max(stored, number);
    return reply;
  } catch {
    // Already reported. The stored passes are kept.
    return undefined;
  }
};
