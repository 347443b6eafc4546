import { secrets } from '../../platform/secrets';
import { formerGuestAfter, isGuestRecord, isSameAccount } from '../../state/savedAccounts';
import type { LastLoginInfo } from '../../state/session';

type Cleared = 'userToken' | 'userRestartToken' | 'playerId' | 'casinoId' | 'loginMethod';

/** The record in the iOS keychain, which identifies the player even after the app is reinstalled. */
export type StoredCredential = Omit<LastLoginInfo, Cleared> & { [Name in Cleared]?: string | null } & {
  /** The e-mail address from the last Apple sign-in that provided one, and the Apple user it belongs to. */
  appleId?: string;
  appleUser?: string;
};

const LAST_PLAYER = 'credentialObject';
const FORMER_GUEST = 'formerGuest';

const read = async (key: string): Promise<StoredCredential> => {
  const text = await secrets.get(key);
  try {
    const record = JSON.parse(text ?? '{}') as unknown;
    return typeof record === 'object' && record !== null ? record : {};
  } catch {
    return {};
  }
};

/** A corrupt record reads as empty. Rejects if the keychain itself cannot be read. */
export const readStoredCredential = () => read(LAST_PLAYER);
/** The guest who played before the last player, if any. */
export const readFormerGuest = () => read(FORMER_GUEST);

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Replaces the record with what `change` returns; undefined leaves it. Changes run one after the other. A guest's record
 * is copied before another player's replaces it: if the keychain refuses the copy, the record stays.
 */
export const changeStoredCredential = (change: (stored: StoredCredential) => StoredCredential | undefined) => {
  const run = async () => {
    const stored = await readStoredCredential();
    const next = change(stored);
    if (!next) return;
    const former = await readFormerGuest();
    const nextFormer = formerGuestAfter(stored, next, former);
    if (nextFormer !== former) await secrets.set(FORMER_GUEST, JSON.stringify(nextFormer));
    await secrets.set(LAST_PLAYER, JSON.stringify(next));
  };
  const result = lastChange.then(run);
  lastChange = result.catch(() => {});
  return result;
};

const NOBODY = { userToken: null, userRestartToken: null, playerId: null, casinoId: null, loginMethod: null };

/**
 * Clears the session of this account, so that it cannot be resumed, and leaves another guest's alone. A failure is
 * ignored.
 */
export const clearKeychainSavedData = (account: StoredCredential) =>
  changeStoredCredential((stored) =>
    isGuestRecord(stored) && !isSameAccount(stored, account) ? undefined : { ...stored, ...NOBODY, logout: 'true' },
  ).catch(() => {});

/** Empties the record after an account deletion. A failure is ignored: the old tokens are invalid by then. */
export const emptyStoredCredential = (playerId: string | null) =>
  changeStoredCredential((stored) =>
    isGuestRecord(stored) && !isSameAccount(stored, { playerId }) ? undefined : { ...NOBODY, logout: 'false' },
  ).catch(() => {});
