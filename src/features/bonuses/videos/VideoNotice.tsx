/*
 * Gives the video popups a common frame: a title on top, a picture over a glowing divider, and the
 * caller's children in the space left. The title comes in two forms, chosen per edition, while the
 * rest of the layout is the same for both.
 */
import dividerGlows from '@edition/images/Shop_VIP_Divider_Glows.png';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View } from 'react-native';
import { FullModalHeader } from '#/components/headers/FullModalHeader';
import { HeaderTitle } from '#/components/headers/HeaderTitle';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { GradientText } from '#/components/text/GradientText';
import { generateRender } from '#/shared/editions';
import { useThemeContext } from '#/theme/ThemeContext';
import type { TextLook } from '#/theme/themeStyles';

type TitleProps = { title: string; theme: StyleProp<TextLook> };

const GradientTitle = ({ title, theme }: TitleProps) => (
  <View style={styles.header}>
    <GradientText style={theme}>{title}</GradientText>
  </View>
);

/**
 * Takes the same props as `GradientTitle` so that either can be rendered, but ignores `theme`: its
 * look comes from the header components.
 */
const BarTitle = ({ title }: TitleProps) => (
  <View style={[styles.header, styles.bar]}>
    <FullModalHeader />
    <HeaderTitle>{title}</HeaderTitle>
  </View>
);

/**
 * Chosen once when the module loads, not on each render.
 */
const ModalTitleHeader = generateRender({ default: GradientTitle, quilborne: BarTitle });

/** The layout of the reward and come-back-later popups: title, divider, picture, then the children. */
export const VideoNotice = ({
  picture,
  children,
  ...title
}: TitleProps & { picture: PictureSource; children: ReactNode }) => {
  const theme = useThemeContext().VideoAds;
  // The picture is positioned absolutely over the divider, so it adds nothing to the wrapper's
  // size.
  return (
    <View style={[styles.content, theme.DialogContentContainer]}>
      <ModalTitleHeader {...title} />
      <View style={theme.MainIconWrapper}>
        <Picture source={dividerGlows} resizeMode="stretch" style={theme.MainHeaderDivider} />
        <Picture source={picture} style={styles.picture} />
      </View>
      <View style={styles.rest}>{children}</View>
    </View>
  );
};

/**
 * `bar` follows `header` in the style array, so its 19% replaces the 15%. In `picture`, `top` has
 * to come after the spread, or `absoluteFill` would set it back to 0.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignSelf: 'stretch' },
  header: { width: '100%', height: '15%', alignItems: 'center', justifyContent: 'center' },
  bar: { height: '19%' },
  picture: { ...StyleSheet.absoluteFill, top: '6%' },
  rest: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'space-evenly', paddingBottom: '1.5%' },
});
