/*
 * Holds the layout and text styles that the success and failure views share, so that both fill the
 * result frame alike.
 */
import { StyleSheet } from 'react-native';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

const line = { color: palette.common[1], textAlign: 'center', fontWeight: '500', fontStyle: 'italic' } as const;

/**
 * `middle` takes the height that the header and the button leave, which keeps the button at the
 * bottom. `picture` flexes inside it up to its maximum height, so it gives way on a short screen.
 */
export const resultStyles = StyleSheet.create({
  column: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: rf(8),
  },
  middle: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center', gap: rf(4), marginBottom: rf(6) },
  picture: { flex: 1, width: '70%', maxHeight: rf(200) },
  firstLine: { ...line, fontSize: rf(13), lineHeight: rf(16) },
  secondLine: { ...line, fontSize: rf(12), lineHeight: rf(16) },
  button: { width: tabletPhone(200, rf(120)), height: tabletPhone(62, rf(38)) },
});
