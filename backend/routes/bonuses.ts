import { Endpoints } from '../../src/shared/endpoints';
import type { Doors } from '../doors';
import { Refusal } from '../refusal';

/** Links that give coins or loyalty points, once for each player. */
export const bonusRoutes = ({ signedIn, backend }: Doors) => {
  signedIn.post(Endpoints.SUBMIT_BONUSABLE_LINK, ({ player, fields: { blink_id: id = '', blink_hash: hash } }) => {
    const { bonusLinks } = backend.settings;
    const link = Object.hasOwn(bonusLinks, id) ? bonusLinks[id] : undefined;
    if (!link || link.hash !== hash) throw new Refusal('There is no such bonus.');
    if (player.usedBonusLinks.includes(id)) throw new Refusal('You have already claimed this bonus.');
    player.usedBonusLinks.push(id);
    player[link.currency] += link.amount;
    return { success: true, redeem: { currency: link.currency, amount: link.amount } };
  });
};
