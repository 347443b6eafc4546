import { isDailyWheelModal } from '#/features/actionCommands/runner/ActionCommandTables';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { ACTION_COMMANDS_TYPE } from '#/shared/ActionCommandsConstants';
import { Routes } from '#/shared/routes';
import type { ActionCommand } from '#/state/actionCommands';
import { sessionToken } from '#/state/currentSession';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { admitCommand } from './admitCommand';

const isAdmitted = async (command: ActionCommand, queued: ActionCommand[]) => {
  try {
    return !queued.some(({ uuid }) => uuid === command.uuid) && (await admitCommand(command));
  } catch (error) {
    reportFailure(FrontendErrorCodes.ACTIONS_COMANDS_VALIDATION_ERROR, error, { body: JSON.stringify(command) });
    return false;
  }
};

/** Loads a popup's asset package; false if that fails. The wheel's package is loaded later, by the runner. */
const hasItsPictures = async ({ modal }: ActionCommand) => {
  if (!modal?.assetsPackageId || isDailyWheelModal(modal.modalType)) return true;
  try {
    const request = store.dispatch(
      assetsPackageApi.endpoints.getAssetsPackage.initiate({ assetsPackageId: modal.assetsPackageId }),
    );
    const { data } = await request;
    request.unsubscribe();
    return Boolean(data?.assetsPackage);
  } catch (error) {
    reportFailure(FrontendErrorCodes.ACTIONS_COMANDS_ASSETS_ERROR, error);
    return true;
  }
};

const withScreen = (command: ActionCommand): ActionCommand => {
  const isWalletSync = command.actionType === ACTION_COMMANDS_TYPE.SYNC_PLAYER_WALLET;
  const screen = isWalletSync ? Routes.Missions : command.payload?.screen || Routes.Home;
  return { ...command, payload: { ...command.payload, screen } };
};

/** Filters a batch down to the commands that may be queued, and sets the target screen of each. Never rejects. */
export const validateActionCommand = async (commands: ActionCommand[]) => {
  if (!Array.isArray(commands)) return [];
  const queued = store.getState().actionCommands.actions;
  // A batch may arrive with the sign-in reply, before there is a session.
  const isStillHere = sessionToken() ? watchPlayer() : () => true;
  // Sequential, because a command may show the OS permission prompt.
  const keep = async (list: ActionCommand[], passes: (command: ActionCommand) => Promise<boolean>) => {
    const kept: ActionCommand[] = [];
    for (const command of list) if (isStillHere() && (await passes(command))) kept.push(command);
    return kept;
  };
  const admitted = await keep(commands, (command) => isAdmitted(command, queued));
  return (await keep(admitted, hasItsPictures)).map(withScreen);
};
