import { randomUUID } from 'node:crypto';
import type { ActionCommand, TriggerAction } from '#/shared/actionCommandTypes';
import type { Backend } from '../backend';
import type { Player } from '../player';
import type { CommandKind } from './commandKind';

/**
 * The commands of these kinds that the player should get now, for a reply that lists them itself. One that is open
 * already comes again with its `uuid`. None while the setting `ownCommands` is false.
 */
export const dueCommands = (backend: Backend, player: Player, kinds: CommandKind[]): ActionCommand[] => {
  if (!backend.settings.ownCommands) return [];
  return kinds.flatMap(({ name, isDue, repeats, make }) => {
    if ((repeats || !player.answeredCommands.includes(name)) && isDue(player, backend))
      return (player.openCommands[name] ??= { uuid: randomUUID(), ...make(player, backend) });
    delete player.openCommands[name];
    return [];
  });
};

/** Marks a kind as answered. For commands that the app answers through a feature's own route. */
export const settleCommand = (player: Player, name: string) => {
  delete player.openCommands[name];
  if (!player.answeredCommands.includes(name)) player.answeredCommands.push(name);
};

const holdsExecution = (part: unknown, executionId: string): boolean =>
  typeof part === 'object' &&
  part !== null &&
  ((part as TriggerAction).triggerExecution?.executionId === executionId ||
    Object.values(part).some((member) => holdsExecution(member, executionId)));

/** Settles the command that a trigger belongs to. An unknown execution changes nothing. */
export const answerExecution = (player: Player, executionId: string) => {
  for (const [name, command] of Object.entries(player.openCommands))
    if (holdsExecution(command, executionId)) settleCommand(player, name);
};
