import type { Ref } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { PasswordInput } from '#/components/forms/fields/PasswordInput';
import { formColors } from '#/components/forms/formColors';
import { FontText } from '#/components/text/FontText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { TextLook } from '#/theme/themeStyles';

type Props = Omit<TextInputProps, 'style'> & {
  ref?: Ref<TextInput>;
  /** Masks the input. */
  isPassword?: boolean;
  /** The validation message. */
  problem?: string;
  /** The screen's theme styles for its fields. */
  look: { InputField: TextLook; Peeker: ViewStyle };
  style?: StyleProp<ViewStyle>;
};

/** Aligns the show-password icon with the text, whatever margins and padding the theme sets on the field. */
const besideLetters = ({
  marginVertical = 0,
  marginTop,
  marginBottom,
  padding = 0,
  paddingTop,
  paddingBottom,
}: TextLook) => ({
  top: Number(marginTop ?? marginVertical) + Number(paddingTop ?? padding),
  bottom: Number(marginBottom ?? marginVertical) + Number(paddingBottom ?? padding),
  justifyContent: 'center' as const,
});

/** A text field of the sign-in forms. The placeholder doubles as its label. */
export const AccountInput = ({ isPassword = false, problem, look, style, placeholder, ...rest }: Props) => {
  const settings = {
    'aria-label': placeholder,
    placeholder,
    placeholderTextColor: formColors.hint,
    selectionColor: formColors.active,
    autoCorrect: false,
    disableFullscreenUI: true,
    allowFontScaling: false,
    style: [look.InputField, styles.input],
    ...rest,
  };
  return (
    <View style={style}>
      {isPassword ? (
        <PasswordInput {...settings} customPeekerStyle={[look.Peeker, besideLetters(look.InputField)]} />
      ) : (
        <TextInput {...settings} />
      )}
      {problem ? (
        <FontText role="alert" style={styles.problem}>
          {problem}
        </FontText>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  /** No focus outline: the caret already shows the focus. */
  input: { outlineStyle: 'solid', outlineWidth: 0 },
  problem: {
    minHeight: rf(18),
    paddingVertical: 2,
    marginHorizontal: 10,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: formColors.notice,
    fontSize: rf(12),
  },
});
