import { StyleSheet } from 'react-native';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/** Styles shared by the link invitations. The card picture takes the height that the texts leave. */
export const invitationStyles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'stretch', alignItems: 'center', paddingVertical: rf(10) },
  title: { fontSize: rf(19), textAlign: 'center', textTransform: 'uppercase' },
  subtitle: { paddingHorizontal: rf(20), paddingVertical: rf(5), fontSize: rf(12), textAlign: 'center' },
  button: { width: rf(110), height: rf(35) },
  cards: { flex: 1, width: '80%', marginVertical: rf(4) },
});
