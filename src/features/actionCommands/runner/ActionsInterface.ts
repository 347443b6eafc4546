import { reportFailure } from '#/services/analytics/reportFailure';
import { type ActionCommand, clearActionCommand, setLastActionExecuted } from '#/state/actionCommands';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { commandHandlers } from './commandHandlers';

/** The `uuid`s of the commands whose preload, popup, tooltip or timer is still active. */
const running = perPlayer(() => new Set<string>());

const start = async (command: ActionCommand) => {
  const uuids = running();
  uuids.add(command.uuid);
  store.dispatch(setLastActionExecuted(command));
  try {
    await commandHandlers[command.actionType]?.(command);
  } catch (error) {
    // Left in the queue, it would block every later command of its screen.
    reportFailure(undefined, error);
    store.dispatch(clearActionCommand(command));
  } finally {
    uuids.delete(command.uuid);
  }
};

/** Starts the first queued command for a lobby screen, unless it is still running. It stays queued until it is cleared. */
export const ActionsInterface = (routeName: string) => {
  const command = store.getState().actionCommands.actions.find(({ payload }) => payload?.screen === routeName);
  if (command && !running().has(command.uuid)) void start(command);
};
