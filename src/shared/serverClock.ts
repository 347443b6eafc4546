const MINUTE_MS = 60_000;

/** How far the server's clock is ahead of the device's, in milliseconds. */
let ahead = 0;

/** The server's clock, for devices whose own one is wrong. */
export const serverClock = {
  /** Learns from a reply's `Date` header. Replies take their time, so a difference of less than a minute means nothing. */
  learn(date: string | null) {
    const found = Date.parse(date ?? '') - Date.now();
    if (Math.abs(found - ahead) > MINUTE_MS) ahead = found;
  },
  /** Converts a point in time from the server's clock to the device's, both in milliseconds. */
  toDeviceTime: (time: number) => time - ahead,
};
