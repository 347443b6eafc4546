import type { Tabs } from './types';

export const tabs: Tabs = {
  mayBeMany: true,
  async takeTurns(name, run) {
    // Missing in old browsers, and on pages without HTTPS.
    const locks = navigator.locks as LockManager | undefined;
    return locks ? await locks.request(name, run) : run();
  },
  onStored(listener) {
    window.addEventListener('storage', listener);
    window.addEventListener('pageshow', listener);
  },
  startAnew: () => window.location.reload(),
};
