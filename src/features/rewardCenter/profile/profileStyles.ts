/*
 * Shared styles for the tabs of the profile panel.
 */
import { StyleSheet } from 'react-native';
import { titleShadow } from '#/theme/base/titleShadow';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';

/**
 * `as const` keeps 'center' a literal type, which the text style needs; a plain string would not
 * fit textAlign.
 */
const text = (size: number) => ({ fontSize: rf(size), textAlign: 'center', ...titleShadow }) as const;

export const profileStyles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  cards: { maxWidth: '100%', flexDirection: 'row', justifyContent: 'center', gap: wp(2) },
  large: text(18),
  heading: text(12.5),
  small: text(10),
});
