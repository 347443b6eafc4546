import { IS_IOS } from '#/platform/device/platformChecks';
import { readStoredSession } from '#/services/session/readStoredSession';
import { isGuestRecord } from '#/state/savedAccounts';
import { setLastLoginInfo } from '#/state/session';
import { store } from '#/state/store';

/**
 * Brings guests back into the state who are stored on the device but missing there: the secure store could not be read
 * when the app started, or another browser tab has saved them since. Without this, the next sign-in would overwrite
 * them. Rejects if the secure store cannot be read.
 */
export const recallGuests = async () => {
  const { token, lastLoginInfo, formerGuests } = store.getState().token;
  // iOS has them in the keychain's own records.
  if (IS_IOS || token || [lastLoginInfo, ...formerGuests].some(isGuestRecord)) return;
  const stored = (await readStoredSession()).token;
  // The latest last: each one makes the one before it a former guest.
  for (const record of [stored.lastLoginInfo ?? {}, ...(stored.formerGuests ?? [])].toReversed())
    if (isGuestRecord(record)) store.dispatch(setLastLoginInfo(record));
};
