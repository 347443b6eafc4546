/*
 * Keeps credentials, settings and preference sets side by side as JSON text under one key prefix,
 * so the name alone tells entries apart.
 */
import type { OlderApp } from './types';

const PREFIX = 'olderApp:';

/**
 * A missing entry is parsed as the text "null", so it gives the same null as broken JSON or
 * blocked storage.
 */
const read = (name: string) => {
  try {
    return JSON.parse(localStorage.getItem(PREFIX + name) ?? 'null') as unknown;
  } catch {
    return null;
  }
};

/** The simulated phone reads the older app's data from `localStorage`. */
export const olderApp: OlderApp = {
  readCredential: async (service) => read(service) as Awaited<ReturnType<OlderApp['readCredential']>>,
  removeCredential: async (service) => localStorage.removeItem(PREFIX + service),
  readSetting: read,
  readPreferences: async (name) => (read(name) ?? {}) as Awaited<ReturnType<OlderApp['readPreferences']>>,
  // Writes the whole set back without the key; a set that was missing is stored as an empty
  // object.
  async removePreference(name, key) {
    const { [key]: _removed, ...others } = (read(name) ?? {}) as Record<string, unknown>;
    localStorage.setItem(PREFIX + name, JSON.stringify(others));
  },
};
