/** Most outages are short, and players wait for the outcome of what they have pressed. */
const [PAUSE_MS, SHORT_OUTAGE_MS, LONG_PAUSE_MS] = [2000, 60_000, 30_000];

/** The pause before a server that could not be asked is asked again. */
export const outagePause = (since: number) =>
  new Promise((resolve) => setTimeout(resolve, Date.now() - since < SHORT_OUTAGE_MS ? PAUSE_MS : LONG_PAUSE_MS));
