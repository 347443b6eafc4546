/*
 * Shows a value in an input's style and opens a dialog when pressed. The open state lives here,
 * and the content is a function that receives `close`, so a picker can end the dialog after a
 * pick. Opening and closing call `onFocus` and `onBlur`, which lets a form treat this field like a
 * real input.
 */
import { type ReactNode, useState } from 'react';
import { Keyboard, Pressable, type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { formColors } from '#/components/forms/formColors';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { TextLook } from '#/theme/themeStyles';
import { PickerDialog } from './PickerDialog';

type Props = {
  label?: string;
  /** The selected value, or a placeholder. */
  text?: string;
  /**
   * Affects only the text colour: `text` may be a placeholder, which has to look different from a
   * value.
   */
  isEmpty: boolean;
  disabled?: boolean;
  style?: StyleProp<TextLook>;
  /**
   * Replaces the arrow and is shown even when the field is disabled, whereas the arrow is then
   * left out.
   */
  icon?: PictureSource;
  iconStyle?: StyleProp<ViewStyle>;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Renders the dialog's content while it is open. */
  children: (close: () => void) => ReactNode;
};

/** Looks like an input, but opens a dialog instead of the keyboard. */
export const PickerField = ({
  label,
  text = '',
  isEmpty,
  disabled,
  style,
  icon,
  iconStyle,
  onFocus,
  onBlur,
  children,
}: Props) => {
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    // Another field's keyboard may still be up, and nothing is typed in this one.
    Keyboard.dismiss();
    setOpen(true);
    onFocus?.();
  };
  // Runs after a pick as well as after a cancel, so `onBlur` does not mean that the value changed.
  const close = () => {
    setOpen(false);
    onBlur?.();
  };
  // The inner input serves only for its looks. It takes no touches, tab stops or screen reader
  // focus, so these go to the `Pressable`, whose label joins both parts: `Country` and `France`
  // give `Country: France`. The content is mounted only while open, so its local state starts
  // afresh each time.
  return (
    <>
      <Pressable
        role="button"
        aria-label={[label, text].filter(Boolean).join(': ')}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
        style={dimWhenPressed()}
      >
        <View aria-hidden pointerEvents="none">
          <TextInput
            readOnly
            tabIndex={-1}
            allowFontScaling={false}
            value={text}
            style={[style, isEmpty && styles.empty]}
          />
          <View style={[styles.iconHolder, iconStyle]}>
            {icon === undefined ? (
              !disabled && <View style={styles.arrow} />
            ) : (
              <Picture source={icon} style={styles.icon} />
            )}
          </View>
        </View>
      </Pressable>
      {isOpen && (
        <PickerDialog title={label} close={close}>
          {children(close)}
        </PickerDialog>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  empty: { color: formColors.hint },
  iconHolder: { position: 'absolute', top: 0, bottom: 0, right: 16, justifyContent: 'center' },
  arrow: {
    width: rf(6),
    height: rf(6),
    marginBottom: rf(3),
    borderRightWidth: 2,
    borderBottomWidth: 2,
    borderColor: formColors.hint,
    transform: [{ rotate: '45deg' }],
  },
  icon: { width: rf(12), height: rf(8) },
});
