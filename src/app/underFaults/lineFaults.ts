/** For tests: network faults injected between the app and the back-end. */

export type Call = { path: string; method?: string };
type Send = () => Promise<Response>;

const OUTAGE_MS = 1000;

export const isCall = ({ path, method }: Call, sent: Call) =>
  sent.path.includes(path) && (!method || method === sent.method);

/** Passes the next matching request to `carry`. */
const intercept = (call: Call, carry: (send: Send) => Promise<Response>) => {
  const reach = globalThis.fetch;
  globalThis.fetch = (address, request) => {
    const send = () => reach(address, request);
    if (!isCall(call, { path: address as string, method: request?.method })) return send();
    globalThis.fetch = reach;
    return carry(send);
  };
};

/** The back-end processes the request, but the reply is held until `release`. */
export const holdReply = (call: Call) => {
  let release: (() => void) | undefined;
  intercept(call, async (send) => {
    const reply = await send();
    await new Promise<void>((resolve) => (release = resolve));
    return reply;
  });
  return { isHeld: () => Boolean(release), release: () => release?.() };
};

/** The back-end processes the request, but the reply is lost in a brief outage. */
export const loseReply = (call: Call) =>
  intercept(call, async (send) => {
    await send();
    const reach = globalThis.fetch;
    const fail = () => Promise.reject(new Error('No connection.'));
    globalThis.fetch = fail;
    setTimeout(() => (globalThis.fetch = reach), OUTAGE_MS);
    return fail();
  });

/** The first reply is lost, and the network layer sends the same request again by itself. */
export const sendAgain = (call: Call) =>
  intercept(call, async (send) => {
    await send();
    return send();
  });

/** The back-end gets the request twice at the same time. The app gets the first reply. */
export const deliverTwice = (call: Call) => intercept(call, async (send) => (await Promise.all([send(), send()]))[0]);
