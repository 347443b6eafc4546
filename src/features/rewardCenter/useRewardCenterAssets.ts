import type { AssetsMap } from '#/state/assetsPackage';
import { useAppSelector } from '#/state/store';

/** The reward centre's pictures; undefined until their asset package has loaded. */
export const useRewardCenterAssets = () =>
  useAppSelector(({ assetsPackage }) => assetsPackage.assets.REWARD_CENTER_FEATURE as AssetsMap | undefined);

/** Base URL of the offers' pictures. */
export const useRewardsImageBaseURL = () => useAppSelector(({ app }) => app.assetsUrls.RewardsImageBaseURL ?? '');
