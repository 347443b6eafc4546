/** A per-frame callback. Returning false removes it. */
type Step = (seconds: number) => boolean;

const steps = new Set<Step>();
let last = 0;
let isRunning = false;

const run = (now: number) => {
  // Capped, so that animations resume where they were after a pause, such as a hidden page.
  const seconds = Math.min(0.05, (now - last) / 1000);
  last = now;
  for (const step of steps) if (!step(seconds)) steps.delete(step);
  isRunning = steps.size > 0;
  if (isRunning) requestAnimationFrame(run);
};

/** Calls `step` on every animation frame with the seconds since the last one. Returns a function that stops it. */
export const everyFrame = (step: Step) => {
  steps.add(step);
  if (!isRunning) {
    isRunning = true;
    last = performance.now();
    requestAnimationFrame(run);
  }
  return () => void steps.delete(step);
};

/** Waits `ms`, or until `hurry` resolves. */
export const pause = async (ms: number, hurry?: Promise<unknown>) => {
  const time = new Promise((resolve) => setTimeout(resolve, ms));
  await (hurry ? Promise.race([time, hurry]) : time);
};
