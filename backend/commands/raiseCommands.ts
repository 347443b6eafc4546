import type { Backend } from '../backend';
import { welcomeBonusCommand, wheelCommands } from '../bonuses/bonusCommands';
import type { Player } from '../player';
import type { CommandKind, Occasion } from './commandKind';
import { dueCommands } from './openCommands';
import { promptCommands } from './promptCommands';
import { gameTutorialCommand, missionsTutorialCommand } from './tutorialCommands';

/** The commands that travel in the usual reply, in the order in which the app is to show them. */
const OWN_COMMANDS: CommandKind[] = [
  welcomeBonusCommand,
  ...wheelCommands,
  gameTutorialCommand,
  missionsTutorialCommand,
  ...promptCommands,
];

/** Puts the commands that an occasion brings into the player's next reply. The start data also repeat all open ones. */
export const raiseCommands = (backend: Backend, player: Player, occasion: Occasion) => {
  const isStart = occasion === 'ENTER_LOBBY';
  const kinds = OWN_COMMANDS.filter((kind) => (player.openCommands[kind.name] ? isStart : kind.occasion === occasion));
  player.commands.push(...dueCommands(backend, player, kinds));
};
