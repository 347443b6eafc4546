import type { Page } from '@playwright/test';

/** Sends the app to the background and brings it back. */
export const leaveAndReturn = async (page: Page) => {
  for (const state of ['hidden', 'visible'])
    await page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
};
