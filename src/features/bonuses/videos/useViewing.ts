/*
 * Asks the server for one video when the popup mounts and turns its end into a stored reward and a
 * reward popup. The start reply is kept in state and supplies the address to play, the id for both
 * analytics events and the reward. The player that uses this hook reports back through `setFailed`
 * or `setCompleted`.
 */
import { useEffect, useState } from 'react';
import { useMusicAfterwards } from '#/features/bonuses/popups/useMusicAfterwards';
import { getPlatform } from '#/platform/device/platformChecks';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { SoundManager } from '#/services/audio/soundManager';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { PLATFORM } from '#/shared/constants';
import { formatAmount } from '#/shared/numberFormat';
import { Routes } from '#/shared/routes';
import { keepVideoReward } from '#/state/featureRecords';
import { store } from '#/state/store';
import { showVideoReward } from './showVideoReward';
import { WatchAndEarnService, type WatchAndEarnStartReply } from './WatchAndEarnService';

/**
 * An empty or absent `web_url` falls back to `url`. If that is empty too, the result is falsy and
 * the viewing counts as failed.
 */
const addressOf = ({ url, web_url }: WatchAndEarnStartReply) => (getPlatform() === PLATFORM.WEB && web_url) || url;

/** One viewing: started when the popup opens, and followed by the reward popup when the video has ended. */
export const useViewing = () => {
  const [viewing, setViewing] = useState<WatchAndEarnStartReply>();
  const [hasFailed, setHasFailed] = useState(false);
  useMusicAfterwards();

  useEffect(() => {
    SoundManager.pauseMusic();
    WatchAndEarnService.startVideo().then(
      (reply) => {
        MetricsFacade.sendEvent(EVENT_TYPES.AD_STARTED, { id: reply.videoId });
        setViewing(reply);
        // A reply can succeed and still carry no address to play, which must show the error as
        // well.
        return setHasFailed(!addressOf(reply));
      },
      () => setHasFailed(true),
    );
  }, []);

  const setCompleted = () => {
    // The player may have left while the last frames played.
    if (!viewing || !isPopupOpen(Routes.VideoAds)) return;
    MetricsFacade.sendEvent(EVENT_TYPES.AD_FINISHED, { id: viewing.videoId });
    SoundManager.onClick();
    const { amount, currency } = viewing.reward ?? {};
    const reward = { amount: formatAmount(amount), currency };
    // Stored under the player's id before the popup is shown, so a reward left uncollected can be
    // offered to the same player later.
    store.dispatch(keepVideoReward({ playerId: store.getState().playerInfo.playerId, reward }));
    void showVideoReward(reward);
  };

  return { url: viewing && addressOf(viewing), hasFailed, setFailed: () => setHasFailed(true), setCompleted };
};
