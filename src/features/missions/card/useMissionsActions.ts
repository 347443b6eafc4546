import { useState } from 'react';
import { hasFeature } from '../../../services/featureFlags/hasFeature';
import { DynamicAction, DynamicActionKey } from '../../../services/navigation/dynamicAction';
import { NavigationService } from '../../../services/navigation/navigationService';
import { LocalNotifications } from '../../../services/notifications/localNotifications';
import { FeatureFlagKeys } from '../../../shared/featureFlags';
import { gameIdOf } from '../../../shared/MissionHelpers';
import { MISSIONS_ACTIONS, MISSIONS_STATES } from '../../../shared/MissionsConstants';
import type { Mission } from '../../../shared/missionTypes';
import { useIsRunning } from '../../../state/oneAtATime';
import { sendMissionAction } from './sendMissionAction';
import { useCollectAnimation } from './useCollectAnimation';

const HINT_MS = 2000;
const REMINDER_HOURS = 1;

const launchGame = (mission: Mission) => {
  const gameId = gameIdOf(mission);
  if (gameId === undefined) return;
  void DynamicAction.getActionCallback(`${DynamicActionKey.LAUNCH_GAME}:${gameId}`, NavigationService)();
};

/** The game opens without waiting for the reply. */
const start = (mission: Mission) => {
  void sendMissionAction(mission, MISSIONS_ACTIONS.START_MISSION);
  void LocalNotifications.scheduleMissionReminderNotification(mission.endTimestamp, REMINDER_HOURS);
  launchGame(mission);
};

/** A card's press handler, which depends on the mission's state. */
export const useMissionsActions = (mission: Mission) => {
  const [showsLockedHint, setShowsLockedHint] = useState(false);
  const isBusy = useIsRunning(sendMissionAction, mission.missionId);
  const claim = () => sendMissionAction(mission, MISSIONS_ACTIONS.CLAIM_MISSION_REWARD);
  const { collectProgress, startCollecting } = useCollectAnimation(claim);

  const handlers: Partial<Record<string, () => unknown>> = {
    [MISSIONS_STATES.LOCKED]: () => {
      setShowsLockedHint(true);
      setTimeout(() => setShowsLockedHint(false), HINT_MS);
    },
    [MISSIONS_STATES.READY]: () => start(mission),
    [MISSIONS_STATES.RUNNING]: () => launchGame(mission),
    [MISSIONS_STATES.REWARD]: () => (hasFeature(FeatureFlagKeys.FE_ANIMATION) ? startCollecting() : claim()),
  };
  const onPress = () => {
    if (!sendMissionAction.isRunning(mission.missionId)) handlers[mission.missionStatus]?.();
  };

  return { onPress, isBusy, showsLockedHint, collectProgress };
};
