import { UNSUBSCRIBED } from '../../services/http/UNSUBSCRIBED';
import { store } from '../../state/store';
import { getMissions } from './missionsApi';

/** Refetches the missions. Call it after anything that a mission counts. */
export const refreshMissions = () => {
  const { playerInfo, token } = store.getState();
  // Callers delay this call, so the player may have signed out meanwhile.
  if (!token.token) return;
  const question = { playerId: playerInfo.playerId, requestAssetsData: false };
  void store.dispatch(getMissions.initiate(question, { ...UNSUBSCRIBED, forceRefetch: true }));
};
