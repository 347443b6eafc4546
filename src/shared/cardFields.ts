/**
 * The fields that the registration form of a loyalty card can draw: `RegistrationInputs.tsx` has a place for each. The
 * server says which of them a casino wants.
 */
export const CARD_FIELDS = [
  'firstname',
  'lastname',
  'email',
  'year',
  'month',
  'day',
  'country',
  'phone',
  'state',
  'city',
  'address1',
  'address2',
  'zip',
  'pin',
] as const;

export type CardFieldName = (typeof CARD_FIELDS)[number];
