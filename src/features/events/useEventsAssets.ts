import { selectAssetsOfPackage } from '../../state/assetsPackage';
import { useAppSelector } from '../../state/store';

/** The pictures of the feature's package or of one event's, as far as they have come. */
export const useEventsAssets = (packageId?: string | null) =>
  useAppSelector((state) => selectAssetsOfPackage(state, 'EVENTS_FEATURE', packageId ?? ''));
