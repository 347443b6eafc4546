import { useEffect } from 'react';
import { useNotification } from '../../components/notices/useNotification';
import { checkAppUpdates, restoreAccount } from '../../features/start/public';

/** At the start: first whether this version may play, then whether the device knows the player. */
export const useFirstCheck = () => {
  const { addNotification } = useNotification();
  useEffect(() => {
    const check = async () => {
      await checkAppUpdates(addNotification);
      await restoreAccount();
    };
    void check();
  }, [addNotification]);
};
