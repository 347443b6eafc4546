import { selectStartData } from '#/features/start/public';
import { useAppSelector } from '#/state/store';

/** The bonus for a first link, or undefined when the server sends none. */
export const useLinkBonus = () => {
  const bonus = useAppSelector((state) => selectStartData(state)?.SETTINGS?.linkedLoyaltyCardBonus);
  return bonus?.amount ? bonus : undefined;
};
