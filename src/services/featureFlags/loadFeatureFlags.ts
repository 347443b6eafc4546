import { dive } from '../../platform/dive';
import { FLAG_DEFAULT_VALUES, FLAG_VALUES, type FeatureFlags } from '../../shared/featureFlags';
import { setFeatureFlags } from '../../state/featureFlags';
import { store } from '../../state/store';
import { describeFailure } from '../analytics/describeFailure';
import { EVENT_TYPES } from '../analytics/eventTypes';
import { FrontendErrorCodes } from '../analytics/frontendErrorCodes';
import { MetricsFacade } from '../analytics/metricsFacade';

/** The flags of somebody of whom nothing is known yet. */
const FRESH_FLAGS: FeatureFlags = {
  ...Object.fromEntries(FLAG_VALUES.map((key) => [key, undefined])),
  ...FLAG_DEFAULT_VALUES,
};

const report = (error: unknown, code: number) =>
  MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, { error: describeFailure(error), code });

/** Only what says something replaces a built-in record: not false, 0 or an empty text. */
const readFlags = (texts: Record<string, string | undefined>) => {
  const flags: Record<string, unknown> = {};
  for (const key of FLAG_VALUES) {
    try {
      const value = JSON.parse(texts[key] ?? '0') as unknown;
      if (value) flags[key] = value;
    } catch (error) {
      report(error, FrontendErrorCodes.DIVE_JSON_PARSE_FAIL);
    }
  }
  return flags as FeatureFlags;
};

let owner: string | undefined;

/** Asks which features this player has. Another player starts from the built-in flags, whatever the last one had. */
export const loadFeatureFlags = async (playerId: string) => {
  if (playerId !== owner) store.dispatch(setFeatureFlags(FRESH_FLAGS));
  owner = playerId;
  try {
    const texts = await dive.GetRemoteConfig(playerId);
    if (playerId === owner) store.dispatch(setFeatureFlags(readFlags(texts)));
  } catch (error) {
    report(error, FrontendErrorCodes.DIVE_REMOTE_CONFIG_FAIL);
  }
};
