import type { Page } from '@playwright/test';
import { TestIds } from '#/shared/testIds';

type Marks = Record<string, { selector: string; text?: string }>;

/** The popups and tooltips that the app shows by itself, and how to find each in the page. */
const GREETINGS: Marks = {
  'welcome bonus': { selector: `[data-testid="${TestIds.WELCOME_BONUS_BUTTON}"]` },
  'wheel onboarding': { selector: `[data-testid="${TestIds.DAILY_WHEEL_ONBOARDING_WRAPPER}"]` },
  wheel: { selector: '[data-testid="daily-wheel-face"]' },
  'tutorial: game': { selector: '[dir]', text: 'TAP TO START PLAYING!' },
  'tutorial: spin': { selector: '[dir]', text: 'PLAY YOUR FIRST SPIN!' },
  'tutorial: end': { selector: '[dir]', text: 'BETTER REWARDS' },
  'news: welcome': { selector: '[role=dialog] [aria-label="News"]' },
  'news: game': { selector: '[role=dialog] [aria-label="Play the featured game"]' },
  notifications: { selector: '[role=dialog] [role=button]', text: 'YES!' },
};

/** Runs in the page: after every DOM mutation, reports the greetings and popups shown if they have changed. */
const observe = (marks: Marks) => {
  if (window !== top) return;
  const { reportScreen } = window as unknown as { reportScreen: (greetings: string[], popups: number) => void };
  let last = '';
  new MutationObserver(() => {
    const found = Object.entries(marks).flatMap(([name, { selector, text }]) => {
      const element = [...document.querySelectorAll(selector)].find((one) => !text || one.textContent === text);
      return element ? [{ name, element }] : [];
    });
    const otherPopups = [...document.querySelectorAll('[role=dialog], [role=alertdialog]')].filter(
      (popup) => !found.some(({ element }) => popup.contains(element)),
    );
    const names = found.map(({ name }) => name);
    const now = `${names.join()} ${otherPopups.length}`;
    if (now !== last) reportScreen(names, otherPopups.length);
    last = now;
  }).observe(document, { subtree: true, childList: true, characterData: true, attributeFilter: ['aria-label'] });
};

/** Records every greeting that appears, also across reloads, and every overlap with another greeting or popup. */
export const watchGreetings = async (page: Page) => {
  const appeared: string[] = [];
  const overlaps: string[] = [];
  let shown: string[] = [];
  await page.exposeFunction('reportScreen', (greetings: string[], otherPopups: number) => {
    appeared.push(...greetings.filter((name) => !shown.includes(name)));
    if (greetings.length > 0 && greetings.length + otherPopups > 1)
      overlaps.push(`${greetings.join(', ')} and ${otherPopups} other popups`);
    shown = greetings;
  });
  await page.addInitScript(observe, GREETINGS);
  /** Returns what was recorded since the last call. */
  return () => ({ appeared: appeared.splice(0), overlaps: overlaps.splice(0) });
};
