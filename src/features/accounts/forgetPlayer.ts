import { InboxMessagesProvider } from '../../services/inbox/InboxMessagesProvider';
import { clearActionCommands } from '../../state/actionCommands';
import { PropertiesSlice } from '../../state/collections';
import { clearGameInfo } from '../../state/games';
import { setIsDiveInitialized } from '../../state/load';
import { cleanMissions } from '../../state/missions';
import { updateUnreadMessageCount } from '../../state/notifications';
import { clearPrePurchaseStore, setUsedPromoCode } from '../../state/purchases';
import { clearToken } from '../../state/session';
import { store } from '../../state/store';

/** Signs out on this device: whoever signs in next finds nothing of the player who left. */
export const forgetPlayer = () => {
  const { dispatch } = store;
  dispatch(clearToken());
  dispatch(setUsedPromoCode(null));
  dispatch(clearPrePurchaseStore());
  dispatch(clearGameInfo());
  dispatch(PropertiesSlice.actions.propertiesClearAssets());
  dispatch(cleanMissions());
  dispatch(clearActionCommands());
  dispatch(setIsDiveInitialized(false));
  InboxMessagesProvider.resetInbox();
  dispatch(updateUnreadMessageCount(0));
};
