import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { store } from '#/state/store';
import { getMissions } from './missionsApi';

/** Refetches the missions and returns them, if the server answers. */
export const fetchMissions = async () => {
  const { playerInfo, token } = store.getState();
  // Callers may delay this call, so the player may have signed out meanwhile.
  if (!token.token) return undefined;
  const question = { playerId: playerInfo.playerId, requestAssetsData: false };
  const { data, isSuccess } = await store.dispatch(
    getMissions.initiate(question, { ...UNSUBSCRIBED, forceRefetch: true }),
  );
  // After a failure `data` still holds the last list.
  return isSuccess ? data.missions : undefined;
};

/** Refetches the missions. Call it after anything that a mission counts. */
export const refreshMissions = () => void fetchMissions();
