/*
 * Draws the ribbon that crowns the streak column. For a wheel hero it is a single picture;
 * otherwise the plain ribbon carries a circle with the milestone day and, beneath it, the prize.
 * Two conditions shape the prize: `enableLoyalty` alone sets the look of the day number, while the
 * row of amounts also depends on whether this day has any loyalty points.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { CoinIcon, LoyaltyIcon } from '#/features/bonuses/popups/currencyIcons';
import { isSomething, type LoginStreakDay } from '#/features/bonuses/wheel/dailyWheelData';
import { useWheelAssets } from '#/features/bonuses/wheel/useWheelAssets';
import { getText } from '#/services/texts/getText';
import { tabletPhone } from '#/theme/deviceChoice';
import { useThemeContext } from '#/theme/ThemeContext';
import { inColumn } from './columnSize';
import { ColumnText } from './ColumnText';
import { milestoneFontSizeCalculator } from './loginStreak';

type Props = { wheelHero: boolean; milestone: LoginStreakDay; enableLoyalty: boolean };

/**
 * Returns a fragment whose circle and prize row are both absolute, so it needs the ribbon around
 * it as the frame for their offsets.
 */
const Prize = ({ milestone: { day, coins, loyalty }, enableLoyalty }: Omit<Props, 'wheelHero'>) => {
  const theme = useThemeContext().DailySpin;
  const { DAILY_SPIN_MILESTONE_CIRCLE } = useWheelAssets();
  // When this is false the coins stand alone in the middle, with the theme's icon style for that
  // case. When true, coins and loyalty move to opposite ends of the row.
  const hasLoyalty = enableLoyalty && isSomething(loyalty);
  return (
    <>
      <View style={styles.circle}>
        <Picture source={DAILY_SPIN_MILESTONE_CIRCLE} style={StyleSheet.absoluteFill} />
        <View style={[styles.day, enableLoyalty ? theme.MilestoneCrownText : theme.MilestoneCrownTextNoLoyalty]}>
          <ColumnText weight={700} size={milestoneFontSizeCalculator(day, enableLoyalty)}>
            {day}
          </ColumnText>
        </View>
      </View>
      <View style={[styles.prize, hasLoyalty && styles.spread]}>
        <View style={styles.amount}>
          <CoinIcon style={hasLoyalty ? styles.coin : theme.topRowCoinInCenter} />
          <ColumnText weight={700} size={tabletPhone(20, 16)}>
            {coins}
          </ColumnText>
        </View>
        {hasLoyalty && (
          <View style={styles.amount}>
            <ColumnText weight={700}>{getText('PLUS_SYMBOL')}</ColumnText>
            <LoyaltyIcon style={theme.RibbonLoyaltyImage} />
            <ColumnText weight={700}>{loyalty}</ColumnText>
          </View>
        )}
      </View>
    </>
  );
};

/** The ribbon at the top of the column: the last day's prize, or the hero ribbon after that day. */
export const StreakMilestone = ({ wheelHero, ...prize }: Props) => {
  // The milestone is ignored for a hero, as nothing is written on that ribbon.
  const assets = useWheelAssets();
  return (
    <View style={styles.ribbon}>
      <Picture
        source={wheelHero ? assets.DAILY_SPIN_COLUMN_RIBBON_HERO : assets.DAILY_SPIN_COLUMN_RIBBON}
        style={StyleSheet.absoluteFill}
      />
      {!wheelHero && <Prize {...prize} />}
    </View>
  );
};

/**
 * Has to stand above `styles`, which calls it while the module loads.
 */
const square = (side: number) => ({ width: inColumn(side), height: inColumn(side) });

/**
 * At 260 units the ribbon is wider than the body's 201 and hangs over by about 30 on each side.
 * The negative margins pull it up by 8 and the rows up by 9, so of its height of 84 it takes only
 * 67 from the column.
 */
const styles = StyleSheet.create({
  ribbon: {
    width: inColumn(260),
    height: inColumn(84),
    marginTop: -inColumn(8),
    marginBottom: -inColumn(9),
    alignSelf: 'center',
    alignItems: 'center',
  },
  circle: { ...square(54), position: 'absolute', top: inColumn(1) },
  day: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  prize: {
    position: 'absolute',
    top: inColumn(42),
    width: inColumn(184),
    height: inColumn(30),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  spread: { justifyContent: 'space-between' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: inColumn(2) },
  coin: square(19),
});
