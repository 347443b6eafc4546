import { useEffect } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { checkAppUpdates, restoreAccount } from '#/features/start/public';

/** At start-up: checks for a required update, then restores the account saved on the device. */
export const useFirstCheck = () => {
  const { addNotification } = useNotification();
  useEffect(() => void restoreAccount(checkAppUpdates(addNotification)), [addNotification]);
};
