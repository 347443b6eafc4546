/*
 * Lays out one day of the streak: the number, the coins and, if enabled, the loyalty points, with
 * a light on either side. The comparison of `day` with `today` drives the look: it picks the
 * light, dims past amounts and marks the current row. `index` is used only for the light's colour
 * and the divider, so it must be the row's place in the column and not the day.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { CoinIcon, LoyaltyIcon } from '#/features/bonuses/popups/currencyIcons';
import { isSomething, type LoginStreakDay } from '#/features/bonuses/wheel/dailyWheelData';
import { useWheelAssets } from '#/features/bonuses/wheel/useWheelAssets';
import { getText } from '#/services/texts/getText';
import type { AssetKey } from '#/shared/assetsKeys';
import { generateRender } from '#/shared/editions';
import { tabletPhone } from '#/theme/deviceChoice';
import { useThemeContext } from '#/theme/ThemeContext';
import { inColumn } from './columnSize';
import { ColumnText } from './ColumnText';
import { DayNumber } from './DayNumber';

type Props = {
  item: LoginStreakDay;
  /** From the bottom, beginning with 0. */
  index: number;
  today: number;
  /**
   * Reserves the loyalty cell in the row, even on a day without points, so that the coins stay
   * aligned from row to row.
   */
  enableLoyalty: boolean;
};

/** Each row has a light of its own colour. */
const LIGHTS: AssetKey[] = [
  'DAILY_SPIN_COLUMN_LIGHT_1',
  'DAILY_SPIN_COLUMN_LIGHT_2',
  'DAILY_SPIN_COLUMN_LIGHT_3',
  'DAILY_SPIN_COLUMN_LIGHT_4',
  'DAILY_SPIN_COLUMN_LIGHT_5',
  'DAILY_SPIN_COLUMN_LIGHT_6',
  'DAILY_SPIN_COLUMN_LIGHT_7',
  'DAILY_SPIN_COLUMN_LIGHT_8',
  'DAILY_SPIN_COLUMN_LIGHT_9',
];
const VALUE_SIZE = tabletPhone(13, 11);
/**
 * Settles the edition's differences once, when the module loads: whether today gets a pill, and
 * the size of the plus sign.
 */
const { hasPill, plusSize } = generateRender({
  default: { hasPill: false, plusSize: VALUE_SIZE as number },
  plix: { hasPill: true, plusSize: VALUE_SIZE - 1 },
});

/** One day of the streak. Days up to today are lit, those before it dimmed. */
export const StreakDaysRow = ({ item: { day, coins, loyalty }, index, today, enableLoyalty }: Props) => {
  const theme = useThemeContext().DailySpin;
  const assets = useWheelAssets();
  // With today at 5, the row of day 3 at index 2 gets light 3, while day 6 gets the unlit picture.
  // An index beyond the nine lights finds nothing in the list and also falls back to the unlit
  // one.
  const light = assets[(today >= day && LIGHTS[index]) || 'DAILY_SPIN_COLUMN_LIGHT_OFF'];
  const isToday = today === day;
  // The pill comes first so that it lies behind the rest. Only the amounts are dimmed for past
  // days; their lights keep full strength. On phones a coin text of more than four characters
  // drops from size 11 to 10, while tablets keep 13. The divider lies on the upper edge of a row,
  // so the ninth row, at the top, goes without.
  return (
    <View testID={`streak-day-${day}`} aria-selected={isToday} style={styles.row}>
      {hasPill && isToday && <View style={[styles.pill, theme.CurrentRowPill]} />}
      <Picture source={light} style={[styles.light, styles.left]} />
      <Picture source={light} style={[styles.light, styles.right]} />
      <View style={[styles.values, today > day && styles.rewarded]}>
        <DayNumber day={day} isToday={isToday} />
        <View style={[styles.amount, styles.coins, !enableLoyalty && styles.alone]}>
          <CoinIcon style={styles.coin} />
          <ColumnText
            size={tabletPhone(VALUE_SIZE, coins.length > 4 ? 10 : VALUE_SIZE)}
            style={theme.StreakColumnValues}
          >
            {coins}
          </ColumnText>
        </View>
        {enableLoyalty && (
          <View style={[styles.amount, styles.loyalty]}>
            {isSomething(loyalty) && (
              <>
                <ColumnText size={plusSize}>{getText('PLUS_SYMBOL')}</ColumnText>
                <LoyaltyIcon style={theme.RegRowLoyaltyIcon} />
                <ColumnText size={VALUE_SIZE} style={theme.StreakColumnValues}>
                  {loyalty}
                </ColumnText>
              </>
            )}
          </View>
        )}
      </View>
      {index < LIGHTS.length - 1 && (
        <Picture source={assets.DAILY_SPIN_STREAK_ROW_DIVIDER} resizeMode="stretch" style={styles.divider} />
      )}
    </View>
  );
};

/**
 * The lights are 22 units wide and shifted out by 23, so they stand just outside the row. Without
 * loyalty the coins are centred, and the right padding of 26 nearly balances the 27 units that the
 * day number and its margin take on the left.
 */
const styles = StyleSheet.create({
  row: { flex: 1, justifyContent: 'center' },
  pill: { position: 'absolute', left: '-13.5%', width: '127%', height: '75%', borderRadius: 999 },
  light: { position: 'absolute', width: inColumn(22), height: inColumn(22) },
  left: { left: -inColumn(23) },
  right: { right: -inColumn(23) },
  values: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center' },
  rewarded: { opacity: 0.25 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: inColumn(2) },
  coins: { flex: 1 },
  alone: { justifyContent: 'center', paddingRight: inColumn(26) },
  loyalty: { width: inColumn(tabletPhone(53, 48)) },
  coin: { width: inColumn(13), height: inColumn(13) },
  divider: { position: 'absolute', top: 0, width: '100%', height: 1.2 },
});
