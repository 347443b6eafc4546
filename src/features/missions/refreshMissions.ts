import { store } from '../../state/store';
import { getMissions } from './missionsApi';

/** Refetches the missions. Call it after anything that a mission counts. */
export const refreshMissions = () => {
  const { playerInfo, token } = store.getState();
  // Callers wait a moment first, and the player may have left meanwhile.
  if (!token.token) return;
  const question = { playerId: playerInfo.playerId, requestAssetsData: false };
  void store.dispatch(getMissions.initiate(question, { subscribe: false, forceRefetch: true }));
};
