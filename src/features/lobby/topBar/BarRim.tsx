/*
 * Draws a nine-slice frame that sticks out of its parent by RIM at the top, left and right.
 */
import hollow from '@edition/images/TopBarIAP_Backing.png';
import { StyleSheet } from 'react-native';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import type { NineSliceMetadata } from '#/components/image/NineSliceMetadata';
import { wp } from '#/theme/responsiveSize';

const hollowNineSlice: NineSliceMetadata = {
  dimensions: { width: 172, height: 52 },
  optical: { top: 0, left: 15, right: 15, bottom: 10 },
  nine: { top: 26, left: 38, right: 38, bottom: 26 },
};

/** The recessed frame behind a display in the top bar. */
export const BarRim = () => (
  <NineSliceImage source={hollow} ibw={hollowNineSlice} manualAssetScale={HEIGHT / 42} style={styles.rim} />
);

const RIM = wp(0.25);
/**
 * One RIM above and one below a height of wp(3.5). The scale divides by 42, which equals the
 * picture's 52 less its optical bottom of 10.
 */
const HEIGHT = wp(3.5) + 2 * RIM;

const styles = StyleSheet.create({
  rim: { position: 'absolute', top: -RIM, left: -RIM, right: -RIM, height: HEIGHT },
});
