let isRunning = false;

/** A sign-in is under way: whatever else the player presses to get in does nothing. */
export const isSigningIn = () => isRunning;

/** Runs one sign-in at a time, whichever door it is. A press meanwhile is lost, or it would make a second account. */
export const signInOnce = async <Result>(signIn: () => Promise<Result>) => {
  if (isRunning) return undefined;
  isRunning = true;
  try {
    return await signIn();
  } finally {
    isRunning = false;
  }
};
