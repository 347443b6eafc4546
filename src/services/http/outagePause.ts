import { store } from '#/state/store';

/** Players wait for the outcome of what they have pressed, and most outages are short. */
const PAUSE_MS = 2000;
/** So many tries, with their pauses, take about a minute. */
export const TRIES_IN_A_MINUTE = 18;

const pauseAfter = (tries: number) => {
  if (tries < 15) return PAUSE_MS;
  return tries < 45 ? 10_000 : 60_000;
};

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The pause before a server that could not be asked is asked again: until the device is online, or nobody waits. */
export const outagePause = async (tries: number, isAwaited: () => boolean) => {
  await pause(pauseAfter(tries));
  while (!store.getState().device.isConnected && isAwaited()) await pause(PAUSE_MS / 2);
};
