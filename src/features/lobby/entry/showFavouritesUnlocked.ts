import { openPopupAndWait } from '#/services/navigation/openPopup';
import { Routes } from '#/shared/routes';
import { ONBOARDING_FLOWS } from '#/state/onboarding';
import { store } from '#/state/store';

/** Whether the player has completed this onboarding. */
export const hasSeen = (onboarding: string) => {
  const { ftue, playerInfo } = store.getState();
  return Boolean(ftue.onboardingsSeen[playerInfo.playerId ?? '']?.includes(onboarding));
};

/** Shows the "favourites unlocked" popup to a player who has just reached the level for it. */
export const showFavouritesUnlocked = async () => {
  const { levelInfo, ftue, favouriteGames } = store.getState();
  const isDue =
    ftue.onboardingsUnlockLevels[ONBOARDING_FLOWS.FAVOURITES] === levelInfo.level &&
    favouriteGames.gameList.length === 0 &&
    !hasSeen(ONBOARDING_FLOWS.FAVOURITES);
  if (isDue) await openPopupAndWait(Routes.FavouritesUnlocked);
};
