/*
 * Connects a password input to a form field. The shared settings come first and the value and
 * callbacks after them, so the latter win. A null value becomes an empty string, which keeps the
 * input controlled, and each change is reported untrimmed.
 */
import { FormInputStyles } from '#/components/forms/FormInputStyles';
import { inputSettings } from './inputSettings';
import { PasswordInput } from './PasswordInput';
import type { ControlProps } from './types';

const styleOf = ({ customClassName, inputStyle, multiline, inputFieldStyle }: ControlProps['field']) =>
  customClassName
    ? [FormInputStyles[customClassName], inputFieldStyle]
    : [
        FormInputStyles.textField,
        inputStyle && FormInputStyles.customTextField,
        multiline && FormInputStyles.customTextArea,
      ];

export const PasswordControl = ({ field, value, onChange, ...focus }: ControlProps) => (
  <PasswordInput
    ref={field.setRef}
    {...inputSettings(field)}
    {...focus}
    value={String(value ?? '')}
    onChangeText={onChange}
    customPeekerStyle={field.customPeeker}
    style={styleOf(field)}
  />
);
