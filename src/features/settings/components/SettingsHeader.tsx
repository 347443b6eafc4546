/*
 * Draws a title bar from a background header and three parts: a side for the back button, the
 * title, and an empty side. The height is the theme's unless the caller passes one, and the same
 * size goes to the touch area and the background, so that the two match.
 */
import backArrow from '@edition/images/Back_Arrow.png';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { FullModalHeader } from '#/components/headers/FullModalHeader';
import { Picture } from '#/components/image/Picture';
import { GradientText } from '#/components/text/GradientText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

/**
 * Without `onBack` no button is drawn, but its side stays in place, so the title does not shift.
 */
type Props = { title: string; onBack?: () => void; height?: number };

/** The title bar. Tapping it dismisses the keyboard. */
export const SettingsHeader = ({ title, onBack, height }: Props) => {
  const { Settings: theme } = useThemeContext();
  // Only a missing height falls back to the theme. Below, `size` comes after `theme.HeaderImage`
  // in the style list, so a passed height wins.
  const size = { height: height ?? theme.HeaderImage.height };
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={size}>
      <FullModalHeader style={[theme.HeaderImage, size]} />
      <View style={[theme.HeaderContent, styles.content]}>
        <View style={styles.side}>
          {onBack && (
            <Pressable role="button" aria-label="Back" hitSlop={12} onPress={onBack} style={dimWhenPressed()}>
              <Picture source={backArrow} style={styles.arrow} />
            </Pressable>
          )}
        </View>
        <View role="heading" aria-level={1} style={styles.title}>
          <GradientText style={theme.SettingsTitle}>{title}</GradientText>
        </View>
        <View style={styles.side} />
      </View>
    </Pressable>
  );
};

/**
 * The two sides share equally what the title's 70% leaves, which keeps the title centred.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center' },
  side: { flex: 1, alignItems: 'flex-start' },
  title: { width: '70%', alignItems: 'center' },
  arrow: { width: rf(30), height: rf(30) },
});
