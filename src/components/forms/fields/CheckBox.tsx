/*
 * Draws a checkbox whose state belongs to the parent: `isOn` selects the picture and the state
 * told to screen readers, and a press just calls `onPress`. The label lies inside the pressable
 * row, so pressing it counts too.
 */
import checked from '@edition/images/Checkbox.png';
import unchecked from '@edition/images/Checkbox_Deselected.png';
import { Pressable, StyleSheet } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { SwitchProps } from './types';

export const CheckBox = ({ label, isOn, onPress }: SwitchProps) => (
  <Pressable role="checkbox" aria-checked={isOn} onPress={onPress} style={dimWhenPressed(styles.row)}>
    <Picture source={isOn ? checked : unchecked} style={styles.box} />
    <RichText style={styles.label}>{label}</RichText>
  </Pressable>
);

/**
 * The label may shrink, so a long text wraps beside the box.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: rf(6), padding: rf(4) },
  box: { width: rf(18), height: rf(18) },
  label: { flexShrink: 1, fontSize: rf(13) },
});
