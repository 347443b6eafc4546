import { useEffect, useState } from 'react';
import { getEvents, sendEventsEvent } from '#/features/events/public';
import { useHasFeature } from '#/services/featureFlags/hasFeature';
import { EVENTS_EVENT_TYPES, EVENTS_FEATURE_STATUS } from '#/shared/EventsConstants';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { useAppSelector } from '#/state/store';

/** The events feature's state, or undefined while the bar shows no events button. */
export const useEventsButton = () => {
  const isOn = useHasFeature(FeatureFlagKeys.FE_EVENTS);
  const playerId = useAppSelector(({ playerInfo }) => playerInfo.playerId);
  const feature = getEvents.useQueryState({ playerId, requestAssetsData: true }).currentData?.eventsFeatureState;
  const { INACTIVE } = EVENTS_FEATURE_STATUS;
  const isShown = isOn && (feature?.eventsFeatureStatus ?? INACTIVE) !== INACTIVE;

  // Reported once per mount of the bar, when the button first shows.
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  useEffect(() => {
    if (wasShown) sendEventsEvent(EVENTS_EVENT_TYPES.DISPLAY_EVENTS_ICON);
  }, [wasShown]);

  return isShown ? feature : undefined;
};
