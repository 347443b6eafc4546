import { fetchGameRooms, showStartPromotions } from '#/features/games/public';
import { AppInterface } from '#/features/start/public';
import { isAccountLinked, setCasinoId, setCasinoIdStatus, setCurrentMemberLevel } from '#/state/playerInfo';
import { store } from '#/state/store';

/** Refetches the casino id, status, tier and banners after a link. `linked` overrides the server's linked flag. */
export const refreshMembership = async (linked?: string) => {
  const record = await AppInterface.initApp();
  const { CASINO_ID_STATUS, CASINO_ID, CURRENT_MEMBER_LEVEL, SETTINGS } = record;
  store.dispatch(setCasinoIdStatus(CASINO_ID_STATUS ?? ''));
  store.dispatch(setCasinoId(CASINO_ID ?? ''));
  store.dispatch(setCurrentMemberLevel(CURRENT_MEMBER_LEVEL));
  store.dispatch(isAccountLinked(linked ?? SETTINGS?.linkedCasinoId ?? false));
  showStartPromotions(record);
  // The card's tier may open the VIP room.
  await fetchGameRooms(true);
};
