/** Work that was put off runs after this time even if no screen has come, as when the tracking question stays open. */
const LONGEST_WAIT_MS = 5000;

let over = Promise.resolve();
let end = () => {};

/** The time until the first usable screen. Work that this screen does not need waits, so as not to slow it down. */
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
