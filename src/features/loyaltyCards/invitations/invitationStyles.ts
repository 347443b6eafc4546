import { StyleSheet } from 'react-native';
import { responsiveFontSize as rf } from '../../../theme/responsiveSize';

/** What the popups that invite to link have in common. The cards take the room that the words leave. */
export const invitationStyles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'stretch', alignItems: 'center', paddingVertical: rf(10) },
  title: { fontSize: rf(19), textAlign: 'center', textTransform: 'uppercase' },
  subtitle: { paddingHorizontal: rf(20), paddingVertical: rf(5), fontSize: rf(12), textAlign: 'center' },
  cards: { flex: 1, width: '80%', marginVertical: rf(4) },
});
