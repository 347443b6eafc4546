import { useCallback } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { getText } from '#/services/texts/getText';

/** Returns a function that shows a "try again" notice for a failed sign-in. */
export const useTryAgainNotice = () => {
  const { addNotification } = useNotification();
  return useCallback(
    (message: string) => addNotification({ title: getText('TRY_AGAIN'), message, button: getText('OK') }),
    [addNotification],
  );
};
