/*
 * Shows whole forms, each in a modal that a choice opens. Helpers build the layouts from lists of
 * fields, and a table pairs each layout with the props of its form. The component makes both the
 * choices and the modals from that table, so a new entry gets both. The name of the open entry is
 * the only state, so one modal at most is visible.
 */
import { useState } from 'react';
import type { ViewStyle } from 'react-native';
import { Form } from '#/components/forms/Form';
import { FormFieldIds } from '#/components/forms/FormFieldIds';
import { FormInputTypes } from '#/components/forms/FormInputTypes';
import type { FormInputDescriptor, FormLayout } from '#/components/forms/types';
import { TermsModal } from '#/components/frames/TermsModal';
import { Validators } from '#/shared/validators';
import { Choice } from '../Choice';
import { Row, Shelf } from '../Shelf';
import { WithStore } from '../WithStore';

const { TEXT, PASSWORD, DROPDOWN, DATE_PICKER, AUTOCOMPLETE } = FormInputTypes;
const { NOT_EMPTY, EMAIL, ADULT_ONLY } = Validators;

/**
 * Each argument after the text becomes one step, and all the steps get the same submit text: the
 * identity form passes two lists and so has two steps, both with VERIFY.
 */
const layout = (submitButtonText: string, ...steps: FormInputDescriptor[][]): FormLayout => ({
  header: { title: 'A form', helpLink: 'https://example.com' },
  steps: steps.map((formInputList) => ({ formInputList, submitButtonText })),
});

const support = layout('SEND', [
  { id: FormFieldIds.SUBJECT, type: TEXT, validator: NOT_EMPTY, placeholder: 'Message Title Here' },
  { id: FormFieldIds.BODY, type: TEXT, validator: NOT_EMPTY, placeholder: 'Type your message here', multiline: true },
]);

const password = (id: string, label: string): FormInputDescriptor => ({
  id,
  label,
  type: PASSWORD,
  validator: NOT_EMPTY,
  customClassName: 'customInputText',
});
const changePassword = layout('UPDATE', [
  password(FormFieldIds.PASSWORD_OLD, 'Current password'),
  password(FormFieldIds.PASSWORD_NEW, 'New password'),
  password(FormFieldIds.PASSWORD_NEW_CONFIRM, 'Confirm password'),
]);

const named = (id: string, label: string): FormInputDescriptor => ({
  id,
  label,
  type: TEXT,
  validator: NOT_EMPTY,
  placeholder: 'Must match your ID',
  inputStyle: true,
});
const identity = layout(
  'VERIFY',
  [
    named(FormFieldIds.FIRSTNAME, 'First Name'),
    named(FormFieldIds.LASTNAME, 'Last Name'),
    {
      id: FormFieldIds.DATE_OF_BIRTH,
      label: 'Date Of Birth',
      type: DATE_PICKER,
      validator: ADULT_ONLY,
      placeholder: 'MM-DD-YYYY',
      inputStyle: true,
    },
    {
      id: FormFieldIds.COUNTRY,
      label: 'Country',
      type: DROPDOWN,
      validator: NOT_EMPTY,
      options: [{ label: 'Australia', value: 'AU' }],
      inputStyle: true,
    },
    {
      id: FormFieldIds.ADDRESS,
      label: 'Address',
      type: AUTOCOMPLETE,
      validator: NOT_EMPTY,
      placeholder: 'Start typing your address...',
      hasAutocompleteToggle: true,
      inputStyle: true,
    },
  ],
  [
    {
      id: FormFieldIds.EMAIL,
      label: 'Email',
      type: TEXT,
      validator: EMAIL,
      placeholder: 'Enter email',
      inputStyle: true,
    },
  ],
);

/**
 * Two fields of 48% leave 4% of the row, which space-between puts in the gap between them; a third
 * field wraps onto the next line.
 */
const half: ViewStyle = { width: '48%' };
const row: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' };
/**
 * The misspelt key is the name under which Form receives the prop, so rename it only together with
 * Form's own.
 */
const bare = { hideTopBar: true, hideBackgroungImage: true, customButton: true };

/**
 * Each key is the choice's label, the modal's title and the value in the state, so it must be
 * unique. Refused reuses the password layout with a fixed server response, which shows the error
 * without a request from this page.
 */
const forms = {
  Support: { layout: support, ...bare, tabletButtonMargin: 35, mobileButtonMargin: -2 },
  'Change password': { layout: changePassword, ...bare, tabletButtonMargin: 50, mobileButtonMargin: 10 },
  Refused: { layout: changePassword, ...bare, serverResponse: "Passwords don't match!" },
  Identity: { layout: identity, ...bare, formStyle: row, customInputStyle: half },
  'With its own bar': { layout: identity },
};

export default function Forms() {
  const [open, setOpen] = useState<string>();
  // Also serves as the form's next and prev, so leaving a form in either direction closes its
  // modal.
  const close = () => setOpen(undefined);
  // The modals stay rendered and only isVisible changes. They sit beside the shelf, outside its
  // scroll view, but inside the provider, so the forms share one store.
  return (
    <WithStore>
      <Shelf>
        <Row title="Form">
          {Object.keys(forms).map((name) => (
            <Choice key={name} label={name} onPress={() => setOpen(name)} />
          ))}
        </Row>
      </Shelf>
      {Object.entries(forms).map(([name, form]) => (
        <TermsModal key={name} title={name} isVisible={open === name} closeModal={close} zIndex={101}>
          <Form {...form} next={close} prev={close} />
        </TermsModal>
      ))}
    </WithStore>
  );
}
