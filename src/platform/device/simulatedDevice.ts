import { pageSettings } from '#/shared/pageSettings';

const NAMES = ['android-phone', 'android-tablet', 'ios-phone', 'ios-tablet', 'web'] as const;

export type SimulatedDevice = (typeof NAMES)[number];

const KEY = 'device';
/** The device-frame page shares this tab's storage, so a framed app keeps its choice under a separate key. */
const STORED_AS = window.parent === window ? KEY : 'framedDevice';
const isName = (text?: string | null): text is SimulatedDevice => NAMES.some((name) => name === text);

/** Remembers the choice for the tab. If storage is blocked, it applies to this page load only. */
const remembered = (choice: string | null): string | null => {
  try {
    if (isName(choice)) sessionStorage.setItem(STORED_AS, choice);
    return sessionStorage.getItem(STORED_AS);
  } catch {
    return choice;
  }
};

/**
 * The device named in the URL (`?device=ios-tablet`), else the one remembered for the tab, else the server's setting.
 */
export const chosenDevice = (): SimulatedDevice => {
  const asked = new URLSearchParams(window.location.search).get(KEY);
  return [asked, remembered(asked), pageSettings.device].find(isName) ?? 'android-phone';
};
