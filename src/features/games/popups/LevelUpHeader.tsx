/*
 * Draws the same title in three variants, from which `generateRender` makes the exported
 * component. They differ in whether there is a glow below the title and a `FullModalHeader` behind
 * it. Every outer element is positioned absolutely, so the header takes no height from the popup
 * around it.
 */
import dividerGlows from '@edition/images/Shop_VIP_Divider_Glows.png';
import { StyleSheet, View } from 'react-native';
import { FullModalHeader } from '#/components/headers/FullModalHeader';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { vipDividerGlowsNineSlice } from '#/components/image/nineSliceRecords';
import { FontText } from '#/components/text/FontText';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';

const LevelUpText = () => (
  <FontText weight={500} style={styles.text}>
    {getText('LEVEL_UP_TEXT')}
  </FontText>
);

const Glow = () => <NineSliceImage source={dividerGlows} ibw={vipDividerGlowsNineSlice} style={styles.glow} />;

const DefaultLevelUpText = () => (
  <>
    <Glow />
    <View style={styles.band}>
      <LevelUpText />
    </View>
  </>
);

const KezLevelUpText = () => (
  <>
    <Glow />
    <View style={styles.band}>
      <FullModalHeader />
      <LevelUpText />
    </View>
  </>
);

/**
 * Has no glow. As in the variant above, the header comes before the text, so that the text is
 * painted over it.
 */
const QuilborneLevelUpText = () => (
  <View style={styles.band}>
    <FullModalHeader />
    <LevelUpText />
  </View>
);

/** The title of a popup about the player's level. */
export const LevelUpHeader = generateRender({
  default: DefaultLevelUpText,
  kez: KezLevelUpText,
  quilborne: QuilborneLevelUpText,
});

/**
 * The glow starts at wp(8.2), just under the band, which ends at wp(8).
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, width: '100%', height: wp(8) },
  text: { top: wp(2.5), fontSize: rf(20), textAlign: 'center' },
  glow: { position: 'absolute', top: wp(8.2), width: '100%', height: wp(50) },
});
