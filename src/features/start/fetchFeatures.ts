import { hasFeature } from '../../services/featureFlags/hasFeature';
import { FeatureFlagKeys } from '../../shared/featureFlags';
import { perPlayer } from '../../state/perPlayer';
import { store } from '../../state/store';
import { getEvents } from '../events/public';
import { getMissions } from '../missions/public';

const subscription = perPlayer(
  () => ({ stop() {} }),
  ({ stop }) => stop(),
);

/** The events live in the query cache alone. This keeps them there for the bottom bar until the player leaves. */
const eventsHold = perPlayer(
  () => ({ release() {} }),
  ({ release }) => release(),
);

const REQUESTS = {
  [FeatureFlagKeys.FE_MISSIONS]: (playerId: string) =>
    void store.dispatch(
      getMissions.initiate({ requestAssetsData: true, playerId }, { forceRefetch: true, subscribe: false }),
    ),
  [FeatureFlagKeys.FE_EVENTS]: (playerId: string) => {
    const request = store.dispatch(getEvents.initiate({ requestAssetsData: true, playerId }, { forceRefetch: true }));
    eventsHold().release();
    eventsHold().release = request.unsubscribe;
  },
};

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
      request(playerInfo.playerId);
    }
  };
  subscription().stop = store.subscribe(askForThoseOn);
  askForThoseOn();
};
