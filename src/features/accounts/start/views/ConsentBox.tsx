/*
 * Draws a checkbox row that keeps no state of its own. The tick comes in as isTicked and a press
 * goes out through onPress, so the picture changes once the caller renders again with the new
 * value.
 */
import ticked from '@edition/images/Checkbox.png';
import empty from '@edition/images/Checkbox_Deselected.png';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { TestIds } from '#/shared/testIds';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/**
 * Given children replace the default label. The fallback uses ??, so the AGREE_TERMS text appears
 * for undefined or null, but not for an empty string.
 */
type Props = { isTicked: boolean; onPress: () => void; children?: ReactNode; testID?: string };

/** The checkbox for accepting the terms. A press on its label toggles it too. */
export const ConsentBox = ({ isTicked, onPress, children, testID = TestIds.TERMS_MODAL_CHECKBOX }: Props) => (
  <Pressable
    testID={testID}
    role="checkbox"
    aria-checked={isTicked}
    onPress={onPress}
    style={dimWhenPressed(styles.row, 0.3)}
  >
    <Picture source={isTicked ? ticked : empty} style={styles.box} />
    {children ?? <RichText style={styles.text}>{getText('AGREE_TERMS')}</RichText>}
  </Pressable>
);

/**
 * The row and its default text may both shrink, so a long label wraps next to the box.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: rf(7), paddingVertical: rf(6) },
  box: { width: rf(20), height: rf(20) },
  text: { fontSize: rf(12), flexShrink: 1 },
});
