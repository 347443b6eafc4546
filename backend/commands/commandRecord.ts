import type { ActionCommand } from '#/shared/actionCommandTypes';

/** The fields of a player's record that track the server's own commands. */
export const newCommandRecord = () => ({
  allowNotifications: false,
  /** Raised and not yet answered, by the name of their kind. */
  openCommands: {} as Record<string, ActionCommand>,
  /** The names of the kinds that the player has answered. */
  answeredCommands: [] as string[],
});
