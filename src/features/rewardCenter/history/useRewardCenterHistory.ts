/*
 * Requests the list of redemptions, with a click sound, and reports it together with its loading
 * and failure state.
 */
import { useCallback } from 'react';
import { usePostRewardCenterHistoryMutation } from '#/features/rewardCenter/api/rewardCenterApi';
import { useLatestReply } from '#/features/rewardCenter/useLatestReply';
import { useRewardsImageBaseURL } from '#/features/rewardCenter/useRewardCenterAssets';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { SoundManager } from '#/services/audio/soundManager';
import { callServer } from '#/services/http/callServer';

export const useRewardCenterHistory = () => {
  const rewardCenterBaseUrl = useRewardsImageBaseURL();
  const [postHistory] = usePostRewardCenterHistoryMutation();
  // Memoised so that it changes only with the image base URL or the mutation trigger. `unwrap`
  // makes a failed mutation reject instead of resolving with an error object.
  const request = useCallback(() => {
    SoundManager.onClick();
    return callServer(FrontendErrorCodes.GET_REWARD_HISTORY_REQUEST_ERROR, () =>
      postHistory({ rewardCenterBaseUrl }).unwrap(),
    );
  }, [postHistory, rewardCenterBaseUrl]);
  // The default lets callers read `history.length` before there is a reply.
  const { data: history = [], isLoading, hasFailed } = useLatestReply(request);
  return { history, isLoading, hasFailed };
};
