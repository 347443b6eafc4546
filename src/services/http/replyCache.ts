const USUAL_AGE_MS = 5000;

/** Replies are cached as text, so that each caller parses its own copy. */
let replies = new Map<string, { at: number; text: string }>();

export const replyCache = {
  find(key: string, maxAge = USUAL_AGE_MS) {
    const reply = replies.get(key);
    return reply && performance.now() - reply.at < maxAge ? reply.text : undefined;
  },

  /** Call it when sending a request. Returns a function that caches the reply, unless the cache was cleared since. */
  reserve(key: string) {
    const present = replies;
    return (text: string) => void present.set(key, { at: performance.now(), text });
  },

  /** Call it after any request that may have changed data on the server. */
  clear() {
    replies = new Map();
  },
};
