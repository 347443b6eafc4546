import type { FeatureFlags } from '#/shared/featureFlags';
import { store } from '#/state/store';

/** The key of a setting; the request itself may use another method. */
export type MethodKey = 'GET' | 'POST';

const setting = (flag: 'fe_timeouts' | 'fe_cache_max_age', endpoint: string, method: MethodKey) => {
  const flags: FeatureFlags = store.getState().featureFlags.enabledFeatures;
  return flags[flag]?.[endpoint]?.[method];
};

/** A request's timeout in milliseconds. */
export const getTimeout = (endpoint: string, method: MethodKey) => setting('fe_timeouts', endpoint, method) ?? 60_000;

/** How old a cached reply may be, in milliseconds. */
export const getMaxAgeCache = (endpoint: string, method: MethodKey) =>
  setting('fe_cache_max_age', endpoint, method) ?? 5000;
