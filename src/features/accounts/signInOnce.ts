import { oneAtATime, useIsRunning } from '../../state/oneAtATime';

const run = oneAtATime((signIn: () => Promise<unknown>) => signIn(), { isForDevice: true });

/** What `signInOnce` gives when another sign-in was under way. */
export const NOT_RUN = Symbol('not run');

/** A sign-in is under way: whatever else the player presses to get in does nothing. */
export const isSigningIn = () => run.isRunning();

/** The same for a screen that shows it, whoever has started the sign-in. */
export const useIsSigningIn = () => useIsRunning(run);

export const whenNotSigningIn = run.whenIdle;

/** Runs one sign-in at a time, whichever door it is. A press meanwhile is lost, or it would make a second account. */
export const signInOnce = <Result>(signIn: () => Promise<Result>): Promise<Result | typeof NOT_RUN> =>
  isSigningIn() ? Promise.resolve(NOT_RUN) : (run(signIn) as Promise<Result>);
