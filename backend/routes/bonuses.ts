/*
 * Pays the three kinds of bonus by changing the player that the router hands over. Each handler
 * first checks what the player record remembers of earlier claims, then pays and records the claim
 * together. A refusal throws, and the router then discards the changed copy.
 */
import { Endpoints } from '#/shared/endpoints';
import { countTimedBonus } from '../counting';
import type { Router } from '../router';
import { timedBonus } from '../offers';
import { Refusal } from '../refusal';

/** The timed bonus, the welcome bonus, and bonus links, which pay once per player. */
export const bonusRoutes = ({ signedIn, backend }: Router) => {
  signedIn.get(Endpoints.CLAIM_TIMED_BONUS, ({ player }) => {
    const { settings, now } = backend;
    const isReady = player.timedBonusAt <= now();
    if (isReady) {
      player.coins += settings.timedBonus.coins;
      // The wait starts at the claim, not when the bonus fell due, so missed periods do not add
      // up: with 60 seconds, a claim at second 90 makes the next one due at 150.
      player.timedBonusAt = now() + settings.timedBonus.everySeconds * 1000;
      countTimedBonus(backend, player);
    }
    // A claim that comes too early gets the time left.
    return { ...timedBonus(settings, player, now()), success: isReady };
  });

  signedIn.post(Endpoints.COLLECT_WELCOME_BONUS, ({ player }) => {
    if (player.hasWelcomeBonus) throw new Refusal('You have already collected your welcome bonus.');
    player.hasWelcomeBonus = true;
    player.coins += backend.settings.welcomeBonus;
    return { success: true };
  });

  signedIn.post(Endpoints.SUBMIT_BONUSABLE_LINK, ({ player, fields: { blink_id: id = '', blink_hash: hash } }) => {
    const { bonusLinks } = backend.settings;
    // The id comes from the request, so a name that every object inherits, such as "constructor",
    // must not count as a link.
    const link = Object.hasOwn(bonusLinks, id) ? bonusLinks[id] : undefined;
    if (!link || link.hash !== hash) throw new Refusal('There is no such bonus.');
    if (player.usedBonusLinks.includes(id)) throw new Refusal('You have already claimed this bonus.');
    player.usedBonusLinks.push(id);
    player[link.currency] += link.amount;
    return { success: true, redeem: { currency: link.currency, amount: link.amount } };
  });
};
