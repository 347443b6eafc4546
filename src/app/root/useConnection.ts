import header from '@edition/images/Full_Modal_Header.png';
import backing from '@edition/images/Modal_Backing_9Slice.png';
import { useEffect } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { preload } from '#/features/start/public';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { preloadSounds } from '#/services/audio/preloadSounds';
import { getText } from '#/services/texts/getText';
import { EVENTS } from '#/shared/constants';
import { useAppSelector } from '#/state/store';

const CONNECTION_LOST = 4;

const connectionLost = () => ({
  title: getText('CONNECTION_LOST_TITLE'),
  message: getText('INTERNET_CONNECTION'),
  hideCloseButton: true,
  hideHelpButton: true,
});

/** Shows a notice while offline, and clears it on reconnection. */
export const useConnection = () => {
  const isConnected = useAppSelector(({ device }) => device.isConnected);
  const { notification, addNotification, clearNotification } = useNotification();
  const isFree = notification === null;

  useEffect(() => {
    preloadSounds();
    MetricsFacade.sendEvent(EVENT_TYPES.VIEW);
    if (isConnected) {
      clearNotification();
      // In the browser these are fetched, which is too late for the frame of the notice below.
      for (const picture of [backing, header]) void preload(picture);
      return;
    }
    addNotification(connectionLost());
    MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, {
      description: EVENTS.APP_CURRENTLY_NOT_AVAILABLE,
      code: CONNECTION_LOST,
    });
  }, [isConnected, addNotification, clearNotification]);

  // The notice of a request that failed with the connection may replace this one; it is shown again once that is closed.
  useEffect(() => {
    if (!isConnected && isFree) addNotification(connectionLost());
  }, [isConnected, isFree, addNotification]);
};
