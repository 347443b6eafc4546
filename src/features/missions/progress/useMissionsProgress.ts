import { useEffect } from 'react';
import { refreshMissions } from '#/features/missions/refreshMissions';
import { useMissionsAssets } from '#/features/missions/useMissionsAssets';
import { useHasFeature } from '#/services/featureFlags/hasFeature';
import { LocalNotifications } from '#/services/notifications/localNotifications';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { missionCounterHandlers, wholePercent } from '#/shared/missionCounters';
import { hasRewardState } from '#/shared/MissionHelpers';
import { MISSIONS_COUNTER } from '#/shared/MissionsConstants';
import { isEmpty } from '#/shared/objects';
import { setCurrentProgress } from '#/state/missions';
import { store, useAppSelector } from '#/state/store';

/** Whether the top bar has a mission to show, and the pictures for it. */
export const useHasMissionsProgress = () => {
  const isOn = useHasFeature(FeatureFlagKeys.FE_MISSIONS);
  const hasMission = useAppSelector(({ missions }) => missions.showMissionsProgressBar);
  return !isEmpty(useMissionsAssets()) && isOn && hasMission;
};

/** The server needs a moment to count the last spin. */
const REFETCH_DELAY_MS = 2000;

const currentMission = () => store.getState().missions.currentMission;

/** Stores a new client progress. At 100 it refetches instead: only the server can complete a mission. */
const advance = (progress: number) => {
  if (hasRewardState(currentMission().missionStatus)) store.dispatch(setCurrentProgress(100));
  else if (wholePercent(progress) < 100) store.dispatch(setCurrentProgress(progress));
  else setTimeout(refreshMissions, REFETCH_DELAY_MS);
};

/** Subscribes to the store directly, because a wager and its win may both be written between two renders. */
const countSpinEvents = () => {
  let counted = store.getState().lastSpinEvents.createdTimestamp;
  return store.subscribe(() => {
    const event = store.getState().lastSpinEvents;
    if (event.createdTimestamp === counted) return;
    counted = event.createdTimestamp;
    const { counterType, counterGoal, clientProgress, missionGameId } = currentMission();
    const handler = missionCounterHandlers[counterType ?? ''];
    if (handler) advance(handler(event, counterGoal, clientProgress, missionGameId));
  });
};

/** Advances the current mission's client progress with each spin, and raises it whenever the server is ahead. */
export const useMissionsProgress = () => {
  const { clientProgress, serverProgress, missionStatus } = useAppSelector(({ missions }) => missions.currentMission);
  const timedBonus = useAppSelector(({ consumables }) => consumables.timedBonus);
  const isReached = serverProgress >= 100;
  const isClaimable = isReached && hasRewardState(missionStatus);

  useEffect(countSpinEvents, []);

  useEffect(() => {
    const mission = currentMission();
    const wasCollected = (timedBonus as { success?: boolean }).success;
    if (wasCollected && mission.counterType === MISSIONS_COUNTER.COLLECT_BONUS_X_TIMES) advance(mission.serverProgress);
  }, [timedBonus]);

  useEffect(() => {
    if (isClaimable) store.dispatch(setCurrentProgress(100));
    else if (Math.round(clientProgress) < Math.round(serverProgress))
      store.dispatch(setCurrentProgress(serverProgress));
  }, [isClaimable, clientProgress, serverProgress]);

  useEffect(() => {
    if (isReached) void LocalNotifications.cancelMissionReminderNotification();
  }, [isReached]);

  return { clientProgress, serverProgress };
};
