import { useEffect, useState } from 'react';
import { errorNotice } from '#/components/notices/errorNotice';
import { tellOfCoins } from '#/components/notices/tellOfCoins';
import { useNotification } from '#/components/notices/useNotification';
import { claimTimedBonus } from '#/features/bonuses/public';
import { refreshMissions } from '#/features/missions/public';
import { getPlatform } from '#/platform/device/platformChecks';
import { SoundManager } from '#/services/audio/soundManager';
import { awaitPayment } from '#/services/http/awaitPayment';
import { LocalNotifications } from '#/services/notifications/localNotifications';
import { PLATFORM } from '#/shared/constants';
import { MISSIONS_COUNTER } from '#/shared/MissionsConstants';
import { isEmpty } from '#/shared/objects';
import { TimerRegistry } from '#/shared/timerRegistry';
import { wholeNumber } from '#/shared/wholeNumber';
import { setTimedBonus } from '#/state/consumables';
import { oneAtATime, useIsRunning } from '#/state/oneAtATime';
import { store, useAppSelector } from '#/state/store';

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
  if (seconds === undefined) return reply;
  const next = { ...reply, timeLeft: Date.now() + seconds * 1000 };
  store.dispatch(setTimedBonus(next));
  if (getPlatform() !== PLATFORM.WEB) void LocalNotifications.scheduleTimedBonusNotification(seconds);
  if (countsForMission) setTimeout(refreshMissions, MISSION_COUNT_MS);
  return next;
});

const isReady = () => readyAt(store.getState().consumables.timedBonus) === 0;

/** The timed bonus's state, from the start data and then from each claim. */
export const useTimedBonus = () => {
  const bonus = useAppSelector(({ consumables }) => consumables.timedBonus);
  const [{ known, timeLeft }, setKnown] = useState(() => ({ known: bonus, timeLeft: readyAt(bonus) }));
  if (known !== bonus) setKnown({ known: bonus, timeLeft: readyAt(bonus) });
  const { addNotification } = useNotification();
  const claimingBonus = useIsRunning(claimNext);

  useEffect(() => {
    if (!timeLeft) return undefined;
    const timer = TimerRegistry.register(timeLeft - Date.now(), () => setKnown({ known: bonus, timeLeft: 0 }));
    return () => TimerRegistry.unregister(timer);
  }, [bonus, timeLeft]);

  const claim = async () => {
    const paid = await awaitPayment(claimNext(), () => {
      // The coins fly from the press on, so without a notice a failure would look like a success. A claim that came too
      // early has started the countdown, which says enough.
      if (isReady()) addNotification(errorNotice());
    });
    if (paid?.isLate) tellOfCoins();
  };

  return { timeLeft, claimingBonus, claim, isClaiming: () => claimNext.isRunning(), isReady };
};
