import { Routes } from '../../../shared/routes';
import type { ActionCommand } from '../../../state/actionCommands';
import { store } from '../../../state/store';
import type { InitAppRecord } from '../../start/public';
import { welcomePlayer } from './welcomePlayer';

/** The server's commands of this queue come before any welcome. */
const ENTER_LOBBY_1 = 'ENTER_LOBBY_1';

export const isEntryCommand = ({ queue }: ActionCommand) => queue === ENTER_LOBBY_1;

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

let isRunning = false;
let isAskedAgain = false;
/** The start data for which the player was last welcomed, and whether all of that welcome was seen. */
let last: { record?: InitAppRecord; isSeen: boolean } = { isSeen: false };

export const isWelcomed = () => !isRunning && last.isSeen;

/**
 * Welcomes the player if there is a reason: new start data, or a welcome that was put off. One at a time: who asks meanwhile
 * has it done again afterwards, as far as there is a reason then.
 */
export const enterLobby = async () => {
  isAskedAgain = isRunning;
  if (isRunning) return;
  isRunning = true;
  try {
    do {
      isAskedAgain = false;
      const record = startData();
      if (!record || (last.isSeen && last.record === record)) break;
      last = { record, isSeen: false };
      last.isSeen = await welcomePlayer(record, isBlocked());
    } while (isAskedAgain);
  } finally {
    isRunning = false;
  }
};
