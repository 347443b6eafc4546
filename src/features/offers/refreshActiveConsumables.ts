import { FrontendErrorCodes } from '../../services/analytics/frontendErrorCodes';
import { callServer } from '../../services/http/callServer';
import { apiGet } from '../../services/http/requestHelper';
import { Endpoints } from '../../shared/endpoints';
import { setActiveConsumables } from '../../state/consumables';
import { store } from '../../state/store';

/** Refetches the active passes. A failure is reported, not thrown. */
export const refreshActiveConsumables = async () => {
  try {
    const request = { endpoint: Endpoints.GET_ACTIVE_CONSUMABLES, ignoreCache: true };
    const active = await callServer(
      FrontendErrorCodes.REFRESH_ACTIVE_CONSUMABLES_ERROR,
      () => apiGet<Record<string, Record<string, unknown>>>(request, true),
      { name: 'Active-Consumables' },
    );
    store.dispatch(setActiveConsumables(active));
  } catch {
    // Already reported. The stored passes are kept.
  }
};
