/*
 * Shows the logo first and then a loading bar made of three pictures: a cap, a stretched center
 * and the same cap mirrored. `usePreload` supplies the progress and starts the loading, while an
 * animated value owned here fades out the logo layer, which is rendered last and so lies on top.
 * Both follow the same delay.
 */
import loadingScreen from '@edition/images/AssetPreloader/loading_screen.jpg';
import backing from '@edition/images/AssetPreloader/loading-bar-backing.png';
import center from '@edition/images/AssetPreloader/loading-fill-center.png';
import side from '@edition/images/AssetPreloader/loading-fill-side.png';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { SplashScreenFooter } from '#/components/footers/SplashScreenFooter';
import { Picture } from '#/components/image/Picture';
import { onAnimationThread } from '#/platform/animation';
import { wp } from '#/theme/responsiveSize';
import { SplashScreenLoader } from './SplashScreenLoader';
import { usePreload } from './usePreload';

/**
 * Used twice: the pictures begin to load at the moment the logo begins to fade. The logo is gone
 * after 2500 ms.
 */
const LOGO_MS = 1500;
const FADE_MS = 1000;

/** The combined width of both end caps, in percent of the bar. */
const CAPS = 15;
const LEAST_FILL = 3;

/** The operator's logo alone, then the bar under it. */
export const SplashPreloader = () => {
  // The delay holds back the pictures alone; the start data are requested at once.
  const percentLoaded = usePreload(LOGO_MS);
  // Created once in the state initializer, so that re-renders for new progress keep the same value
  // and do not restart the fade.
  const [fadeAnim] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fade = Animated.timing(fadeAnim, {
      toValue: 0,
      delay: LOGO_MS,
      duration: FADE_MS,
      easing: Easing.linear,
      ...onAnimationThread,
    });
    fade.start();
    // Stops the fade if the screen unmounts before it ends.
    return () => fade.stop();
  }, [fadeAnim]);

  // The caps are always drawn and take 2 × 2.3 of the bar's 32 units, about 14.4 percent, so the
  // center gets what remains: 60 percent loaded gives a center of 45, and 99 gives 84.
  const width = percentLoaded > LEAST_FILL ? Math.max(percentLoaded - CAPS, 0) : LEAST_FILL;
  return (
    <View style={styles.screen}>
      <Picture source={loadingScreen} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.bar} role="progressbar" aria-valuenow={percentLoaded}>
        <Picture source={backing} style={StyleSheet.absoluteFill} />
        <View style={styles.row}>
          <Picture source={side} style={styles.cap} />
          <Picture source={center} resizeMode="stretch" style={[styles.center, { width: `${width}%` }]} />
          <Picture source={side} style={[styles.cap, styles.mirrored]} />
        </View>
      </View>
      <SplashScreenFooter />
      <SplashScreenLoader fadeAnim={fadeAnim} />
    </View>
  );
};

/**
 * The center's negative margin lets it overlap the caps slightly, and `mirrored` flips the side
 * picture for the right end.
 */
const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  bar: { width: wp(32), height: wp(7) },
  row: { position: 'absolute', left: wp(0.2), top: wp(1.1), width: wp(32), height: wp(4.5), flexDirection: 'row' },
  cap: { width: wp(2.3), height: '100%' },
  center: { height: '100%', marginHorizontal: -0.8 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
