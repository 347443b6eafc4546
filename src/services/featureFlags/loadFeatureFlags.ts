import { dive } from '#/platform/dive';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { FLAG_DEFAULT_VALUES, FLAG_VALUES, type FeatureFlags } from '#/shared/featureFlags';
import { setFeatureFlags } from '#/state/featureFlags';
import { store } from '#/state/store';

/** The defaults, with every other flag cleared. */
const FRESH_FLAGS: FeatureFlags = {
  ...Object.fromEntries(FLAG_VALUES.map((key) => [key, undefined])),
  ...FLAG_DEFAULT_VALUES,
};

/** Parses the remote flags. Falsy values (false, 0, "") do not override the defaults. */
const readFlags = (texts: Record<string, string | undefined>) => {
  const flags: Record<string, unknown> = {};
  for (const key of FLAG_VALUES) {
    try {
      const value = JSON.parse(texts[key] ?? '0') as unknown;
      if (value) flags[key] = value;
    } catch (error) {
      reportFailure(FrontendErrorCodes.DIVE_JSON_PARSE_FAIL, error);
    }
  }
  return flags as FeatureFlags;
};

let owner: string | undefined;

/** Fetches the player's feature flags. When the player has changed, resets them to the defaults first. */
export const loadFeatureFlags = async (playerId: string) => {
  if (playerId !== owner) store.dispatch(setFeatureFlags(FRESH_FLAGS));
  owner = playerId;
  try {
    const texts = await dive.GetRemoteConfig(playerId);
    if (playerId === owner) store.dispatch(setFeatureFlags(readFlags(texts)));
  } catch (error) {
    reportFailure(FrontendErrorCodes.DIVE_REMOTE_CONFIG_FAIL, error);
  }
};
