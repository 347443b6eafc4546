import { useSyncExternalStore } from 'react';
import { perPlayer } from './perPlayer';

type Key = string | number | undefined;
type Run<Args, Result> = { result: Promise<Result>; again?: Args };

type Options<Args extends unknown[]> = {
  /** Runs with different keys do not block each other. */
  key?: (...args: Args) => Key;
  /** Calls made during a run cause one more run after it, with the latest arguments. All get the last result. */
  runsAgain?: boolean;
  /** Keeps the lock when the player changes; by default it is released. Not for tasks that await `callServer`. */
  isForDevice?: boolean;
};

type Lock = {
  /** Whether the run with this key is under way; without a key, whether any is. */
  isRunning: (key?: Key) => boolean;
  /** Resolves when no run is in progress, whether the runs succeeded or failed. */
  whenFree: () => Promise<void>;
  subscribe: (listener: () => void) => () => void;
};

const textOf = (key: Key) => String(key ?? '');

/**
 * Wraps a task so that only one run is in progress at a time. Concurrent callers get the running call's promise, so a
 * skipped call cannot look like a success. Put what must happen once (an event, a notice) inside the task. Declare it
 * outside components, so that closing and reopening a popup does not release the lock.
 */
export const oneAtATime = <Args extends unknown[], Result>(
  task: (...args: Args) => Promise<Result>,
  { key, runsAgain, isForDevice }: NoInfer<Options<Args>> = {},
): ((...args: Args) => Promise<Result>) & Lock => {
  const listeners = new Set<() => void>();
  const announce = () => {
    for (const listener of listeners) listener();
  };
  const deviceRuns = new Map<string, Run<Args, Result>>();
  const currentRuns = isForDevice ? () => deviceRuns : perPlayer((): typeof deviceRuns => new Map(), announce);

  const call = (...args: Args) => {
    const runs = currentRuns();
    const name = textOf(key?.(...args));
    const running = runs.get(name);
    if (running) {
      if (runsAgain) running.again = args;
      return running.result;
    }

    const perform = async (latest: Args): Promise<Result> => {
      const result = task(...latest);
      // Also after a failure: who has called meanwhile wants another try.
      await result.catch(() => {});
      const next = run.again;
      if (!next || runs !== currentRuns()) return result;
      run.again = undefined;
      return perform(next);
    };
    const work = async () => {
      try {
        return await perform(args);
      } finally {
        runs.delete(name);
        announce();
      }
    };
    // Take the lock before the task starts: it may dispatch synchronously and so re-enter.
    let begin!: (result: Promise<Result>) => void;
    const run: Run<Args, Result> = { result: new Promise((resolve) => (begin = resolve)) };
    runs.set(name, run);
    announce();
    begin(work());
    return run.result;
  };

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  const isRunning = (asked?: Key) => (asked === undefined ? currentRuns().size > 0 : currentRuns().has(textOf(asked)));
  const whenFree = async () => {
    while (isRunning())
      await new Promise<void>((resolve) => {
        const stop = subscribe(() => resolve(stop()));
      });
  };
  return Object.assign(call, { isRunning, whenFree, subscribe });
};

/** For a spinner or a disabled button: true while the task runs, whoever started it. */
export const useIsRunning = (lock: Lock, key?: Key) => useSyncExternalStore(lock.subscribe, () => lock.isRunning(key));
