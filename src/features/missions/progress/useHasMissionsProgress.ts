import { useMissionsAssets } from '#/features/missions/useMissionsAssets';
import { useHasFeature } from '#/services/featureFlags/hasFeature';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { isEmpty } from '#/shared/objects';
import { useAppSelector } from '#/state/store';

/** Whether the top bar has a mission to show, and the pictures for it. */
export const useHasMissionsProgress = () => {
  const isOn = useHasFeature(FeatureFlagKeys.FE_MISSIONS);
  const hasMission = useAppSelector(({ missions }) => missions.showMissionsProgressBar);
  return !isEmpty(useMissionsAssets()) && isOn && hasMission;
};
