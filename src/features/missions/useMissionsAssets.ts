import { selectAssets } from '#/state/assetsPackage';
import { useAppSelector } from '#/state/store';

/** The missions' asset package; empty until it has loaded. */
export const useMissionsAssets = () => useAppSelector((state) => selectAssets(state, 'MISSIONS_FEATURE'));
