import { useEffect } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { restartAgain } from '#/services/session/dispatchRestartSession';
import { getText } from '#/services/texts/getText';
import { useAppSelector } from '#/state/store';

/** Offers a retry when a session restart got no answer, and retries by itself when the connection is back. */
export const useSessionRestart = () => {
  const isUnanswered = useAppSelector(({ app }) => app.isRestartUnanswered);
  const isConnected = useAppSelector(({ device }) => device.isConnected);
  const { notification, addNotification, clearNotification } = useNotification();
  const isFree = notification === null;

  useEffect(() => {
    if (isConnected) void restartAgain();
  }, [isConnected]);

  useEffect(() => {
    // A lost connection has its own notice.
    if (isUnanswered && isConnected && isFree)
      addNotification({
        title: getText('OOPS'),
        message: getText('SOMETHING_WENT_WRONG'),
        button: getText('TRY_AGAIN'),
        buttonAction() {
          clearNotification();
          void restartAgain();
        },
        hideCloseButton: true,
      });
  }, [isUnanswered, isConnected, isFree, addNotification, clearNotification]);
};
