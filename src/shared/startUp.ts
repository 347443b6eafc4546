/** Deferred work runs after this time even if no screen has appeared, as when the tracking prompt stays open. */
const LONGEST_WAIT_MS = 5000;

let over = Promise.resolve();
let end = () => {};

/**
 * The phase until the first usable screen. Work that this screen does not need awaits `over()`, so as not to delay it.
 */
export const startUp = {
  begin() {
    over = new Promise((resolve) => {
      end = resolve;
      setTimeout(resolve, LONGEST_WAIT_MS);
    });
  },
  end: () => end(),
  over: () => over,
};
