import { LocalNotifications } from '#/services/notifications/localNotifications';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { isEqual } from '#/shared/objects';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';

const currentFlag = () => store.getState().featureFlags.enabledFeatures[FeatureFlagKeys.FE_MISSYOU_NOTIFICATION];

const subscribeOnce = perPlayer(
  () => {
    let last = currentFlag();
    return store.subscribe(() => {
      if (isEqual(last, currentFlag())) return;
      last = currentFlag();
      void LocalNotifications.scheduleMissYouNotification();
    });
  },
  (unsubscribe) => unsubscribe(),
);

/** Schedules the miss-you reminder now and whenever its flag changes: the player's flags may come after the start data. */
export const followMissYouFlag = () => {
  void LocalNotifications.scheduleMissYouNotification();
  subscribeOnce();
};
