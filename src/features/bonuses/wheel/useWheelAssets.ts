import { selectAssets } from '#/state/assetsPackage';
import { useAppSelector } from '#/state/store';

/** The pictures of the wheel's package; none until it has been loaded. */
export const useWheelAssets = () => useAppSelector((state) => selectAssets(state, 'DAILY_WHEEL'));
