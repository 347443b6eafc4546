/*
 * Builds the page for a game that is launched by script, and the scripts that drive it. `start`
 * must be injected before `post`: the page's `game` is assigned only when the launch succeeds, and
 * `onSet` and `onGet` work on it. Events, property values and errors travel back as messages
 * through `tell`.
 */
import { escaped, fullPage } from './holderPage';

/** The URLs and ids from the server that this provider's games need to start. */
export type NetEntConfig = {
  gameId: string | null;
  languagePrefix: string;
  staticServerURL?: string;
  gameServerURL?: string;
  sessionId: string | null;
};

const NETENT_EVENTS = ['gameReady', 'gameRoundStarted', 'gameRoundEnded', 'gameError'];

/** The HTML page in which this provider's own script starts a game. */
export const netEntPage = (inclusionScript: string) =>
  `${fullPage('<div id="gamecontainer"></div>')}
  <script src="${escaped(inclusionScript)}"></script>
  <script>
    let game;
    const tell = (message) => window.ReactNativeWebView.postMessage(message);
    const onStart = (config, eventList) =>
      netent.launch(
        config,
        (extension) => {
          game = extension;
          for (const eventName of eventList)
            game.addEventListener(eventName, (params) => tell(JSON.stringify({ eventName, params })));
        },
        (error) => tell(error.message),
      );
    const onSet = ([name, value]) => game.set(name, value);
    const onGet = (item) =>
      game.get(
        item,
        (value) => tell(JSON.stringify({ eventName: 'gameProp', item, value: String(value) })),
        () => tell(JSON.stringify({ eventName: 'gamePropError', params: { name: item } })),
      );
  </script>`;

/** Scripts to inject into that page. */
export const netEntScripts = {
  start: (config: NetEntConfig, { width, height }: { width: number; height: number }) => {
    // The fixed fields come after the config, so they win over fields of the same name. A screen
    // of 1000 by 600 gives a width of 650 and a height of 600.
    const launch = {
      ...config,
      defaultSound: 'true',
      targetElement: 'gamecontainer',
      applicationType: 'browser',
      disableDeviceDetection: 'true',
      lobbyURL: '#',
      width: 0.65 * width,
      height,
    };
    return `onStart(${JSON.stringify(launch)}, ${JSON.stringify(NETENT_EVENTS)});`;
  },
  /** Takes {"eventType":"SET","event":"audio","value":true}, or a query: {"eventType":"GET","event":"betInCents"} */
  post: (message: string) => {
    // Throws if the message is not JSON.
    const { eventType, event, value } = JSON.parse(message) as { eventType: string; event: string; value?: unknown };
    // The first example above becomes `onSet(["audio",true]);`, the second `onGet("betInCents");`.
    // Any type other than SET is treated as a query, and a SET without a value sends null.
    return eventType === 'SET' ? `onSet(${JSON.stringify([event, value])});` : `onGet(${JSON.stringify(event)});`;
  },
};
