/*
 * Adapts the input controls of the general forms to the card popups, where the parent holds the
 * value. The props choose one of three controls, and the rest of them is passed on as the field
 * description with the popup's own styling added. A change comes back to the parent as a string.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dropdown } from '#/components/forms/fields/Dropdown';
import { PasswordControl } from '#/components/forms/fields/PasswordControl';
import { TextControl } from '#/components/forms/fields/TextControl';
import { FormInputTypes } from '#/components/forms/FormInputTypes';
import type { FormInputDescriptor } from '#/components/forms/types';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

type Props = Omit<FormInputDescriptor, 'type'> & {
  value?: string;
  /**
   * Gets '' when the control reports null or undefined, so the parent need not handle either.
   */
  onChange: (value: string) => void;
  isSecret?: boolean;
  /** Its share of the row's width. */
  flex?: number;
};

/** A controlled input, not bound to the form store. With `options` it is a dropdown. */
export const CardField = ({ value = '', onChange, isSecret, flex = 1, ...field }: Props) => {
  const Input = isSecret ? PasswordControl : TextControl;
  // `options` wins over `isSecret`: a field with both is a dropdown.
  const Control = field.options ? Dropdown : Input;
  // The order around the spread matters. `label` stands before it, so a caller's label replaces
  // the placeholder as the label, while the type, the class name and the styles stand after it and
  // can't be overridden.
  return (
    <View style={[styles.field, { flex }]}>
      <Control
        field={{
          label: field.placeholder,
          ...field,
          type: FormInputTypes.TEXT,
          customClassName: 'transparentTesselcardInput',
          inputFieldStyle: styles.input,
          customPeeker: styles.eye,
        }}
        value={value}
        onChange={(entered) => onChange(String(entered ?? ''))}
      />
    </View>
  );
};

export const FieldRow = ({ children }: { children: ReactNode }) => (
  <View style={useThemeContext().FormInputs.InputRow}>{children}</View>
);

const styles = StyleSheet.create({
  field: { marginVertical: rf(tabletPhone(8, 2)) },
  input: {
    fontSize: rf(tabletPhone(15, 12)),
    lineHeight: rf(tabletPhone(20, 16)),
    height: rf(tabletPhone(38, 27)),
    // Takes back the general padding, which a browser would prefer to the one at the sides.
    padding: 0,
    paddingHorizontal: rf(tabletPhone(10, 7)),
    borderRadius: rf(4),
  },
  eye: { position: 'absolute', right: rf(16), top: 0, bottom: 0, justifyContent: 'center' },
});
