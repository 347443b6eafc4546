import { Validator } from '@cfworker/json-schema';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import type { FeatureFlags } from '#/shared/featureFlags';
import { store } from '#/state/store';
import { type CheckedEndpoint, getSchema } from './replySchemas';
import type { MethodKey } from './requestSettings';

export class ValidationError extends Error {
  override name = 'VALIDATION_ERROR';
}

/**
 * Validates a reply against its schema: returns true, or throws a `ValidationError` with the errors as its cause.
 * Feature flags decide which endpoints are validated, and for which the errors are only reported.
 */
export const validateJson = (endpoint: CheckedEndpoint, data: unknown, method: MethodKey = 'GET') => {
  const flags: FeatureFlags = store.getState().featureFlags.enabledFeatures;
  const check = flags.fe_jsonschema_validation?.[endpoint]?.[method];
  const schema = getSchema(endpoint, method);
  if (!schema || check?.enabled !== true) return true;

  const { valid, errors } = new Validator(schema, '7', false).validate(data);
  if (valid) return true;
  if (!check.skip_errors) throw new ValidationError(`There was an error validating ${endpoint}`, { cause: errors });
  MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
    error: errors,
    code: FrontendErrorCodes.JSONSCHEMA_ERRORS_SKIPED,
    body: endpoint,
  });
  return true;
};
