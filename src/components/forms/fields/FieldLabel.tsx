import { StyleSheet, View } from 'react-native';
import { formColors } from '#/components/forms/formColors';
import { FormInputStyles } from '#/components/forms/FormInputStyles';
import type { AutoFormInputProps } from '#/components/forms/types';
import { EditionPredicates } from '#/shared/editions';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { LinkedText } from './LinkedText';

/** Top offset of the raised label and of the link beside it. */
export const RAISED_TOP = tabletPhone(-rf(5), 0);

/** Top offset of the control, below the raised label. */
export const controlTop = (multiline?: boolean) => (multiline || EditionPredicates.isKez ? 20 : rf(13));

/**
 * A floating label: inside the empty input, raised once there is a value. In a multi-line field it is hidden instead.
 */
export const FieldLabel = ({ field, isRaised }: { field: AutoFormInputProps; isRaised: boolean }) => {
  const { label, multiline, inputStyle, customLabelStyle } = field;
  if (!label || (multiline && isRaised)) return null;
  const raised = { top: RAISED_TOP, color: formColors.hint, fontSize: inputStyle ? rf(12) : 15 };
  const { fontSize, lineHeight } = inputStyle ? FormInputStyles.customTextField : FormInputStyles.textField;
  const resting = {
    top: controlTop(multiline),
    color: multiline ? formColors.hint : formColors.text,
    fontSize,
    lineHeight,
    paddingVertical: inputStyle ? 1 : 3,
  };
  return (
    <View aria-hidden pointerEvents="none" style={styles.layer}>
      <LinkedText style={[styles.label, isRaised ? raised : resting, multiline && styles.inSheet, customLabelStyle]}>
        {label}
      </LinkedText>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  label: { paddingHorizontal: 3 },
  inSheet: { paddingVertical: rf(7), paddingHorizontal: rf(7) },
});
