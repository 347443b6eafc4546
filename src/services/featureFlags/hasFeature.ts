import type { FeatureFlags } from '#/shared/featureFlags';
import { useAppSelector, store } from '#/state/store';

const isOn = (flags: FeatureFlags, key: string) => Boolean((flags[key] as { enabled?: unknown } | undefined)?.enabled);

/** Whether a feature flag is currently on for the player. */
export const hasFeature = (key: string) => isOn(store.getState().featureFlags.enabledFeatures, key);

/** Like `hasFeature`, but re-renders the component when the flag changes. */
export const useHasFeature = (key: string) =>
  useAppSelector(({ featureFlags }) => isOn(featureFlags.enabledFeatures, key));

/** A feature flag's current configuration. */
export const getFeatureConfig = <Key extends keyof FeatureFlags>(key: Key): FeatureFlags[Key] =>
  store.getState().featureFlags.enabledFeatures[key];
