import { secrets } from '../../platform/secrets';
import { CREDENTIAL_OBJECT } from '../../services/session/keepGuestAccount';
import type { LastLoginInfo } from '../../state/session';

type Cleared = 'userToken' | 'userRestartToken' | 'playerId' | 'casinoId' | 'loginMethod';

/** The record in the iOS keychain, which identifies the player even after the app is reinstalled. */
export type StoredCredential = Omit<LastLoginInfo, Cleared> & { [Name in Cleared]?: string | null } & {
  /** The e-mail address from the last Apple sign-in that provided one, and the Apple user it belongs to. */
  appleId?: string;
  appleUser?: string;
};

/** A corrupt record reads as empty. Rejects if the keychain itself cannot be read. */
export const readStoredCredential = async (): Promise<StoredCredential> => {
  const text = await secrets.get(CREDENTIAL_OBJECT);
  try {
    const record = JSON.parse(text ?? '{}') as unknown;
    return typeof record === 'object' && record !== null ? record : {};
  } catch {
    return {};
  }
};

export const writeStoredCredential = (record: StoredCredential) =>
  secrets.set(CREDENTIAL_OBJECT, JSON.stringify(record));

export const setCredentialsOnKeychain = (info: StoredCredential, loginMethod: string) =>
  writeStoredCredential({ ...info, loginMethod });

const NOBODY = { userToken: null, userRestartToken: null, playerId: null, casinoId: null, loginMethod: null };

/** Clears the record's session and marks it as signed out, so that it cannot be resumed. */
export const clearKeychainSavedData = async (record: StoredCredential) => {
  await writeStoredCredential({ ...record, ...NOBODY, logout: 'true' }).catch(() => {});
};

/** Empties the record after an account deletion. A failure is ignored: the old tokens are invalid by then. */
export const emptyStoredCredential = () => writeStoredCredential({ ...NOBODY, logout: 'false' }).catch(() => {});
