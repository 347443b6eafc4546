import { useCallback, useEffect, useRef, useState } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { getText } from '#/services/texts/getText';
import { selectIsReachable } from '#/state/app';
import { store } from '#/state/store';
import { initApp } from './initApp';

/** A lost connection and an expired session have their own notices, and reload the lobby afterwards. */
const canTryAgain = () => {
  const state = store.getState();
  return selectIsReachable(state) && state.token.token !== '';
};

/**
 * Returns a function that loads the start data. After a failure a notice offers a retry, until the load succeeds or the
 * caller unmounts.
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
    // Another notice may replace this one; it is shown again once that is closed.
    if (hasFailed && isFree)
      addNotification({
        title: getText('OOPS'),
        message: getText('SOMETHING_WENT_WRONG'),
        button: getText('TRY_AGAIN'),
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
