/*
 * Shows the player's level and XP from the store as a progress bar, and toggles the tooltip with
 * the next level's rewards when pressed. Two hooks compare the current level and XP with values
 * remembered in component state, and so notice a change without an event from outside. That state
 * lives as long as the mounted bar: when `NavigationBar` renders it under a new key, both hooks
 * start again from the current values. The open tooltip is held by the parent, so it isn't part of
 * that reset.
 */
import shield from '@edition/images/Top_Bar_Assets/EXP_Shield.png';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Bar } from '#/components/progress/Bar';
import { type TooltipType, TooltipTypes } from '#/components/tooltip/types';
import { closeSideMenu } from '#/features/lobby/closeSideMenu';
import { getText } from '#/services/texts/getText';
import { truncateFormat } from '#/shared/numberFormat';
import type { Amount } from '#/state/balances';
import { selectOpenGame } from '#/state/games';
import { useAppSelector } from '#/state/store';
import { levelBarTitleFontSizeCalc } from '#/theme/FontSizeCalculators';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { barBackgroundGradientStops, fillBarGradientStops } from './barGradients';
import { BarRim } from './BarRim';
import { LevelGlow } from './LevelGlow';
import { LevelUp } from './LevelUp';
import { RewardTooltip } from './RewardTooltip';
import type { ChangeTooltipType } from './useTooltipType';

/**
 * `LevelUp` starts its slide-out of the game tooltip after 3000 + 600 + 6000 = 9600 ms and would
 * hide it at 10,200 ms. Unmounting it at 10,000 ms makes its cleanup do the hiding, so a much
 * shorter time here would cut the tooltip off.
 */
const LEVEL_UP_MS = 10_000;

/** True for a while after the player has reached another level. */
const useLevelUp = (level: number) => {
  // Starts at the current level, so mounting the bar doesn't count as a level-up.
  const [seen, setSeen] = useState(level);
  const [isLevellingUp, setIsLevellingUp] = useState(false);
  // Setting state while rendering makes React render again at once, before the children. Storing
  // the new level in the same step ends the loop.
  if (level !== seen) {
    setSeen(level);
    setIsLevellingUp(true);
  }
  useEffect(() => {
    if (!isLevellingUp) return undefined;
    const end = setTimeout(() => setIsLevellingUp(false), LEVEL_UP_MS);
    return () => clearTimeout(end);
  }, [isLevellingUp]);
  return isLevellingUp;
};

/** The bar shows a percentage from the first XP earned in a game until the game is left. */
const useShowPercentage = (xp: Amount) => {
  const gameId = useAppSelector((state) => selectOpenGame(state).gameId);
  const [last, setLast] = useState({ xp, gameId, showPercentage: false });
  // With XP going from 500 to 520 in an open game, the percentage appears. Leaving or switching
  // the game with XP still at 520 makes the two XP values equal, and the level returns.
  if (last.xp !== xp || last.gameId !== gameId)
    setLast({ xp, gameId, showPercentage: gameId !== '' && last.xp !== xp });
  return last.showPercentage;
};

type Props = {
  /** Beside the coins there is room for a short bar only. */
  isCoinVisible: boolean;
  tooltipType: TooltipType | null;
  changeTooltipType: ChangeTooltipType;
};

/** The player's level, and the progress to the next one. */
export const LevelBar = ({ isCoinVisible, tooltipType, changeTooltipType }: Props) => {
  const iconStyle = useThemeContext().NavigationBar.LevelIcon;
  const { level, max, currentLevelBonusCoins, nextLevelMaxBet } = useAppSelector(({ levelInfo }) => levelInfo);
  const { xp, xpRequired } = useAppSelector(({ xpInfo }) => xpInfo);
  const isLevellingUp = useLevelUp(level);
  const showPercentage = useShowPercentage(xp);

  const share = (Number(xp) / Number(xpRequired)) * 100;
  // The order of the comparison matters: 0 of 0 XP gives NaN, which fails it and becomes 99,
  // whereas `Math.min` would pass NaN on. The unrounded value is also the key of `LevelGlow`, so
  // each change of it replays the shine.
  const percent = share <= 99 ? share : 99;
  const isAtTop = level >= max;

  const onPress = () => {
    closeSideMenu();
    // At the top level there is no next reward to show, so a press just closes the side menu.
    if (!isAtTop) changeTooltipType(tooltipType === TooltipTypes.XP ? null : TooltipTypes.XP);
  };
  const title = getText('NEXT_LEVEL');

  return (
    <View>
      <Pressable role="button" aria-label={`Level ${level}`} onPress={onPress} style={dimWhenPressed()}>
        {!isCoinVisible && <LevelGlow key={percent} />}
        <BarRim />
        <Bar
          progress={String(Math.round(percent))}
          showProgress
          showPercentage={showPercentage}
          label={isAtTop ? getText('MAX') : String(level)}
          barIcon={shield}
          barIconStyle={iconStyle}
          barTextStyle={styles.text}
          backgroundGradientStops={barBackgroundGradientStops}
          fillGradientStops={fillBarGradientStops}
        />
      </Pressable>
      {tooltipType === TooltipTypes.XP && (
        <RewardTooltip
          title={title}
          titleStyle={levelBarTitleFontSizeCalc(title)}
          coins={truncateFormat(currentLevelBonusCoins)}
          maxBet={truncateFormat(nextLevelMaxBet)}
        />
      )}
      {isLevellingUp && <LevelUp />}
    </View>
  );
};

const styles = StyleSheet.create({ text: { left: -wp(1), marginLeft: wp(3), textAlign: 'center', fontWeight: '700' } });
