import { randomUUID } from 'node:crypto';
import { ACTION_COMMANDS_TYPE, type ACTION_COMMANDS_TRIGGER_TYPE } from '#/shared/ActionCommandsConstants';
import type { ActionCommand, TriggerAction } from '#/shared/actionCommandTypes';
import type { Backend } from '../backend';
import type { Player } from '../player';

/** The event that raises a command. `ENTER_LOBBY` is the app-init request. */
export type Occasion = keyof typeof ACTION_COMMANDS_TRIGGER_TYPE;

/** A command that the server raises by itself. */
export type CommandKind = {
  /** Stored in the player's record. */
  name: string;
  /** When it is raised. Without one, a route asks for it with `dueCommands`. */
  occasion?: Occasion;
  /** Also checked before an open command is sent again: one that is no longer due is withdrawn. */
  isDue: (player: Player, backend: Backend) => boolean;
  /** Raised again after an answer, whenever it is due. Otherwise a player gets it once. */
  repeats?: boolean;
  make: (player: Player, backend: Backend) => Omit<ActionCommand, 'uuid'>;
};

/** A trigger action with a new execution id. An answer to any trigger of a command settles that command. */
export const trigger = (triggerType: Occasion, more?: TriggerAction): TriggerAction => ({
  actionType: ACTION_COMMANDS_TYPE.NOTIFY_TRIGGER_PROCESSED_REQUEST,
  triggerExecution: { executionId: randomUUID(), triggerType },
  ...more,
});
