import { FrontendErrorCodes } from '../../../services/analytics/frontendErrorCodes';
import { reportFailure } from '../../../services/analytics/reportFailure';
import { assetsPackageApi } from '../../../services/assets/assetsPackageApi';
import { ACTION_COMMANDS_TYPE } from '../../../shared/ActionCommandsConstants';
import { Routes } from '../../../shared/routes';
import type { ActionCommand } from '../../../state/actionCommands';
import { sessionToken } from '../../../state/currentSession';
import { watchPlayer } from '../../../state/perPlayer';
import { store } from '../../../state/store';
import { isDailyWheelModal } from '../runner/ActionCommandTables';
import { admitCommand } from './admitCommand';

const isAdmitted = async (command: ActionCommand, queued: ActionCommand[]) => {
  try {
    return !queued.some(({ uuid }) => uuid === command.uuid) && (await admitCommand(command));
  } catch (error) {
    reportFailure(FrontendErrorCodes.ACTIONS_COMANDS_VALIDATION_ERROR, error, { body: JSON.stringify(command) });
    return false;
  }
};

/** Loads a popup's pictures. The wheel's come later, with its data. */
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

/** The commands of a batch that may be queued, in their order, each with the screen that it waits for. Never fails. */
export const validateActionCommand = async (commands: ActionCommand[]) => {
  if (!Array.isArray(commands)) return [];
  const queued = store.getState().actionCommands.actions;
  // A batch may come with the sign-in itself.
  const isStillHere = sessionToken() ? watchPlayer() : () => true;
  // One after another: a command may show the system's prompt.
  const keep = async (list: ActionCommand[], passes: (command: ActionCommand) => Promise<boolean>) => {
    const kept: ActionCommand[] = [];
    for (const command of list) if (isStillHere() && (await passes(command))) kept.push(command);
    return kept;
  };
  const admitted = await keep(commands, (command) => isAdmitted(command, queued));
  return (await keep(admitted, hasItsPictures)).map(withScreen);
};
