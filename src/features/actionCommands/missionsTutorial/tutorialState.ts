import { MissionTutorialStepsKeys } from '../../../shared/MissionsConstants';
import { type ActionCommand, clearActionCommand, findCommand } from '../../../state/actionCommands';
import { setActiveTutorial } from '../../../state/onboarding';
import { perPlayer } from '../../../state/perPlayer';
import { store } from '../../../state/store';

/** The leading blank belongs to the name. */
export const TUTORIAL_NAME = { MISSIONS_TUTORIAL: ' MISSIONS_TUTORIAL' } as const;

/** The runner removes the command when the player passes over Home, so it is remembered until it is answered. */
const started = perPlayer((): { command?: ActionCommand } => ({}));

export const activateTutorial = () =>
  void store.dispatch(setActiveTutorial({ activeTutorial: true, tutorialName: TUTORIAL_NAME.MISSIONS_TUTORIAL }));

export const deactivateTutorial = () =>
  void store.dispatch(setActiveTutorial({ activeTutorial: false, tutorialName: null }));

/** A tutorial that has begun does not start again, and none starts without missions. */
export const startMissionsTutorial = (command: ActionCommand) => {
  const { tutorial, missions } = store.getState();
  if (tutorial.tutorialStep === MissionTutorialStepsKeys.CHECK_OUT && missions.data.length > 0) {
    started().command = command;
    activateTutorial();
  } else store.dispatch(clearActionCommand(command));
};

/** The command to answer, given out once. */
export const takeTutorialCommand = () => {
  const command = started().command ?? findCommand(store.getState(), 'missionsTutorial');
  started().command = undefined;
  return command;
};
