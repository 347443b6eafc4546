import { device } from '#/platform/device';
import { BuildConfig } from '#/shared/buildConfig';

type Kind = 'push' | 'tap' | 'link' | 'install';
type Message = { kind: Kind; data: unknown };
type Handler = (data: unknown) => void;

const ADDRESS = `${BuildConfig.API_ROOT}/console/api/devices/${device.uid}`;

const handlers = new Map<Kind, Set<Handler>>();
let waiting: Message[] = [];
/** The messages that launched the app. Resolves once the connection is open or has failed. */
let starting: Promise<Message[]> | undefined;

const deliver = (message: Message) => {
  const receivers = handlers.get(message.kind);
  if (receivers?.size) for (const handler of receivers) handler(message.data);
  else waiting.push(message);
};

const connect = () =>
  (starting ??= new Promise((resolve) => {
    if (typeof EventSource === 'undefined') {
      resolve([]);
      return;
    }
    const line = new EventSource(`${ADDRESS}/messages`);
    let isFirst = true;
    line.addEventListener('start', ({ data }: MessageEvent<string>) => {
      const messages = JSON.parse(data) as Message[];
      const isStartingPush = ({ kind }: Message) => isFirst && kind === 'push';
      resolve(messages.filter(isStartingPush));
      for (const message of messages) if (!isStartingPush(message)) deliver(message);
      isFirst = false;
    });
    line.addEventListener('message', ({ data }: MessageEvent<string>) => deliver(JSON.parse(data) as Message));
    line.addEventListener('error', () => resolve([]));
  }));

/** Pushes, taps on notifications and links that an operator sends to the simulated phone from the console page. */
export const outsideWorld = {
  /** A message that arrives without a handler is queued for the next handler of its kind. */
  on(kind: Kind, handler: Handler) {
    void connect();
    const receivers = handlers.get(kind) ?? new Set();
    handlers.set(kind, receivers.add(handler));
    const mine = waiting.filter((message) => message.kind === kind);
    waiting = waiting.filter((message) => message.kind !== kind);
    for (const { data } of mine) handler(data);
    return () => void receivers.delete(handler);
  },
  startingPush: async () => (await connect())[0]?.data,
  /** Sends the pending notifications to the console page, which lists them. */
  async showNotifications(notifications: object[]) {
    try {
      const body = JSON.stringify({ notifications });
      await fetch(`${ADDRESS}/notifications`, {
        method: 'PUT',
        headers: { 'content-type': 'application/json' },
        body,
      });
    } catch {
      // Ignored: only the local back-end's console shows them.
    }
  },
};
