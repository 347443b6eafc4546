/*
 * Draws a centred title above an italic value of at most two lines. A null, missing or empty value
 * is replaced by the text for `NONE`.
 */
import { StyleSheet, View } from 'react-native';
import { FontText } from '#/components/text/FontText';
import { getText } from '#/services/texts/getText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { TextLook } from '#/theme/themeStyles';

/**
 * `valueStyle` is applied last, so it overrides the default size; `EditInfoSection` uses this to
 * shrink long addresses.
 */
type Props = { title: string; titleStyle: TextLook; value?: string | null; valueStyle?: TextLook };

/** A value under its title. It is selectable: the help desk asks for the ids. */
export const AccountItem = ({ title, titleStyle, value, valueStyle }: Props) => (
  <View style={styles.item}>
    <FontText style={[titleStyle, styles.centred]}>{title}</FontText>
    <FontText italic selectable numberOfLines={2} style={[styles.actionValue, styles.centred, valueStyle]}>
      {value || getText('NONE')}
    </FontText>
  </View>
);

const styles = StyleSheet.create({
  item: { flex: 1, gap: rf(1) },
  centred: { textAlign: 'center' },
  actionValue: { fontSize: rf(13) },
});
