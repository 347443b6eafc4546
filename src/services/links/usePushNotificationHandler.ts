import { useEffect } from 'react';
import { push } from '#/platform/push';
import type { PushEvent } from '#/platform/push/types';
import { reportFailure } from '#/services/analytics/reportFailure';
import { store } from '#/state/store';
import { checkValidDeeplink, handleDeeplink } from './deeplinkHelpers';

type RefreshCampaigns = () => Promise<unknown>;

/** Handles the push that launched the app. The lobby shows its link, so the shop is not opened. */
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
    // Only with a session: otherwise the request would be refused, which would navigate away from an open form.
    refreshCampaigns().catch(() => {});
  }
};

/** Turns pushes into promo and bonus links. A push without a link means that the offers changed, and refetches them. */
export const usePushNotificationHandler = (refreshCampaigns: RefreshCampaigns) => {
  useEffect(() => {
    void handleStart();
    return push.subscribe((event) => handleLive(event, refreshCampaigns));
  }, [refreshCampaigns]);
};
