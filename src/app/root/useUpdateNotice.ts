import { useEffect, useRef } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { checkAppUpdates, isVersionChecked } from '#/features/start/public';
import { getText } from '#/services/texts/getText';
import { selectIsReachable } from '#/state/app';
import { useAppSelector } from '#/state/store';

/** Shows the update notice for exactly as long as an update is required, since the app ignores touches meanwhile. */
export const useUpdateNotice = () => {
  const isRequired = useAppSelector(({ update }) => update.hasForceUpdate);
  const isReachable = useAppSelector(selectIsReachable);
  const { notification, addNotification, clearNotification } = useNotification();
  const isFree = notification === null;
  const isTold = notification?.title === getText('UPDATE_REQUIRED');

  useEffect(() => {
    if (isTold && !isRequired) clearNotification();
  }, [isTold, isRequired, clearNotification]);

  useEffect(() => {
    if (isRequired && isFree && isReachable) void checkAppUpdates(addNotification);
  }, [isRequired, isFree, isReachable, addNotification]);

  // An app that started offline, or with a session restart, runs its first version check afterwards.
  const wasUnreachable = useRef(false);
  useEffect(() => {
    if (isReachable && wasUnreachable.current && !isVersionChecked()) void checkAppUpdates(addNotification);
    wasUnreachable.current = !isReachable;
  }, [isReachable, addNotification]);
};
