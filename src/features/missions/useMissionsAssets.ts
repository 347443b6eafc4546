import { selectAssets } from '../../state/assetsPackage';
import { useAppSelector } from '../../state/store';

/** The pictures of the missions, as far as they have come. */
export const useMissionsAssets = () => useAppSelector((state) => selectAssets(state, 'MISSIONS_FEATURE'));
