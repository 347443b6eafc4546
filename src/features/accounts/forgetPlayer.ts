import { InboxMessagesProvider } from '#/services/inbox/InboxMessagesProvider';
import { LocalNotifications } from '#/services/notifications/localNotifications';
import { clearActionCommands } from '#/state/actionCommands';
import { PropertiesSlice } from '#/state/collections';
import { clearGameInfo } from '#/state/games';
import { setIsDiveInitialized } from '#/state/load';
import { cleanMissions } from '#/state/missions';
import { removeNotif, updateUnreadMessageCount } from '#/state/notifications';
import { clearOnboarding } from '#/state/onboarding';
import { setKYCStatus } from '#/state/playerInfo';
import { clearPrePurchaseStore, setAuthCallbackIntent, setUsedPromoCode } from '#/state/purchases';
import { clearToken } from '#/state/session';
import { store } from '#/state/store';

/** Signs out locally and clears the player's data, so that the next player on this device sees none of it. */
export const forgetPlayer = () => {
  const { dispatch } = store;
  dispatch(clearToken());
  dispatch(setUsedPromoCode(null));
  dispatch(clearPrePurchaseStore());
  // Persisted. It may hold a purchase, which would start when the next player links a card.
  dispatch(setAuthCallbackIntent(''));
  dispatch(clearGameInfo());
  dispatch(clearOnboarding());
  dispatch(PropertiesSlice.actions.propertiesClearAssets());
  dispatch(cleanMissions());
  void LocalNotifications.cancelMissionReminderNotification();
  dispatch(clearActionCommands());
  dispatch(setIsDiveInitialized(false));
  InboxMessagesProvider.resetInbox();
  dispatch(updateUnreadMessageCount(0));
  // These two are persisted unencrypted and can contain a name, birth date or member number.
  dispatch(setKYCStatus({ KYCInfo: {} }));
  for (const { id } of store.getState().notifications.toasts) dispatch(removeNotif(id));
};
