import { errorNotice } from '#/components/notices/errorNotice';
import { tellOfCoins } from '#/components/notices/tellOfCoins';
import type { NotificationRecord } from '#/components/notices/useNotification';
import { balanceBefore, readAmount } from '#/features/bonuses/balanceBefore';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { SoundManager } from '#/services/audio/soundManager';
import { awaitPayment } from '#/services/http/awaitPayment';
import { HTTP_STATUS } from '#/services/http/httpConstants';
import { toRequestFailure } from '#/services/http/requestFailure';
import { closePopup } from '#/services/navigation/closePopup';
import { Routes } from '#/shared/routes';
import { TimerRegistry } from '#/shared/timerRegistry';
import { keepVideoReward, setVideosAdsInfo } from '#/state/featureRecords';
import { oneAtATime } from '#/state/oneAtATime';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { WatchAndEarnService } from './WatchAndEarnService';

const resetTimer = perPlayer(
  (): { id?: number } => ({}),
  ({ id }) => TimerRegistry.unregister(id),
);

/** Offers one video after the reset. The reply to its completion brings the real count. */
const offerVideoAfter = (seconds: number) => {
  const timer = resetTimer();
  TimerRegistry.unregister(timer.id);
  timer.id = TimerRegistry.register(seconds * 1000, () =>
    store.dispatch(setVideosAdsInfo({ remaining: 1, secondsUntilReset: 0 })),
  );
};

/** `isOver` unless a retry may succeed. */
const claim = async (amount: string) => {
  // Read before the request on purpose: analytics relies on this value.
  const before = balanceBefore('coin', amount);
  const { playerId } = store.getState().playerInfo;
  const forget = () => store.dispatch(keepVideoReward({ playerId }));
  try {
    const {
      videos_left_count: remaining,
      seconds_until_reset: secondsUntilReset,
      videoId,
    } = await WatchAndEarnService.completeVideo(readAmount(amount));
    forget();
    store.dispatch(setVideosAdsInfo({ remaining, secondsUntilReset }));
    if (readAmount(remaining) === 0) offerVideoAfter(readAmount(secondsUntilReset));
    MetricsFacade.sendEvent(EVENT_TYPES.AD_BONUS_CLAIMED, {
      balance_before: before,
      coins: String(readAmount(amount)),
      remaining,
      id: videoId,
    });
    return { success: true, isOver: true };
  } catch (failure) {
    const { kind, status } = toRequestFailure(failure);
    // An ended session refuses everything: the reward is offered again in the next one.
    if (kind === 'refused' && status !== HTTP_STATUS.UNAUTHORIZED && status !== HTTP_STATUS.FORBIDDEN) forget();
    return { success: false, isOver: kind === 'refused' };
  }
};

/** Claims the reward. Returns true if the server has paid or refused, false if a retry may succeed. */
export const collectVideoReward = oneAtATime(
  async (amount: string, addNotification: (notice: NotificationRecord) => void) => {
    SoundManager.onClick();
    SoundManager.playCoinSfx();
    const claimed = claim(amount);
    const paid = await awaitPayment(claimed, (failure) => {
      addNotification(errorNotice());
      // The claim goes on, and until it ends COLLECT would do nothing.
      if (!failure) closePopup(Routes.Congrats);
    });
    if (paid?.isLate) tellOfCoins();
    return (await claimed).isOver;
  },
);
