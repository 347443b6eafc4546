import { type ActionCommand, setActionCommand, setActionCommandLoading } from '../../state/actionCommands';
import { store } from '../../state/store';
import { httpHandlers } from './httpHandlers';

/** Queues what the server wants shown or done, as far as it passes the commands' own rules. */
export const handleActionsCommands = async (commands: ActionCommand[]) => {
  store.dispatch(setActionCommandLoading(true));
  try {
    const actions = await httpHandlers.validateActionCommand(commands);
    if (actions.length > 0) store.dispatch(setActionCommand({ actions }));
  } finally {
    store.dispatch(setActionCommandLoading(false));
  }
};
