import { makeEventEmitter } from './eventEmitter';

export const EVENT_EMITTER_TYPE = { ACTION_COMMANDS: 'ACTION_COMMANDS' } as const;

/** What a screen wants done with a command of the server: its answer, an event to send, or that it be cleared. */
export type ActionCommandRequest = { actionType: string; data?: unknown };

/** Carries requests to whoever handles the server's commands. Without a handler they are dropped. */
export const AppEventBus =
  Object.freeze(makeEventEmitter<{ [EVENT_EMITTER_TYPE.ACTION_COMMANDS]: ActionCommandRequest }>());
