import type { ActionCommand } from './actionCommandTypes';
import { makeEventEmitter } from './eventEmitter';

export const EVENT_EMITTER_TYPE = {
  ACTION_COMMANDS: 'ACTION_COMMANDS',
  BALANCES_UNKNOWN: 'BALANCES_UNKNOWN',
  ACCOUNT_GONE: 'ACCOUNT_GONE',
} as const;

/** A screen's request about a server command: to answer it, to send an event, or to clear it. */
export type ActionCommandRequest = { actionType: string; data?: unknown };

type AppEvents = {
  [EVENT_EMITTER_TYPE.ACTION_COMMANDS]: ActionCommandRequest;
  /** A request that may have changed the balances ended without returning them, or after a later one. */
  [EVENT_EMITTER_TYPE.BALANCES_UNKNOWN]: void;
  /** The id of a player who can never sign in again: deleted, or a guest whom the server has refused. */
  [EVENT_EMITTER_TYPE.ACCOUNT_GONE]: string;
};

/** Carries events to the handlers of `app/wiring.ts`. Without a handler they are dropped. */
export const AppEventBus = Object.freeze(makeEventEmitter<AppEvents>());

export const sendCommandRequest = (actionType: string, data?: unknown) =>
  AppEventBus.emit(EVENT_EMITTER_TYPE.ACTION_COMMANDS, { actionType, data });

/** Requests that this command be removed from the queue. Does nothing without a command. */
export const requestClearCommand = (command: ActionCommand | undefined) => {
  if (command) sendCommandRequest('CLEAR_ACTION_COMMAND', { command });
};
