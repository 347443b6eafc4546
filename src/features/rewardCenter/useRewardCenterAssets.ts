import type { AssetsMap } from '../../state/assetsPackage';
import { useAppSelector } from '../../state/store';

/** The reward centre's pictures; none until their package has come. */
export const useRewardCenterAssets = () =>
  useAppSelector(({ assetsPackage }) => assetsPackage.assets.REWARD_CENTER_FEATURE as AssetsMap | undefined);

/** What the paths of the offers' pictures are appended to. */
export const useRewardsImageBaseURL = () => useAppSelector(({ app }) => app.assetsUrls.RewardsImageBaseURL ?? '');
