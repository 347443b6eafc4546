import type { Tabs } from './types';

export const tabs: Tabs = {
  mayBeMany: true,
  async takeTurns(name, run) {
    let running: ReturnType<typeof run> | undefined;
    const runOnce = () => (running ??= run());
    // Missing in old browsers, and on pages without HTTPS. Refuses where the player has blocked the site's storage.
    const locks = navigator.locks as LockManager | undefined;
    await locks?.request(name, runOnce).catch(() => {});
    return runOnce();
  },
  onStored(listener) {
    window.addEventListener('storage', listener);
    window.addEventListener('pageshow', listener);
  },
  startAnew: () => window.location.reload(),
};
