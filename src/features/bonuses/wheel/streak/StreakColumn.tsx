/*
 * Builds the login streak column from the bonus data: a milestone ribbon on top, one row for each
 * listed day below it, and an info button in the corner. `getLoginStreakList` splits the days
 * between ribbon and rows, and each row compares its own day with the current one to choose its
 * look. The column's position comes from two animated values that the spin sequence moves one
 * after the other.
 */
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import type { DailyWheelData } from '#/features/bonuses/wheel/dailyWheelData';
import { between, type SpinValues } from '#/features/bonuses/wheel/spin/spinMotion';
import { useWheelAssets } from '#/features/bonuses/wheel/useWheelAssets';
import { outOfSight } from '#/platform/focus';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { BODY_WIDTH, COLUMN_WIDTH, inColumn } from './columnSize';
import { getLoginStreakList } from './loginStreak';
import { StreakDaysRow } from './StreakDaysRow';
import { StreakMilestone } from './StreakMilestone';

/**
 * `isShown` does not move the column. It is only handed, negated, to `outOfSight`; the place on
 * screen follows `values`.
 */
type Props = { data: DailyWheelData; values: SpinValues; isShown: boolean; toggleInfoModal: () => void };

/** The days of the login streak, from the bottom up to the milestone. It slides in after the spin. */
export const StreakColumn = ({ data: { bonusInfo, enableLoyalty }, values, isShown, toggleInfoModal }: Props) => {
  const theme = useThemeContext().DailySpin;
  const assets = useWheelAssets();
  // With ten days, the tenth goes to the ribbon and the first nine become rows. With `WHEEL_HERO`
  // the rows are days two to ten instead. An empty list gives an undefined milestone, hence the
  // check before the ribbon is drawn.
  const { loginStreakFinal, loginStreakList } = getLoginStreakList(bonusInfo);
  // The column comes in from its own width plus 32 to the right, but rests 37.5 too low. It rises
  // to its final height together with the bottom bar, since both follow `bottomAnim`.
  const transform = [
    { translateX: between(values.streakAnim, COLUMN_WIDTH + 32, 0) },
    { translateY: between(values.bottomAnim, 37.5, 0) },
  ];

  return (
    <Animated.View
      {...outOfSight(!isShown)}
      style={[
        styles.column,
        enableLoyalty ? theme.StreakColumnContainer : theme.StreakColumnContainerNoLoyalty,
        { transform },
      ]}
    >
      <View style={styles.body}>
        <Picture source={assets.DAILY_SPIN_COLUMN_BACKGROUND} resizeMode="stretch" style={styles.background} />
        {loginStreakFinal && (
          <StreakMilestone
            wheelHero={Boolean(bonusInfo.WHEEL_HERO)}
            milestone={loginStreakFinal}
            enableLoyalty={enableLoyalty}
          />
        )}
        <View style={styles.rows}>
          {loginStreakList.map((item, index) => (
            <StreakDaysRow
              key={item.day}
              item={item}
              index={index}
              today={bonusInfo.CURRENT_REWARD_DAY}
              enableLoyalty={enableLoyalty}
            />
          ))}
        </View>
      </View>
      <Pressable
        role="button"
        aria-label="About the login streak"
        onPress={toggleInfoModal}
        style={dimWhenPressed(styles.info)}
      >
        <Picture source={assets.DAILY_SPIN_COLUMN_INFO_ICON} style={StyleSheet.absoluteFill} />
      </Pressable>
    </Animated.View>
  );
};

/**
 * `column-reverse` puts the first day at the bottom, so `index` counts upwards. The background
 * starts 30 units down, which leaves the upper part of the ribbon standing above it.
 */
const styles = StyleSheet.create({
  column: { width: COLUMN_WIDTH, height: '78%', flexShrink: 1, alignItems: 'center' },
  body: { width: BODY_WIDTH, flex: 1 },
  background: { ...StyleSheet.absoluteFill, top: inColumn(30) },
  rows: { flex: 1, flexDirection: 'column-reverse', marginHorizontal: '12%', marginBottom: inColumn(11) },
  info: { position: 'absolute', top: 0, right: wp(1), width: wp(6), height: wp(6) },
});
