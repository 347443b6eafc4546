import type { EventName, EventOf, Protocol, Wish } from './protocols/protocol';
import { quorvane } from './protocols/quorvane';

/** How the game talks to the app, by the provider whose game it plays. */
const PROTOCOLS: Record<string, Protocol> = { quorvane };

/** The app that shows this page: around a frame, or as the page's own window. */
export const connectApp = (provider: string, onWish: (wish: Wish) => void) => {
  const protocol = PROTOCOLS[provider] ?? quorvane;
  const isFramed = window.parent !== window;
  const own = new Set<unknown>();

  window.addEventListener('message', ({ data, source }: MessageEvent<unknown>) => {
    // Without a frame, what the page says comes back to it.
    if (source !== window.parent || own.delete(data)) return;
    const wish = protocol.hear(data);
    if (wish) onWish(wish);
  });

  return {
    isFramed,
    tell<Name extends EventName>(name: Name, event: EventOf<Name>) {
      for (const message of protocol.say[name](event)) {
        if (!isFramed) own.add(message);
        window.parent.postMessage(message, '*');
      }
    },
  };
};

export type App = ReturnType<typeof connectApp>;
