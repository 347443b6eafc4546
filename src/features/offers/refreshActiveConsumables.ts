import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { callServer } from '#/services/http/callServer';
import { apiGet } from '#/services/http/requestHelper';
import { type ServerResponse, ServerResponseKeys } from '#/services/http/responseKeys';
import { Endpoints } from '#/shared/endpoints';
import { type ActiveConsumables, setActiveConsumables } from '#/state/consumables';
import { store } from '#/state/store';

const { CALL_RESPONSE, CURRENCY_BALANCES } = ServerResponseKeys;

/** An empty result means that the player has no passes. */
export const toActiveConsumables = (reply: ServerResponse) => (reply[CALL_RESPONSE] || {}) as ActiveConsumables;

/** Refetches the active passes. Returns whether it succeeded; a failure is reported, not thrown. */
export const refreshActiveConsumables = async () => {
  const request = async () => {
    const reply = await apiGet({ endpoint: Endpoints.GET_ACTIVE_CONSUMABLES, ignoreCache: true });
    // A gateway's bare record is no answer: it would take the passes away.
    return reply && (CALL_RESPONSE in reply || CURRENCY_BALANCES in reply) ? reply : undefined;
  };
  try {
    const reply = await callServer(FrontendErrorCodes.REFRESH_ACTIVE_CONSUMABLES_ERROR, request, {
      name: 'Active-Consumables',
    });
    store.dispatch(setActiveConsumables(toActiveConsumables(reply)));
    return true;
  } catch {
    // Already reported. The stored passes are kept.
    return false;
  }
};
