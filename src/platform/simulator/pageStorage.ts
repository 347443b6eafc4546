/*
 * Stores text in the browser under prefixed keys, or in a map that lasts as long as the returned
 * object.
 */
import type { KeyValue } from '#/platform/keyValue/types';

/** `localStorage` with keys prefixed by `prefix`. Falls back to memory where storage is blocked. */
export const pageStorage = (prefix: string): KeyValue => {
  const forThisPage = new Map<string, string>();
  const storage = () => {
    try {
      // Where storage is blocked, merely reading this property throws, so the lookup itself sits
      // inside the `try`.
      return globalThis.localStorage;
    } catch {
      return undefined;
    }
  };
  return {
    async getItem(key) {
      return storage()?.getItem(prefix + key) ?? forThisPage.get(key) ?? null;
    },
    async setItem(key, text) {
      const kept = storage();
      if (kept) kept.setItem(prefix + key, text);
      else forThisPage.set(key, text);
    },
    async removeItem(key) {
      storage()?.removeItem(prefix + key);
      forThisPage.delete(key);
    },
  };
};
