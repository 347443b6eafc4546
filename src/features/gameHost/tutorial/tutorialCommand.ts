import { ACTION_COMMANDS_TYPE } from '../../../shared/ActionCommandsConstants';
import type { TriggerAction } from '../../../shared/actionCommandTypes';
import { requestClearCommand, sendCommandRequest } from '../../../shared/appEventBus';
import { type ActionCommand, findCommand } from '../../../state/actionCommands';
import { store } from '../../../state/store';

export const findTutorialCommand = () => findCommand(store.getState(), 'gameTutorial');

/** The server is told how its tutorial has ended, and does not send it again. */
export const answerTutorial = (
  command: ActionCommand | undefined,
  { triggerExecution, payload }: TriggerAction = {},
  more?: { isFtueFlow: boolean },
) => {
  if (triggerExecution?.executionId)
    sendCommandRequest(ACTION_COMMANDS_TYPE.NOTIFY_TRIGGER_PROCESSED_REQUEST, { triggerExecution, payload, ...more });
  requestClearCommand(command);
};
