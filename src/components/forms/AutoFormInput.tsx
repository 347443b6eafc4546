/*
 * Joins one field's state, its control and its frame. `useFieldEntry` holds the entry, controls
 * send their edits back through `change`, and `type` decides which control is drawn. For
 * addresses, text goes both to the entry and to `useAddressSearch`, which hands the address it
 * found to `change`.
 */
import { type ComponentType, useState } from 'react';
import { getText } from '#/services/texts/getText';
import { AddressInput } from './fields/AddressInput';
import { CheckBox } from './fields/CheckBox';
import { DateControl } from './fields/DateControl';
import { Dropdown } from './fields/Dropdown';
import { FieldFrame } from './fields/FieldFrame';
import { PasswordControl } from './fields/PasswordControl';
import { TextControl } from './fields/TextControl';
import { Toggle } from './fields/Toggle';
import type { ControlProps } from './fields/types';
import { FormInputTypes } from './FormInputTypes';
import type { AutoFormInputProps } from './types';
import { useAddressSearch } from './useAddressSearch';
import { useFieldEntry } from './useFieldEntry';

const { TEXT, PASSWORD, DROPDOWN, DATE_PICKER, TOGGLE, CHECKBOX, AUTOCOMPLETE } = FormInputTypes;

/**
 * Controls that share `ControlProps`. Toggle, checkbox and address input take other props, so they
 * have no entry here and are drawn separately.
 */
const CONTROLS: Partial<Record<AutoFormInputProps['type'], ComponentType<ControlProps>>> = {
  [TEXT]: TextControl,
  [PASSWORD]: PasswordControl,
  [DROPDOWN]: Dropdown,
  [DATE_PICKER]: DateControl,
};

/** A form field: takes input, validates it, shows its error and reports the value through `emitInput`. */
export const AutoFormInput = (field: AutoFormInputProps) => {
  const { type, label, placeholder, focused } = field;
  const { value, isOn, error, change } = useFieldEntry(field);
  const [hasFocus, setFocus] = useState(false);
  const search = useAddressSearch((address) => change({ address }));

  const switchLayout = () => {
    // Emptied first, so that no text or address from one layout is carried into the other.
    change({ value: '', address: {} });
    void search.follow('');
    // `type` is a prop, so it is up to the parent to swap the layout.
    field.emitLayoutChange?.('toggleAutocomplete');
  };
  const linkKey = type === AUTOCOMPLETE ? 'ADDRESS_MANUALLY' : 'SEARCH_ADDRESSES';
  // In the address search, the link waits until manual entry is offered; for other types, the
  // toggle alone suffices.
  const hasLink = field.hasAutocompleteToggle && (type !== AUTOCOMPLETE || search.isManualOffered);

  const focus = { onFocus: () => setFocus(true), onBlur: () => setFocus(false) };
  const flip = { label, isOn, onPress: () => change({ isOn: !isOn }) };
  const Control = CONTROLS[type];
  // A dropdown always shows text, so its label is always raised.
  const isRaised = Boolean(value || hasFocus || focused || placeholder) || type === DROPDOWN;
  return (
    <FieldFrame
      field={field}
      isRaised={isRaised}
      link={hasLink ? { label: getText(linkKey), onPress: switchLayout } : undefined}
      error={error}
    >
      {Control && <Control field={field} value={value} onChange={(entered) => change({ value: entered })} {...focus} />}
      {type === TOGGLE && <Toggle {...flip} />}
      {type === CHECKBOX && <CheckBox {...flip} />}
      {type === AUTOCOMPLETE && (
        <AddressInput
          field={field}
          value={value}
          suggestions={search.suggestions}
          onChange={(text, picked) => {
            // A suggestion without a `format` isn't taken as an address: picking it leads to the
            // other layout.
            if (picked && !picked.format) switchLayout();
            else {
              // An edit clears the old address, so it can't go with new text; the search supplies
              // the next one.
              change({ value: text, address: {} });
              void search.follow(text, picked);
            }
          }}
          {...focus}
        />
      )}
    </FieldFrame>
  );
};
