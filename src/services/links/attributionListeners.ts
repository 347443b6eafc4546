import { attribution } from '#/platform/attribution';
import type { Attribution, AttributionData } from '#/platform/attribution/types';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { onAppOpenAttribution, onInstallAttribution } from './attributionLinks';

type Handle = (data: AttributionData, hasPlayerLeft: () => boolean) => void;

/** Tells whether the player of this moment has left since. Without one, a link is for whoever signs in next. */
const watchForLeaving = () => {
  const isSignedIn = store.getState().token.token !== '';
  const isSamePlayer = watchPlayer();
  return () => isSignedIn && !isSamePlayer();
};

/**
 * Returns a function that starts listening, and returns one that ends it. The attribution service reports a link once,
 * and often before the app has noticed that it is back in the foreground and listens again. So we stay subscribed to it,
 * and the next listener gets what came meanwhile.
 */
const makeListen = (subscribe: Attribution['onAppOpenAttribution'], handle: Handle) => {
  const listeners = new Set<object>();
  let waiting: (() => void)[] = [];
  let isSubscribed = false;

  const receive = (data: AttributionData) => {
    const hasPlayerLeft = watchForLeaving();
    waiting.push(() => handle(data, hasPlayerLeft));
    if (listeners.size) handOver();
  };
  const handOver = () => {
    const reports = waiting;
    waiting = [];
    for (const report of reports) report();
  };

  return () => {
    const listener = {};
    listeners.add(listener);
    if (!isSubscribed) subscribe(({ data }) => receive(data ?? {}));
    isSubscribed = true;
    handOver();
    return () => void listeners.delete(listener);
  };
};

export const listenForInstall = makeListen(
  (callback) => attribution.onInstallConversionData(callback),
  onInstallAttribution,
);
export const listenForLinks = makeListen(
  (callback) => attribution.onAppOpenAttribution(callback),
  onAppOpenAttribution,
);
