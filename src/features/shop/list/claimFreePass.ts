import type { NotificationRecord } from '../../../components/notices/useNotification';
import { openPopup } from '../../../services/navigation/openPopup';
import { getText } from '../../../services/texts/getText';
import { TEXT_KEY } from '../../../services/texts/textKeys';
import { Routes } from '../../../shared/routes';
import { oneAtATime } from '../../../state/oneAtATime';
import { setPurchaseType } from '../../../state/purchases';
import { store } from '../../../state/store';
import { refreshActiveConsumables } from '../../offers/public';
import { VIP_ROOM_ACCESS } from '../purchase/packageGenerator';
import { claimFreeConsumable } from '../purchaseService';

/** Resolves with whether the pass was given. */
export const claimFreePass = oneAtATime(
  async (itemId: string | number, addNotification: (notice: NotificationRecord) => void) => {
    const isGiven = await claimFreeConsumable(itemId, VIP_ROOM_ACCESS);
    if (isGiven) {
      store.dispatch(setPurchaseType(VIP_ROOM_ACCESS));
      openPopup(Routes.PurchaseSucceeded);
    } else {
      addNotification({
        title: getText(TEXT_KEY.GENERIC_MESSAGE_ERROR),
        message: getText(TEXT_KEY.CONSUMABLE_CLAIM_FAILED_ALERT),
        button: getText(TEXT_KEY.OK),
      });
    }
    void refreshActiveConsumables();
    return isGiven;
  },
);
