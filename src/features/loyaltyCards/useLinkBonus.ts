import type { InitAppRecord } from '../start/public';
import { useAppSelector } from '../../state/store';

/** The bonus for a first link, or undefined when the server sends none. */
export const useLinkBonus = () => {
  const bonus = useAppSelector(
    ({ load }) => (load.initAppResponse as Partial<InitAppRecord>).SETTINGS?.linkedLoyaltyCardBonus,
  );
  return bonus?.amount ? bonus : undefined;
};
