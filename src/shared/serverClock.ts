/** How far the server's clock is ahead of the device's, in milliseconds. */
let ahead = 0;

/** The server's clock, for devices whose own one is wrong. */
export const serverClock = {
  /**
   * Learns from a reply's `Date` header, which has whole seconds. `sentAt` is when the request left. The difference is
   * changed only as far as the reply contradicts it, so countdowns do not jump with each reply.
   */
  learn(date: string | null, sentAt: number) {
    const time = Date.parse(date ?? '');
    if (Number.isNaN(time)) return;
    const [least, most] = [time - Date.now(), time + 1000 - sentAt];
    ahead = Math.min(Math.max(ahead, least), most);
  },
  /** Converts a point in time from the server's clock to the device's, both in milliseconds. */
  toDeviceTime: (time: number) => time - ahead,
};
