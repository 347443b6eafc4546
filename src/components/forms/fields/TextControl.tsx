/*
 * Draws a single-line or multi-line text input for a form field. The settings shared with other
 * inputs are spread first, so the props after them take precedence. Text goes to `onChange` as
 * typed, or trimmed if the field asks for it.
 */
import { TextInput } from 'react-native';
import { FormInputStyles } from '#/components/forms/FormInputStyles';
import { trimInputString } from '#/components/forms/trimInputString';
import { inputSettings } from './inputSettings';
import type { ControlProps } from './types';

export const TextControl = ({ field, value, onChange, ...focus }: ControlProps) => {
  // Trimming runs on each change, so typing a space after `ab` reports `ab` again.
  const { multiline = false, inputStyle, trimInput } = field;
  return (
    <TextInput
      ref={field.setRef}
      {...inputSettings(field)}
      {...focus}
      autoCapitalize={field.autoCapitalize ?? 'sentences'}
      multiline={multiline}
      numberOfLines={multiline ? field.numberOfLines : 1}
      value={String(value ?? '')}
      onChangeText={(text) => onChange(trimInput ? trimInputString(text) : text)}
      style={[
        FormInputStyles[field.customClassName ?? 'textField'],
        inputStyle && FormInputStyles.customTextField,
        multiline && [FormInputStyles.customTextArea, field.textAreaStyle],
        { textAlignVertical: multiline ? 'top' : 'center' },
        field.inputFieldStyle,
      ]}
    />
  );
};
