import { useAppSelector, store } from '../../state/store';
import type { FeatureFlags } from '../../shared/featureFlags';

const isOn = (flags: FeatureFlags, key: string) => Boolean((flags[key] as { enabled?: unknown } | undefined)?.enabled);

/** Whether the player has a feature, at this moment. */
export const hasFeature = (key: string) => isOn(store.getState().featureFlags.enabledFeatures, key);

/** The same for a component, which is drawn again when it changes. */
export const useHasFeature = (key: string) =>
  useAppSelector(({ featureFlags }) => isOn(featureFlags.enabledFeatures, key));

/** A feature's own settings, at this moment. */
export const getFeatureConfig = <Key extends keyof FeatureFlags>(key: Key): FeatureFlags[Key] =>
  store.getState().featureFlags.enabledFeatures[key];
