import { pageSettings } from '../../shared/pageSettings';

const NAMES = ['android-phone', 'android-tablet', 'ios-phone', 'ios-tablet', 'web'] as const;

export type SimulatedDevice = (typeof NAMES)[number];

const KEY = 'device';
/** The tab's storage is shared with the page that draws a phone round the app, and a choice made there holds only there. */
const STORED_AS = window.parent === window ? KEY : 'framedDevice';
const isName = (text?: string | null): text is SimulatedDevice => NAMES.some((name) => name === text);

/** A browser may forbid its storage; then the choice holds for this page only. */
const remembered = (choice: string | null): string | null => {
  try {
    if (isName(choice)) sessionStorage.setItem(STORED_AS, choice);
    return sessionStorage.getItem(STORED_AS);
  } catch {
    return choice;
  }
};

/** What the page's address asks for (`?device=ios-tablet`), remembered for the tab; else what the server sets. */
export const chosenDevice = (): SimulatedDevice => {
  const asked = new URLSearchParams(window.location.search).get(KEY);
  return [asked, remembered(asked), pageSettings.device].find(isName) ?? 'android-phone';
};
