import { ACTION_COMMANDS_QUEUE } from '../../../shared/ActionCommandsConstants';
import { Routes } from '../../../shared/routes';
import type { ActionCommand } from '../../../state/actionCommands';
import { oneAtATime } from '../../../state/oneAtATime';
import { perPlayer } from '../../../state/perPlayer';
import { store } from '../../../state/store';
import type { InitAppRecord } from '../../start/public';
import { welcomePlayer } from './welcomePlayer';

/** The server's commands of this queue come before any welcome. */
export const isEntryCommand = ({ queue }: ActionCommand) => queue === ACTION_COMMANDS_QUEUE.ENTER_LOBBY_1;

const isBlocked = () => {
  const { actionCommands, tooltip } = store.getState();
  return (
    tooltip.shouldShowTooltip ||
    actionCommands.actions.some((command) => isEntryCommand(command) && command.payload?.screen === Routes.Home)
  );
};

/** Without a session there are no start data. */
const startData = () => {
  const { initAppResponse } = store.getState().load;
  return typeof initAppResponse === 'object' && 'XP' in initAppResponse
    ? (initAppResponse as InitAppRecord)
    : undefined;
};

/** The start data for which the player was last welcomed, and whether all of that welcome was seen. */
const lastWelcome = perPlayer((): { record?: InitAppRecord; isSeen: boolean } => ({ isSeen: false }));

export const isWelcomed = () => !enterLobby.isRunning() && lastWelcome().isSeen;

/**
 * Welcomes the player if there is a reason: new start data, or a welcome that was put off. One at a time: who asks meanwhile
 * has it done again afterwards, as far as there is a reason then.
 */
export const enterLobby = oneAtATime(
  async () => {
    const [record, last] = [startData(), lastWelcome()];
    if (!record || (last.isSeen && last.record === record)) return;
    Object.assign(last, { record, isSeen: false });
    last.isSeen = await welcomePlayer(record, isBlocked());
  },
  { runsAgain: true },
);
