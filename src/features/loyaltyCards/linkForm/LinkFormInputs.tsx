import type { BirthDate } from '#/features/loyaltyCards/birthDate';
import { BirthDateRow } from '#/features/loyaltyCards/components/BirthDateRow';
import { CardField, FieldRow } from '#/features/loyaltyCards/components/CardField';
import { PropertySelector } from '#/features/loyaltyCards/components/PropertySelector';
import { getCopy } from '#/services/texts/getCopy';
import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';
import { generateRender } from '#/shared/editions';
import { COPY_TYPES } from '#/shared/propertyTexts';
import type { LinkForm } from './useLinkForm';

const DAY_FIRST: (keyof BirthDate)[] = ['day', 'month', 'year'];
const DATE_ORDER = generateRender<typeof DAY_FIRST | undefined>({
  default: undefined,
  corvast: DAY_FIRST,
  tolve: DAY_FIRST,
});

export const LinkFormInputs = ({ way, hasSelector, values, copys, change }: LinkForm) => {
  const card = way === 'birthDate' ? getCopy(COPY_TYPES.TESSELCARD, copys) : getText(TEXT_KEY.LOYALTY_CARD_TITLE);
  return (
    <>
      <FieldRow>
        <CardField
          trimInput
          flex={2}
          autoCapitalize="none"
          placeholder={`${card} ${getText(TEXT_KEY.NUMBER)}`}
          value={values.accountNumber}
          onChange={(value) => change('accountNumber', value)}
        />
        {hasSelector && <PropertySelector value={values.propertyId} onChange={(id) => change('propertyId', id)} />}
      </FieldRow>
      {way === 'birthDate' ? (
        <BirthDateRow
          order={DATE_ORDER}
          values={values}
          placeholders={{ year: getText(TEXT_KEY.YEAR), month: getText(TEXT_KEY.MONTH), day: getText(TEXT_KEY.DAY) }}
          onChange={change}
        />
      ) : (
        <FieldRow>
          <CardField
            isSecret
            placeholder={getText(TEXT_KEY.PIN)}
            value={values.pin}
            onChange={(pin) => change('pin', pin)}
          />
        </FieldRow>
      )}
    </>
  );
};
