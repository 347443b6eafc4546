import { useCallback, useEffect, useRef, useState } from 'react';
import { errorNotice } from '../../../../components/notices/errorNotice';
import { useNotification } from '../../../../components/notices/useNotification';
import { getPlatform } from '../../../../platform/device/platformChecks';
import { SoundManager } from '../../../../services/audio/soundManager';
import { LocalNotifications } from '../../../../services/notifications/localNotifications';
import { PLATFORM } from '../../../../shared/constants';
import { MISSIONS_COUNTER } from '../../../../shared/MissionsConstants';
import { isEmpty } from '../../../../shared/objects';
import { TimerRegistry } from '../../../../shared/timerRegistry';
import { setTimedBonus } from '../../../../state/consumables';
import { oneAtATime, useIsRunning } from '../../../../state/oneAtATime';
import { store } from '../../../../state/store';
import { wholeNumber } from '../../../../state/write';
import { claimTimedBonus } from '../../../bonuses/public';
import { refreshMissions } from '../../../missions/public';

/** The server needs a moment to count the bonus in a mission. */
const MISSION_COUNT_MS = 2000;

type Bonus = { timeLeft?: unknown };

/** When the bonus is ready, as Unix time in milliseconds: 0 if it is ready now, undefined if there is no bonus. */
const readyAt = (bonus: Bonus) => {
  if (isEmpty(bonus)) return undefined;
  const time = wholeNumber(bonus.timeLeft, 0);
  return time > Date.now() ? time : 0;
};

/** Claims the bonus and stores the next one from the reply, whether or not this one was granted. */
const claimNext = oneAtATime(async () => {
  SoundManager.onClick();
  SoundManager.playCoinSfx();
  const countsForMission =
    store.getState().missions.currentMission.counterType === MISSIONS_COUNTER.COLLECT_BONUS_X_TIMES;
  const reply = await claimTimedBonus();
  const seconds = wholeNumber(reply.timeLeft, undefined);
  if (seconds === undefined) return undefined;
  const next = { ...reply, timeLeft: Date.now() + seconds * 1000 };
  store.dispatch(setTimedBonus(next));
  if (getPlatform() !== PLATFORM.WEB) void LocalNotifications.scheduleTimedBonusNotification(seconds);
  if (countsForMission) setTimeout(refreshMissions, MISSION_COUNT_MS);
  return next;
});

/** The timed bonus's state: read from the store on mount, then updated by each claim. */
export const useTimedBonus = () => {
  const [timeLeft, setTimeLeft] = useState(() => readyAt(store.getState().consumables.timedBonus));
  const { addNotification } = useNotification();
  const claimingBonus = useIsRunning(claimNext);
  // A ref, because the next press may come before the next render.
  const isReady = useRef(timeLeft === 0);

  const change = useCallback((next: number | undefined) => {
    isReady.current = next === 0;
    setTimeLeft(next);
  }, []);

  useEffect(() => {
    if (!timeLeft) return undefined;
    const timer = TimerRegistry.register(timeLeft - Date.now(), () => change(0));
    return () => TimerRegistry.unregister(timer);
  }, [timeLeft, change]);

  const claim = async () => {
    // A failure has been reported, and leaves the chest ready.
    const next = await claimNext().catch(() => undefined);
    if (next) change(readyAt(next));
    // The coins fly from the press on, so without a notice a failure would look like a success.
    if (!next?.success) addNotification(errorNotice());
  };

  return {
    timeLeft,
    claimingBonus,
    claim,
    isClaiming: () => claimNext.isRunning(),
    isReady: () => isReady.current,
  };
};
