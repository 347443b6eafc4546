/*
 * Shows a select field and, once pressed, the list of its choices. The current value decides which
 * label is displayed, while the index of the pressed row is kept in local state only to tell rows
 * with equal values apart. A pick stores that index, passes the value to the form and then closes
 * the dialog.
 */
import { useState } from 'react';
import { FormInputStyles } from '#/components/forms/FormInputStyles';
import { OptionList } from '#/components/forms/pickers/OptionList';
import { PickerField } from '#/components/forms/pickers/PickerField';
import { getText } from '#/services/texts/getText';
import { plainText } from './LinkedText';
import type { ControlProps } from './types';

const styleOf = ({ customClassName, inputStyle }: ControlProps['field']) =>
  customClassName
    ? FormInputStyles[customClassName]
    : [FormInputStyles.textField, inputStyle && FormInputStyles.customTextField];

export const Dropdown = ({ field, value, onChange, ...focus }: ControlProps) => {
  const { label, placeholder, options = [], hidePlaceHolder } = field;
  // Picking this row reports null. It is also what shows for a value that no row has, such as '',
  // because it stands at index 0.
  const empty = { label: placeholder || getText('SELECT_ITEM'), value: null };
  const choices = hidePlaceHolder ? options : [empty, ...options];
  // Two rows may share a value: the one that was pressed is the one to show.
  const [pickedAt, setPickedAt] = useState(0);
  const firstAt = choices.findIndex((choice) => choice.value === value);
  // The pressed row counts only while it still holds the current value. With the values null, 'a',
  // 'b', 'b' and row 3 pressed, 'b' shows row 3; if the value then becomes 'a', row 1 is shown.
  const chosenAt = choices[pickedAt]?.value === value ? pickedAt : Math.max(0, firstAt);
  const chosen = choices[chosenAt];
  return (
    <PickerField
      {...focus}
      label={plainText(label)}
      text={chosen?.label}
      isEmpty={chosen === empty || chosen?.value === ''}
      disabled={field.disabled}
      icon={field.customDropdownIcon}
      iconStyle={field.customDropdownIconContainerStyles}
      style={[styleOf(field), field.customClassName && field.inputFieldStyle]}
    >
      {(close) => (
        <OptionList
          label={plainText(label)}
          options={choices}
          chosenAt={chosenAt}
          onPick={(picked, at) => {
            setPickedAt(at);
            onChange(picked);
            close();
          }}
        />
      )}
    </PickerField>
  );
};
