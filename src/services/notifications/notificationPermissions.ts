import { IS_ANDROID } from '#/platform/device/platformChecks';
import { notifications } from '#/platform/notifications';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { ACTION_COMMANDS_EVENT_TYPE } from '#/shared/ActionCommandsConstants';
import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { LocalNotifications } from './localNotifications';

const { DISPLAY_NATIVE_MODAL, ACCEPT_NATIVE_MODAL, DISMISS_NATIVE_MODAL } = ACTION_COMMANDS_EVENT_TYPE;

/**
 * Opens the exact-alarm settings, so that reminders come on time. They are already allowed, so a failure is only
 * reported.
 */
const openAlarmSettings = async () => {
  try {
    await notifications.openAlarmSettings();
  } catch (error) {
    reportFailure(FrontendErrorCodes.REQUEST_ANDROID_ALARMS_PERMISSIONS_ERROR, error);
  }
};

let prompt: Promise<unknown> = Promise.resolve();

/** Resolves when the system's permission prompt is gone, so that nothing else opens behind it. */
export const whenPermissionPromptIsGone = () => prompt;

/** Shows the system's permission prompt and reports each step for the server's command. Resolves to true if granted. */
export const requestNativePermissions = async (modalType: unknown, onDisplayAction: unknown) => {
  const report = (event: string) =>
    AppEventBus.emit(EVENT_EMITTER_TYPE.ACTION_COMMANDS, {
      actionType: 'SUBMIT_EVENT_REQUEST',
      data: { event, modalType, onDisplayAction },
    });
  const request = notifications.requestPermission();
  prompt = request.catch(() => {
    // Ignored: the caller gets the failure.
  });
  const answer = await request;
  LocalNotifications.notificationsEnabled = answer === 'granted';
  report(DISPLAY_NATIVE_MODAL);
  if (answer === 'granted') {
    report(ACCEPT_NATIVE_MODAL);
    if (IS_ANDROID) await openAlarmSettings();
    return true;
  }
  if (answer !== 'denied' && answer !== 'blocked') return undefined;
  report(DISMISS_NATIVE_MODAL);
  return false;
};

/** Whether the system would still show its permission prompt. */
export const checkIfPermissionsRequestable = async () =>
  !['granted', 'blocked', 'limited'].includes(await notifications.checkPermission());
