import type { Page } from '@playwright/test';

/** The player leaves the app, and comes back to it. */
export const leaveAndReturn = async (page: Page) => {
  for (const state of ['hidden', 'visible'])
    await page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
};
