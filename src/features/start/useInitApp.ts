import { useCallback, useEffect, useRef, useState } from 'react';
import { useNotification } from '../../components/notices/useNotification';
import { getText } from '../../services/texts/getText';
import { TEXT_KEY } from '../../services/texts/textKeys';
import { store } from '../../state/store';
import { initApp } from './initApp';

/** A lost connection and an ended session have notices of their own, and start the lobby anew afterwards. */
const canTryAgain = () => {
  const { device, app, token } = store.getState();
  return device.isConnected && !app.restartSession && token.token !== '';
};

/**
 * Gives what loads the lobby, and ends when it has. After a failure a notice offers to try again, until it works or the
 * caller has gone.
 */
export const useInitApp = (withPromotions = false) => {
  const { notification, addNotification, clearNotification } = useNotification();
  const [hasFailed, setHasFailed] = useState(false);

  const load = useCallback(async () => {
    setHasFailed(false);
    await initApp(withPromotions).catch(() => setHasFailed(canTryAgain()));
  }, [withPromotions]);
  const tryAgain = useCallback(() => {
    clearNotification();
    void load();
  }, [clearNotification, load]);

  const isFree = notification === null;
  useEffect(() => {
    // Another notice may take this one's place: it comes back when that has been closed.
    if (hasFailed && isFree)
      addNotification({
        title: getText(TEXT_KEY.OOPS),
        message: getText(TEXT_KEY.SOMETHING_WENT_WRONG),
        button: getText(TEXT_KEY.TRY_AGAIN),
        buttonAction: tryAgain,
        hideCloseButton: true,
      });
  }, [hasFailed, isFree, addNotification, tryAgain]);

  const isTelling = useRef(false);
  useEffect(() => {
    isTelling.current = notification?.buttonAction === tryAgain;
  }, [notification, tryAgain]);
  useEffect(
    () => () => {
      if (isTelling.current) clearNotification();
    },
    [clearNotification],
  );

  return load;
};
