import type { Storage } from 'redux-persist';
import { keyValue } from '#/platform/keyValue';
import { secrets } from '#/platform/secrets';
import { withRetries } from '#/platform/secrets/withRetries';

type Entries = Record<string, unknown>;

/** An unreadable record is treated as empty. */
const parse = (text: string | null | undefined): Entries => {
  try {
    return (JSON.parse(text ?? '{}') as Entries | null) ?? {};
  } catch {
    return {};
  }
};

/** A storage that keeps the named entries in the secure store and the rest in plain storage. */
export const splitStorage = (secretNames: string[]): Storage => {
  let written: string | undefined;
  let isUnread = false;
  const part = (entries: Entries, isSecret: boolean) =>
    JSON.stringify(
      Object.fromEntries(Object.entries(entries).filter(([name]) => secretNames.includes(name) === isSecret)),
    );

  /** A failed read is remembered: a locked secure store still holds the tokens, a guest's only way to their account. */
  const readSecrets = async (key: string) => {
    try {
      return parse(await secrets.get(key));
    } catch {
      isUnread = true;
      return {};
    }
  };

  const write = async (key: string, entries: Entries) => {
    const secret = part(entries, true);
    // After a failed read, do not overwrite the stored secrets with the initial values: the next start reads again.
    if (isUnread) written = secret;
    isUnread = false;
    if (secret !== written) {
      await secrets.set(key, secret);
      written = secret;
    }
    await keyValue.setItem(key, part(entries, false));
  };

  return {
    async getItem(key: string) {
      // If it stays unreadable, only the plain part starts anew: a rejected read would overwrite the secrets, too.
      const text = await withRetries(() => keyValue.getItem(key)).catch(() => null);
      const [plain, secret] = [parse(text), await readSecrets(key)];
      const entries = { ...plain, ...secret };
      written = JSON.stringify(secret);
      // Migration: older versions kept the secrets in the plain record.
      if (secretNames.some((name) => name in plain)) {
        isUnread = false;
        // Ignored: a rejected read would drop the whole record. The next write moves the secrets.
        await write(key, entries).catch(() => {});
      }
      return JSON.stringify(entries);
    },
    setItem: (key: string, text: string) => write(key, parse(text)),
    async removeItem(key: string) {
      written = undefined;
      await Promise.all([keyValue.removeItem(key), secrets.remove(key)]);
    },
  };
};
