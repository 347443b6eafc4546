import { secrets } from '../../platform/secrets';
import { CREDENTIAL_OBJECT } from '../../services/session/keepGuestAccount';
import type { LastLoginInfo } from '../../state/session';

type Cleared = 'userToken' | 'userRestartToken' | 'playerId' | 'casinoId' | 'loginMethod';

/** What iOS keeps outside the app, so that a player is known again after the app was deleted. */
export type StoredCredential = Omit<LastLoginInfo, Cleared> & { [Name in Cleared]?: string | null } & {
  /** The e-mail address of the last Apple sign-in that told one, and whose it is. */
  appleId?: string;
  appleUser?: string;
};

/** An unreadable record counts as an empty one; a store that cannot be read fails. */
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

/** Nobody is signed in or can be resumed with the record any more. */
export const clearKeychainSavedData = async (record: StoredCredential) => {
  await writeStoredCredential({ ...record, ...NOBODY, logout: 'true' }).catch(() => {});
};

/** After an account's deletion. A failure is ignored: the old record's tokens open nothing any more. */
export const emptyStoredCredential = () => writeStoredCredential({ ...NOBODY, logout: 'false' }).catch(() => {});
