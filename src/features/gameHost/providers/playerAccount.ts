import { LevelUpInterface } from '../../bonuses/public';
import { getPlayerProfile } from '../../settings/public';
import { store } from '../../../state/store';

let levelUp: Promise<unknown> | undefined;

/** Asks whether a level is reached; once, however many spins end meanwhile. */
export const tryLevelUp = () => {
  levelUp ??= LevelUpInterface.tryLevelUp()
    // The next XP ask again.
    .catch(() => undefined)
    .finally(() => {
      levelUp = undefined;
    });
};

let isAsking = false;
let isOutdated = false;

/**
 * The game says another balance than the lobby shows: the server knows the true one, and the true XP. Its reply sets both,
 * and what changes while it is on its way is asked for once more.
 */
export const agreeOnCoins = async (balance: number) => {
  if (Number(store.getState().coin.value) === balance) return;
  isOutdated = true;
  if (isAsking) return;
  isAsking = true;
  while (isOutdated) {
    isOutdated = false;
    await getPlayerProfile();
  }
  isAsking = false;
};
