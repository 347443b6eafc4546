import type { PLATFORM } from '#/shared/constants';

export type Size = { width: number; height: number };

/** The phone or tablet that the app runs on, or that the browser build simulates. Fixed at start-up. */
export type Device = {
  platform: (typeof PLATFORM)[keyof typeof PLATFORM];
  isTablet: boolean;
  model: string;
  systemVersion: string;
  uid: string;
  bundleId: string;
  /** The app's window. */
  window: () => Size;
  /** The whole screen, system bars included. */
  screen: () => Size;
};
