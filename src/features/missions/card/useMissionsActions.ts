/*
 * Decides what a press on a card does and carries it out. The status selects a handler: show a
 * hint, start the mission, open its game or claim its reward. Starts and claims go through
 * `sendMissionAction`, whose record of running requests also blocks further presses on that
 * mission.
 */
import { useState } from 'react';
import { type NotificationRecord, useNotification } from '#/components/notices/useNotification';
import { DynamicAction, DynamicActionKey } from '#/services/navigation/dynamicAction';
import { NavigationService } from '#/services/navigation/navigationService';
import { LocalNotifications } from '#/services/notifications/localNotifications';
import { gameIdOf, hasRunningStatus } from '#/shared/MissionHelpers';
import { MISSIONS_ACTIONS, MISSIONS_STATES } from '#/shared/MissionsConstants';
import type { Mission } from '#/shared/missionTypes';
import { useIsRunning } from '#/state/oneAtATime';
import { store } from '#/state/store';
import { sendMissionAction } from './sendMissionAction';

const HINT_MS = 2000;
const REMINDER_HOURS = 1;

/**
 * A mission without a game is left on the card, so starting it opens nothing.
 */
const launchGame = (mission: Mission) => {
  const gameId = gameIdOf(mission);
  if (gameId === undefined) return;
  void DynamicAction.getActionCallback(`${DynamicActionKey.LAUNCH_GAME}:${gameId}`, NavigationService)();
};

const remindOf = ({ endTimestamp }: Mission) =>
  LocalNotifications.scheduleMissionReminderNotification(endTimestamp, REMINDER_HOURS);

/** The game opens without waiting for the reply. After a failed start the reminder is again for the running mission. */
const start = async (mission: Mission, addNotification: (notice: NotificationRecord) => void) => {
  // Not awaited here, so the reminder and the game follow at once.
  const isStarted = sendMissionAction(mission, MISSIONS_ACTIONS.START_MISSION, addNotification);
  const isScheduled = remindOf(mission);
  launchGame(mission);
  if (await isStarted) return;
  // Scheduling must be finished before it is replaced or cancelled, or the late one could bring
  // back a reminder for the mission that did not start.
  await isScheduled;
  // Read after the wait, since the list may have changed in the meantime.
  const running = store.getState().missions.data.find(hasRunningStatus);
  await (running ? remindOf(running) : LocalNotifications.cancelMissionReminderNotification());
};

/** A card's press handler, which depends on the mission's state. */
export const useMissionsActions = (mission: Mission) => {
  const [showsLockedHint, setShowsLockedHint] = useState(false);
  const isBusy = useIsRunning(sendMissionAction, mission.missionId);
  const { addNotification } = useNotification();

  // A status without an entry here makes the press do nothing.
  const handlers: Partial<Record<string, () => unknown>> = {
    [MISSIONS_STATES.LOCKED]: () => {
      setShowsLockedHint(true);
      setTimeout(() => setShowsLockedHint(false), HINT_MS);
    },
    [MISSIONS_STATES.READY]: () => start(mission, addNotification),
    [MISSIONS_STATES.RUNNING]: () => launchGame(mission),
    [MISSIONS_STATES.REWARD]: () => sendMissionAction(mission, MISSIONS_ACTIONS.CLAIM_MISSION_REWARD, addNotification),
  };
  const onPress = () => {
    // Asks for the state at the moment of the press. `isBusy` belongs to the last render, so a
    // quick second press could still find it false.
    if (!sendMissionAction.isRunning(mission.missionId)) handlers[mission.missionStatus]?.();
  };

  return { onPress, isBusy, showsLockedHint };
};
