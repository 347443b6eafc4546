/*
 * Reads the wheel's data from the store's cache, pays it out on request and brings the popup to
 * its end. A finished claim, a failed one and a wheel that cannot be shown all run through
 * `skipDailyWheel`, which closes the screen and acknowledges the command at most once. The flags
 * in `opening` are a ref, so code that resumes after the payment sees their current state.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { failureNotice } from '#/components/notices/failureNotice';
import { tellOfCoins } from '#/components/notices/tellOfCoins';
import { useNotification } from '#/components/notices/useNotification';
import { acknowledgeCommand, firstButtonAction } from '#/features/bonuses/popups/acknowledgeCommand';
import { useMusicAfterwards } from '#/features/bonuses/popups/useMusicAfterwards';
import { useOwnCommand } from '#/features/bonuses/popups/useOwnCommand';
import { SoundManager } from '#/services/audio/soundManager';
import { awaitPayment } from '#/services/http/awaitPayment';
import { closePopup } from '#/services/navigation/closePopup';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { useWhenClosed } from '#/services/navigation/useWhenClosed';
import { requestClearCommand } from '#/shared/appEventBus';
import { Routes } from '#/shared/routes';
import { useAppSelector } from '#/state/store';
import { claimWheel } from './claimWheel';
import { dailyWheelApi } from './dailyWheelApi';
import { useWheelAssets } from './useWheelAssets';

/**
 * Reads the cache entry of the query without arguments. Selecting does not start a request.
 */
const selectWheel = dailyWheelApi.endpoints.getDailyWheelData.select();

/** The wheel's data and its claim. Also closes the screen and acknowledges its command. */
export const useGetDailyBonusData = (dismissModal?: () => unknown) => {
  const { data: cached, isError, isSuccess } = useAppSelector(selectWheel);
  const data = cached || undefined;
  const hasAssets = Object.keys(useWheelAssets()).length > 0;
  const command = useOwnCommand(Routes.DailySpin, 'DAILY_WHEEL');
  const { addNotification } = useNotification();
  const [isLoading, setIsLoading] = useState(false);
  // `isClaimed` guards the payment and `isAnswered` the acknowledgement. `wasClosed` tells a real
  // closing from a mere unmount.
  const opening = useRef({ isClaimed: false, isAnswered: false, isMounted: true, wasClosed: false });

  useMusicAfterwards();
  useWhenClosed(Routes.DailySpin, () => {
    opening.current.wasClosed = true;
    requestClearCommand(command);
  });
  useEffect(() => {
    const state = opening.current;
    // Set again although the ref starts with true: React's Strict Mode cleans an effect up and
    // reruns it on the same ref, which would otherwise stay false.
    state.isMounted = true;
    return () => void (state.isMounted = false);
  }, []);

  const skipDailyWheel = (isPaid = false) => {
    const { isAnswered, isMounted, wasClosed } = opening.current;
    // If the lobby unmounted (connection lost), the wheel is mounted again later and acknowledges then, unless it is paid.
    if (isAnswered || !(isMounted || wasClosed || isPaid)) return;
    opening.current.isAnswered = true;
    // After an unmount the popup is closed by its route instead of through the screen's own
    // `dismissModal`.
    if (!isMounted) closePopup(Routes.DailySpin);
    else if (isPopupOpen(Routes.DailySpin)) dismissModal?.();
    acknowledgeCommand(command, firstButtonAction(command));
  };

  // A successful answer without data counts as well as an error. Data that is still loading does
  // not, but an empty asset package does so at once.
  const cannotShow = isError || !hasAssets || (isSuccess && !data);
  const giveUp = useEffectEvent(skipDailyWheel);
  useEffect(() => {
    if (cannotShow) giveUp();
  }, [cannotShow]);

  const claimDailyBonus = async (skipped = false) => {
    if (opening.current.isClaimed) return;
    // Set before the first `await`, so a second press during the payment returns above and claims
    // nothing.
    opening.current.isClaimed = true;
    SoundManager.onClick();
    SoundManager.playCoinSfx();
    setIsLoading(true);
    const paid = await awaitPayment(claimWheel(data, skipped), (failure) => {
      addNotification(failureNotice(failure));
      skipDailyWheel();
    });
    // After a failure the callback has usually answered already, and `isAnswered` turns this call
    // into a no-op.
    skipDailyWheel(paid !== undefined);
    if (paid?.isLate) tellOfCoins();
  };

  return { data, hasAssets, isLoading, claimDailyBonus: (skipped?: boolean) => void claimDailyBonus(skipped) };
};
