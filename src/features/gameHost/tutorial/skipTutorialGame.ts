import { FTUE_EVENT_TYPES } from '#/services/analytics/eventTypes';
import { sendFtueEvent } from '#/services/analytics/sendFtueEvent';
import { isFtueFlow } from '#/state/actionCommands';
import { clearOnboarding } from '#/state/onboarding';
import { store } from '#/state/store';
import { answerTutorial, findTutorialCommand } from './tutorialCommand';

/** Ends the game tutorial at `step` and reports the skip to analytics and the server. */
export const skipTutorialGame = (step: number) => {
  const command = findTutorialCommand();
  sendFtueEvent(FTUE_EVENT_TYPES.GAME_TUTORIAL_SKIP, { step, isFtueFlow: isFtueFlow(command) });
  store.dispatch(clearOnboarding());
  answerTutorial(command, command?.gameTutorial?.onSkipAction);
};
