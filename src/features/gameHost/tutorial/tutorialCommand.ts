import { ACTION_COMMANDS_TYPE } from '#/shared/ActionCommandsConstants';
import type { TriggerAction } from '#/shared/actionCommandTypes';
import { requestClearCommand, sendCommandRequest } from '#/shared/appEventBus';
import { type ActionCommand, findCommand } from '#/state/actionCommands';
import { store } from '#/state/store';

/** A session restart empties the queue but not the tutorial, which then answers the command that was started last. */
export const findTutorialCommand = () => {
  const state = store.getState();
  const last = state.actionCommands.lastActionExecuted;
  const isRunning =
    state.currentOnboarding.ftueStep !== null && last?.actionType === ACTION_COMMANDS_TYPE.DISPLAY_GAME_TUTORIAL;
  return findCommand(state, 'gameTutorial') ?? (isRunning ? last : undefined);
};

/** Answers the completion or skip trigger, so that the server stops sending the tutorial, and clears the command. */
export const answerTutorial = (
  command: ActionCommand | undefined,
  ending: TriggerAction | undefined,
  more?: { isFtueFlow: boolean },
) => {
  const { triggerExecution, payload } = ending ?? {};
  if (triggerExecution?.executionId)
    sendCommandRequest(ACTION_COMMANDS_TYPE.NOTIFY_TRIGGER_PROCESSED_REQUEST, { triggerExecution, payload, ...more });
  requestClearCommand(command);
};
