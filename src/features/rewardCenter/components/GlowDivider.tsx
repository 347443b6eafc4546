/*
 * Draws a thin strip with a glow that takes no touches, so whatever the glow overlaps can still be
 * pressed.
 */
import dividerGlows from '@edition/images/Shop_VIP_Divider_Glows.png';
import { StyleSheet, View } from 'react-native';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { vipDividerGlowsNineSlice } from '#/components/image/nineSliceRecords';

/** The line under a heading. Its glow lies behind what follows. */
export const GlowDivider = () => (
  <View pointerEvents="none" style={styles.line}>
    <NineSliceImage source={dividerGlows} ibw={vipDividerGlowsNineSlice} style={styles.glow} />
  </View>
);

/**
 * The glow is 20 high in a line of 6, so 14 hang below without moving what follows.
 */
const styles = StyleSheet.create({ line: { width: '100%', height: 6, marginTop: 5 }, glow: { height: 20 } });
