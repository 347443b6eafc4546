import { type InitAppRecord, selectStartData, showNews } from '#/features/start/public';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { ACTION_COMMANDS_QUEUE } from '#/shared/ActionCommandsConstants';
import { Routes } from '#/shared/routes';
import type { ActionCommand } from '#/state/actionCommands';
import { oneAtATime } from '#/state/oneAtATime';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { showFavouritesUnlocked } from './showFavouritesUnlocked';
import { welcomePlayer } from './welcomePlayer';

/** Server commands in this queue run before the welcome popups. */
export const isEntryCommand = ({ queue }: ActionCommand) => queue === ACTION_COMMANDS_QUEUE.ENTER_LOBBY_1;

const isBlocked = () => {
  const { actionCommands, tooltip } = store.getState();
  return (
    tooltip.shouldShowTooltip ||
    actionCommands.actions.some((command) => isEntryCommand(command) && command.payload?.screen === Routes.Home)
  );
};

/** The start data of the last welcome sequence, and whether that sequence was shown completely. */
const lastWelcome = perPlayer((): { record?: InitAppRecord; isSeen: boolean } => ({ isSeen: false }));

/** A call of `enterLobby` that finds nothing new does not change it: each return to Home makes one. */
export const isWelcomed = () => lastWelcome().isSeen;

/**
 * Runs the welcome sequence if there are new start data or the last one was postponed. A call during a run repeats this
 * check afterwards.
 */
export const enterLobby = oneAtATime(
  async () => {
    const [record, last] = [selectStartData(store.getState()), lastWelcome()];
    if (!record || (last.isSeen && last.record === record)) return;
    Object.assign(last, { record, isSeen: false });
    last.isSeen = await welcomePlayer(record, isBlocked());
  },
  { runsAgain: true },
);

/** On a return from a room or game: shows new news, and the favourites popup if its level has been reached. */
export const greetAgain = async () => {
  await showNews();
  // News can lead into a game; the popup then waits for the next return.
  if (getActiveRouteName(NavigationService.getCurrentRoute()) !== Routes.Game) await showFavouritesUnlocked();
};
