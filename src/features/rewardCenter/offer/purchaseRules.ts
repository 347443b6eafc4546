/*
 * Decides what a press of the price button leads to, and changes nothing itself. The rule for the
 * edition looks at the offer and the player and returns a step, which the offer's hook carries
 * out. The hook also asks again at each render, to see whether the identity check is still due.
 */
import type { OfferDetails } from '#/features/rewardCenter/api/types';
import { BOOLEANS, PURCHASE_TYPE } from '#/shared/constants';
import { generateRender } from '#/shared/editions';
import { isVerified, needsIdentityCheck } from '#/shared/identityRule';
import type { PlayerInfo } from '#/state/playerInfo';

/** What a press of the price button leads to. */
type Decision = { step: 'linkCard' } | { step: 'checkIdentity' } | { step: 'redeem'; purchaseType: string };
type Rule = (
  offer: Pick<OfferDetails, 'rewardtype' | 'properties'>,
  player: Pick<PlayerInfo, 'isAccountLinked' | 'casinoIdStatus'>,
) => Decision;

/**
 * Only a VIP pass keeps its type: 'vip_room_access' stays as it is, while 'voucher' becomes ''.
 */
const redeem = (rewardtype: string): Decision => ({
  step: 'redeem',
  purchaseType: rewardtype === PURCHASE_TYPE.VIP_ROOM_ACCESS ? rewardtype : '',
});

/** An offer that is redeemed at a property needs a linked card. */
const handleDefaultPurchase: Rule = ({ rewardtype, properties }, { isAccountLinked }) =>
  properties && isAccountLinked === BOOLEANS.NO ? { step: 'linkCard' } : redeem(rewardtype);

const handlePlixPurchase: Rule = ({ rewardtype }, { casinoIdStatus }) => {
  if (needsIdentityCheck(rewardtype, casinoIdStatus)) return { step: 'checkIdentity' };
  // No check is due here. A verified player gets the narrowed type, but an unverified one keeps
  // the raw type, so 'coins' stays 'coins'.
  return isVerified(casinoIdStatus) ? redeem(rewardtype) : { step: 'redeem', purchaseType: rewardtype };
};

export const decidePurchase = generateRender({ default: handleDefaultPurchase, plix: handlePlixPurchase });
