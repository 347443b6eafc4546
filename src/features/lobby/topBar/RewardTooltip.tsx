/*
 * Draws the tooltip with a title, a divider and two amounts side by side. It keeps no state and
 * runs no timers: `LevelBar` mounts it for the next level's rewards, and `LevelUp` for those just
 * earned, moving it out through `animationState`.
 */
import coin from '@edition/images/Coin_Icon.png';
import divider from '@edition/images/Level_Up/Light_Divider.png';
import chips from '@edition/images/Level_Up/Max_Bet.png';
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { GradientText } from '#/components/text/GradientText';
import { Tooltip } from '#/components/tooltip/Tooltip';
import type { TooltipProps } from '#/components/tooltip/types';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import type { TextLook } from '#/theme/themeStyles';

/**
 * Both amounts arrive as formatted text, since nothing is shortened here.
 */
type Props = {
  title: string;
  /**
   * Applied after the default title style, so a font size given here replaces `rf(14)`.
   */
  titleStyle?: TextLook;
  coins: string;
  maxBet: string;
  animationState?: TooltipProps['animationState'];
};

/**
 * One icon with its number. The child must be a string, so callers format numbers first.
 */
const Amount = ({ source, children }: { source: PictureSource; children: string }) => (
  <View style={styles.amount}>
    <Picture source={source} style={styles.icon} />
    <FontText weight={700} style={styles.number}>
      {children}
    </FontText>
  </View>
);

/** A level's rewards: bonus coins and a higher maximum bet. */
export const RewardTooltip = ({ title, titleStyle, coins, maxBet, animationState }: Props) => (
  <Tooltip animationState={animationState} containerStyle={styles.tooltip}>
    <GradientText style={[styles.title, titleStyle]}>{title}</GradientText>
    <Picture source={divider} resizeMode="stretch" style={styles.divider} />
    <View style={styles.row}>
      <Amount source={coin}>{coins}</Amount>
      <Amount source={chips}>{maxBet}</Amount>
    </View>
  </Tooltip>
);

/**
 * Shared by the width and the negative margin. `left: '50%'` puts the left edge at the bar's
 * middle, and moving back by half the width, `wp(35) / 2`, centres the box.
 */
const WIDTH = wp(35);

const styles = StyleSheet.create({
  /** Its arrow, 20 points high, touches the level bar's rim. */
  tooltip: { top: wp(3.75) + 20, left: '50%', marginLeft: -WIDTH / 2, width: WIDTH, height: rf(65) },
  title: { fontSize: rf(14), fontWeight: '400' },
  divider: { width: '90%', height: 8 },
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: rf(5) },
  icon: { width: rf(18), height: rf(20) },
  number: { fontSize: rf(16) },
});
