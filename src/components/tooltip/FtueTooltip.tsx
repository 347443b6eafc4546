/*
 * Fills the shared Tooltip with its own content: a gradient title, an optional divider and two
 * rows that pair a picture with a text. Position, arrow and slide still come from the props, which
 * are passed on to Tooltip. As children replace Tooltip's default content, `source`, `subTitle`
 * and `actionHandler` have no effect here.
 */
import maxBet from '@edition/images/Level_Up/Max_Bet.png';
import coin from '@edition/images/Top_Bar_Assets/Coin_Icon.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { getText } from '#/services/texts/getText';
import { FTUEtooltipHeaderFontSizeCalc as titleSize } from '#/theme/FontSizeCalculators';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { Tooltip } from './Tooltip';
import { GradientLine, TooltipDivider } from './TooltipTitleText';
import type { TooltipProps } from './types';

/** The last tooltip of the game tutorial: what the next levels bring. */
export const FtueTooltip = (props: TooltipProps) => {
  const { displayText, titleStyle, showDivider, imageStyle, containerStyle } = props;
  // The theme styles only the two row texts; the title's size is computed from its text, and
  // `titleStyle` comes later and can override it.
  const { BetterRewardsText, BiggerBetsText } = useThemeContext().FtueTooltip;
  // The zIndex of 200 lifts this tooltip above the usual 100, but stands before the spread, so a
  // caller's own zIndex wins.
  return (
    <Tooltip {...props} containerStyle={{ zIndex: 200, ...containerStyle }}>
      <GradientLine style={[titleSize(displayText), titleStyle]}>{displayText}</GradientLine>
      {showDivider && <TooltipDivider />}
      <View style={styles.row}>
        <Picture source={coin} style={[styles.coin, imageStyle]} />
        <FontText style={BetterRewardsText}>{getText('FTUE_BETTER_REWARDS')}</FontText>
      </View>
      <View style={styles.row}>
        <Picture source={maxBet} style={[styles.maxBet, imageStyle]} />
        <FontText style={BiggerBetsText}>{getText('FTUE_BETTER_BIGGER_BETS')}</FontText>
      </View>
    </Tooltip>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10, marginTop: rf(2) },
  coin: { width: rf(24), height: rf(24) },
  maxBet: { width: 30, height: 30 },
});
