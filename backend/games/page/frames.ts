/** Ends when it returns false. */
type Step = (seconds: number) => boolean;

const steps = new Set<Step>();
let last = 0;
let isRunning = false;

const run = (now: number) => {
  // After a pause, such as a hidden page, things go on where they were.
  const seconds = Math.min(0.05, (now - last) / 1000);
  last = now;
  for (const step of steps) if (!step(seconds)) steps.delete(step);
  isRunning = steps.size > 0;
  if (isRunning) requestAnimationFrame(run);
};

/** Runs `step` before each picture that the screen shows, with the seconds since the last one. Returns what ends it. */
export const everyFrame = (step: Step) => {
  steps.add(step);
  if (!isRunning) {
    isRunning = true;
    last = performance.now();
    requestAnimationFrame(run);
  }
  return () => void steps.delete(step);
};

/** Waits, but not after `hurry` has come. */
export const pause = async (ms: number, hurry?: Promise<unknown>) => {
  const time = new Promise((resolve) => setTimeout(resolve, ms));
  await (hurry ? Promise.race([time, hurry]) : time);
};
