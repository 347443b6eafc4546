import { BOOLEANS } from '#/shared/constants';
import { inboxOf, isOffer, messageOf } from '../inbox';
import type { Player } from '../player';

/** The inbox's offers as buyable items. Deleted ones too: a payment may be confirmed long after it began. */
export const mailOffers = ({ player, fields: { messageId } }: { player: Player; fields: { messageId?: string } }) => {
  const listed = inboxOf(player).filter(isOffer);
  return [...listed, ...player.deletedOffers]
    .filter(({ message_id }) => !messageId || Number(message_id) === Number(messageId))
    .map((offer) => ({
      id: offer.cpil_id,
      skus: [offer.ios_sku, offer.android_sku],
      grant() {
        player.coins += Number(offer.coins);
        if (listed.includes(offer)) messageOf(player, String(offer.message_id)).redeemed = BOOLEANS.YES;
      },
    }));
};
