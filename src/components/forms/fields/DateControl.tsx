/*
 * Adapts the date picker to the props that form controls share: the label becomes plain text, a
 * missing value an empty date, and focus props pass through.
 */
import { FormInputStyles } from '#/components/forms/FormInputStyles';
import { DatePicker } from './DatePicker';
import { plainText } from './LinkedText';
import type { ControlProps } from './types';

export const DateControl = ({ field, value, onChange, ...focus }: ControlProps) => (
  <DatePicker
    {...focus}
    label={plainText(field.label)}
    date={String(value ?? '')}
    onDateChange={onChange}
    placeholder={field.placeholder}
    style={[FormInputStyles.textField, field.inputStyle && FormInputStyles.customTextField]}
  />
);
