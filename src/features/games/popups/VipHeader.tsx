/*
 * Renders a popup's title in capitals, either as plain text or centred in a band over a
 * `FullModalHeader`.
 */
import { StyleSheet, View } from 'react-native';
import { FullModalHeader } from '#/components/headers/FullModalHeader';
import { FontText } from '#/components/text/FontText';
import { generateRender } from '#/shared/editions';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

const DefaultVipHeader = ({ children }: { children: string }) => (
  <FontText weight={500} style={[styles.text, styles.plain]}>
    {children}
  </FontText>
);

/**
 * The band's height is a percentage, so it depends on a parent with a height of its own. In
 * `VipAccessFlow` that is `content`.
 */
const QuilborneVipHeader = ({ children }: { children: string }) => (
  <View style={styles.band}>
    <FullModalHeader />
    <FontText weight={600} style={styles.text}>
      {children}
    </FontText>
  </View>
);

export const VipHeader = generateRender({ default: DefaultVipHeader, quilborne: QuilborneVipHeader });

/**
 * `text` is shared by both variants. Only the plain one adds padding above, since the band centres
 * its text.
 */
const styles = StyleSheet.create({
  text: { width: '100%', fontSize: rf(18.5), textAlign: 'center', textTransform: 'uppercase' },
  plain: { paddingTop: '3%' },
  band: { width: '100%', height: '15%', marginBottom: '1%', alignItems: 'center', justifyContent: 'center' },
});
