import { hash, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { SafeStorage } from './allOrNothing';

/** A player's login: an e-mail address with a password, or an identity at a social service. */
type Account = { playerId: string; password?: { salt: string; hash: string } };

const hashOf = (password: string, salt: string) => scryptSync(password.normalize(), salt, 32);
const keep = (password: string) => {
  const salt = randomBytes(16).toString('hex');
  return { salt, hash: hashOf(password, salt).toString('hex') };
};

export const emailKey = (email: string) => `email:${email.trim().toLowerCase()}`;
export const isEmailKey = (key: string) => key.startsWith('email:');

/** The logins, by key: "email:ada@test.example", "facebook:Ada". Passwords are stored as hashes. */
export const openAccounts = (storage: SafeStorage) => {
  let accounts = new Map(Object.entries((storage.read('accounts') as Record<string, Account> | null) ?? {}));
  const save = (next: typeof accounts) => {
    const before = accounts;
    accounts = next;
    storage.write('accounts', Object.fromEntries(accounts), () => (accounts = before));
  };

  return {
    playerOf: (key: string) => accounts.get(key)?.playerId,
    add: (key: string, playerId: string, password?: string) =>
      save(new Map(accounts).set(key, { playerId, ...(password && { password: keep(password) }) })),
    /** Moves a login to another player under a new key, keeping the password. */
    handOver(from: string, to: string, playerId: string) {
      const next = new Map(accounts);
      next.delete(from);
      save(next.set(to, { ...accounts.get(from), playerId }));
    },
    hasPassword(key: string, password: string) {
      const kept = accounts.get(key)?.password;
      return kept !== undefined && timingSafeEqual(hashOf(password, kept.salt), Buffer.from(kept.hash, 'hex'));
    },
    /** Sets it for all the player's e-mail addresses: after an upgrade or a card link there can be two. */
    changePassword(playerId: string, password: string) {
      const login = { playerId, password: keep(password) };
      const isTheirs = (key: string) => isEmailKey(key) && accounts.get(key)?.playerId === playerId;
      save(new Map([...accounts].map(([key, kept]) => [key, isTheirs(key) ? login : kept])));
    },
    /** A text that changes with the player's log-ins and passwords. */
    versionOf: (playerId: string) =>
      hash('sha256', JSON.stringify([...accounts].filter(([, kept]) => kept.playerId === playerId))),
    keysOf: (playerId: string) => [...accounts].filter(([, kept]) => kept.playerId === playerId).map(([key]) => key),
    removeAllOf: (playerId: string) => save(new Map([...accounts].filter(([, kept]) => kept.playerId !== playerId))),
    clear: () => save(new Map()),
  };
};
