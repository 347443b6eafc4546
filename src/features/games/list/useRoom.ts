import { useEffect } from 'react';
import { EVENT_TYPES } from '../../../services/analytics/eventTypes';
import { MetricsFacade } from '../../../services/analytics/metricsFacade';
import { AppBackgroundKeys, setAppBackground } from '../../../state/app';
import { useAppDispatch } from '../../../state/store';

type Background = (typeof AppBackgroundKeys)[keyof typeof AppBackgroundKeys];

/** Reports that the player has entered a room, and gives the room its own background until they leave. */
export const useRoom = (name: string, background: Background) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(setAppBackground(background));
    return () => void dispatch(setAppBackground(AppBackgroundKeys.NORMAL));
  }, [dispatch, background]);
  useEffect(() => MetricsFacade.sendEvent(EVENT_TYPES.GAME_ROOM_LOADED, { name }), [name]);
};
