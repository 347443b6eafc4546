/*
 * Draws a switch with its label beside it. The switch holds no state: it shows `isOn`, and a press
 * only calls `onPress`.
 */
import { StyleSheet, Switch, View } from 'react-native';
import { formColors } from '#/components/forms/formColors';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { LinkedText, plainText } from './LinkedText';
import type { SwitchProps } from './types';

/** On the web, the thumb of a switch that is on takes its colour from `activeThumbColor`. */
const thumb = { thumbColor: formColors.text, activeThumbColor: formColors.text };

/**
 * The caller has to change `isOn` in `onPress`, or the switch returns to its old position. The
 * label is given to the switch without markup, because the visible text is a separate element that
 * may contain links.
 */
export const Toggle = ({ label = '', isOn, onPress }: SwitchProps) => (
  <View style={styles.row}>
    <Switch
      aria-label={plainText(label)}
      value={isOn}
      onValueChange={onPress}
      {...thumb}
      trackColor={{ false: formColors.hint, true: formColors.active }}
      style={styles.switch}
    />
    <LinkedText style={styles.label}>{label}</LinkedText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  switch: { width: 50, margin: 8 },
  label: { flexShrink: 1, fontSize: rf(10) },
});
