/*
 * Maps route names to screens for the root and the lobby navigator, and wraps each screen in error
 * handling. Most screens come from lazy chunks, while Start, SessionExpired and Home are imported
 * directly. A failing screen leads to a safe route, and the safe routes themselves offer a retry.
 */
import type { ComponentType } from 'react';
import { Guarded } from '#/app/Guarded';
import { Retryable } from '#/app/Retryable';
import { SessionExpired } from '#/features/accounts/public';
import { Home } from '#/features/games/public';
import { NavigationService } from '#/services/navigation/navigationService';
import { useLateTexts } from '#/services/texts/useTexts';
import { Routes } from '#/shared/routes';
import { sessionToken } from '#/state/currentSession';
import { lateScreen } from './lateScreen';
import { Start } from './Start';

type Screens = [routeName: string, screen: ComponentType][];

/**
 * The token is read at the moment of failure: with a session the player lands on Home, without one
 * on Start.
 */
const goToSafety = () => NavigationService.navigate(sessionToken() ? Routes.Home : Routes.Start);

/** The targets of `goToSafety`, which have no other screen to fall back to. */
const SAFE_ROUTES = new Set<string>([Routes.Home, Routes.Start]);

/**
 * Runs once per table, when the module loads. Wrapping during a render would create new component
 * types and remount the screens each time.
 */
const guarded = (screens: Screens): Screens =>
  screens.map(([routeName, Screen]) => [
    routeName,
    function GuardedScreen(props) {
      // Called in the wrapper, so that late texts redraw the screen without replacing it.
      useLateTexts();
      const screen = <Screen {...props} />;
      if (SAFE_ROUTES.has(routeName)) return <Retryable>{screen}</Retryable>;
      return <Guarded onFailure={goToSafety}>{screen}</Guarded>;
    },
  ]);

export const rootScreens = guarded([
  [Routes.Start, Start],
  [Routes.Login, lateScreen('accounts', 'Login')],
  [Routes.ForgotPassword, lateScreen('accounts', 'ForgotPassword')],
  [Routes.SSOLogin, lateScreen('accounts', 'SSOLogin')],
  [Routes.Signup, lateScreen('accounts', 'SignupScreen')],
  [Routes.DailySpin, lateScreen('bonuses', 'DailySpinScreen')],
  [Routes.LinkLoyaltyCard, lateScreen('loyaltyCards', 'LinkLoyaltyCard')],
  [Routes.SessionExpired, SessionExpired],
]);

/**
 * `AppContainer` takes the set of lobby routes from these names. A room missing here would be
 * navigated to as a root screen.
 */
export const lobbyScreens = guarded([
  [Routes.Home, Home],
  [Routes.Game, lateScreen('gameHost', 'GameLauncher')],
  [Routes.Favourites, lateScreen('games', 'Favourites')],
  [Routes.Tables, lateScreen('games', 'TableGames')],
  [Routes.VIP, lateScreen('games', 'VIPGames')],
  [Routes.Sports, lateScreen('games', 'SportGames')],
  [Routes.Missions, lateScreen('missions', 'MissionsScreen')],
  [Routes.Events, lateScreen('events', 'EventsScreen')],
  [Routes.RewardCenter, lateScreen('rewardCenter', 'RewardCenterScreen')],
]);
