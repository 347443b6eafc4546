/*
 * Draws a birth date as three fields in a row: a typed year and two dropdowns. It holds no state:
 * the parent passes in the values and gets back the name of the changed part with its new value.
 */
import { FontText } from '#/components/text/FontText';
import { type BirthDate, numberOptions } from '#/features/loyaltyCards/birthDate';
import { getText } from '#/services/texts/getText';
import { useThemeContext } from '#/theme/ThemeContext';
import { CardField, FieldRow } from './CardField';

type Part = keyof BirthDate;
type Props = {
  /**
   * Decides which parts appear as well as their order, since just the listed ones are rendered. A
   * part must not be listed twice, because it is also the React key.
   */
  order?: Part[];
  values: BirthDate;
  placeholders: BirthDate;
  onChange: (part: Part, value: string) => void;
};

/**
 * The month and day values have no leading zero: picking the label '05' reports '5', which
 * `birthDateText` pads later.
 */
const INPUTS = {
  year: { keyboardHint: 'numeric' },
  month: { options: numberOptions(12) },
  day: { options: numberOptions(31) },
} as const;
const YEAR_FIRST: Part[] = ['year', 'month', 'day'];

export const BirthDateRow = ({ order = YEAR_FIRST, values, placeholders, onChange }: Props) => (
  <>
    <FontText style={useThemeContext().FormInputs.customInputLabel}>{getText('DATE_OF_BIRTH')}</FontText>
    <FieldRow>
      {order.map((part) => (
        <CardField
          key={part}
          {...INPUTS[part]}
          placeholder={placeholders[part]}
          value={values[part]}
          onChange={(value) => onChange(part, value)}
        />
      ))}
    </FieldRow>
  </>
);
