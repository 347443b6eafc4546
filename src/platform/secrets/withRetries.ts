const PAUSES_MS = [100, 300, 1000];

/** Runs `read` until it succeeds, up to four times, then rethrows the last error. */
export const withRetries = async <Result>(read: () => Promise<Result>, pauses = PAUSES_MS): Promise<Result> => {
  try {
    return await read();
  } catch (error) {
    const [pause, ...rest] = pauses;
    if (pause === undefined) throw error;
    await new Promise((resolve) => {
      setTimeout(resolve, pause);
    });
    return withRetries(read, rest);
  }
};
