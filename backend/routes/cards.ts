/*
 * Links an existing card to a player, or draws a new one and links that, and serves the two pages
 * of small print. Both routes run all their checks first and end in `giveCard`, so a refused
 * request leaves the player as before. A new card is also appended to the cards in the settings.
 */
import { randomInt } from 'node:crypto';
import { CARD_NEEDS_OTP, GENERIC_PROPERTY } from '#/shared/constants';
import { Endpoints } from '#/shared/endpoints';
import { Validators } from '#/shared/validators';
import { findCard, findHouse, FIRST_TIER, giveCard, NO_SUCH_CARD } from '../cards';
import { HOUSE_PRIVACY, HOUSE_TERMS } from '../cardSettings';
import type { Router } from '../router';
import { formPage } from '../formPage';
import { Refusal } from '../refusal';

const CONFIRMED_FOR_MS = 10 * 60_000;
/** These three fields are sent as `dob`. */
const DATE_PARTS = new Set(['year', 'month', 'day']);

/** Linking one of the casino's cards, and registering a new one. */
export const cardRoutes = ({ signedIn, page, backend }: Router) => {
  signedIn.post(Endpoints.LINK_LOYALTY_CARD, ({ player, fields: { cardnum = '', pin, propertyId } }) => {
    const card = findCard(backend, cardnum);
    // A card registered without a PIN is stored with an empty one, so an empty `pin` has to be
    // refused separately or it would match.
    if (!card || !pin || ![card.dob, card.pin].includes(pin)) throw new Refusal(NO_SUCH_CARD);
    if (propertyId && ![GENERIC_PROPERTY, card.propertyId].includes(Number(propertyId)))
      throw new Refusal('This card belongs to another property.');
    // The player's own link does not count, so the same card can be linked again.
    if (backend.players.newestFirst().some((other) => other.id !== player.id && other.card.number === cardnum))
      throw new Refusal('This card is linked to another account.');
    const { number, at } = player.confirmedCard;
    // A confirmation made at 12:00 holds up to and including 12:10 on the backend's clock, and for
    // this one card number.
    const isConfirmed = number === cardnum && backend.now() - at <= CONFIRMED_FOR_MS;
    // Only the date of birth calls for the one-time password; a card opened with its PIN passes
    // without it.
    if (pin === card.dob && findHouse(backend, card.propertyId)?.requiresOtp && !isConfirmed)
      throw new Refusal('This card must be confirmed with a one-time password.', 200, { error_code: CARD_NEEDS_OTP });
    giveCard(backend, player, card);
    return { success: true, msg: 'Your card is linked. Welcome!' };
  });

  signedIn.post(Endpoints.REGISTER_REWARD_CARD, ({ player, fields }) => {
    const { dob = '', pin = '', email = '' } = fields;
    const house = findHouse(backend, fields.propertyId);
    const asked = house?.signupFormSettings ?? backend.settings.property.defaultSignupFormSettings;
    // A value of nothing but spaces counts as missing. The parts of the date are skipped here
    // because the next check judges the date as a whole.
    const missing = asked.find(({ name, required }) => required && !DATE_PARTS.has(name) && !fields[name]?.trim());
    if (missing) throw new Refusal(`Please fill in: ${missing.placeHolder}.`);
    if (!Validators.ADULT_ONLY(dob)) throw new Refusal('You must be 18 or older to get a card.');

    let number: string;
    // The upper bound is exclusive: numbers run from 4000000000 to 9999999999, so they have ten
    // digits, and one that is in use is drawn again.
    do number = String(randomInt(4_000_000_000, 10_000_000_000));
    while (findCard(backend, number));
    const card = { number, dob, pin, email, propertyId: house?.propertyId ?? GENERIC_PROPERTY, tier: FIRST_TIER };
    backend.changeSettings({ cards: [...backend.settings.cards, card] });
    giveCard(backend, player, card);
    return { success: true, msg: `Your new card ${number} is linked to your account.` };
  });

  page(HOUSE_TERMS, () =>
    formPage({
      title: 'Terms of the loyalty card',
      text: 'The card is personal and for players of 18 or older. Its points have no value in money.',
    }),
  );
  page(HOUSE_PRIVACY, () =>
    formPage({
      title: 'Privacy of the loyalty card',
      text: 'The house keeps what you tell it to know your card and your age, and for nothing else.',
    }),
  );
};
