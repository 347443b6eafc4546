/*
 * Draws one room button: a stretched picture, lit for the current room, with the title over it as
 * SVG text. The edition chooses how the title is split into lines and how high each line is, and
 * the component draws one text per line. The button knows nothing about rooms or locks; its caller
 * decides what a press does.
 */
import face from '@edition/images/SideBar_Assets/sidebar-button.png';
import litFace from '@edition/images/SideBar_Assets/sidebar-button-highlighted.png';
import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { generateRender } from '#/shared/editions';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

/** Percentages of the screen's width. */
type TextConfig = { lines: string[]; height: number; correction: number };

/**
 * Keeps the title whole, whatever its length. The numbers go through `wp` when the text is drawn.
 */
const oneLine = (title: string): TextConfig => ({
  lines: [title],
  height: tabletPhone(3.1, 1.9),
  correction: tabletPhone(0.4, 0.25),
});

/** The layout of a button's title, per edition. */
const textConfig = generateRender({
  default: oneLine,
  // Splits a title of three words or more, so "One two three" becomes "One" above "two three". The
  // second line takes at most two words. "One two" leaves a single word after the first and stays
  // on one line.
  tolve: (title: string): TextConfig => {
    const [first = '', ...others] = title.split(' ');
    if (others.length < 2) return oneLine(title);
    // The second line contains a space and the first has none, so the two can never be equal,
    // which lets the lines serve as React keys.
    return {
      lines: [first, others.slice(0, 2).join(' ')],
      height: tabletPhone(3.8, 2.3),
      correction: tabletPhone(0.8, 0.45),
    };
  },
});

/**
 * Runs from the bottom (0%) to the top (100%). The stops at 50% and 51% lie so close together that
 * the dark lower half meets the pale upper half in a sharp edge, like polished metal.
 */
const gold = {
  x1: 0,
  y1: '100%',
  x2: 0,
  y2: '0%',
  stops: [
    { offset: '0%', color: '#E7C377' },
    { offset: '27%', color: '#E7C377' },
    { offset: '50%', color: '#A1743D' },
    { offset: '51%', color: '#FEF7B9' },
    { offset: '100%', color: '#E7C377' },
  ],
};

/**
 * `isDimmed` changes only the opacity. The button stays pressable, so that a locked room can still
 * explain itself.
 */
type Props = { title: string; isLit: boolean; isDimmed?: boolean; onPress: () => void };

/** A room in the side menu. */
export const SideMenuButton = ({ title, isLit, isDimmed = false, onPress }: Props) => {
  const theme = useThemeContext().SideMenuButton;
  const { lines, height, correction } = textConfig(title);
  return (
    <Pressable
      role="link"
      aria-label={title}
      aria-current={isLit ? 'page' : undefined}
      onPress={onPress}
      style={dimWhenPressed([styles.button, isDimmed && styles.dimmed])}
    >
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <Picture source={isLit ? litFace : face} resizeMode="stretch" style={[styles.face, theme.ItemButton]} />
      </View>
      {/* Phones let a drawn text take touches in its whole box, which reaches out of the closed menu onto the screen. */}
      <View pointerEvents="none" style={styles.label}>
        {lines.map((line) => (
          <RichText
            key={line}
            svg
            svgWidth={wp(tabletPhone(55, 35))}
            svgHeight={wp(height)}
            substractHeight={wp(correction)}
            style={styles.text}
            stroke="#4c300b"
            strokeWidth={0.8}
            textShadow
            textShadowColor="#4c300b"
            overlayColor="#ff9600"
            overlayOpacity={0.5}
            innerColor="#ffae00"
            innerOpacity={0.15}
            gradient={gold}
          >
            {line}
          </RichText>
        ))}
      </View>
    </Pressable>
  );
};

/**
 * `flexShrink` lets the buttons give way in a panel that is too low for them. On a tablet five
 * buttons of 13 fill the high panel's 65 exactly, while four need 52 and shrink to 12 each in the
 * low panel's 48, leaving aside any padding from the theme.
 */
const styles = StyleSheet.create({
  button: { width: '100%', height: wp(tabletPhone(13, 8)), flexShrink: 1, justifyContent: 'center' },
  dimmed: { opacity: 0.4 },
  face: { position: 'absolute', width: '100%', maxHeight: '100%' },
  /** An iPhone's camera lies over the menu's left edge. */
  label: { alignItems: 'center', left: tabletPhone(0, androidIos(0, 12)) },
  text: { fontSize: wp(tabletPhone(3.8, 2.2)), fontWeight: '800', textAlign: 'center' },
});
