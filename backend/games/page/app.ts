import { makeLog } from './log/log';
import { abzorba } from './protocols/abzorba';
import { agsi } from './protocols/agsi';
import { ainsworth } from './protocols/ainsworth';
import { everi } from './protocols/everi';
import { konami } from './protocols/konami';
import { netent } from './protocols/netent';
import { type EventName, type EventOf, type Protocol, SILENT, type Wish } from './protocols/protocol';
import { quorvane } from './protocols/quorvane';
import { spingames } from './protocols/spingames';

/** The message protocol of each provider. */
const PROTOCOLS = {
  quorvane,
  abzorba,
  agsi,
  ainsworth,
  everi_rgs: everi,
  konami_rgs: konami,
  netent,
  spingames,
} satisfies Record<string, Protocol>;

export type Provider = keyof typeof PROTOCOLS;

/** Connects to the app, which is either the parent frame or this page's own window. */
export const connectApp = (provider: Provider, onWish: (wish: Wish) => void) => {
  const protocol: Protocol = PROTOCOLS[provider];
  const isFramed = window.parent !== window;
  const own = new Set<unknown>();
  const log = protocol === quorvane ? undefined : makeLog(provider);

  window.addEventListener('message', ({ data, source }: MessageEvent<unknown>) => {
    // The app posts to a downloaded page from inside its window. Without a frame, the page also receives its own
    // messages.
    if ((source !== window.parent && source !== window) || own.delete(data)) return;
    log?.('heard', String(data));
    const wish = protocol.hear?.(data);
    if (wish) onWish(wish);
  });

  return {
    isFramed,
    /** Whether the app sends the player's sound settings. */
    isTold: isFramed && protocol.hear !== undefined,
    /** Whether the game has an exit button of its own. */
    canClose: protocol.say.closed !== SILENT.closed,
    tell<Name extends EventName>(name: Name, event: EventOf<Name>) {
      for (const said of protocol.say[name](event)) {
        const message = typeof said === 'string' ? said : JSON.stringify(said);
        log?.('said', message);
        if (!isFramed) own.add(message);
        window.parent.postMessage(message, '*');
      }
    },
  };
};

export type App = ReturnType<typeof connectApp>;
