/*
 * Lays out a card popup as a header row above a body that takes the remaining height. The header's
 * backdrop is either a bar or a divider, and the title lies between two side boxes of equal width.
 * The theme supplies the header styles, partly from a group that the caller picks.
 */
import lightDivider from '@edition/images/Light_Divider.png';
import type { ReactNode } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { FullModalHeader } from '#/components/headers/FullModalHeader';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { getText } from '#/services/texts/getText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

type Props = {
  /**
   * A string is wrapped in a heading of at most two lines. Another node is rendered as it is, so
   * it has to bring its own style and, for screen readers, its own heading role.
   */
  title: ReactNode;
  /**
   * Without it the right side box stays, empty, so the title doesn't move off centre.
   */
  onHelp?: () => void;
  /** Draws a divider under the title instead of the header bar. */
  hasDivider?: boolean;
  group?: 'LinkAccountForm' | 'RegisterRewardCard';
  children: ReactNode;
};

/** Fills a popup's frame: a title with a help link beside it, and the body. */
export const CardPanel = ({ title, onHelp, hasDivider, group = 'LinkAccountForm', children }: Props) => {
  const theme = useThemeContext();
  const { HeaderContainer, Divider, NeedHelpText } = theme.LinkAccountForm;
  // `group` changes just the header image and the title style. The container, divider and help
  // link keep the LinkAccountForm styles for both groups.
  const { HeaderImage, HeaderTitle } = theme[group];
  // A tap on the header closes the keyboard. The header is kept out of the accessibility tree and
  // the tab order as a control, so that the title and the help link inside it are reached on their
  // own.
  return (
    <View style={styles.panel}>
      <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={[HeaderContainer, styles.header]}>
        {hasDivider ? (
          <View pointerEvents="none" style={Divider}>
            <Picture source={lightDivider} resizeMode="stretch" style={styles.light} />
          </View>
        ) : (
          <FullModalHeader style={HeaderImage} />
        )}
        <View style={styles.side} />
        <View style={styles.title}>
          {typeof title === 'string' ? (
            <FontText role="heading" aria-level={1} weight={700} numberOfLines={2} style={HeaderTitle}>
              {title}
            </FontText>
          ) : (
            title
          )}
        </View>
        <View style={styles.side}>
          {onHelp && (
            <FontText style={NeedHelpText} onPress={onHelp}>
              {getText('NEED_HELP')}
            </FontText>
          )}
        </View>
      </Pressable>
      <View style={styles.body}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, alignSelf: 'stretch' },
  header: { minHeight: rf(32), flexDirection: 'row', alignItems: 'center' },
  /** Its glow reaches below the divider, behind the body. */
  light: { width: '100%', height: '200%' },
  side: { width: rf(100) },
  title: { flex: 1, alignItems: 'center' },
  body: { flex: 1, paddingHorizontal: rf(8), paddingBottom: rf(7) },
});
