/*
 * Connects app-wide side effects to the navigation container. Jackpot data is requested on two
 * occasions, a change of the feature flags and the arrival on certain screens, and both go through
 * one function that checks flag and token first. Route changes pass through here on their way to
 * the metrics.
 */
import { useCallback, useEffect } from 'react';
import { AppInterface } from '#/features/start/public';
import { collectPerformance } from '#/platform/performance';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { hasFeature, useHasFeature } from '#/services/featureFlags/hasFeature';
import { usePushNotificationHandler } from '#/services/links/usePushNotificationHandler';
import { PushNotification } from '#/services/notifications/localNotifications';
import { GET_PROGRESSIVE_JACKPOTS_SCREENS } from '#/shared/constants';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { ProgressiveJackpotsSlice } from '#/state/collections';
import { store, useAppSelector } from '#/state/store';
import { AppContainer } from './navigation/AppContainer';
import { useLogger } from './useLogger';

const { FE_PROGRESSIVE_JACKPOTS, FE_FIREBASE_PERFORMANCE } = FeatureFlagKeys;

const requestJackpots = () => {
  // Reads flag and token at the moment of the call instead of from a render, so callers need not
  // list them as dependencies.
  if (hasFeature(FE_PROGRESSIVE_JACKPOTS) && store.getState().token.token)
    store.dispatch(ProgressiveJackpotsSlice.actions.progressiveJackpotsRequestData());
};

/** The root component: starts the app-wide services and renders the screens. */
export const App = () => {
  useLogger();
  usePushNotificationHandler(AppInterface.updateAppEvents);
  useEffect(() => void PushNotification.configure(), []);

  const flags = useAppSelector(({ featureFlags }) => featureFlags.enabledFeatures);
  // Runs after mounting and again when the stored flags change, so a flag that is switched on
  // later still leads to a request.
  useEffect(requestJackpots, [flags]);
  const isMeasured = useHasFeature(FE_FIREBASE_PERFORMANCE);
  useEffect(() => {
    if (isMeasured) collectPerformance();
  }, [isMeasured]);

  const onRouteChange = useCallback((previousRoute: string | undefined, currentRoute = '') => {
    // A repeated route sends no view event, yet still requests the jackpots below.
    if (previousRoute !== currentRoute) MetricsFacade.sendEvent(EVENT_TYPES.VIEW, { previousRoute, currentRoute });
    if (GET_PROGRESSIVE_JACKPOTS_SCREENS.includes(currentRoute)) requestJackpots();
  }, []);
  return <AppContainer onRouteChange={onRouteChange} />;
};
