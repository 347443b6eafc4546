/*
 * Ties a mounted room to the app's background and to analytics in two separate effects, so that a
 * changed background does not report the room a second time.
 */
import { useEffect } from 'react';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { AppBackgroundKeys, setAppBackground } from '#/state/app';
import { useAppDispatch } from '#/state/store';

type Background = (typeof AppBackgroundKeys)[keyof typeof AppBackgroundKeys];

/** Reports the room to analytics, and sets its background while it is mounted. */
export const useRoom = (name: string, background: Background) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(setAppBackground(background));
    // On a changed `background` React runs this before the effect above, so NORMAL is set briefly
    // in between.
    return () => void dispatch(setAppBackground(AppBackgroundKeys.NORMAL));
  }, [dispatch, background]);
  useEffect(() => MetricsFacade.sendEvent(EVENT_TYPES.GAME_ROOM_LOADED, { name }), [name]);
};
