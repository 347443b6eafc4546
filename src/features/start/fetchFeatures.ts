import { hasFeature } from '../../services/featureFlags/hasFeature';
import { FeatureFlagKeys } from '../../shared/featureFlags';
import { perPlayer } from '../../state/perPlayer';
import { store } from '../../state/store';
import { eventsApi } from '../events/public';
import { missionsApi } from '../missions/public';

const { getMissions } = missionsApi.endpoints;
const { getEvents } = eventsApi.endpoints;

const REQUESTS = {
  [FeatureFlagKeys.FE_MISSIONS]: (playerId: string) =>
    store.dispatch(getMissions.initiate({ requestAssetsData: true, playerId }, { forceRefetch: true })),
  [FeatureFlagKeys.FE_EVENTS]: (playerId: string) =>
    store.dispatch(getEvents.initiate({ requestAssetsData: true, playerId }, { forceRefetch: true })),
};

const subscription = perPlayer(
  () => ({ stop() {} }),
  ({ stop }) => stop(),
);

/** Loads the player's missions and events: now, or as soon as the player's flags have come and say that there are any. */
export const fetchFeatures = () => {
  subscription().stop();
  const waiting = new Map(Object.entries(REQUESTS));
  const askForThoseOn = () => {
    const { playerInfo, token } = store.getState();
    if (!playerInfo.playerId || !token.token) return;
    for (const [flag, request] of waiting) {
      if (!hasFeature(flag)) continue;
      waiting.delete(flag);
      void request(playerInfo.playerId);
    }
  };
  subscription().stop = store.subscribe(askForThoseOn);
  askForThoseOn();
};
