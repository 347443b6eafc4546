/*
 * Shows the day number at the start of a streak row, in one of two looks that `generateRender`
 * chooses between by edition. Both use a box of fixed width, so the amounts beside it begin at the
 * same place in each row, and both shrink the text from day 100 on.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { useWheelAssets } from '#/features/bonuses/wheel/useWheelAssets';
import { generateRender } from '#/shared/editions';
import { useThemeContext } from '#/theme/ThemeContext';
import { inColumn } from './columnSize';
import { ColumnText } from './ColumnText';
import { dayWithPlus, isLongDay } from './loginStreak';

type Props = { day: number; isToday: boolean };

/**
 * Today gets the marker and, above 100, a plus; other days show the bare number. Day 120 reads
 * "120+" in size 7 if it is today and "120" in size 8 otherwise.
 */
const MarkedNumber = ({ day, isToday }: Props) => {
  const theme = useThemeContext().DailySpin;
  const { DAILY_SPIN_STREAK_DAY_INDICATOR } = useWheelAssets();
  const isLong = isLongDay(day);
  return (
    <View style={styles.box}>
      {isToday ? (
        <>
          <Picture source={DAILY_SPIN_STREAK_DAY_INDICATOR} style={styles.marker} />
          <ColumnText
            size={isLong ? 7 : 10}
            style={isLong ? theme.ColumnCurrentRowNumberBig : theme.ColumnCurrentRowNumber}
          >
            {dayWithPlus(day)}
          </ColumnText>
        </>
      ) : (
        <ColumnText size={isLong ? 8 : 10}>{day}</ColumnText>
      )}
    </View>
  );
};

/** For the edition that marks today with a pill behind the whole row. */
const PlainNumber = ({ day }: Props) => (
  <View style={styles.box}>
    <ColumnText size={isLongDay(day) ? 9 : 10}>{dayWithPlus(day)}</ColumnText>
  </View>
);

/** The number at the start of a streak row. */
export const DayNumber = generateRender({ default: MarkedNumber, plix: PlainNumber });

/**
 * The marker is absolute and wider than the box, so it reaches out on both sides without pushing
 * the amounts away.
 */
const styles = StyleSheet.create({
  box: { width: inColumn(22), marginRight: inColumn(5), alignItems: 'center', justifyContent: 'center' },
  /** The round end of the marker's drop lies under the number. */
  marker: { position: 'absolute', left: -inColumn(7), width: inColumn(45), height: inColumn(37) },
});
