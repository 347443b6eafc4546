import type { Promotion } from '#/state/featureRecords';
import { PromoActionKey } from './promotionAction';

const NAMES: Partial<Record<string, string>> = {
  [PromoActionKey.GO_TO_COIN_STORE]: 'Go to the store',
  [PromoActionKey.GO_TO_REWARDS]: 'See the prizes',
  [PromoActionKey.LAUNCH_GAME]: 'Play the featured game',
  [PromoActionKey.REDIRECT_TO_EXTERNAL_PAGE]: 'Read more',
  [PromoActionKey.DOWNLOAD_MOBILE_APP]: 'Get the app',
  [PromoActionKey.LINK_LOYALTY_CARD]: 'Link a loyalty card',
  [PromoActionKey.INBOX_MESSAGE]: 'Open the inbox',
  [PromoActionKey.EVENT_CARD]: 'See the event',
};

/** A banner's label for screen readers. Its text is part of the picture, so it is named after its action. */
export const promotionName = ({ action = '' }: Promotion) => NAMES[action] ?? 'News';
