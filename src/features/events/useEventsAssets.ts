import { selectAssetsOfPackage } from '#/state/assetsPackage';
import { useAppSelector } from '#/state/store';

/** The asset package of the feature or of one event; empty until it has loaded. */
export const useEventsAssets = (packageId?: string | null) =>
  useAppSelector((state) => selectAssetsOfPackage(state, 'EVENTS_FEATURE', packageId ?? ''));
