/*
 * Claims a free VIP pass, waits for the outcome and tells the player. Failure is reported through
 * the caller's addNotification, success through a popup or tellOfPass.
 */
import type { NotificationRecord } from '#/components/notices/useNotification';
import { refreshActiveConsumables, watchVipPass } from '#/features/offers/public';
import { claimFreeConsumable } from '#/features/shop/purchaseService';
import { tellOfPass } from '#/features/shop/result/successAction';
import { awaitPayment } from '#/services/http/awaitPayment';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { openPopup } from '#/services/navigation/openPopup';
import { getText } from '#/services/texts/getText';
import { PURCHASE_TYPE } from '#/shared/constants';
import { Routes } from '#/shared/routes';
import { oneAtATime } from '#/state/oneAtATime';
import { setPurchaseType } from '#/state/purchases';
import { store } from '#/state/store';

const { VIP_ROOM_ACCESS } = PURCHASE_TYPE;

/** Shows whether the pass was given. */
export const claimFreePass = oneAtATime(
  async (itemId: string | number, addNotification: (notice: NotificationRecord) => void) => {
    // Arguments are evaluated first, so watchVipPass() is called before the claim is sent.
    const paid = await awaitPayment(claimFreeConsumable(itemId, VIP_ROOM_ACCESS, { find: watchVipPass() }), () =>
      addNotification({
        title: getText('GENERIC_MESSAGE_ERROR'),
        message: getText('CONSUMABLE_CLAIM_FAILED_ALERT'),
        button: getText('OK'),
      }),
    );
    if (paid) {
      // Stored before the success popup opens, so the type is already set when that screen first
      // renders.
      store.dispatch(setPurchaseType(VIP_ROOM_ACCESS));
      // The player may have closed the shop during the wait, hence the check at this point.
      if (isPopupOpen(Routes.Shop)) openPopup(Routes.PurchaseSucceeded);
      else tellOfPass();
    }
    // Runs whether or not the pass was given, and is not awaited, so the claim does not stay
    // running for it.
    void refreshActiveConsumables();
  },
);
