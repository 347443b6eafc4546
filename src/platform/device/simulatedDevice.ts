import { pageSettings } from '../../shared/pageSettings';

const NAMES = ['android-phone', 'android-tablet', 'ios-phone', 'ios-tablet', 'web'] as const;

export type SimulatedDevice = (typeof NAMES)[number];

const KEY = 'device';
const isName = (text?: string | null): text is SimulatedDevice => NAMES.some((name) => name === text);

/** A browser may forbid its storage; then the choice holds for this page only. */
const remembered = (choice: string | null): string | null => {
  try {
    if (isName(choice)) sessionStorage.setItem(KEY, choice);
    return sessionStorage.getItem(KEY);
  } catch {
    return choice;
  }
};

/** What the page's address asks for (`?device=ios-tablet`), remembered for the tab; else what the server sets. */
export const chosenDevice = (): SimulatedDevice => {
  const asked = new URLSearchParams(window.location.search).get(KEY);
  return [asked, remembered(asked), pageSettings.device].find(isName) ?? 'android-phone';
};
