/*
 * Lays out the registration fields in a fixed order of rows. `fields` decides which of them
 * appear, while the values and the change handlers belong to the form that is passed in. The birth
 * date is one unit that depends on `year`: without that field, month and day aren't shown either.
 */
import type { ComponentProps } from 'react';
import { KeyboardTypes } from '#/components/forms/FormInputTypes';
import { BirthDateRow } from '#/features/loyaltyCards/components/BirthDateRow';
import { CardField, FieldRow } from '#/features/loyaltyCards/components/CardField';
import { PropertySelector } from '#/features/loyaltyCards/components/PropertySelector';
import { COUNTRY, getDefaultCountryValue, STATES } from '#/features/loyaltyCards/tables/countriesAndStates';
import type { CardFieldName } from '#/shared/cardFields';
import { checkOnInputPhoneNumber } from './registrationRules';
import type { RegisterCardForm } from './useRegisterCardForm';

/** The fields that the property asks for, in their fixed rows. */
export const RegistrationInputs = ({ values, fields, hasSelector, change, pickHouse }: RegisterCardForm) => {
  // Gives undefined for a field that the property doesn't ask for, which leaves its place in the
  // row empty. `more` is spread last, so a caller can replace the standard props, including
  // `onChange`.
  const field = (name: CardFieldName, more?: Partial<ComponentProps<typeof CardField>>) =>
    fields[name] && (
      <CardField
        placeholder={fields[name].placeHolder}
        value={values[name]}
        onChange={(value) => change(name, value)}
        {...more}
      />
    );
  // The list follows the chosen country, or the default one while none is chosen. A country
  // without an entry in `STATES` gets an empty list instead of an error.
  const states = STATES[values.country || getDefaultCountryValue]?.() ?? [];
  return (
    <>
      <FieldRow>
        {field('firstname')}
        {field('lastname')}
      </FieldRow>
      <FieldRow>
        {field('email', { keyboardHint: KeyboardTypes.EMAIL, autoCapitalize: 'none', trimInput: true })}
        {hasSelector && <PropertySelector registerCard value={values.propertyId ?? ''} onChange={pickHouse} />}
      </FieldRow>
      {fields.year && (
        <BirthDateRow
          values={values}
          placeholders={{
            year: fields.year.placeHolder,
            month: fields.month?.placeHolder,
            day: fields.day?.placeHolder,
          }}
          onChange={change}
        />
      )}
      <FieldRow>
        {field('country', { options: COUNTRY(), hidePlaceHolder: true })}
        {field('phone', {
          keyboardHint: 'numeric',
          // Replaces the standard handler, so that the typed text passes through
          // `checkOnInputPhoneNumber` before it is stored.
          onChange: (text) => change('phone', checkOnInputPhoneNumber(text)),
        })}
      </FieldRow>
      <FieldRow>
        {field('state', { options: states, hidePlaceHolder: true })}
        {field('city')}
      </FieldRow>
      <FieldRow>{field('address1')}</FieldRow>
      <FieldRow>{field('address2')}</FieldRow>
      <FieldRow>
        {field('zip')}
        {field('pin', { isSecret: true, keyboardHint: 'numeric' })}
      </FieldRow>
    </>
  );
};
