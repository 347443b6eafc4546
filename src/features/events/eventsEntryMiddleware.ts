/*
 * Decides whether a promotion may open the events screen. The feature flag is checked first, then
 * the server is asked for the current status while the loading layer is up. An active feature
 * together with an event id leads to the screen, and other outcomes show a notice, unless the
 * player has changed in the meantime.
 */
import type { useNotification } from '#/components/notices/useNotification';
import { hasFeature } from '#/services/featureFlags/hasFeature';
import type { Navigator } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { EVENTS_FEATURE_STATUS } from '#/shared/EventsConstants';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { setLoadingLayer } from '#/state/interface';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { getEvents } from './eventsApi';

type Entry = { navigation: Navigator; notificationContext: ReturnType<typeof useNotification>; eventId?: string };

const areEventsActive = async () => {
  const { playerId } = store.getState().playerInfo;
  store.dispatch(setLoadingLayer(true));
  // `forceRefetch` gets the present status even if a mounted screen already holds a reply.
  const request = store.dispatch(getEvents.initiate({ playerId, requestAssetsData: true }, { forceRefetch: true }));
  // Awaiting an initiated query resolves on failure too, so the lines that release the
  // subscription and lower the loading layer still run.
  const { isError, data } = await request;
  request.unsubscribe();
  store.dispatch(setLoadingLayer(false));
  return !isError && data?.eventsFeatureState?.eventsFeatureStatus === EVENTS_FEATURE_STATUS.ACTIVE;
};

/** Opens one event from a promotion or a server action, or shows the "not available" notice. */
export const eventsEntryMiddleware = async ({ navigation, notificationContext, eventId }: Entry) => {
  const isStillHere = watchPlayer();
  // The order matters: with the flag off, neither the request nor the loading layer is started.
  const isActive = hasFeature(FeatureFlagKeys.FE_EVENTS) && (await areEventsActive());
  if (!isStillHere()) return;
  const params = { [QueryParams.PARAM_MODAL]: undefined, [QueryParams.PARAM_EVENT_CARD_ID]: eventId };
  if (isActive && eventId) queryParamProxy.navigate(navigation, Routes.Events, params);
  else
    notificationContext.addNotification({
      title: getText('OOPS'),
      message: getText('FEATURE_CURRENTLY_NOT_AVAILABLE'),
    });
};
