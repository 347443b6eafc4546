import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { openPopupAndWait } from '#/services/navigation/openPopup';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import type { VideoReward } from '#/state/featureRecords';
import { store } from '#/state/store';
import { collectVideoReward } from './collectVideoReward';

/** Opens the reward popup. */
export const showVideoReward = ({ amount, currency }: VideoReward) =>
  openPopupAndWait(Routes.Congrats, {
    [QueryParams.PARAM_VIDEO_REWARD_AMOUNT]: amount,
    [QueryParams.PARAM_VIDEO_REWARD_CURRENCY]: currency,
  });

/** Opens it for a video that was watched to its end before the app was closed, unless its reward is being claimed. */
export const showKeptVideoReward = async () => {
  const { playerInfo, videoAds } = store.getState();
  const reward = videoAds.rewards[playerInfo.playerId ?? ''];
  if (reward && !isPopupOpen(Routes.Congrats) && !collectVideoReward.isRunning()) await showVideoReward(reward);
};
