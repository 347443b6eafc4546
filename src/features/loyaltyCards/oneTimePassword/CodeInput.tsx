import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { formColors } from '#/components/forms/formColors';
import { FontText } from '#/components/text/FontText';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

export const CODE_LENGTH = 6;
const CELLS = Array.from({ length: CODE_LENGTH }, (_, index) => index);

type Props = { label: string; value: string; onChange: (code: string) => void };

/** One invisible input over six cells, so that a code can be pasted or filled in by the phone. */
export const CodeInput = ({ label, value, onChange }: Props) => {
  const [hasFocus, setFocus] = useState(false);
  const next = Math.min(value.length, CODE_LENGTH - 1);
  return (
    <View style={styles.row}>
      {CELLS.map((at) => (
        <View key={at} aria-hidden style={[styles.cell, hasFocus && at === next && styles.next]}>
          <FontText weight={700} style={styles.digit}>
            {value[at]}
          </FontText>
        </View>
      ))}
      <TextInput
        aria-label={label}
        autoComplete="one-time-code"
        keyboardType="phone-pad"
        caretHidden
        disableFullscreenUI
        allowFontScaling={false}
        selectionColor="transparent"
        // What is typed or pasted next replaces a refused code.
        selectTextOnFocus={value.length === CODE_LENGTH}
        value={value}
        // Not `maxLength`, which would truncate a pasted code before its spaces are removed.
        onChangeText={(text) => onChange(text.replaceAll(/\s/g, '').slice(0, CODE_LENGTH))}
        onFocus={() => setFocus(true)}
        onBlur={() => setFocus(false)}
        style={styles.input}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap: rf(12), marginVertical: rf(14) },
  cell: {
    width: rf(40),
    height: rf(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rf(8),
    backgroundColor: palette.common[1],
  },
  next: { borderWidth: rf(3), borderColor: formColors.active },
  digit: { fontSize: rf(20), color: palette.common[0] },
  /** iOS gives no touches to a view that is wholly transparent. */
  input: { ...StyleSheet.absoluteFill, opacity: 0.02, color: 'transparent' },
});
