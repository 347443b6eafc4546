import { ACTION_COMMANDS_TYPE } from '../../../shared/ActionCommandsConstants';
import type { TriggerAction } from '../../../shared/actionCommandTypes';
import { requestClearCommand, sendCommandRequest } from '../../../shared/appEventBus';
import { type ActionCommand, findCommand } from '../../../state/actionCommands';
import { store } from '../../../state/store';

export const findTutorialCommand = () => findCommand(store.getState(), 'gameTutorial');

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
