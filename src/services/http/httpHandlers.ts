import type { ActionCommand } from '../../state/actionCommands';

/**
 * What the road to the server leaves to others. They take their places when the app is put together:
 * `Object.assign(httpHandlers, { restartSession: dispatchRestartSession, ... })`
 */
export const httpHandlers = {
  /** The server no longer accepts the current session; `path` is the refused request's. */
  restartSession: (_path: string): unknown => undefined,
  /** Gives the commands that may be queued, in their order. */
  validateActionCommand: (commands: ActionCommand[]) => Promise.resolve(commands),
  /** The connection is back after it was lost during a request. */
  initApp: (): Promise<unknown> => Promise.resolve(),
};
