/*
 * Puts its children in a card whose shape depends on `isLinked`, with a nine-slice frame behind
 * them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { profileCardNineSlice } from '#/components/image/nineSliceRecords';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, wp } from '#/theme/responsiveSize';

/**
 * Without `frameAsset` the children keep their places, because the frame lies outside the layout.
 */
type Props = { isLinked: boolean; frameAsset?: { uri: string }; children: ReactNode };

/** The frame round a balance, or round an invitation to get a card. */
export const ProfileCardFrame = ({ isLinked, frameAsset, children }: Props) => (
  <View style={[styles.card, isLinked ? styles.linked : styles.unlinked]}>
    {frameAsset && (
      <NineSliceImage
        source={frameAsset}
        ibw={profileCardNineSlice}
        manualAssetScale={0.5}
        style={StyleSheet.absoluteFill}
      />
    )}
    {children}
  </View>
);

/**
 * A linked card is a square. An unlinked one has a fixed width and a minimum height, so longer
 * words make it taller, and its side padding overrides the general one.
 */
const styles = StyleSheet.create({
  card: { flexShrink: 1, alignItems: 'center', justifyContent: 'space-around', padding: wp(1.4) },
  linked: { width: hp(36), aspectRatio: 1 },
  unlinked: { width: wp(37), minHeight: wp(tabletPhone(28, 23.5)), paddingHorizontal: wp(2.4) },
});
