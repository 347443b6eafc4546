import { Routes } from '../../shared/routes';

/** For tests: the popups that the back key leaves open, in the registry's order. They have no X in their frame. */
export const KEEPING_BACK_KEY: string[] = [
  Routes.SessionExpired,
  Routes.FavouritesUnlocked,
  Routes.GameUnavailable,
  Routes.WelcomeBonus,
  Routes.BonusLinkMessage,
  Routes.VideoAds,
  Routes.SneakPeekOnboarding,
  Routes.LinkCardOnboarding,
];
