import type { TextInputProps } from 'react-native';
import { formColors } from '#/components/forms/formColors';
import { plainText } from './LinkedText';
import type { ControlProps } from './types';

/** The `TextInput` props shared by all inputs of a form. */
export const inputSettings = ({
  label,
  placeholder,
  keyboardHint = 'default',
  disabled = false,
  multiline = false,
  goToNextField,
}: ControlProps['field']): TextInputProps => ({
  'aria-label': plainText(label) || placeholder,
  placeholder,
  placeholderTextColor: formColors.hint,
  selectionColor: formColors.active,
  keyboardType: keyboardHint,
  editable: !disabled,
  autoCorrect: false,
  disableFullscreenUI: true,
  allowFontScaling: false,
  ...(!multiline &&
    goToNextField && { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: goToNextField }),
});
