/*
 * Provides two alternative bodies for the notice, built from the same two text pieces. Both return
 * fragments, so their parts become direct children of the column in `GameUnavailable`, which
 * spaces them and is the base of their percentage heights. Wrapping them in a view would change
 * both.
 */
import divider from '@edition/images/Shop_VIP_Divider_Glows.png';
import { StyleSheet, View } from 'react-native';
import { FullModalHeader } from '#/components/headers/FullModalHeader';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { vipDividerGlowsNineSlice } from '#/components/image/nineSliceRecords';
import { FontText } from '#/components/text/FontText';
import { getText } from '#/services/texts/getText';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/**
 * The comma is added here, so the first text must not end with one; the two lines read as one
 * sentence.
 */
const Explanation = () => (
  <View style={styles.explanation}>
    <FontText style={styles.line}>{`${getText('GAME_UNAVAILABLE')},`}</FontText>
    <FontText style={styles.line}>{getText('TRY_AGAIN_LATER')}</FontText>
  </View>
);

const WhatHappened = () => <FontText style={styles.whatHappened}>{getText('SOMETHING_WENT_WRONG')}</FontText>;

/**
 * Groups everything into two blocks, so the column spaces three items including the button. The
 * divider takes half of its block, which is 12.5% of the notice's height.
 */
export const DefaultContainer = () => (
  <>
    <View style={styles.block}>
      <FontText weight={600} style={styles.title}>{`${getText('SORRY')}!`}</FontText>
      <WhatHappened />
    </View>
    <View style={[styles.block, styles.lower]}>
      <NineSliceImage source={divider} ibw={vipDividerGlowsNineSlice} style={styles.divider} />
      <Explanation />
    </View>
  </>
);

/**
 * Leaves the texts outside any block, so the column spaces four items: header, reason, explanation
 * and button.
 */
export const QuilborneContainer = () => (
  <>
    <View style={styles.header}>
      <FullModalHeader />
      <FontText weight={600} style={styles.headerTitle}>{`${getText('SORRY')}!`}</FontText>
    </View>
    <WhatHappened />
    <Explanation />
  </>
);

/**
 * The `top` offsets move a block without shifting its neighbours, whereas the negative margin of
 * `explanation` pulls it up towards the divider in the layout itself. Font sizes scale through
 * `rf` while the boxes use percentages, so a larger font can outgrow its box.
 */
const styles = StyleSheet.create({
  block: { width: '100%', height: '25%', alignItems: 'center' },
  lower: { top: '1%' },
  title: {
    marginVertical: '2%',
    fontSize: rf(24),
    textAlign: 'center',
    textShadowColor: palette.common[0],
    textShadowOffset: { width: 2, height: 2 },
    textShadowRadius: 4,
  },
  whatHappened: { fontSize: rf(14), textAlign: 'center' },
  divider: { width: '100%', height: '50%', marginTop: '2%' },
  explanation: { width: '100%', marginTop: -8 },
  line: {
    fontSize: rf(20),
    textAlign: 'center',
    textShadowColor: palette.primary[16],
    textShadowOffset: { width: 0, height: 0.6 },
    textShadowRadius: 2,
  },
  header: { width: '100%', height: '20%', top: '-1%', alignItems: 'center', justifyContent: 'center' },
  headerTitle: { width: '100%', fontSize: rf(18.5), textAlign: 'center' },
});
