import { useEffect } from 'react';
import { push } from '../../platform/push';
import type { PushEvent } from '../../platform/push/types';
import { store } from '../../state/store';
import { reportFailure } from '../analytics/reportFailure';
import { checkValidDeeplink, handleDeeplink } from './deeplinkHelpers';

type RefreshCampaigns = () => Promise<unknown>;

/** The lobby shows the link of the push that started the app, so the shop stays closed. */
const handleStart = async () => {
  try {
    const event = await push.getInitialEvent();
    handleDeeplink(event?.deeplink || event?.body);
  } catch (error) {
    reportFailure(undefined, error);
  }
};

const handleLive = (event: unknown, refreshCampaigns: RefreshCampaigns) => {
  const link = (event as PushEvent | null)?.deeplink || event;
  if (checkValidDeeplink(link)) {
    handleDeeplink(link, true);
  } else if (store.getState().token.token) {
    // Without a session the refusal would throw the player out of the form that is being filled in.
    refreshCampaigns().catch(() => {});
  }
};

/** Turns pushes into promo and bonus links; one without a link says that the player's offers have changed. */
export const usePushNotificationHandler = (refreshCampaigns: RefreshCampaigns) => {
  useEffect(() => {
    void handleStart();
    return push.subscribe((event) => handleLive(event, refreshCampaigns));
  }, [refreshCampaigns]);
};
