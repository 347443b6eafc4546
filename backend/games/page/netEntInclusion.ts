/*
 * Puts a launcher on the global `netent` object, which embeds a game in an iframe and hands the
 * caller an extension for talking to it. Prefixed messages from the frame update a store of
 * properties and then call the event's listener. `get` reads that store without asking the game,
 * while `set` posts to the frame.
 */
import { jsonIn } from './protocols/protocol';
import { NETENT_PREFIX } from './protocols/netent';

type Config = { targetElement: string; gameServerURL: string };
type Listener = (params: unknown) => void;

/** The API that the app gets for a started game. */
const extensionOf = (frame: HTMLIFrameElement) => {
  const listeners = new Map<string, Listener>();
  let properties: Record<string, unknown> = {};
  window.addEventListener('message', ({ data, source }: MessageEvent<unknown>) => {
    if (source !== frame.contentWindow || typeof data !== 'string' || !data.startsWith(NETENT_PREFIX)) return;
    const { eventName, params, properties: changed } = jsonIn(data.slice(NETENT_PREFIX.length));
    // Merged before the listener runs, so that a listener for `gameRoundEnded` can already `get`
    // the new `balanceInCents`. A message without properties changes nothing.
    properties = { ...properties, ...(changed as object) };
    listeners.get(String(eventName))?.(params);
  });
  return {
    // One listener per event: a second one for the same name replaces the first.
    addEventListener: (name: string, listener: Listener) => void listeners.set(name, listener),
    set: (name: string, value: unknown) =>
      frame.contentWindow?.postMessage(JSON.stringify({ [name]: value }), { targetOrigin: '*' }),
    get(name: string, onValue: (value: unknown) => void, onError: () => void) {
      // Tests for presence, not truth, so a win of 0 is still a value.
      if (Object.hasOwn(properties, name)) onValue(properties[name]);
      else onError();
    },
  };
};

/** The launcher of the provider whose games are embedded in the app's page by its own script. */
const launch = (
  { targetElement, gameServerURL }: Config,
  onStart: (extension: ReturnType<typeof extensionOf>) => void,
  onError: (error: Error) => void,
) => {
  const place = document.getElementById(targetElement);
  if (!place || !gameServerURL) {
    onError(new Error('There is no place for the game, or no game.'));
    return;
  }
  const frame = document.createElement('iframe');
  frame.id = 'game';
  frame.allow = 'autoplay; fullscreen';
  frame.style.cssText = 'position: absolute; inset: 0; width: 100%; height: 100%; border: 0';
  frame.src = gameServerURL;
  place.replaceChildren(frame);
  onStart(extensionOf(frame));
};

Object.assign(globalThis, { netent: { launch } });
