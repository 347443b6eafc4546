/*
 * Shows a line of outlined, upper-case text above a logo. It takes no props and keeps no state;
 * the text comes from `getText`, the logo from the edition's images.
 */
import logo from '@edition/images/AssetPreloader/loading-logo.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { StrokedText } from '#/components/text/StrokedText';
import { getText } from '#/services/texts/getText';
import { palette } from '#/theme/palette';
import { wp } from '#/theme/responsiveSize';

/** The operator's name and logo, in the lower right corner. */
export const SplashScreenFooter = () => (
  <View style={styles.footer}>
    <StrokedText strokeColor={palette.common[0]} strokeWidth={1}>
      <FontText weight={800} style={styles.text}>
        {getText('SPLASH_SCREEEN_FOOTER_RIGHT')}
      </FontText>
    </StrokedText>
    <Picture source={logo} style={styles.logo} />
  </View>
);

/**
 * Absolute, so the footer takes no space in the layout. It sits at the lower right of its parent,
 * which must fill the screen for that to be the screen's corner.
 */
const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    right: wp(2.5),
    bottom: 0,
    height: wp(9),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: wp(1.2), textTransform: 'uppercase' },
  logo: { width: wp(7), height: wp(5) },
});
