/*
 * Carries out the requests that popups and tutorials put on the event bus. `handleCommandRequest`
 * looks up the action type in a table, and the entry found there sends analytics events, tells the
 * server or removes a command from the store. Requests come in different shapes, so the entries
 * treat the fields they read as optional.
 */
import { isNativeApp } from '#/platform/device/platformChecks';
import { reportFailure } from '#/services/analytics/reportFailure';
import { requestNativePermissions } from '#/services/notifications/notificationPermissions';
import { ACTION_COMMANDS_EVENT_TYPE } from '#/shared/ActionCommandsConstants';
import type { ActionCommandModal, TriggerAction, TriggerExecution } from '#/shared/actionCommandTypes';
import type { ActionCommandRequest } from '#/shared/appEventBus';
import { type ActionCommand, clearActionCommand } from '#/state/actionCommands';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { type CommandEvent, sendActionCommandsEvent } from './sendActionCommandsEvent';
import { tellServer } from './tellServer';

/** The fields of all request types. A popup's button sends only `modal` and `onClickAction`. */
type RequestData = Pick<TriggerAction, 'triggerExecution' | 'payload'> & {
  event?: CommandEvent;
  modalType?: string;
  isFtueFlow?: boolean;
  executionId?: TriggerExecution['executionId'];
  modal?: ActionCommandModal;
  onClickAction?: TriggerAction;
  onDisplayAction?: TriggerAction;
  command?: ActionCommand;
};

const recordAccept = ({ modalType, onDisplayAction }: ActionCommandModal = {}) =>
  sendActionCommandsEvent(ACTION_COMMANDS_EVENT_TYPE.ACCEPT_APP_MODAL, modalType, onDisplayAction?.triggerExecution);

/**
 * The player is noted before the first wait, since another one may be active by the time the
 * system prompt is answered. A refusal, or a change of player, sends nothing to the server.
 */
const askForNotifications = async ({ modal, onClickAction }: RequestData) => {
  const isStillHere = watchPlayer();
  recordAccept(modal);
  const isGranted = await requestNativePermissions(modal?.modalType, modal?.onDisplayAction);
  if (isGranted && isStillHere()) tellServer.allowNotifications(onClickAction?.allowNotifications);
};

const actionCommandHandler: Record<string, (data: RequestData) => void> = {
  NOTIFY_TRIGGER_PROCESSED_REQUEST(data) {
    // A pressed button carries its trigger inside `onClickAction`, while a display report or a
    // tutorial's answer has it at the top level.
    const { triggerExecution, payload } = data.onClickAction ?? data;
    // A button press and a tutorial's answer have no `event`, so for them only the server is told.
    if (data.event) sendActionCommandsEvent(data.event, data.modalType, triggerExecution, data.isFtueFlow);
    void tellServer.processed(triggerExecution?.executionId, payload);
  },
  NOTIFY_TRIGGER_DISMISSED_REQUEST({ executionId, onClickAction }) {
    // An id given directly takes precedence over the one in the button's trigger.
    void tellServer.dismissed(executionId ?? onClickAction?.triggerExecution?.executionId);
  },
  TOGGLE_ALLOW_NOTIFICATIONS_REQUEST(data) {
    // The native app has to ask the system first, and a failure there is reported instead of being
    // left as an unhandled rejection. Elsewhere the choice goes straight to the server.
    if (isNativeApp) askForNotifications(data).catch((error: unknown) => reportFailure(undefined, error));
    else tellServer.allowNotifications(data.onClickAction?.allowNotifications);
  },
  TOGGLE_ALLOW_MARKETING_EMAILS_REQUEST({ modal, onClickAction }) {
    recordAccept(modal);
    tellServer.allowMarketingEmails(onClickAction?.allowMarketingEmails);
  },
  SUBMIT_EVENT_REQUEST({ event, modalType, onDisplayAction }) {
    if (event) sendActionCommandsEvent(event, modalType, onDisplayAction?.triggerExecution);
  },
  CLEAR_ACTION_COMMAND({ command }) {
    if (command) store.dispatch(clearActionCommand(command));
  },
};

/** Handles a request from the event bus. Its type may come from the server, so unknown types are ignored. */
export const handleCommandRequest = ({ actionType, data }: ActionCommandRequest) => {
  // The own-property check keeps a type such as `toString` from finding an inherited function. An
  // empty type, which a button without an action sends, matches no entry. Missing data becomes an
  // empty object, because the entries read fields from it.
  if (Object.hasOwn(actionCommandHandler, actionType)) actionCommandHandler[actionType]?.(data ?? {});
};
