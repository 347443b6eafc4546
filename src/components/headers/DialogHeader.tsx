/*
 * Draws a title above a subtitle in one of two arrangements, which `generateRender` selects by
 * edition. Both return fragments, so their boxes become direct children of the caller's container
 * and their percentage heights refer to it. That container therefore needs a height of its own.
 */
import dividerGlows from '@edition/images/Shop_VIP_Divider_Glows.png';
import { type StyleProp, StyleSheet, View } from 'react-native';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { vipDividerGlowsNineSlice } from '#/components/image/nineSliceRecords';
import { FontText } from '#/components/text/FontText';
import { GradientText } from '#/components/text/GradientText';
import { generateRender } from '#/shared/editions';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import type { TextLook } from '#/theme/themeStyles';
import { FullModalHeader } from './FullModalHeader';
import { HeaderTitle } from './HeaderTitle';

type Props = {
  title: string;
  subtitle: string;
  /** The title's look, in editions that draw it with a gradient. */
  theme?: StyleProp<TextLook>;
};

/**
 * The divider comes before the subtitle in the same box and takes half of its height, which pushes
 * the text below it.
 */
const DefaultHeader = ({ title, subtitle, theme }: Props) => (
  <>
    <View style={styles.title}>
      <GradientText style={theme}>{title}</GradientText>
    </View>
    <View style={styles.subtitleBox}>
      <NineSliceImage source={dividerGlows} ibw={vipDividerGlowsNineSlice} style={styles.divider} />
      <FontText style={styles.subtitle}>{subtitle}</FontText>
    </View>
  </>
);

/**
 * Ignores `theme`, as `HeaderTitle` brings its own look. `FullModalHeader` gets no style and so
 * fills the bar's box, with the title centred over it.
 */
const HighlightedHeader = ({ title, subtitle }: Props) => (
  <>
    <View style={styles.bar}>
      <FullModalHeader />
      <HeaderTitle>{title}</HeaderTitle>
    </View>
    <View style={styles.highlightedSubtitleBox}>
      <FontText style={[styles.subtitle, { top: 15 }]}>{subtitle}</FontText>
    </View>
  </>
);

/** Title and subtitle of a dialog. */
export const DialogHeader = generateRender({ default: DefaultHeader, quilborne: HighlightedHeader });

/**
 * In a container 500 high, `subtitleBox` takes 200 and its divider 100. The divider's `marginTop`
 * is a percentage too, but of the width, so it grows with a wider dialog.
 */
const styles = StyleSheet.create({
  title: { height: '15%', paddingTop: rf(16), alignItems: 'center' },
  subtitleBox: { width: '100%', height: '40%' },
  divider: { width: '100%', height: '50%', marginTop: '2%' },
  subtitle: { fontSize: rf(14), textAlign: 'center' },
  bar: {
    height: tabletPhone('17%', '22%'),
    top: tabletPhone(androidIos(wp(-2.8), wp(-2)), androidIos(wp(0.2), 0)),
    alignItems: 'center',
    justifyContent: 'center',
  },
  highlightedSubtitleBox: { width: '100%', height: wp(5), marginTop: wp(2), alignItems: 'center' },
});
