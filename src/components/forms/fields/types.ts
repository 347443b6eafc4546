/*
 * Describes what a control gets from its field; `emitInput` is left out because controls report
 * through `onChange`.
 */
import type { AutoFormInputProps, FieldValue } from '#/components/forms/types';

/** Props of every field's control. */
export type ControlProps = {
  field: Omit<AutoFormInputProps, 'emitInput'>;
  value: FieldValue;
  onChange: (value: FieldValue) => void;
  onFocus?: () => void;
  onBlur?: () => void;
};

export type SwitchProps = { label?: string; isOn: boolean; onPress: () => void };
