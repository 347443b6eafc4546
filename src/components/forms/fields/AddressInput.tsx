/*
 * Renders a text input with a list of address suggestions below it. Both the text and the
 * suggestions belong to the parent: typing and picking go through the same `onChange`, and the
 * parent answers with new props. When suggestions appear, the surrounding form is scrolled so that
 * the list has room.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, Pressable, StyleSheet, TextInput, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { formColors } from '#/components/forms/formColors';
import { FormInputStyles } from '#/components/forms/FormInputStyles';
import { useScrollToTop } from '#/components/forms/KeyboardScrollView';
import { FontText } from '#/components/text/FontText';
import type { AddressSuggestion } from '#/services/addresses/addressLookup';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { inputSettings } from './inputSettings';
import type { ControlProps } from './types';

type Props = Omit<ControlProps, 'onChange'> & {
  suggestions: readonly AddressSuggestion[];
  /** Called with the text, and with the suggestion if one was picked. */
  onChange: (text: string, picked?: AddressSuggestion) => void;
};

/** An address input with suggestions below it. */
export const AddressInput = ({ field, value, suggestions, onChange, ...focus }: Props) => {
  // Holds input and list together, so scrolling to it brings the input to the top with the list
  // below.
  const box = useRef<View>(null);
  const scrollToTop = useScrollToTop();
  const hasSuggestions = suggestions.length > 0;
  // An effect event calls the current `scrollToTop` without making it a dependency of the effect.
  const showSuggestions = useEffectEvent(() => scrollToTop(box.current));
  useEffect(() => {
    // Depends on whether there are suggestions, not on which: going from three rows to two does
    // not scroll again, going from none to some does.
    if (hasSuggestions) showSuggestions();
  }, [hasSuggestions]);
  return (
    <View ref={box}>
      <TextInput
        {...inputSettings(field)}
        {...focus}
        value={String(value ?? '')}
        onChangeText={(text) => onChange(text)}
        style={[FormInputStyles.textField, field.inputStyle && FormInputStyles.customTextField]}
      />
      <View style={styles.list}>
        {suggestions.map((row) => (
          <Pressable
            key={row.format ?? row.suggestion}
            role="button"
            onPress={() => {
              Keyboard.dismiss();
              // The second argument lets the parent tell a pick from typing the same text.
              onChange(row.suggestion, row);
            }}
            style={dimWhenPressed(styles.row)}
          >
            <FontText style={styles.suggestion}>{row.suggestion}</FontText>
          </Pressable>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { backgroundColor: formColors.list },
  row: { minHeight: 40, justifyContent: 'center', paddingHorizontal: rf(8) },
  suggestion: { fontSize: rf(12) },
});
