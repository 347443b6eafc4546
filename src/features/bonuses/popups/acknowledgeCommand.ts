/*
 * Reads the action behind a command popup's first button and reports the popup as accepted,
 * passing on that action's trigger and payload.
 */
import { ACTION_COMMANDS_EVENT_TYPE, ACTION_COMMANDS_TYPE } from '#/shared/ActionCommandsConstants';
import type { ActionCommand, TriggerAction } from '#/shared/actionCommandTypes';
import { sendCommandRequest } from '#/shared/appEventBus';
import { isFtueFlow } from '#/state/actionCommands';

/**
 * Undefined if the command, its modal or its buttons are missing. First means the order of the
 * object's keys, where integer-like keys come before others.
 */
export const firstButtonAction = (command: ActionCommand | undefined) =>
  Object.values(command?.modal?.buttons ?? {})[0]?.onClickAction;

/** Tells the server that the player accepted the command's popup. Does nothing without a command. */
export const acknowledgeCommand = (command: ActionCommand | undefined, action: TriggerAction | undefined) => {
  if (!command) return;
  sendCommandRequest(ACTION_COMMANDS_TYPE.NOTIFY_TRIGGER_PROCESSED_REQUEST, {
    event: ACTION_COMMANDS_EVENT_TYPE.ACCEPT_APP_MODAL,
    modalType: command.modal?.modalType,
    triggerExecution: action?.triggerExecution,
    payload: action?.payload,
    isFtueFlow: isFtueFlow(command),
  });
};
