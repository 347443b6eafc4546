import { birthDateText } from '#/features/loyaltyCards/birthDate';
import { type Houses, propertyInUse } from '#/features/loyaltyCards/houses';
import { BuildConfig } from '#/shared/buildConfig';
import { GENERIC_PROPERTY } from '#/shared/constants';
import { Validators } from '#/shared/validators';

export type LinkValues = Record<'accountNumber' | 'year' | 'month' | 'day' | 'propertyId' | 'pin', string>;
/** `pin` also carries the date of birth. */
export type LinkCardRequest = { cardnum: string; pin: string; propertyId?: string };
/** How the edition proves ownership of the card. */
export type LinkWay = 'birthDate' | 'pin' | 'propertyAndPin';

const { NOT_EMPTY, ADULT_ONLY } = Validators;

/** Builds the request body; undefined while the values are incomplete or invalid. */
export const toLinkRequest = (way: LinkWay, values: LinkValues, houses: Houses): LinkCardRequest | undefined => {
  const { accountNumber: cardnum, propertyId } = values;
  const pin = way === 'birthDate' ? birthDateText(values) : values.pin;
  if (!NOT_EMPTY(cardnum) || !(way === 'birthDate' ? ADULT_ONLY(pin) : NOT_EMPTY(pin))) return undefined;
  if (way === 'pin') return { cardnum, pin };
  if (houses.userProperty === GENERIC_PROPERTY && !NOT_EMPTY(propertyId)) return undefined;
  if (way === 'propertyAndPin') return { cardnum, pin, propertyId };
  // Any non-empty value of the setting enables this, even "false".
  const namesHouse = houses.userProperty && BuildConfig.SHOW_PROPERTY_SELECTOR;
  return namesHouse ? { cardnum, pin, propertyId: propertyInUse(houses, propertyId) } : { cardnum, pin };
};
