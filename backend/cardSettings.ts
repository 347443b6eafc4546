import type { CardFieldName } from '#/shared/cardFields';
import type { PropertyRecord, SignupFormSetting } from '#/state/collections';
import { edition } from '../config/edition';

export type Card = { number: string; dob: string; pin: string; propertyId: number; tier: string; email: string };

export const HOUSE_TERMS = '/legal/loyalty-terms';
export const HOUSE_PRIVACY = '/legal/loyalty-privacy';

/** Only these editions' forms have a consent check box. */
const hasConsents = ['kez', 'dmu'].includes(edition);

const fields = (required: boolean, placeHolders: Partial<Record<CardFieldName, string>>): SignupFormSetting[] =>
  (Object.keys(placeHolders) as CardFieldName[]).map((name) => ({ name, required, placeHolder: placeHolders[name]! }));

const person = () =>
  fields(true, {
    firstname: 'First name',
    lastname: 'Last name',
    email: 'Email',
    year: 'Year',
    month: 'Month',
    day: 'Day',
  });

/** The fields of the card registration form. A casino with `signupFormSettings` of its own has only those. */
export const signupFields = () => [
  ...person(),
  ...fields(false, {
    country: 'Country',
    phone: 'Phone',
    state: 'State',
    city: 'City',
    zip: 'Postal code',
    pin: 'PIN (4 digits)',
  }),
];

const house = (propertyId: number, propertyName: string, more?: Partial<PropertyRecord>): PropertyRecord => ({
  propertyId,
  propertyName,
  loyaltyCardName: `${propertyName} Card`,
  showProperty: true,
  enableOrderCard: true,
  showLinkLoyaltyCardSetting: true,
  requiresOtp: false,
  requiresConsents: false,
  loyaltyTermsAndConditions: HOUSE_TERMS,
  loyaltyPrivacyPolicy: HOUSE_PRIVACY,
  ...more,
});

export const newHouses = () => [
  house(2, 'Riverside'),
  house(3, 'Harbour Lights', {
    requiresOtp: true,
    termsAndConditionsURL: HOUSE_TERMS,
    privacyPolicyURL: HOUSE_PRIVACY,
    signupFormSettings: [
      ...person(),
      ...fields(true, { phone: 'Phone', address1: 'Address', pin: 'PIN (4 digits)' }),
      ...fields(false, { address2: 'Address, second line' }),
    ],
  }),
  ...(hasConsents ? [house(4, 'Summit Lodge', { requiresConsents: true })] : []),
];

const holder = { dob: '1990-05-03', pin: '1234' };

export const newCardSettings = () => ({
  /** The casino's loyalty cards. */
  cards: [
    { number: '1234567890', ...holder, propertyId: 2, tier: 'Gold', email: 'holder@example.com' },
    { number: '2345678901', ...holder, propertyId: 3, tier: 'Silver', email: 'harbour@example.com' },
    ...(hasConsents
      ? [{ number: '3456789012', ...holder, propertyId: 4, tier: 'Bronze', email: 'summit@example.com' }]
      : []),
  ] as Card[],
  /** Coins for a player's first link. */
  cardLinkBonus: 50_000,
});

/** The player's fields for card linking and identity checks. */
export const newCardRecord = () => ({
  hasCardLinkBonus: false,
  /** The card for which the player last typed a one-time password. */
  confirmedCard: { number: '', at: 0 },
  /** How identity checks end: "pass", "documents", "retry", "fail" or "member". */
  identityAnswer: 'pass',
  /** Created on the sign-on page and not yet used in the app. */
  isOnlyAtSignOn: false,
});
