import { secrets } from '#/platform/secrets';
import { formerGuestsAfter, isGuestRecord, isSameAccount } from '#/state/savedAccounts';
import type { LastLoginInfo } from '#/state/session';

type Cleared = 'userToken' | 'userRestartToken' | 'playerId' | 'casinoId' | 'loginMethod';

/** The record in the iOS keychain, which identifies the player even after the app is reinstalled. */
export type StoredCredential = Omit<LastLoginInfo, Cleared> & { [Name in Cleared]?: string | null } & {
  /** The e-mail address from the last Apple sign-in that provided one, and the Apple user it belongs to. */
  appleId?: string;
  appleUser?: string;
};

const LAST_PLAYER = 'credentialObject';
const FORMER_GUESTS = 'formerGuests';

/** A corrupt entry reads as empty. Rejects if the keychain itself cannot be read. */
const read = async (key: string): Promise<unknown> => {
  const text = await secrets.get(key);
  try {
    return JSON.parse(text ?? 'null') as unknown;
  } catch {
    return undefined;
  }
};

export const readStoredCredential = async (): Promise<StoredCredential> => {
  const record = await read(LAST_PLAYER);
  return typeof record === 'object' && record !== null ? record : {};
};
/** The guests who played before the last player, the latest first. */
export const readFormerGuests = async () => {
  const records = await read(FORMER_GUESTS);
  return Array.isArray(records) ? (records as StoredCredential[]) : [];
};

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
    const former = await readFormerGuests();
    const nextFormer = JSON.stringify(formerGuestsAfter(stored, next, former));
    if (nextFormer !== JSON.stringify(former)) await secrets.set(FORMER_GUESTS, nextFormer);
    await secrets.set(LAST_PLAYER, JSON.stringify(next));
  };
  const result = lastChange.then(run);
  lastChange = result.catch(() => {});
  return result;
};

const NOBODY = {
  userToken: null,
  userRestartToken: null,
  playerId: null,
  casinoId: null,
  loginMethod: null,
  linkingTo: undefined,
};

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
