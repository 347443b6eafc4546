import { store } from '../../state/store';
import { missionsApi } from './missionsApi';

/** After something that a mission counts. */
export const refreshMissions = () => {
  const { playerId } = store.getState().playerInfo;
  void store.dispatch(
    missionsApi.endpoints.getMissions.initiate(
      { playerId, requestAssetsData: false },
      { subscribe: false, forceRefetch: true },
    ),
  );
};
