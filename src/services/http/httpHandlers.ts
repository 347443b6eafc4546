import { unwired } from '../../shared/unwired';
import type { ActionCommand } from '../../state/actionCommands';

type HttpHandlers = {
  /** The server no longer accepts the current session; `path` is the refused request's. */
  restartSession: (path: string) => unknown;
  /** Returns the commands that may be queued, in their order. */
  validateActionCommand: (commands: ActionCommand[]) => Promise<ActionCommand[]>;
  /** The connection is back after it was lost during a request. */
  initApp: () => Promise<unknown>;
};

/** What the HTTP client leaves to higher layers. `app/wiring.ts` sets them. */
export const httpHandlers: HttpHandlers = {
  restartSession: unwired('restartSession'),
  validateActionCommand: unwired('validateActionCommand'),
  initApp: unwired('initApp'),
};
