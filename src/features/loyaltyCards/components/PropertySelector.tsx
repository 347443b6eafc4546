import { getText } from '#/services/texts/getText';
import { GENERIC_PROPERTY } from '#/shared/constants';
import { filterCustomProperties } from '#/state/collections';
import { useAppSelector } from '#/state/store';
import { CardField } from './CardField';

type Props = {
  value: string;
  onChange: (propertyId: string) => void;
  /** Lists only the properties that issue new cards. */
  registerCard?: boolean;
};

/** The property dropdown. It is locked for a player who is bound to a property. */
export const PropertySelector = ({ registerCard, ...choice }: Props) => {
  const { userProperty, propertySelector } = useAppSelector(({ properties }) => properties.data);
  const isLocked = userProperty !== GENERIC_PROPERTY;
  const houses = isLocked
    ? propertySelector.filter(filterCustomProperties(userProperty ?? 0))
    : propertySelector.filter(
        ({ showProperty, enableOrderCard }) => showProperty && (!registerCard || enableOrderCard),
      );
  return (
    <CardField
      {...choice}
      placeholder={getText('PROPERTY_SELECTOR')}
      options={houses.map(({ propertyId, propertyName }) => ({ value: String(propertyId), label: propertyName }))}
      hidePlaceHolder={isLocked}
      disabled={isLocked}
    />
  );
};
