/*
 * Supplies the events screen with the feature's state and keeps it up to date. Each new state sets
 * the next polling interval from the earliest relevant end time, and a new list of events is
 * reported to the server as displayed. Entering the screen sends an analytics event once the flag
 * is on.
 */
import { useEffect, useState } from 'react';
import { useGetEventsQuery } from '#/features/events/eventsApi';
import { sendEventsEvent } from '#/features/events/sendEventsEvent';
import { sendEventsNotice } from '#/features/events/sendEventsNotice';
import { useHasFeature } from '#/services/featureFlags/hasFeature';
import { useNavState } from '#/services/navigation/useNavState';
import { getTimestamp, validateTimestamp } from '#/shared/countdown';
import type { EventItem, EventsFeatureState } from '#/shared/eventRecords';
import { EVENTS_ACTIONS, EVENTS_EVENT_TYPES, EVENTS_GAMEPLAY_STATUS } from '#/shared/EventsConstants';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { useAppSelector } from '#/state/store';

const NO_EVENTS: EventsFeatureState = { events: [], assetsPackageId: null, texts: null };

/** Ended events stay in the list for days: their end times must not drive the polling. */
const hasEndAhead = ({ eventGameplayStatus, endTimestamp }: EventItem) =>
  eventGameplayStatus === EVENTS_GAMEPLAY_STATUS.RUNNING || validateTimestamp(endTimestamp);

/**
 * For running events ending at 500 and 900, 500 goes to `getTimestamp`. Without a suitable event
 * `Math.min` gives Infinity, so `getTimestamp` has to accept that.
 */
const pollingIntervalOf = (events: EventItem[] = []) =>
  getTimestamp(Math.min(...events.filter(hasEndAhead).map(({ endTimestamp }) => endTimestamp)));

/** Fetches and polls the screen's events, and reports them as displayed. With the flag off there is no request. */
export const useEvents = () => {
  const isOn = useHasFeature(FeatureFlagKeys.FE_EVENTS);
  const playerId = useAppSelector(({ playerInfo }) => playerInfo.playerId);
  const [polling, setPolling] = useState<{ of?: EventsFeatureState; interval: number }>({ interval: 0 });
  // `currentData`, unlike `data`, is undefined while a new argument loads, so one player's events
  // are not shown to the next.
  const { currentData } = useGetEventsQuery(
    { playerId, requestAssetsData: true },
    { skip: !isOn, pollingInterval: polling.interval },
  );
  const feature = isOn ? currentData?.eventsFeatureState : undefined;
  // Setting state during rendering makes React render again at once. Remembering the feature in
  // `of` ends the loop, since the comparison is then equal.
  if (feature !== polling.of) setPolling({ of: feature, interval: pollingIntervalOf(feature?.events) });

  useNavState(isOn);
  useEffect(() => {
    if (isOn) sendEventsEvent(EVENTS_EVENT_TYPES.ENTER_EVENTS_SCREEN);
  }, [isOn]);

  const events = feature?.events;
  // RTK Query keeps the reference of unchanged data, so a poll with the same events is not
  // reported again. An empty list is still reported, with no ids.
  useEffect(() => {
    const eventIds = events?.map(({ eventId }) => eventId).join(',');
    if (events) sendEventsNotice({ action: EVENTS_ACTIONS.NOTIFY_EVENT_DISPLAYED, eventIds });
  }, [events]);

  return { eventsFeatureState: feature ?? NO_EVENTS };
};
