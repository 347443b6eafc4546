import type { AutoFormInputProps, FieldValue } from '../types';

/** What each kind of field gets to draw its control. */
export type ControlProps = {
  field: Omit<AutoFormInputProps, 'emitInput'>;
  value: FieldValue;
  onChange: (value: FieldValue) => void;
  onFocus?: () => void;
  onBlur?: () => void;
};

export type SwitchProps = { label?: string; isOn: boolean; onPress: () => void };
