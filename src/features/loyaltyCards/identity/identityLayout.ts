/*
 * Describes the forms of the identity check as data: which fields each step has, how they are
 * validated and which are hidden. Small builders fill in the common defaults, and `identityLayout`
 * puts their results together for one arrangement of country, address search and document type.
 * The layout doesn't update itself, so it has to be built anew when one of those choices changes.
 */
import { FormFieldIds as Ids } from '#/components/forms/FormFieldIds';
import { FormInputTypes, KeyboardTypes } from '#/components/forms/FormInputTypes';
import type { FormInputDescriptor, FormLayout } from '#/components/forms/types';
import {
  AUSTRALIAN_STATES,
  DOCUMENT_TYPES,
  DRIVER_LICENSE_STATE,
  NEW_ZEALAND_REGIONS,
  STREET_TYPES,
} from '#/features/loyaltyCards/tables/identityOptions';
import { PASSPORT_COUNTRIES } from '#/features/loyaltyCards/tables/passportCountries';
import { Validators } from '#/shared/validators';

/**
 * The numbers are indexes into the `steps` array of `identityLayout`, so the two must be reordered
 * together.
 */
export const UpgradeSteps = { personalDetails: 0, additionalDocuments: 1, accountDetails: 2 } as const;

/** Field id of the free-text state, for countries without a state list. */
export const STATE_INPUT = 'state_input';

/**
 * The choices that change the fields. `isSearching` means that the address is looked up in one
 * field instead of being typed in parts.
 */
export type Arrangement = { country: string; isSearching: boolean; isPassport: boolean };
type More = Partial<FormInputDescriptor>;

const { NOT_EMPTY, ADULT_ONLY, LETTERS_ONLY, NO_VALIDATION, EMAIL, PASSWORD } = Validators;

/**
 * Decides between two fields with different ids, so code that reads the state must ask this too:
 * 'NZ' fills `Ids.STATE`, while 'US' fills `STATE_INPUT`.
 */
export const hasStateList = (country: string) => country === 'AU' || country === 'NZ';

/**
 * A field is required text unless told otherwise. `more` is spread last, so it can replace any of
 * these defaults, the type and the validator included.
 */
const text = (id: string, label: string, placeholder: string, more?: More): FormInputDescriptor => ({
  id,
  label,
  placeholder,
  type: FormInputTypes.TEXT,
  validator: NOT_EMPTY,
  inputStyle: true,
  ...more,
});
/**
 * The placeholder is empty by default. As `more` comes last here too, the state list can still set
 * one.
 */
const list = (id: string, label: string, options: More['options'], more?: More) =>
  text(id, label, '', { type: FormInputTypes.DROPDOWN, options, ...more });

/**
 * The same two objects are used in steps one and two and in each layout built, so they must not be
 * modified in place.
 */
const names = [
  text(Ids.FIRSTNAME, 'First Name', 'Must match your ID'),
  text(Ids.LASTNAME, 'Last Name', 'Must match your ID'),
];
const birthDate = (label: string) =>
  text(Ids.DATE_OF_BIRTH, label, 'MM-DD-YYYY', { type: FormInputTypes.DATE_PICKER, validator: ADULT_ONLY });

/**
 * Returns the search field and the manual fields together and hides one group, so the list keeps
 * its length and order when the player switches between them.
 */
const addressFields = ({ country, isSearching }: Arrangement) => {
  // Shared by the manual fields. It switches off the default NOT_EMPTY, so the form accepts them
  // empty, even when they are visible.
  const manual = { validator: NO_VALIDATION, hide: isSearching };
  // The Australian list is also chosen for other countries, but it goes unused there:
  // `hasStateList` is false and the free-text field takes its place.
  const states = country === 'NZ' ? NEW_ZEALAND_REGIONS : AUSTRALIAN_STATES;
  return [
    text(Ids.ADDRESS, 'Address', 'Start typing your address...', {
      type: FormInputTypes.AUTOCOMPLETE,
      hasAutocompleteToggle: true,
      hide: !isSearching,
    }),
    text(Ids.UNIT_NUMBER, 'Unit Number', 'Enter unit number', {
      ...manual,
      hasAutocompleteToggle: country === 'AU',
      scrollsIntoView: true,
    }),
    text(Ids.STREET_NUMBER, 'Street Number', 'Enter street number', manual),
    text(Ids.STREET_NAME, 'Street Name', 'Enter street name', manual),
    list(Ids.STREET_TYPE, 'Street Type', STREET_TYPES, manual),
    text(Ids.CITY, 'Suburb/City', 'Enter suburb/city', manual),
    hasStateList(country)
      ? list(Ids.STATE, 'State/Region', states, { ...manual, placeholder: 'Enter state/region' })
      : text(STATE_INPUT, 'State/Region', 'Enter state/region', manual),
    text(Ids.POSTAL_CODE, 'Postcode', 'Enter postcode', manual),
  ];
};

/**
 * The document type stays visible and decides the rest. A passport shows 3 fields in all: type,
 * country and number. A driver licence shows 4: type, state, licence number and card number. The
 * two kinds keep their numbers under different ids, so one doesn't overwrite the other.
 */
const documentFields = ({ isPassport }: Arrangement) => [
  list(Ids.DOCUMENT_TYPE, 'Document', DOCUMENT_TYPES),
  list(Ids.DRIVER_LICENCE_STATE, 'State', DRIVER_LICENSE_STATE, { hide: isPassport }),
  list(Ids.PASSPORT_COUNTRY, 'Country', PASSPORT_COUNTRIES, { validator: LETTERS_ONLY, hide: !isPassport }),
  text(Ids.DOCUMENT_NUMBER, 'Document Number', 'Enter number', { hide: !isPassport }),
  text(Ids.DRIVER_LICENCE_NUMBER, 'Driver Licence Number', 'Enter number', { hide: isPassport }),
  text(Ids.DRIVER_LICENCE_CARD_NUMBER, 'Driver Licence Card Number', 'Enter number', { hide: isPassport }),
];

/** The three steps, with the address and document fields that the choices so far call for. */
export const identityLayout = (arrangement: Arrangement): FormLayout => ({
  header: {},
  steps: [
    {
      title: 'Verify 18+',
      submitButtonText: 'VERIFY',
      formInputList: [
        ...names,
        birthDate('Date Of Birth'),
        list(Ids.COUNTRY, 'Country', PASSPORT_COUNTRIES, { validator: LETTERS_ONLY }),
        ...addressFields(arrangement),
      ],
    },
    {
      title: 'Almost there...',
      submitButtonText: 'SUBMIT',
      formInputList: [
        ...names,
        text(Ids.MIDDLENAME, 'Middle Name(s)', 'Enter if you have one', { validator: NO_VALIDATION }),
        birthDate('Date of Birth'),
        ...documentFields(arrangement),
      ],
    },
    {
      title: 'Almost there...',
      submitButtonText: 'SUBMIT',
      formInputList: [
        text(Ids.EMAIL, 'Email', 'Enter email', {
          validator: EMAIL,
          keyboardHint: KeyboardTypes.EMAIL,
          autoCapitalize: 'none',
        }),
        text(Ids.PASSWORD, 'Password', 'Enter password', {
          type: FormInputTypes.PASSWORD,
          validator: PASSWORD,
          descriptions: 'Must be between 8 - 20 characters and include at least one number.',
        }),
      ],
    },
  ],
});
