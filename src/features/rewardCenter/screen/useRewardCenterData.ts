import { useCallback, useEffect } from 'react';
import { usePostRewardCenterMutation } from '#/features/rewardCenter/api/rewardCenterApi';
import { useLatestReply } from '#/features/rewardCenter/useLatestReply';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Routes } from '#/shared/routes';
import { useIsMounted } from '#/shared/useIsMounted';
import { store } from '#/state/store';
import { confirmPlayer } from './confirmPlayer';

/** The screen's catalogue and profile, and the one-time password that they may ask for. */
export const useRewardCenterData = (isShowingOutcome: boolean) => {
  const [postRewardCenter] = usePostRewardCenterMutation();
  const { data, isLoading, hasFailed, reload } = useLatestReply(
    useCallback(() => {
      // The entry flow asks for the pictures. If they are still missing, that request may have failed.
      const requestAssetsData = !store.getState().assetsPackage.assets.REWARD_CENTER_FEATURE;
      return callServer(UNREPORTED, () => postRewardCenter({ requestAssetsData }).unwrap());
    }, [postRewardCenter]),
  );

  // Stay while a redeem's outcome is shown: dismissing it retries the load.
  const mustLeave = hasFailed && !isLoading && !isShowingOutcome;
  useEffect(() => {
    if (mustLeave) queryParamProxy.navigate(NavigationService, Routes.Home);
  }, [mustLeave]);

  const isMounted = useIsMounted();
  const confirm = useCallback(() => confirmPlayer(isMounted, reload), [isMounted, reload]);
  useEffect(() => {
    if (data?.otpExpired) void confirm();
  }, [data, confirm]);

  return { data, isLoading, reload, confirm };
};
