import type { ActionCommand } from './actionCommandTypes';
import { makeEventEmitter } from './eventEmitter';

export const EVENT_EMITTER_TYPE = { ACTION_COMMANDS: 'ACTION_COMMANDS', BALANCES_UNKNOWN: 'BALANCES_UNKNOWN' } as const;

/** What a screen wants done with a command of the server: its answer, an event to send, or that it be cleared. */
export type ActionCommandRequest = { actionType: string; data?: unknown };

type AppEvents = {
  [EVENT_EMITTER_TYPE.ACTION_COMMANDS]: ActionCommandRequest;
  /** A paying request has ended without bringing the balances. */
  [EVENT_EMITTER_TYPE.BALANCES_UNKNOWN]: void;
};

/** Carries events to the handlers of `app/wiring.ts`. Without a handler they are dropped. */
export const AppEventBus = Object.freeze(makeEventEmitter<AppEvents>());

export const sendCommandRequest = (actionType: string, data?: unknown) =>
  AppEventBus.emit(EVENT_EMITTER_TYPE.ACTION_COMMANDS, { actionType, data });

/** Asks that exactly this command leaves the queue. Without a command nothing is cleared. */
export const requestClearCommand = (command: ActionCommand | undefined) => {
  if (command) sendCommandRequest('CLEAR_ACTION_COMMAND', { command });
};
