import { birthDateText } from '#/features/loyaltyCards/birthDate';
import type { RegisterCardRequest } from '#/features/loyaltyCards/registerNewCardApi';
import { getDefaultCountryValue } from '#/features/loyaltyCards/tables/countriesAndStates';
import { CARD_FIELDS, type CardFieldName } from '#/shared/cardFields';
import { GENERIC_PROPERTY } from '#/shared/constants';
import { Validators } from '#/shared/validators';
import type { SignupFormSetting } from '#/state/collections';

export type CardValues = Partial<Record<string, string>>;
/** The fields that are shown, by name. */
export type FieldSettings = Partial<Record<CardFieldName, SignupFormSetting>>;

const { NOT_EMPTY, EMAIL, ADULT_ONLY } = Validators;
const PHONE_DIGITS = 10;
const FORMATS: [field: CardFieldName, isWellFormed: (value: string) => boolean, message: string][] = [
  ['email', EMAIL, 'Invalid email'],
  ['phone', (phone) => /^\d{10}$/.test(phone), 'Invalid phone number'],
  ['pin', (pin) => /^\d{4}$/.test(pin), 'Invalid pin number'],
];

export const getFieldsObject = (list: unknown): FieldSettings =>
  Array.isArray(list) ? Object.fromEntries((list as SignupFormSetting[]).map((field) => [field.name, field])) : {};

/** A visible country dropdown starts empty; a hidden one sends the edition's default country. */
export const generateInitialValues = (defaults: FieldSettings, shown: FieldSettings): CardValues =>
  Object.fromEntries(
    Object.keys(defaults).map((name) => [name, name === 'country' && !shown.country ? getDefaultCountryValue : '']),
  );

/** Keeps digits only and drops an eleventh one. A longer pasted number stays invalid rather than being truncated. */
export const checkOnInputPhoneNumber = (text: string) => {
  const digits = text.replaceAll(/\D/g, '');
  return digits.length > PHONE_DIGITS ? digits.slice(0, -1) : digits;
};

/** A required field that this app cannot draw does not count: the server's refusal says more than a dead button. */
export const hasRequiredValues = (values: CardValues, fields: FieldSettings) =>
  CARD_FIELDS.every((name) => !fields[name]?.required || NOT_EMPTY(values[name]));

/** Whether every required value is there, and the player is of age. */
export const isComplete = (values: CardValues, fields: FieldSettings, needsHouse: boolean) =>
  ['firstname', 'lastname', 'email'].every((name) => NOT_EMPTY(values[name])) &&
  ADULT_ONLY(birthDateText(values)) &&
  (!needsHouse || NOT_EMPTY(values.propertyId)) &&
  hasRequiredValues(values, fields);

/** The message for the first malformed value. Hidden fields do not count. */
export const findMalformed = (values: CardValues, fields: FieldSettings) =>
  FORMATS.find(([name, isWellFormed]) => fields[name] && values[name] && !isWellFormed(values[name]))?.[2];

export const generateReqObject = (
  values: CardValues,
  userProperty: number | null,
  isPicked: boolean,
): RegisterCardRequest => {
  const { year, month, day, propertyId: picked, ...texts } = values;
  const propertyId = isPicked && userProperty === GENERIC_PROPERTY ? Number(picked) : userProperty;
  return {
    ...(texts as Record<string, string>),
    dob: birthDateText({ year, month, day }),
    ...(propertyId && { propertyId }),
    isPropertySelected: isPicked,
  };
};
