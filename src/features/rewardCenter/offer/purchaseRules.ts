import { BOOLEANS, casinoIdStatus, PURCHASE_TYPE } from '../../../shared/constants';
import { generateRender } from '../../../shared/editions';
import type { PlayerInfo } from '../../../state/playerInfo';
import type { OfferDetails } from '../api/types';

/** What a press of the price button leads to. */
type Decision = { step: 'linkCard' } | { step: 'checkIdentity' } | { step: 'redeem'; purchaseType: string };
type Rule = (
  offer: Pick<OfferDetails, 'rewardtype' | 'properties'>,
  player: Pick<PlayerInfo, 'isAccountLinked' | 'casinoIdStatus'>,
) => Decision;

const { COINS, VIP_ROOM_ACCESS } = PURCHASE_TYPE;
const VERIFIED = new Set<string>([casinoIdStatus.DIGITALLY_VERIFIED, casinoIdStatus.PHYSICALLY_VERIFIED]);

const redeem = (rewardtype: string): Decision => ({
  step: 'redeem',
  purchaseType: rewardtype === VIP_ROOM_ACCESS ? rewardtype : '',
});

/** What is used at a house needs a linked card. */
const handleDefaultPurchase: Rule = ({ rewardtype, properties }, { isAccountLinked }) =>
  properties && isAccountLinked === BOOLEANS.NO ? { step: 'linkCard' } : redeem(rewardtype);

/** What is used outside the app needs a verified identity. */
const handlePlixPurchase: Rule = ({ rewardtype }, player) => {
  if (VERIFIED.has(player.casinoIdStatus)) return redeem(rewardtype);
  const isForTheApp = rewardtype === COINS || rewardtype === VIP_ROOM_ACCESS;
  return isForTheApp ? { step: 'redeem', purchaseType: rewardtype } : { step: 'checkIdentity' };
};

export const decidePurchase = generateRender({ default: handleDefaultPurchase, plix: handlePlixPurchase });
