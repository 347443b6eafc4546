import { preloadDailyWheel } from '#/features/bonuses/public';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { whenPopupIsGone } from '#/services/navigation/drawnPopups';
import { openPopupAndWait } from '#/services/navigation/openPopup';
import { whenPermissionPromptIsGone } from '#/services/notifications/notificationPermissions';
import { type ActionCommand, clearActionCommand, isQueued } from '#/state/actionCommands';
import { setLoadingLayer } from '#/state/interface';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { getScreenByModalType, isDailyWheelModal } from './ActionCommandTables';

/** Never rejects: after a failed preload the wheel still opens, answers the server and closes itself. */
const dailyWheelPreloadMiddleware = async () => {
  store.dispatch(setLoadingLayer(true));
  try {
    await preloadDailyWheel();
  } catch (error) {
    reportFailure(FrontendErrorCodes.GET_DAILY_BONUS_FAIL, error);
  } finally {
    store.dispatch(setLoadingLayer(false));
  }
};

/** Opens a command's popup, and resolves when that has slid out. The popup answers the server and clears the command. */
export const runModal = async (command: ActionCommand) => {
  const modalType = command.modal?.modalType;
  const route = getScreenByModalType(modalType);
  if (!route) {
    store.dispatch(clearActionCommand(command));
    return;
  }

  const isStillHere = watchPlayer();
  await whenPopupIsGone(route);
  await whenPermissionPromptIsGone();
  if (isDailyWheelModal(modalType) && isStillHere()) await dailyWheelPreloadMiddleware();
  if (!isStillHere() || !isQueued(store.getState(), command)) return;
  await openPopupAndWait(route);
  await whenPopupIsGone(route);
};
