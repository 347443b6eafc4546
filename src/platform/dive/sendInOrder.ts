/** More events than these are dropped: the oldest tell how the connection was lost. */
const MOST_WAITING = 500;
/** A dead connection raises no error. */
const LIMIT_MS = 60_000;

type Event = { address: string; headers: Record<string, string>; body: string };

/** What has not reached the server, in order. */
const waiting: Event[] = [];
let isSending = false;

const post = async ({ address, headers, body }: Event) => {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), LIMIT_MS);
  try {
    await fetch(address, { method: 'POST', headers, body, signal: limit.signal });
  } finally {
    clearTimeout(timer);
  }
};

/** Sends an event after those before it. While the server cannot be reached they wait for the next event. */
export const sendInOrder = async (event: Event) => {
  if (waiting.length < MOST_WAITING) waiting.push(event);
  if (isSending) return;
  isSending = true;
  try {
    for (let next = waiting[0]; next; next = waiting[0]) {
      await post(next);
      waiting.shift();
    }
  } catch {
    // The event stays and is sent again with the next one.
  }
  isSending = false;
};
