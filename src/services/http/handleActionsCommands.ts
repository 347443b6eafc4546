import { type ActionCommand, isQueued, setActionCommand, setActionCommandLoading } from '#/state/actionCommands';
import { sessionToken, watchSession } from '#/state/currentSession';
import { store } from '#/state/store';
import { httpHandlers } from './httpHandlers';

/** Validates the server's action commands and queues the valid ones. */
export const handleActionsCommands = async (commands: ActionCommand[]) => {
  // A batch may arrive with the sign-in reply, before there is a session.
  const isSameSession = sessionToken() ? watchSession() : () => true;
  store.dispatch(setActionCommandLoading(true));
  try {
    const valid = await httpHandlers.validateActionCommand(commands);
    // Another batch may have queued the same command meanwhile.
    const actions = valid.filter((command) => !isQueued(store.getState(), command));
    if (actions.length > 0 && isSameSession()) store.dispatch(setActionCommand({ actions }));
  } finally {
    store.dispatch(setActionCommandLoading(false));
  }
};
