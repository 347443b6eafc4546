import { keyValue } from '#/platform/keyValue';
import { store } from '#/state/store';
import { parseEntry, readStoredSession } from './readStoredSession';

/** Returns the stored session of the same player, if its token is not the refused one. */
export const readRenewed = async (refused: string) => {
  const { playerInfo } = store.getState();
  try {
    const stored = await readStoredSession();
    const { playerId } = parseEntry<{ playerId: string }>(await keyValue.getItem('persist:playerInfo'));
    const [token, restartToken] = [stored.token.token, stored.restart.token];
    const isSamePlayer = playerId === JSON.stringify(playerInfo.playerId);
    return token && restartToken && token !== refused && isSamePlayer ? { token, restartToken } : undefined;
  } catch {
    // Ignored: what cannot be read has not been renewed.
    return undefined;
  }
};

/** Another tab stores its new tokens a moment after it has got them. */
const STORING_MS = 1000;

/**
 * Reads the stored session again. In a browser another tab may have renewed it, and this tab's tokens are out of date.
 * Returns the new tokens of the same player, if any.
 */
export const findRenewedSession = async (refused: string) => {
  const renewed = await readRenewed(refused);
  if (renewed) return renewed;
  await new Promise((resolve) => setTimeout(resolve, STORING_MS));
  return readRenewed(refused);
};
