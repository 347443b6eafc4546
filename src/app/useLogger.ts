import { useEffect, useRef } from 'react';
import { useAppState } from '#/features/start/public';
import { APP_STATE } from '#/platform/appState';
import { Logger, TARGET_TYPES } from '#/services/analytics/logger';
import { LocalNotifications } from '#/services/notifications/localNotifications';

const { FACEBOOK_APP_EVENTS, XTREMEPUSH, DIVE, APPSFLYER, FIREBASE } = TARGET_TYPES;

/** The attribution service may start only once the player has been asked about tracking. */
export const BEFORE_CONSENT = [FACEBOOK_APP_EVENTS, XTREMEPUSH, DIVE, FIREBASE].map((name) => ({ name }));
const ALL = [FACEBOOK_APP_EVENTS, XTREMEPUSH, DIVE, APPSFLYER, FIREBASE].map((name) => ({ name }));

/**
 * Reinitialises analytics each time the app becomes active. Attribution links are not listened for in the background.
 */
export const useLogger = () => {
  const { prev, current } = useAppState();
  const attribution = useRef<(() => void)[]>([]);

  useEffect(() => {
    const endAttribution = () => {
      for (const end of attribution.current.splice(0)) end();
    };
    if (current === APP_STATE.BACKGROUND) {
      endAttribution();
    } else if (prev === '' || current === APP_STATE.ACTIVE) {
      if (prev !== '') void LocalNotifications.scheduleMissYouNotification();
      endAttribution();
      attribution.current = Logger.initialize({ targets: ALL });
    }
  }, [prev, current]);
};
