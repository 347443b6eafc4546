import { tellServer } from '#/features/actionCommands/replies/tellServer';
import { isNativeApp } from '#/platform/device/platformChecks';
import {
  checkIfPermissionsRequestable,
  requestNativePermissions,
} from '#/services/notifications/notificationPermissions';
import { ACTION_COMMANDS_MODAL_TYPE, ACTION_COMMANDS_TYPE } from '#/shared/ActionCommandsConstants';
import type { ActionCommand, ActionCommandModal } from '#/shared/actionCommandTypes';
import { watchSession } from '#/state/currentSession';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';

const { ALLOW_NOTIFICATIONS, DAILY_WHEEL } = ACTION_COMMANDS_MODAL_TYPE;

/** Whether it repeats the command started last: the server may resend one while its answer is in flight. */
const ranLast = (command: ActionCommand) =>
  JSON.stringify(command) === JSON.stringify(store.getState().actionCommands.lastActionExecuted);

/** The `uuid`s of the commands that are answered here: the server may list one on, even in its reply to the answer. */
const answered = perPlayer(() => new Set<string>());

/** Admits our popup only while the OS permission can still be requested. Otherwise answers the trigger right here. */
const admitNotificationsModal = async (uuid: string, modal: ActionCommandModal) => {
  const uuids = answered();
  if (uuids.has(uuid)) return false;
  // Before the prompt: replies that come while it is open list the command, too.
  uuids.add(uuid);
  const { modalType, nativeDialog, onDisplayAction, onDismissAction } = modal;
  const isSameSession = watchSession();
  let hasArrived: Promise<boolean> | undefined;
  try {
    if (isNativeApp && !nativeDialog && (await checkIfPermissionsRequestable())) return true;
    const isGranted = isNativeApp && nativeDialog && (await requestNativePermissions(modalType, onDisplayAction));
    if (isSameSession())
      hasArrived = isGranted
        ? tellServer.processed(onDisplayAction?.triggerExecution?.executionId)
        : tellServer.dismissed(onDismissAction?.triggerExecution?.executionId);
    return false;
  } finally {
    // An answer that is lost is given again when the command comes again.
    void Promise.resolve(hasArrived).then((isKnown) => isKnown || uuids.delete(uuid));
  }
};

const admitModal = (command: ActionCommand) => {
  const { modal, uuid } = command;
  if (!modal) throw new Error('The command has no modal.');
  if (modal.modalType === ALLOW_NOTIFICATIONS) return admitNotificationsModal(uuid, modal);
  if (modal.modalType === DAILY_WHEEL) return !ranLast(command);
  return Object.hasOwn(ACTION_COMMANDS_MODAL_TYPE, modal.modalType ?? '');
};

/** Whether a command may be queued, by the rule of its type. Rejects for a malformed one. */
export const admitCommand = async (command: ActionCommand): Promise<boolean> => {
  switch (command.actionType) {
    case ACTION_COMMANDS_TYPE.DISPLAY_MODAL:
      return admitModal(command);
    case ACTION_COMMANDS_TYPE.DISPLAY_MISSIONS_TUTORIAL:
      return !store.getState().actionCommands.actions[0]?.missionsTutorial;
    case ACTION_COMMANDS_TYPE.DISPLAY_GAME_TUTORIAL:
      return Boolean(command.gameTutorial?.gameId) && !ranLast(command);
    case ACTION_COMMANDS_TYPE.DISPLAY_TOOLTIP:
      return !ranLast(command);
    case ACTION_COMMANDS_TYPE.DISPLAY_EVENTS_TUTORIAL:
      return Boolean(command.eventsTutorial?.onCompleteAction && command.eventsTutorial.onSkipAction);
    case ACTION_COMMANDS_TYPE.NOTIFICATION:
    case ACTION_COMMANDS_TYPE.SYNC_PLAYER_WALLET:
      return true;
    default:
      return false;
  }
};
