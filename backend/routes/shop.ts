/*
 * Lists what the shop sells and turns a paid receipt or a claim for a free pass into a grant. A
 * receipt is matched with a recorded sale, checked against the tokens already granted, and priced
 * by the settings as they stood at the payment. The granted tokens kept on the players make a
 * repeated confirmation harmless and tie a sale to one player.
 */
import { Endpoints } from '#/shared/endpoints';
import type { Router } from '../router';
import { findBuyableItem, givePass, isFree } from '../shop/buyableItems';
import { packageList } from '../shop/packageList';
import { shownAt } from '../shop/withShown';

/**
 * Missing text, broken JSON and a JSON null all give an empty object. Its token is undefined and
 * matches no sale, so the purchase is refused without an exception.
 */
const readReceipt = (data = ''): { sku?: unknown; purchaseToken?: unknown; cpil_id?: unknown } => {
  try {
    return (JSON.parse(data) as object | null) ?? {};
  } catch {
    return {};
  }
};

const STORE_ONLY = { success: false, error: "This casino sells only through the device's store." };

/** The shop's list and purchases. A refusal is `false`, which is what the app checks for on these endpoints. */
export const shopRoutes = ({ signedIn, backend }: Router) => {
  // The rest of the path is the promo code. An empty rest is passed on as undefined, meaning no
  // code.
  signedIn.get(`${Endpoints.GET_CURRENCY_PACKAGES}*`, ({ player, params }) =>
    packageList(backend.settings, player, params['*'] || undefined, backend.now()),
  );

  signedIn.post(Endpoints.FINISH_MOBILE_PURCHASE, (call) => {
    const { player, fields } = call;
    const { sku, purchaseToken, cpil_id: id } = readReceipt(fields.data);
    const sale = backend.sales.all().find(({ token }) => token === purchaseToken);
    if (!sale || sale.state === 'pending' || sale.sku !== sku) return false;
    // A repeat by the same player succeeds without a second grant. This has to precede the search
    // through all players, which would find this very player and refuse.
    if (player.grantedTokens.includes(sale.token)) return { success: true };
    if (backend.players.newestFirst().some(({ grantedTokens }) => grantedTokens.includes(sale.token))) return false;

    // What was recorded with the sale overrides today's settings, so a later change does not alter
    // what was paid for.
    const settings = { ...backend.settings, ...sale.shelf };
    const item = findBuyableItem({ ...call, settings, paidAt: sale.at, now: backend.now() }, sale.sku, id);
    if (!item) return false;
    item.grant();
    // The token is recorded only once an item was found and granted. After a refusal the same
    // receipt can be brought again.
    player.grantedTokens.push(sale.token);
    return { success: true };
  });

  signedIn.post(Endpoints.CLAIM_FREE_CONSUMABLE, ({ player, fields }) => {
    // Passes the player has been shown come first, so `find` prefers them to a current pass with
    // the same id.
    const passes = [...shownAt(player.shownPasses, backend.now()), ...backend.settings.vipPasses];
    const pass = passes.find(({ id }: { id: string | number }) => String(id) === fields.item_id);
    if (!pass || !isFree(pass) || fields.item_type !== 'vip_room_access' || player.hasHadFreePass) return false;
    // One flag covers every free pass: after the first, one with another id is refused too.
    player.hasHadFreePass = true;
    givePass(player, pass, backend.now());
    return { success: true };
  });

  // Paying by card or with casino dollars is not simulated: these endpoints have fixed replies.
  signedIn.get(Endpoints.GET_BILLING_PROFILES, () => ({ billingProfiles: {} }));
  signedIn.get(Endpoints.GET_PURCHASE_ADDRESS, () => ({ address: '', city: '', zip: '' }));
  signedIn.get(Endpoints.GET_DYNAMIC_SALE, () => []);
  signedIn.post(Endpoints.REMOVE_BILLING_PROFILE, () => ({ success: true }));
  for (const path of [
    Endpoints.CHECK_PROMO_CODE,
    Endpoints.START_WEB_PURCHASE,
    Endpoints.FINISH_WEB_PURCHASE,
    Endpoints.BILLING_PROFILE_PURCHASE,
    Endpoints.PURCHASE_WITH_CASINO_DOLLARS,
  ])
    signedIn.post(path, () => STORE_ONLY);
};
