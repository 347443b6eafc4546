import { MAX_INT } from './numberFormat';

const timers = new Map<number, ReturnType<typeof setTimeout>>();
let lastId = 0;

/** Timers that outlive the screen which set them. Their delays may last for weeks. */
export const TimerRegistry = {
  /** Calls back once after the delay. Returns an id for cancelling it. */
  register(delayMs: number, callback: () => void) {
    lastId += 1;
    const id = lastId;
    const wait = (left: number) => {
      const next = () => {
        if (left > MAX_INT) {
          wait(left - MAX_INT);
          return;
        }
        timers.delete(id);
        callback();
      };
      timers.set(id, setTimeout(next, Math.min(left, MAX_INT)));
    };
    wait(delayMs);
    return id;
  },

  unregister(id: number | null | undefined) {
    if (!id) return;
    clearTimeout(timers.get(id));
    timers.delete(id);
  },
} as const;
