import { getEvents } from '#/features/events/public';
import { getMissions } from '#/features/missions/public';
import { hasFeature } from '#/services/featureFlags/hasFeature';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';

const subscription = perPlayer(
  () => ({ stop() {} }),
  ({ stop }) => stop(),
);

/** The events exist only in the query cache. This subscription keeps them for the bottom bar until the sign-out. */
const eventsHold = perPlayer(
  () => ({ release() {} }),
  ({ release }) => release(),
);

const REQUESTS = {
  [FeatureFlagKeys.FE_MISSIONS]: (playerId: string) =>
    void store.dispatch(
      getMissions.initiate({ requestAssetsData: true, playerId }, { forceRefetch: true, ...UNSUBSCRIBED }),
    ),
  [FeatureFlagKeys.FE_EVENTS]: (playerId: string) => {
    const request = store.dispatch(getEvents.initiate({ requestAssetsData: true, playerId }, { forceRefetch: true }));
    eventsHold().release();
    eventsHold().release = request.unsubscribe;
  },
};

/** Fetches the player's missions and events, each as soon as its feature flag is known to be on. */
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
