import { unwired } from '#/shared/unwired';
import type { ActionCommand } from '#/state/actionCommands';

type HttpHandlers = {
  /** Called when the server rejects the current session in a request sent at this time. */
  restartSession: (sentAt: number) => unknown;
  /** Returns the commands that may be queued, in their order. */
  validateActionCommand: (commands: ActionCommand[]) => Promise<ActionCommand[]>;
  /** Called when the connection is back after it was lost during a request. */
  initApp: () => Promise<unknown>;
  /** Fetches the balances, for as long as it takes. */
  readBalances: () => Promise<unknown>;
};

/** Handlers that higher layers provide to the HTTP client. Set in `app/wiring.ts`. */
export const httpHandlers: HttpHandlers = {
  restartSession: unwired('restartSession'),
  validateActionCommand: unwired('validateActionCommand'),
  initApp: unwired('initApp'),
  readBalances: unwired('readBalances'),
};
