/*
 * Combines a text input with a button that switches the masking of its text. The local
 * `showPassword` state drives the masking, the button's picture and its spoken label together, so
 * the three cannot disagree.
 */
import hidePicture from '@edition/images/Icon_Hide.png';
import showPicture from '@edition/images/Icon_Show.png';
import { type Ref, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/**
 * `secureTextEntry` is left out because the button alone decides on masking. It is also set after
 * the spread props, whereas the defaults before them can be overridden by the caller.
 */
type Props = Omit<TextInputProps, 'secureTextEntry'> & {
  /**
   * Reaches the `TextInput` with the other props, so a form can focus the input itself.
   */
  ref?: Ref<TextInput>;
  /** Position of the show-password button. */
  customPeekerStyle?: StyleProp<ViewStyle>;
};

/** An input that masks its text until the eye button is pressed. */
export const PasswordInput = ({ customPeekerStyle, ...rest }: Props) => {
  // Starts masked on each mount, and the choice is lost when the input unmounts.
  const [showPassword, setShowPassword] = useState(false);
  return (
    <View>
      <TextInput
        autoCapitalize="none"
        autoCorrect={false}
        disableFullscreenUI
        allowFontScaling={false}
        {...rest}
        secureTextEntry={!showPassword}
      />
      <Pressable
        role="button"
        aria-label={showPassword ? 'Hide password' : 'Show password'}
        hitSlop={12}
        style={dimWhenPressed(customPeekerStyle ?? styles.peeker)}
        onPress={() => setShowPassword(!showPassword)}
      >
        <Picture source={showPassword ? hidePicture : showPicture} style={styles.eye} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  peeker: { position: 'absolute', right: 8, top: 0, bottom: 0, justifyContent: 'center', zIndex: 1 },
  eye: { width: rf(14), height: rf(14) },
});
