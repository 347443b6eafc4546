/*
 * Moves the missions tutorial forward from two sides: taps on the overlay lead through the steps
 * before `START_MISSION`, and mission progress in the store leads through the in-game ones. A
 * dispatched step comes back through the selectors, so the effects run again with the new value.
 * Skipping and completing both take the command that started the tutorial and hand it to `finish`,
 * which informs the server and then asks for the command to be cleared.
 */
import { useEffect } from 'react';
import { postMissions, sendMissionsEvent } from '#/features/missions/public';
import { ACTION_COMMANDS_TYPE } from '#/shared/ActionCommandsConstants';
import { requestClearCommand, sendCommandRequest } from '#/shared/appEventBus';
import { currentRunningMission, hasSomeRewardState } from '#/shared/MissionHelpers';
import {
  MISSIONS_ACTIONS,
  MISSIONS_EVENT_TYPES,
  MISSIONS_GAMEPLAY_STATUS,
  MissionTutorialStepsKeys,
} from '#/shared/MissionsConstants';
import { type ActionCommand, isFtueFlow } from '#/state/actionCommands';
import { selectOpenGame } from '#/state/games';
import { setTutorialStep } from '#/state/onboarding';
import { perPlayer } from '#/state/perPlayer';
import { store, useAppSelector } from '#/state/store';
import { activateTutorial, deactivateTutorial, takeTutorialCommand } from './tutorialState';

const { CHECK_OUT, CHECK_GOAL, CHECK_REWARD, START_MISSION, SEE_PROGRESS, COMPLETED } = MissionTutorialStepsKeys;

/**
 * Kept outside the hook, so a remount does not report the same step twice. It starts at
 * `CHECK_OUT`, so that step sends no display event unless another one was reported before it.
 */
const lastReported = perPlayer((): { step: number } => ({ step: CHECK_OUT }));

const goTo = (step: number) => void store.dispatch(setTutorialStep(step));

/**
 * The server is told that the tutorial is finished even when no command is left to answer. A
 * command without settings for this ending is still answered, with an undefined trigger and
 * payload.
 */
const finish = (command: ActionCommand | undefined, ending: 'onCompleteAction' | 'onSkipAction') => {
  const { playerId } = store.getState().playerInfo;
  void store.dispatch(postMissions.initiate({ action: MISSIONS_ACTIONS.FINISH_TUTORIAL, playerId }, { track: false }));
  if (!command) return;
  const { triggerExecution, payload } = command.missionsTutorial?.[ending] ?? {};
  const answer = { triggerExecution, payload, isFtueFlow: isFtueFlow(command) };
  sendCommandRequest(ACTION_COMMANDS_TYPE.NOTIFY_TRIGGER_PROCESSED_REQUEST, answer);
  requestClearCommand(command);
};

const skipTutorial = () => {
  // Read before `goTo(CHECK_OUT)` resets the store, or the event would name the first step instead
  // of the one the player left.
  const step = store.getState().tutorial.tutorialStep;
  const command = takeTutorialCommand();
  goTo(CHECK_OUT);
  deactivateTutorial();
  sendMissionsEvent(MISSIONS_EVENT_TYPES.MISSIONS_TUTORIAL_SKIP, { step, isFtueFlow: isFtueFlow(command) });
  finish(command, 'onSkipAction');
};

/** Handles a tap on the overlay. From `START_MISSION` on it only hides it: mission progress advances those steps. */
const handleFeedForwardTutorial = () => {
  const step = store.getState().tutorial.tutorialStep;
  sendMissionsEvent(
    step === COMPLETED
      ? MISSIONS_EVENT_TYPES.MISSIONS_TUTORIAL_COMPLETE
      : MISSIONS_EVENT_TYPES.MISSIONS_TUTORIAL_NEXT_STEP,
    { step },
  );
  // A tap on `CHECK_GOAL` jumps to `CHECK_REWARD`; the other steps before `START_MISSION` go up by
  // one. On `START_MISSION` with a game open neither branch applies, so the overlay stays.
  if (step < START_MISSION) goTo(step === CHECK_GOAL ? CHECK_REWARD : step + 1);
  else if (step > START_MISSION || !selectOpenGame(store.getState()).gameId) deactivateTutorial();
};

/** Advances the in-game steps, reports the completion to the server and each displayed step to analytics. */
export const useMissionsTutorial = () => {
  const { tutorialStep: step, activeTutorial } = useAppSelector(({ tutorial }) => tutorial);
  const isInGame = useAppSelector((state) => selectOpenGame(state).gameId !== '');
  const list = useAppSelector(({ missions }) => missions.data);
  const isTutorialStatus = useAppSelector(
    ({ missions }) => missions.missionsFeature.missionsGameplayStatus === MISSIONS_GAMEPLAY_STATUS.TUTORIAL,
  );

  // A tap may have hidden the overlay, so it is activated again along with the new step. Raising
  // the step makes the old condition false, which keeps the same progress from advancing it twice.
  useEffect(() => {
    const isReached =
      (step === START_MISSION && currentRunningMission(list)) || (step === SEE_PROGRESS && hasSomeRewardState(list));
    if (!isInGame || !isTutorialStatus || !isReached) return;
    goTo(step + 1);
    activateTutorial();
  }, [isInGame, isTutorialStatus, list, step]);

  // Completion is reported on reaching `COMPLETED`, without waiting for the tap that closes the
  // last bubble.
  useEffect(() => {
    if (isTutorialStatus && step === COMPLETED) finish(takeTutorialCommand(), 'onCompleteAction');
  }, [isTutorialStatus, step]);

  // A step reached while the overlay is hidden is reported once the tutorial becomes active again.
  useEffect(() => {
    if (!activeTutorial || step === lastReported().step) return;
    lastReported().step = step;
    sendMissionsEvent(MISSIONS_EVENT_TYPES.DISPLAY_MISSIONS_TUTORIAL_STEP, { step });
  }, [activeTutorial, step]);

  return { skipTutorial, handleFeedForwardTutorial };
};
