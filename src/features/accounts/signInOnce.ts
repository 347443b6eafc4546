import { oneAtATime, useIsRunning } from '#/state/oneAtATime';
import { recallGuests } from './recallGuests';

const run = oneAtATime(
  async (signIn: () => Promise<unknown>) => {
    // Ignored: with a broken secure store a player can still sign in.
    await recallGuests().catch(() => {});
    return signIn();
  },
  { isForDevice: true },
);

/** The result of `signInOnce` when another sign-in was already running. */
export const NOT_RUN = Symbol('not run');

/** True while a sign-in is running; the other sign-in buttons do nothing meanwhile. */
export const isSigningIn = () => run.isRunning();

/** `isSigningIn` as a hook. It covers sign-ins started anywhere in the app. */
export const useIsSigningIn = () => useIsRunning(run);

export const whenNotSigningIn = run.whenFree;

/**
 * Runs one sign-in at a time, across all login methods. A call meanwhile is dropped: it could create a second account.
 */
export const signInOnce = <Result>(signIn: () => Promise<Result>): Promise<Result | typeof NOT_RUN> =>
  isSigningIn() ? Promise.resolve(NOT_RUN) : (run(signIn) as Promise<Result>);
