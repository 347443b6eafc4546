/*
 * Gives offer messages their buy handler, which depends on the platform. In a native app the
 * message is converted to an offer and passed to the in-app purchase flow, which is told the SKUs
 * of the listed offers up front. On the web the same message fields become query parameters of the
 * shop popup. Both ways carry the message id and the same analytics trigger.
 */
import { purchaseActionTriggers, useInAppPurchase } from '#/features/shop/public';
import { getPlatform, isNativeApp } from '#/platform/device/platformChecks';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { SoundManager } from '#/services/audio/soundManager';
import type { InboxMessage } from '#/services/inbox/inboxTypes';
import { DynamicActionKey } from '#/services/navigation/dynamicAction';
import { openPopup } from '#/services/navigation/openPopup';
import { PLATFORM } from '#/shared/constants';
import type { Offer } from '#/shared/product';
import { PurchaseTypes, QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';

const { CURRENCY } = PurchaseTypes;
const trigger = purchaseActionTriggers.PERSONALIZED_OFFER_BUY_BUTTON;

/**
 * Any platform other than iOS gets the Android SKU. A missing SKU becomes an empty string, which
 * the list below filters out.
 */
const skuOf = (offer: InboxMessage) => (getPlatform() === PLATFORM.IOS ? offer.ios_sku : offer.android_sku) ?? '';

/**
 * Compares the whole text before the first colon with the key, so an action that merely contains
 * the key further on is left out.
 */
const getMessageOfferSkuList = (messages: readonly InboxMessage[]) =>
  messages
    .filter(({ action }) => action?.split(':')[0] === DynamicActionKey.SPECIAL_OFFER)
    .map(skuOf)
    .filter(Boolean);

const toOffer = (message: InboxMessage): Offer => ({
  kind: 'offer',
  id: message.cpil_id ?? '',
  sku: skuOf(message),
  price: message.price ?? '',
  coins: message.coins,
  messageId: message.message_id,
});

/** The web platform has no app store, so the offer is handed to the shop. */
const buyInShop = ({ cpil_id, subject, coins, price, message_id }: InboxMessage) => {
  SoundManager.onClick();
  openPopup(Routes.Shop, {
    [QueryParams.PARAM_PURCHASE_SKU]: cpil_id,
    [QueryParams.PARAM_PURCHASE_TYPE]: CURRENCY,
    [QueryParams.PARAM_PURCHASE_NAME]: subject,
    [QueryParams.PARAM_OFFER_ENABLE]: true,
    [QueryParams.PARAM_OFFER_DETAIL]: {
      sku: cpil_id,
      name: subject,
      type: CURRENCY,
      amount: coins,
      price,
      messageId: message_id,
      cpil_id,
    },
  });
  MetricsFacade.setActionTrigger(trigger);
};

/** The BUY handler for offer messages. The purchase flow runs one purchase at a time and removes the bought message. */
export const useBuyOffer = (messages: readonly InboxMessage[]) => {
  // A hook has to run on each render, so the web passes an empty list instead of skipping the
  // call.
  const { purchaseItemHandler } = useInAppPurchase({ itemsSku: isNativeApp ? getMessageOfferSkuList(messages) : [] });
  const buyInStore = (message: InboxMessage) => void purchaseItemHandler(toOffer(message), trigger);
  return { buyOfferHandler: isNativeApp ? buyInStore : buyInShop };
};
