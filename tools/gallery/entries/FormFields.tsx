/*
 * Shows the form inputs one by one, in different types, states and looks, without a form around
 * them. Most go through a local wrapper that sets the width and an empty handler, so what is typed
 * reaches no code on this page. The last example uses AddressInput directly, because there the
 * typed text and the matches are given as props. A store is provided around all of them.
 */
import caret from '@edition/images/caret_down.png';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { AutoFormInput } from '#/components/forms/AutoFormInput';
import { AddressInput } from '#/components/forms/fields/AddressInput';
import { FormInputTypes, KeyboardTypes } from '#/components/forms/FormInputTypes';
import { Validators } from '#/shared/validators';
import { wp } from '#/theme/responsiveSize';
import { Row, Shelf } from '../Shelf';
import { WithStore } from '../WithStore';

const { TEXT, PASSWORD, DROPDOWN, DATE_PICKER, AUTOCOMPLETE, TOGGLE, CHECKBOX } = FormInputTypes;
/**
 * Stands in for the handlers of AutoFormInput and AddressInput. As it stores nothing, the address
 * example keeps the value "12 church" and its two matches whatever is typed.
 */
const nothing = () => {};

/**
 * Label and value are the same string, so the initial value "Peru" fits an option by either. The
 * dropdowns with the placeholder "Month" use this list too, as only their look matters there.
 */
const countries = ['Australia', 'Canada', 'France', 'Iceland', 'Japan', 'New Zealand', 'Peru', 'United Kingdom'].map(
  (label) => ({ label, value: label }),
);

/**
 * Leaves emitInput out of its props, so an example can't pass one and needn't mention it. The
 * other props go to AutoFormInput unchanged.
 */
const Field = (props: Omit<ComponentProps<typeof AutoFormInput>, 'emitInput'>) => (
  <View style={{ width: wp(45) }}>
    <AutoFormInput emitInput={nothing} {...props} />
  </View>
);

/**
 * Wraps each address in an object, the shape in which AddressInput takes its suggestions. Both
 * begin with the typed "12 church" apart from the capital letter.
 */
const found = ['12 Church Street, Newcastle NSW 2300', '12 Church Street, Ballarat VIC 3350'].map((suggestion) => ({
  suggestion,
}));

export default function FormFields() {
  // The first block is rendered twice, with inputStyle off and on, so a field added there appears
  // in both looks; the flag is turned into a string because a React key can't be a boolean. Some
  // initial values go against the rule beside them: "ada@example" has no top-level domain,
  // "secret" has six characters and no digit where the description asks for 8 to 20 and a number,
  // and a birth year of 2020 means an age under 18 until 2038.
  return (
    <WithStore>
      <Shelf>
        {[false, true].map((inputStyle) => (
          <Row
            key={String(inputStyle)}
            title={inputStyle ? 'With inputStyle' : 'Texts: empty, filled, refused, locked'}
          >
            <Field type={TEXT} label="First Name" inputStyle={inputStyle} />
            <Field type={TEXT} label="First Name" placeholder="Must match your ID" inputStyle={inputStyle} />
            <Field type={TEXT} label="Email" initialValue="ada@example.com" inputStyle={inputStyle} />
            <Field
              type={TEXT}
              label="Email"
              initialValue="ada@example"
              validator={Validators.EMAIL}
              keyboardHint={KeyboardTypes.EMAIL}
              inputStyle={inputStyle}
            />
            <Field type={TEXT} label="Current Email" initialValue="ada@example.com" disabled inputStyle={inputStyle} />
            <Field type={PASSWORD} label="Current password" inputStyle={inputStyle} />
            <Field
              type={PASSWORD}
              label="Password"
              initialValue="secret"
              validator={Validators.PASSWORD}
              descriptions="Must be between 8 - 20 characters and include at least one number."
              inputStyle={inputStyle}
            />
            <Field type={DROPDOWN} label="Country" options={countries} inputStyle={inputStyle} />
            <Field type={DROPDOWN} label="Country" options={countries} initialValue="Peru" inputStyle={inputStyle} />
            <Field type={DATE_PICKER} label="Date Of Birth" placeholder="MM-DD-YYYY" inputStyle={inputStyle} />
            <Field
              type={DATE_PICKER}
              label="Date Of Birth"
              initialValue="2020-07-05"
              validator={Validators.ADULT_ONLY}
              inputStyle={inputStyle}
            />
          </Row>
        ))}
        <Row title="Sheets">
          <Field type={TEXT} label="Message" multiline numberOfLines={6} />
          <Field type={TEXT} placeholder="Type your message here" multiline numberOfLines={6} />
        </Row>
        <Row title="Switches">
          <Field type={TOGGLE} label="I agree to the [terms](https://example.com) of the *club*" />
          <Field type={CHECKBOX} label="I am 18 years old or older" />
        </Row>
        {(['transparentInput', 'transparentTesselcardInput', 'customInputText'] as const).map((look) => (
          <Row key={look} title={look}>
            <Field type={PASSWORD} placeholder="Password" customClassName={look} />
            <Field type={PASSWORD} label="New password" customClassName={look} />
            <Field
              type={DROPDOWN}
              label=" "
              placeholder="Month"
              options={countries}
              customClassName={look}
              customDropdownIcon={caret}
            />
          </Row>
        ))}
        <Row title="Addresses: as asked for, and with matches">
          <Field
            type={AUTOCOMPLETE}
            label="Address"
            placeholder="Start typing your address..."
            hasAutocompleteToggle
            inputStyle
          />
          <Field type={TEXT} label="Unit Number" placeholder="Enter unit number" hasAutocompleteToggle inputStyle />
          <View style={{ width: wp(45) }}>
            <AddressInput
              field={{ type: AUTOCOMPLETE, inputStyle: true }}
              value="12 church"
              suggestions={found}
              onChange={nothing}
              onFocus={nothing}
              onBlur={nothing}
            />
          </View>
        </Row>
      </Shelf>
    </WithStore>
  );
}
