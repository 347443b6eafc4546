import { useCallback, useEffect, useRef, useState } from 'react';
import { useNotification } from '#/components/notices/useNotification';
import { getText } from '#/services/texts/getText';
import { selectIsReachable } from '#/state/app';
import { LONG_AGO } from '#/state/load';
import { store } from '#/state/store';
import { initApp, startDataLoadedAt } from './initApp';

/**
 * Not for a refresh: the lobby goes on with the data that it has. A lost connection and an expired session have their
 * own notices, and reload the lobby afterwards.
 */
const canTryAgain = () => {
  const state = store.getState();
  return startDataLoadedAt() <= LONG_AGO && selectIsReachable(state) && state.token.token !== '';
};

/**
 * Returns a function that loads or refreshes the start data. After a failed load a notice offers a retry, until the
 * load succeeds or the caller unmounts. A failed refresh is ignored.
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
