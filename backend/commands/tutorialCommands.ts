/*
 * Defines two commands that open a tutorial in the app when a player enters the lobby. `isDue`
 * judges by the player's state alone, and `make` builds the payload. The app-init reply announces
 * the game tutorial for as long as its name is among the player's open commands.
 */
import { InitAppResponseKeys } from '#/services/http/responseKeys';
import type { Backend } from '../backend';
import type { Player } from '../player';
import { type CommandKind, trigger } from './commandKind';

const TUTORIAL_GAME_ID = '1';

const FIRST_STEPS = { queue: 'ENTER_LOBBY_1', payload: { screen: 'HomeScreen', featureGroup: 'FTUE' } };

const endings = () => ({ onCompleteAction: trigger('ENTER_LOBBY'), onSkipAction: trigger('ENTER_LOBBY') });

/** For a player who has not yet played. Once begun, it stays open until it is finished or skipped. */
export const gameTutorialCommand: CommandKind = {
  name: 'gameTutorial',
  occasion: 'ENTER_LOBBY',
  // Going by xp alone would end the tutorial at the first points: a level 1 player with 20 xp
  // still gets it if it is open, but not if it never began.
  isDue: ({ level, xp, openCommands }) => level === 1 && (xp === 0 || 'gameTutorial' in openCommands),
  make: () => ({
    actionType: 'DISPLAY_GAME_TUTORIAL',
    ...FIRST_STEPS,
    gameTutorial: { gameId: TUTORIAL_GAME_ID, ...endings() },
  }),
};

/** The game tutorial's fields of the app-init reply. */
export const gameTutorialFields = ({ settings }: Backend, { openCommands }: Player) =>
  settings.ownCommands && gameTutorialCommand.name in openCommands
    ? { [InitAppResponseKeys.ENABLE_FTUE]: 'yes', [InitAppResponseKeys.TUTORIAL_ID]: TUTORIAL_GAME_ID }
    : { [InitAppResponseKeys.ENABLE_FTUE]: 'no' };

export const missionsTutorialCommand: CommandKind = {
  name: 'missionsTutorial',
  occasion: 'ENTER_LOBBY',
  isDue: ({ missionsStatus }) => missionsStatus === 'TUTORIAL',
  make: () => ({ actionType: 'DISPLAY_MISSIONS_TUTORIAL', ...FIRST_STEPS, missionsTutorial: endings() }),
};
