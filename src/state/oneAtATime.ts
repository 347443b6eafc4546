import { useSyncExternalStore } from 'react';
import { perPlayer } from './perPlayer';

type Key = string | number | undefined;
type Run<Args, Result> = { result: Promise<Result>; again?: Args };

type Options<Args extends unknown[]> = {
  /** Runs with different keys do not hold each other up. */
  key?: (...args: Args) => Key;
  /** Calls made during a run cause one more run after it, with the latest arguments. All get the last result. */
  runsAgain?: boolean;
  /** The lock belongs to the device; otherwise it ends with the player. Not for tasks that await `callServer`. */
  isForDevice?: boolean;
};

type Lock = {
  /** Whether the run with this key is under way; without a key, whether any is. */
  isRunning: (key?: Key) => boolean;
  /** Ends when no run is under way, however they have ended. */
  whenIdle: () => Promise<void>;
  subscribe: (listener: () => void) => () => void;
};

const textOf = (key: Key) => String(key ?? '');

/**
 * Runs a task once at a time: whoever calls meanwhile gets the running call's promise, so "was not run" cannot look like
 * success. What must happen once (the event, the notice) belongs inside the task. Declare it outside components, so that
 * closing and reopening a popup does not unlock it.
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

    const work = async () => {
      try {
        let result = await task(...args);
        while (run.again && runs === currentRuns()) {
          const next = run.again;
          run.again = undefined;
          result = await task(...next);
        }
        return result;
      } finally {
        runs.delete(name);
        announce();
      }
    };
    // Locked before the task's first line, which may dispatch and so call again.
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
  const whenIdle = async () => {
    while (isRunning())
      await new Promise<void>((resolve) => {
        const stop = subscribe(() => resolve(stop()));
      });
  };
  return Object.assign(call, { isRunning, whenIdle, subscribe });
};

/** For a spinner or a disabled button: true while the task runs, whoever started it. */
export const useIsRunning = (lock: Lock, key?: Key) => useSyncExternalStore(lock.subscribe, () => lock.isRunning(key));
