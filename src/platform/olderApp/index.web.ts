import type { OlderApp } from './types';

const PREFIX = 'olderApp:';

const read = (name: string) => {
  try {
    return JSON.parse(localStorage.getItem(PREFIX + name) ?? 'null') as unknown;
  } catch {
    return null;
  }
};

/** The simulated phone has had an older app if the page's storage says so. */
export const olderApp: OlderApp = {
  readCredential: async (service) => read(service) as Awaited<ReturnType<OlderApp['readCredential']>>,
  readSetting: read,
  readPreferences: async (name) => (read(name) ?? {}) as Awaited<ReturnType<OlderApp['readPreferences']>>,
};
