import type { Storage } from 'redux-persist';
import { keyValue } from '../../platform/keyValue';
import { secrets } from '../../platform/secrets';

type Entries = Record<string, unknown>;

/** An unreadable record counts as none. */
const parse = (text: string | null | undefined): Entries => {
  try {
    return (JSON.parse(text ?? '{}') as Entries | null) ?? {};
  } catch {
    return {};
  }
};

/** A record's storage that keeps the named entries in the secure store and the others in the plain one. */
export const splitStorage = (secretNames: string[]): Storage => {
  let written: string | undefined;
  let isUnread = false;
  const part = (entries: Entries, isSecret: boolean) =>
    JSON.stringify(
      Object.fromEntries(Object.entries(entries).filter(([name]) => secretNames.includes(name) === isSecret)),
    );

  /** A store that is locked for the moment still holds the tokens, which may be a guest's only way back. */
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
    // The first values that follow an unread store are no news: the next start reads it again.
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
      const [plain, secret] = [parse(await keyValue.getItem(key)), await readSecrets(key)];
      const entries = { ...plain, ...secret };
      written = JSON.stringify(secret);
      // Older versions kept everything in the plain record: what is secret moves out of it.
      if (secretNames.some((name) => name in plain)) {
        isUnread = false;
        await write(key, entries);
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
