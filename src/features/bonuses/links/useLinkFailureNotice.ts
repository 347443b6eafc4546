import { useEffect } from 'react';
import { errorNotice } from '#/components/notices/errorNotice';
import { useNotification } from '#/components/notices/useNotification';
import { getText } from '#/services/texts/getText';
import { store } from '#/state/store';
import { linkEvents } from './claimPendingMessages';

/** Shows a notice when a bonus link's request fails. The link stays queued; the notice's button calls `retry`. */
export const useLinkFailureNotice = (retry: () => void) => {
  const { addNotification } = useNotification();
  useEffect(() => {
    const show = () => {
      // While offline it would replace the connection-lost notice.
      if (store.getState().device.isConnected)
        addNotification({ ...errorNotice(), button: getText('RETRY_BUTTON'), buttonAction: retry });
    };
    linkEvents.on('FAILED', show);
    return () => linkEvents.off('FAILED', show);
  }, [addNotification, retry]);
};
