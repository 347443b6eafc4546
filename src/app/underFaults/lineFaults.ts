/** For tests: network faults injected between the app and the back-end. */

export type Call = { path: string; method?: string };
type Send = () => Promise<Response>;

const OUTAGE_MS = 1000;

export const isCall = ({ path, method }: Call, sent: Call) =>
  sent.path.includes(path) && (!method || method === sent.method);

/** Passes the next matching request to `carry`, with the signal that aborts it. */
const intercept = (call: Call, carry: (send: Send, signal?: AbortSignal | null) => Promise<Response>) => {
  const reach = globalThis.fetch;
  globalThis.fetch = (address, request) => {
    const send = () => reach(address, request);
    if (!isCall(call, { path: address as string, method: request?.method })) return send();
    globalThis.fetch = reach;
    return carry(send, request?.signal);
  };
};

const hold = (call: Call, carry: (send: Send, wait: () => Promise<void>) => Promise<Response>) => {
  let release: (() => void) | undefined;
  intercept(call, (send, signal) =>
    carry(
      send,
      () =>
        new Promise<void>((resolve, reject) => {
          release = resolve;
          signal?.addEventListener('abort', () => reject(new Error('Aborted.')));
        }),
    ),
  );
  return { isHeld: () => Boolean(release), release: () => release?.() };
};

/** The back-end processes the request, but the reply is held until `release`, or until the app gives up. */
export const holdReply = (call: Call) =>
  hold(call, async (send, wait) => {
    const reply = await send();
    await wait();
    return reply;
  });

/** The request is held on its way to the back-end. */
export const holdRequest = (call: Call) =>
  hold(call, async (send, wait) => {
    await wait();
    return send();
  });

/** The back-end processes the request, but the reply is lost in a brief outage. */
export const loseReply = (call: Call) => {
  let isLost = false;
  intercept(call, async (send) => {
    await send();
    isLost = true;
    const reach = globalThis.fetch;
    const fail = () => Promise.reject(new Error('No connection.'));
    globalThis.fetch = fail;
    setTimeout(() => (globalThis.fetch = reach), OUTAGE_MS);
    return fail();
  });
  return { isLost: () => isLost };
};

/** The back-end processes the request, but a gateway answers 502 to it and to all others until `recover`. */
export const breakDown = (call: Call) => {
  let recover: (() => void) | undefined;
  intercept(call, async (send) => {
    await send();
    const reach = globalThis.fetch;
    const refuse = async () => ({ status: 502, headers: new Headers(), text: async () => 'Bad gateway' }) as Response;
    globalThis.fetch = refuse;
    recover = () => (globalThis.fetch = reach);
    return refuse();
  });
  return { isDown: () => Boolean(recover), recover: () => recover?.() };
};

/** The first reply is lost, and the network layer sends the same request again by itself. */
export const sendAgain = (call: Call) =>
  intercept(call, async (send) => {
    await send();
    return send();
  });

/** The back-end gets the request twice at the same time. The app gets the first reply. */
export const deliverTwice = (call: Call) => intercept(call, async (send) => (await Promise.all([send(), send()]))[0]);
