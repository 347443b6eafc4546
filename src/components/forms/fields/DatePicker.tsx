import { useState } from 'react';
import type { StyleProp } from 'react-native';
import { type CalendarDay, DateDialog } from '#/components/forms/pickers/DateDialog';
import { PickerField } from '#/components/forms/pickers/PickerField';
import type { TextLook } from '#/theme/themeStyles';

type Props = {
  label?: string;
  /** The displayed text. The dialog opens at the last picked day regardless of it. */
  date: string;
  /** Called with a date such as 1990-03-01. */
  onDateChange: (date: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  style?: StyleProp<TextLook>;
  placeholder?: string;
};

const today = (): CalendarDay => {
  const now = new Date();
  return { year: now.getFullYear(), month: now.getMonth() + 1, day: now.getDate() };
};

const twoDigits = (part: number) => String(part).padStart(2, '0');

/** A date field that opens a picker dialog. */
export const DatePicker = ({ date, onDateChange, placeholder, ...rest }: Props) => {
  const [picked, setPicked] = useState<CalendarDay>();
  return (
    <PickerField {...rest} text={date || placeholder} isEmpty={!date}>
      {(close) => (
        <DateDialog
          start={picked ?? today()}
          onCancel={close}
          onPick={(chosen) => {
            const { year, month, day } = chosen;
            setPicked(chosen);
            onDateChange(`${year}-${twoDigits(month)}-${twoDigits(day)}`);
            close();
          }}
        />
      )}
    </PickerField>
  );
};
