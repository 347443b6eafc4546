/*
 * Draws a full-screen layer with a centered logo. The caller owns the animated opacity and runs
 * the animation; nothing is started or stopped here.
 */
import logo from '@edition/images/AssetPreloader/loading-logo.png';
import { Animated, StyleSheet } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { palette } from '#/theme/palette';
import { wp } from '#/theme/responsiveSize';

/** The logo on black, above everything else. `fadeAnim` is its opacity. */
export const SplashScreenLoader = ({ fadeAnim }: { fadeAnim: Animated.Value }) => (
  <Animated.View style={[styles.layer, { opacity: fadeAnim }]}>
    <Picture source={logo} style={styles.logo} />
  </Animated.View>
);

/**
 * Positioned absolutely, the layer covers its siblings without moving them, and stays mounted when
 * its opacity reaches 0.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.common[0],
  },
  logo: { width: wp(30), height: wp(30) },
});
