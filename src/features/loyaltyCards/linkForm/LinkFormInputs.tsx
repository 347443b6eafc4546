/*
 * Draws the card number and the second proof of ownership, which is either a birth date or a PIN
 * depending on the form's way. The values come from the form and every edit goes back through
 * change with the name of the field, so no state is kept here.
 */
import type { BirthDate } from '#/features/loyaltyCards/birthDate';
import { BirthDateRow } from '#/features/loyaltyCards/components/BirthDateRow';
import { CardField, FieldRow } from '#/features/loyaltyCards/components/CardField';
import { PropertySelector } from '#/features/loyaltyCards/components/PropertySelector';
import { getCopy } from '#/services/texts/getCopy';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import type { LinkForm } from './useLinkForm';

const DAY_FIRST: (keyof BirthDate)[] = ['day', 'month', 'year'];
/**
 * Two editions ask for the day first. For the others undefined is passed on, which leaves the
 * order to BirthDateRow.
 */
const DATE_ORDER = generateRender<typeof DAY_FIRST | undefined>({
  default: undefined,
  corvast: DAY_FIRST,
  tolve: DAY_FIRST,
});

/**
 * change takes a field name and a value. BirthDateRow receives it directly, as it reports the
 * names itself; the single fields wrap it to add theirs.
 */
export const LinkFormInputs = ({ way, hasSelector, values, copys, change }: LinkForm) => {
  // The card's name depends on the way as well, and with the word for "number" it forms the
  // placeholder of the first field.
  const card = way === 'birthDate' ? getCopy('TESSELCARD', copys) : getText('LOYALTY_CARD_TITLE');
  return (
    <>
      <FieldRow>
        <CardField
          trimInput
          flex={2}
          autoCapitalize="none"
          placeholder={`${card} ${getText('NUMBER')}`}
          value={values.accountNumber}
          onChange={(value) => change('accountNumber', value)}
        />
        {hasSelector && <PropertySelector value={values.propertyId} onChange={(id) => change('propertyId', id)} />}
      </FieldRow>
      {way === 'birthDate' ? (
        <BirthDateRow
          order={DATE_ORDER}
          values={values}
          placeholders={{ year: getText('YEAR'), month: getText('MONTH'), day: getText('DAY') }}
          onChange={change}
        />
      ) : (
        <FieldRow>
          <CardField isSecret placeholder={getText('PIN')} value={values.pin} onChange={(pin) => change('pin', pin)} />
        </FieldRow>
      )}
    </>
  );
};
