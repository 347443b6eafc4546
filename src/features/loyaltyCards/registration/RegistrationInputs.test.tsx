/*
 * Renders the inputs with all known card fields requested and looks each one up by its label, so a
 * field name without a place in the layout fails the test.
 */
import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { makeStore } from '#/app/store/store';
import { CARD_FIELDS } from '#/shared/cardFields';
import { RegistrationInputs } from './RegistrationInputs';
import { getFieldsObject } from './registrationRules';
import type { RegisterCardForm } from './useRegisterCardForm';

test('every field that a casino may want has its place', () => {
  const fields = getFieldsObject(CARD_FIELDS.map((name) => ({ name, required: true, placeHolder: `your ${name}` })));
  // The change handlers can be left out, because nothing is typed here.
  const form = { values: {}, fields, hasSelector: false } as RegisterCardForm;
  render(
    <Provider store={makeStore()}>
      <RegistrationInputs {...form} />
    </Provider>,
  );
  // The inexact match accepts a label that has more text around the placeholder.
  for (const name of CARD_FIELDS) expect(screen.getAllByLabelText(`your ${name}`, { exact: false })).not.toEqual([]);
});
