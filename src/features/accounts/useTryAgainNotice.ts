import { useCallback } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';

/** Returns a function that shows a "try again" notice for a failed sign-in. */
export const useTryAgainNotice = () => {
  const { addNotification } = useNotification();
  return useCallback(
    (message: string) => addNotification({ title: getText(TEXT_KEY.TRY_AGAIN), message, button: getText(TEXT_KEY.OK) }),
    [addNotification],
  );
};
