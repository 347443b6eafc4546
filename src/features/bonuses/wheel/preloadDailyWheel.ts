import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { dailyWheelApi } from './dailyWheelApi';

/** The last request's subscription. It keeps the data in the cache until the screen opens. */
const held = perPlayer(
  (): { request?: { unsubscribe: () => void } } => ({}),
  ({ request }) => request?.unsubscribe(),
);

/** Loads today's wheel afresh, then the package with its pictures. Rejects when the wheel's request fails. */
export const preloadDailyWheel = async () => {
  const request = store.dispatch(dailyWheelApi.endpoints.getDailyWheelData.initiate(undefined, { forceRefetch: true }));
  const last = held();
  last.request?.unsubscribe();
  last.request = request;
  const data = await request.unwrap();
  const assetsPackageId = data ? data.bonusInfo.ASSET_PACKAGE : null;
  // The package's request reports its own failure.
  if (assetsPackageId) await store.dispatch(assetsPackageApi.endpoints.getAssetsPackage.initiate({ assetsPackageId }));
};
