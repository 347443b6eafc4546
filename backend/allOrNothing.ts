import type { Storage } from './storage';

type Undo = () => void;

/**
 * For state that is held both in memory and in files. All that one synchronous step changes is written at its end, at
 * once. If it cannot be written, or the step throws, nothing has happened: each `undo` takes its change back in memory.
 */
export const allOrNothing = ({ read, list, save }: Storage) => {
  let step: { changes: Map<string, unknown>; undos: Undo[] } | undefined;

  /** Steps within a step are part of it. */
  const inOneStep = <Result>(change: () => Result): Result => {
    if (step) return change();
    const { changes, undos } = (step = { changes: new Map<string, unknown>(), undos: [] as Undo[] });
    try {
      const result = change();
      save(changes);
      return result;
    } catch (error) {
      for (const undo of undos.toReversed()) undo();
      throw error;
    } finally {
      step = undefined;
    }
  };
  const onFailure = (undo: Undo) => void step?.undos.push(undo);
  const write = (name: string, record: unknown, undo: Undo = () => {}) =>
    inOneStep(() => {
      onFailure(undo);
      // In the order of their first change: a stop between two files then leaves no log-in without a player.
      step!.changes.set(name, record);
    });

  return {
    read,
    list,
    inOneStep,
    onFailure,
    write,
    remove: (name: string, undo?: Undo) => write(name, undefined, undo),
  };
};

export type SafeStorage = ReturnType<typeof allOrNothing>;
