import { getText } from '../../../services/texts/getText';
import { TEXT_KEY } from '../../../services/texts/textKeys';
import { FormInputStyles } from '../FormInputStyles';
import { OptionList } from '../pickers/OptionList';
import { PickerField } from '../pickers/PickerField';
import { plainText } from './LinkedText';
import type { ControlProps } from './types';

const styleOf = ({ customClassName, inputStyle }: ControlProps['field']) =>
  customClassName
    ? FormInputStyles[customClassName]
    : [FormInputStyles.textField, inputStyle && FormInputStyles.customTextField];

export const Dropdown = ({ field, value, onChange, ...focus }: ControlProps) => {
  const { label, placeholder, options = [], hidePlaceHolder } = field;
  const empty = { label: placeholder || getText(TEXT_KEY.SELECT_ITEM), value: null };
  const choices = hidePlaceHolder ? options : [empty, ...options];
  const chosen = options.find((option) => option.value === value) ?? choices[0];
  return (
    <PickerField
      {...focus}
      label={plainText(label)}
      text={chosen?.label}
      isEmpty={chosen === empty}
      disabled={field.disabled}
      icon={field.customDropdownIcon}
      iconStyle={field.customDropdownIconContainerStyles}
      style={styleOf(field)}
    >
      {(close) => (
        <OptionList
          label={plainText(label)}
          options={choices}
          value={chosen?.value}
          onPick={(picked) => {
            onChange(picked);
            close();
          }}
        />
      )}
    </PickerField>
  );
};
