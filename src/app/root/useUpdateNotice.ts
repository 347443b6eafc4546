import { useEffect, useRef } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { checkAppUpdates, isVersionChecked } from '#/features/start/public';
import { getText } from '#/services/texts/getText';
import { useAppSelector } from '#/state/store';

/** Shows the update notice for exactly as long as an update is required, since the app ignores touches meanwhile. */
export const useUpdateNotice = () => {
  const isRequired = useAppSelector(({ update }) => update.hasForceUpdate);
  const isConnected = useAppSelector(({ device }) => device.isConnected);
  const { notification, addNotification, clearNotification } = useNotification();
  const isFree = notification === null;
  const isTold = notification?.title === getText('UPDATE_REQUIRED');

  useEffect(() => {
    if (isTold && !isRequired) clearNotification();
  }, [isTold, isRequired, clearNotification]);

  useEffect(() => {
    if (isRequired && isFree && isConnected) void checkAppUpdates(addNotification);
  }, [isRequired, isFree, isConnected, addNotification]);

  // An app that started offline runs its first version check once it is online.
  const wasOffline = useRef(false);
  useEffect(() => {
    if (isConnected && wasOffline.current && !isVersionChecked()) void checkAppUpdates(addNotification);
    wasOffline.current = !isConnected;
  }, [isConnected, addNotification]);
};
