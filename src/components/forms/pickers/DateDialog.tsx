/*
 * Lets the player put together a date from three lists and confirm or cancel it. A tap in a list
 * changes only the local `chosen` state, which in turn sets how many days are offered. The date
 * leaves the dialog through `onPick` when OK is pressed, so cancelling drops the changes. Each
 * list gets its selected row as an index, which for days and months is the number minus one.
 */
import dangerButton from '@edition/images/RoundedRect_Danger.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { OptionList } from './OptionList';

/** `month` counts from 1. */
export type CalendarDay = { year: number; month: number; day: number };

type Props = { start: CalendarDay; onPick: (picked: CalendarDay) => void; onCancel: () => void };

const YEARS_BACK = 120;

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1);
/**
 * Day 0 is the last day of the month before. As `month` counts from 1 here but from 0 in `Date`,
 * February 2024 asks for day 0 of March and gives 29.
 */
const daysIn = ({ year, month }: CalendarDay) => new Date(year, month, 0).getDate();

/**
 * Sorted from 1 without gaps, so cutting the list to the month's length leaves just the valid
 * days.
 */
const days = upTo(31).map((day) => ({ label: String(day), value: day }));
/** Computed on demand: a browser's first date formatting is slow and would delay start-up. */
const months = () =>
  upTo(12).map((month) => ({
    label: new Date(2000, month - 1).toLocaleString(BuildConfig.LANGUAGE, { month: 'long' }),
    value: month,
  }));
/** The last `YEARS_BACK` years, newest first. */
const years = () => {
  const thisYear = new Date().getFullYear();
  // The count starts at 1, which gives the current year itself: in 2024 the list runs from 2024
  // down to 1905.
  return upTo(YEARS_BACK).map((count) => ({ label: String(thisYear + 1 - count), value: thisYear + 1 - count }));
};

/** Day, month and year lists side by side, so that a birthday takes three taps. */
export const DateDialog = ({ start, onPick, onCancel }: Props) => {
  // Read on mount only; a later change of `start` does not alter the selection.
  const [chosen, setChosen] = useState(start);
  const choose = (part: Partial<CalendarDay>) => {
    const next = { ...chosen, ...part };
    // Keeps the day within the new month or year: 31 January becomes 28 February when February
    // 2023 is chosen. The shortened day stays when a longer month is picked afterwards. Without
    // this, the index could point past the end of the day list.
    setChosen({ ...next, day: Math.min(next.day, daysIn(next)) });
  };
  return (
    <>
      <View style={styles.columns}>
        <OptionList
          label={getText('DAY')}
          options={days.slice(0, daysIn(chosen))}
          chosenAt={chosen.day - 1}
          onPick={(day) => choose({ day })}
          style={styles.column}
        />
        <OptionList
          label={getText('MONTH')}
          options={months()}
          chosenAt={chosen.month - 1}
          onPick={(month) => choose({ month })}
          style={styles.wideColumn}
        />
        <OptionList
          label={getText('YEAR')}
          options={years()}
          chosenAt={years().findIndex(({ value }) => value === chosen.year)}
          onPick={(year) => choose({ year })}
          style={styles.column}
        />
      </View>
      <View style={styles.buttons}>
        <Button
          imageSource={dangerButton}
          textStroke={BUTTON_STROKES.DANGER}
          label={getText('CANCEL')}
          imageStyle={styles.button}
          textStyle={styles.buttonText}
          onPress={onCancel}
        />
        <Button
          imageSource={primaryButton}
          textStroke={BUTTON_STROKES.PRIMARY}
          label={getText('OK')}
          imageStyle={styles.button}
          textStyle={styles.buttonText}
          onPress={() => onPick(chosen)}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexShrink: 1, gap: rf(6) },
  column: { flex: 2 },
  wideColumn: { flex: 3 },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
  button: { width: rf(100), height: rf(34) },
  buttonText: { fontSize: rf(14) },
});
