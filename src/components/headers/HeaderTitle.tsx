import { StyleSheet } from 'react-native';
import { FontText } from '#/components/text/FontText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/** The bold title on the bar across a popup's top. */
export const HeaderTitle = ({ children }: { children: string }) => (
  <FontText weight={700} style={styles.title}>
    {children}
  </FontText>
);

const styles = StyleSheet.create({ title: { width: '100%', fontSize: rf(22), textAlign: 'center' } });
