/*
 * Shows a full-screen picture with a progress bar in its center. Mounting it also starts the work:
 * `usePreload` loads the start data and the pictures, and returns the progress that sets the width
 * of the fill inside the frame.
 */
import loadingScreen from '@edition/images/AssetPreloader/loading_screen.jpg';
import fill from '@edition/images/AssetPreloader/Loading_Bar_Fill.png';
import inset from '@edition/images/AssetPreloader/Loading_Bar_Inset.png';
import { StyleSheet, View } from 'react-native';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { loadingBarFillNineSlice, loadingBarInsetNineSlice } from '#/components/image/nineSliceRecords';
import { Picture } from '#/components/image/Picture';
import { tabletPhone } from '#/theme/deviceChoice';
import { usePreload } from './usePreload';

/**
 * In percent of the frame's inside. At 4 percent loaded the bar is drawn 10 percent wide, while
 * `aria-valuenow` still reports 4. From 10 on both agree, up to the 99 at which the hook stops.
 */
const LEAST_FILL = 10;

export const DefaultPreloader = () => {
  const percentLoaded = usePreload();
  return (
    <View style={styles.screen}>
      <Picture source={loadingScreen} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.box} role="progressbar" aria-valuenow={percentLoaded}>
        <NineSliceImage source={inset} ibw={loadingBarInsetNineSlice} style={styles.frame} innerStyle={styles.inside}>
          <NineSliceImage
            source={fill}
            ibw={loadingBarFillNineSlice}
            style={[styles.fill, { width: `${Math.max(percentLoaded, LEAST_FILL)}%` }]}
          />
        </NineSliceImage>
      </View>
    </View>
  );
};

/**
 * Shared by frame and fill, so that their corners have the same radius.
 */
const borderRadius = tabletPhone(20, 12.5);

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: { width: '33%' },
  frame: { width: '100%', height: tabletPhone(40, 25), borderRadius, overflow: 'hidden' },
  inside: { justifyContent: 'center', paddingHorizontal: tabletPhone(6, 3) },
  fill: { height: '73%', borderRadius, overflow: 'hidden' },
});
