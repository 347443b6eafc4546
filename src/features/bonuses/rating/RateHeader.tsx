/*
 * Draws the title and subtitle above the rating question in one of two layouts, chosen by edition.
 * Both take the same props, so the screen that uses the header needn't know which one it gets.
 * Positions and sizes come largely from the theme's RateUs styles.
 */
import lights from '@edition/images/Light_Divider.png';
import lightDivider from '@edition/images/Purchase_Flow_Assets/Light_Divider.png';
import settingsDivider from '@edition/images/Settings/Settings_Divider.png';
import { StyleSheet, View } from 'react-native';
import { FullModalHeader } from '#/components/headers/FullModalHeader';
import { HeaderTitle } from '#/components/headers/HeaderTitle';
import { Picture } from '#/components/image/Picture';
import { GradientText } from '#/components/text/GradientText';
import { RichText } from '#/components/text/RichText';
import { generateRender } from '#/shared/editions';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

type Props = { title: string; subtitle: string };

/** Where the theme makes the divider high, its two lights frame the stars. */
const divider = generateRender({ default: lightDivider, dmu: lights, plix: lights, kez: settingsDivider });

/**
 * The divider is positioned absolutely and takes no room in the layout. The theme's style comes
 * last in the array, so it can override the shared bar style, and the picture stretches to
 * whatever box results.
 */
const DefaultRateHeader = ({ title, subtitle }: Props) => {
  const theme = useThemeContext().RateUs;
  return (
    <>
      <View style={theme.HeaderContainer}>
        <GradientText style={theme.TitleText}>{title}</GradientText>
        <GradientText style={theme.SubtitleText}>{subtitle}</GradientText>
      </View>
      <Picture source={divider} resizeMode="stretch" style={[styles.bar, theme.Divider]} />
    </>
  );
};

/**
 * The bar comes first so that title and subtitle, which follow it, are drawn on top. Being
 * absolute, it doesn't push them down.
 */
const HighlightedRateHeader = ({ title, subtitle }: Props) => {
  const theme = useThemeContext().RateUs;
  return (
    <View style={[styles.across, theme.HighlightedHeaderContainer]}>
      <FullModalHeader style={[styles.bar, theme.FullModalHeader]} />
      <View style={theme.TitleWrapper}>
        <HeaderTitle>{title}</HeaderTitle>
      </View>
      <View style={theme.SubTitleWrapper}>
        <RichText style={styles.subtitle}>{subtitle}</RichText>
      </View>
    </View>
  );
};

/**
 * The choice is between whole components, so a new layout must accept the same title and subtitle.
 */
export const RateHeader = generateRender({
  default: DefaultRateHeader,
  vo: HighlightedRateHeader,
  quilborne: HighlightedRateHeader,
});

const styles = StyleSheet.create({
  across: { width: '100%' },
  bar: { position: 'absolute' },
  subtitle: { fontSize: rf(14), fontWeight: '700' },
});
