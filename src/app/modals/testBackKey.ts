import { Routes } from '#/shared/routes';

/** For tests: the popups that the back key leaves open, in the registry's order. They have no X; the video's asks first. */
export const KEEPING_BACK_KEY: string[] = [
  Routes.SessionExpired,
  Routes.GameUnavailable,
  Routes.WelcomeBonus,
  Routes.VideoAds,
  Routes.SneakPeekOnboarding,
];
