import { MAX_INT } from './numberFormat';

type Timer = { endsAt: number; callback: () => void; wait?: ReturnType<typeof setTimeout> };

const timers = new Map<number, Timer>();
let lastId = 0;

const wait = (id: number, timer: Timer) => {
  clearTimeout(timer.wait);
  const left = timer.endsAt - Date.now();
  timer.wait = setTimeout(
    () => {
      if (left > MAX_INT) {
        wait(id, timer);
        return;
      }
      timers.delete(id);
      timer.callback();
    },
    Math.min(left, MAX_INT),
  );
};

/** Timers that outlive the screen which set them. Their delays may last for weeks. */
export const TimerRegistry = {
  /** Calls back once after the delay. Returns an id for cancelling it. */
  register(delayMs: number, callback: () => void) {
    lastId += 1;
    const timer: Timer = { endsAt: Date.now() + delayMs, callback };
    timers.set(lastId, timer);
    wait(lastId, timer);
    return lastId;
  },

  unregister(id: number | null | undefined) {
    if (!id) return;
    clearTimeout(timers.get(id)?.wait);
    timers.delete(id);
  },

  /** Phones stop the clock of `setTimeout` while they sleep. Call this when the app becomes active again. */
  catchUp() {
    for (const [id, timer] of timers) wait(id, timer);
  },
} as const;
