import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { restartSessionApi } from '#/services/session/restartSessionApi';
import { textsApi } from '#/services/texts/textsApi';
import { urlsApi } from '#/services/urls/urlsApi';
import { store } from '#/state/store';
import { queryApis } from './queryApis';

const FOR_EVERYBODY = new Set<unknown>([textsApi, urlsApi, assetsPackageApi, restartSessionApi]);

/** Clears cached player data when a different player signs in. */
export const forgetFormerPlayer = () => {
  let known: string | null = null;
  return store.subscribe(() => {
    const { playerId } = store.getState().playerInfo;
    if (!playerId || playerId === known) return;
    const isAnother = known !== null;
    known = playerId;
    if (!isAnother) return;
    for (const api of queryApis) if (!FOR_EVERYBODY.has(api)) store.dispatch(api.util.resetApiState());
  });
};
