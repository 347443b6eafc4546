import { oneAtATime } from '../../../state/oneAtATime';
import { getPlayerProfile } from '../../accounts/public';
import { LevelUpInterface } from '../../bonuses/public';
import { store } from '../../../state/store';

/** Asks whether a level is reached; once, however many spins end meanwhile. */
export const tryLevelUp = oneAtATime(async () => {
  // Ignored: the next spin that adds XP retries the level-up.
  await LevelUpInterface.tryLevelUp().catch(() => {});
});

const refreshProfile = oneAtATime(getPlayerProfile, { runsAgain: true });

/**
 * The game says another balance than the lobby shows: the server knows the true one, and the true XP. Its reply sets both,
 * and what changes while it is on its way is asked for once more.
 */
export const agreeOnCoins = async (balance: number) => {
  if (Number(store.getState().coin.value) !== balance) await refreshProfile();
};
