import type { Backend } from '../backend';
import { welcomeBonusCommand, wheelCommands } from '../bonuses/bonusCommands';
import type { Player } from '../player';
import type { CommandKind, Occasion } from './commandKind';
import { dueCommands } from './openCommands';
import { promptCommands } from './promptCommands';
import { gameTutorialCommand, missionsTutorialCommand } from './tutorialCommands';

/** The commands sent in the reply envelope, in the order in which the app should show them. */
const OWN_COMMANDS: CommandKind[] = [
  welcomeBonusCommand,
  ...wheelCommands,
  gameTutorialCommand,
  missionsTutorialCommand,
  ...promptCommands,
];

/** Adds an occasion's commands to the player's next reply. App-init also resends all open ones. */
export const raiseCommands = (backend: Backend, player: Player, occasion: Occasion) => {
  const isStart = occasion === 'ENTER_LOBBY';
  const kinds = OWN_COMMANDS.filter((kind) => (player.openCommands[kind.name] ? isStart : kind.occasion === occasion));
  player.commands.push(...dueCommands(backend, player, kinds));
};
