import { tabs } from '#/platform/tabs';
import { setRestart, setToken } from '#/state/session';
import { store } from '#/state/store';
import { readStoredSession } from './readStoredSession';

const follow = async () => {
  // Ignored: what cannot be read tells nothing.
  const stored = await readStoredSession().catch(() => undefined);
  const { token: ours } = store.getState();
  if (!stored || !ours.token) return;
  const { token, lastLoginInfo } = stored.token;
  const [here, there] = [ours.lastLoginInfo.playerId, lastLoginInfo?.playerId];
  const isAnother = Boolean(here && there && here !== there);
  if (!token || isAnother) tabs.startAnew();
  else if (token !== ours.token && stored.restart.token) {
    store.dispatch(setToken(token));
    store.dispatch(setRestart(stored.restart.token));
  }
};

/**
 * Browser tabs share one stored session. When a player signs out or another signs in, the other tabs start anew: they
 * would go on with the former player, and store that session over the new one. Renewed tokens are taken over: a guest who
 * signed out here with the old ones would lose the account.
 */
export const followOtherTabs = () => tabs.onStored(() => void follow());
