import type { InitAppRecord } from '../start/public';
import { useAppSelector } from '../../state/store';

/** What a first link pays; nothing when the server names no bonus. */
export const useLinkBonus = () => {
  const bonus = useAppSelector(
    ({ load }) => (load.initAppResponse as Partial<InitAppRecord>).SETTINGS?.linkedLoyaltyCardBonus,
  );
  return bonus?.amount ? bonus : undefined;
};
