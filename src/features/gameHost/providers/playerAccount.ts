import { getPlayerProfile } from '#/features/accounts/public';
import { LevelUpInterface } from '#/features/bonuses/public';
import { oneAtATime } from '#/state/oneAtATime';
import { store } from '#/state/store';

/** Checks for a level-up. Spins that end while the check is running share it. */
export const tryLevelUp = oneAtATime(async () => {
  // Ignored: the next spin that adds XP retries the level-up.
  await LevelUpInterface.tryLevelUp().catch(() => {});
});

const refreshProfile = oneAtATime(getPlayerProfile, { runsAgain: true });

/**
 * Refetches the profile if the game's balance differs from the store's; the reply sets the true coins and XP. A
 * mismatch during the request triggers one more.
 */
export const agreeOnCoins = async (balance: number) => {
  if (Number(store.getState().coin.value) !== balance) await refreshProfile();
};
