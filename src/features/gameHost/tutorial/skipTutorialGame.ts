import { FTUE_EVENT_TYPES } from '../../../services/analytics/eventTypes';
import { sendFtueEvent } from '../../../services/analytics/sendFtueEvent';
import { type ActionCommand, isFtueFlow } from '../../../state/actionCommands';
import { answerTutorial } from './tutorialCommand';

/** A new player has seen enough. */
export const skipTutorialGame = (step: number, clearOnboarding: () => void, command?: ActionCommand) => {
  sendFtueEvent(FTUE_EVENT_TYPES.GAME_TUTORIAL_SKIP, { step, isFtueFlow: isFtueFlow(command) });
  clearOnboarding();
  answerTutorial(command, command?.gameTutorial?.onSkipAction);
};
