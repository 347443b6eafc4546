import { useAppSelector } from '../../state/store';
import { selectStartData } from '../start/public';

/** The bonus for a first link, or undefined when the server sends none. */
export const useLinkBonus = () => {
  const bonus = useAppSelector((state) => selectStartData(state)?.SETTINGS?.linkedLoyaltyCardBonus);
  return bonus?.amount ? bonus : undefined;
};
