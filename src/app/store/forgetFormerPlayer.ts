import { restartSessionApi } from '#/services/session/restartSessionApi';
import { textsApi } from '#/services/texts/textsApi';
import { urlsApi } from '#/services/urls/urlsApi';
import { sessionToken } from '#/state/currentSession';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { queryApis } from './queryApis';

const FOR_EVERYBODY = new Set<unknown>([textsApi, urlsApi, restartSessionApi]);

/**
 * Clears the cached replies to the last player when one signs in, and gives up the requests that are still open. The
 * same player needs that too: a new request would join an open one, and wait for as long as that hangs.
 */
export const forgetFormerPlayer = () => {
  let isSameVisit: (() => boolean) | undefined;
  return store.subscribe(() => {
    if (!sessionToken() || isSameVisit?.()) return;
    const isFirst = !isSameVisit;
    isSameVisit = watchPlayer();
    if (isFirst) return;
    for (const api of queryApis) if (!FOR_EVERYBODY.has(api)) store.dispatch(api.util.resetApiState());
  });
};
